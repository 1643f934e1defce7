import { script } from '../../../../../../src/engine/scene/builder';
import { image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

const outlined = { align: 'center', stroke: 3, strokeColor: '#2b211b' } as const;

export const scene = part(
  100,
  120,
  image('', { var: 'imgIcon', x: 8, width: 84, height: 84 }),
  upTo(
    '英雄限时礼',
    label('', { var: 'txtName', x: -18, y: 80, width: 136, fontSize: 20, color: '#fff1cf', ...outlined }),
  ),
  label('', { var: 'txtTime', x: -18, y: 104, width: 136, fontSize: 18, color: '#a6e3b4', ...outlined }),
  image('', { var: 'imgRed', right: 5, top: 7 }),
  script('module/comp/base/ScaleButton'),
);
