import { script } from '../../../../../../src/engine/scene/builder';
import { brush, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

const outlined = { align: 'center', stroke: 4, strokeColor: '#2b211b' } as const;

export const scene = part(
  104,
  215,
  image('', { var: 'imgIcon', width: 104, height: 188 }),
  upTo(
    '盛世佳节',
    label('', { var: 'txtName', x: -8, y: 168, width: 120, font: brush, fontSize: 28, color: '#fff1cf', ...outlined }),
  ),
  label('', { var: 'txtTime', x: -8, y: 198, width: 120, fontSize: 18, color: '#a6e3b4', ...outlined }),
  image('', { var: 'imgRed', x: 78, y: -2 }),
  script('module/comp/base/ScaleButton'),
);
