import { script } from '../../../../../src/engine/scene/builder';
import { image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

const outlined = { align: 'center', stroke: 3, strokeColor: '#2b211b' } as const;

export const scene = part(
  75,
  86,
  image('', { var: 'imgIcon', x: 10, width: 55, height: 55 }),
  upTo(
    '诸天争霸',
    label('', { var: 'txtName', x: -10, y: 48, width: 95, fontSize: 18, color: '#fff1cf', ...outlined }),
  ),
  label('', { var: 'txtDesc', x: -15, y: 68, width: 105, fontSize: 15, ...outlined }),
  script('module/comp/base/ScaleButton'),
);
