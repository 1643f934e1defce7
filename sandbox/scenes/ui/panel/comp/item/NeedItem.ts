import { script } from '../../../../../../src/engine/scene/builder';
import { image, label, part } from '../../../../frames';

const text = { height: 38, valign: 'middle', fontSize: 22, color: '#545454' } as const;

const cost = (place: number, x: number) => [
  image('', { var: `item${place}`, x, scaleX: 0.35, scaleY: 0.35 }),
  label('', { var: `txtItem${place}`, x: x + 42, ...text }),
  label('', { var: `txtNeed${place}`, x: x + 84, ...text }),
];

export const scene = part(
  400,
  38,
  label('消耗：', { var: 'xh', ...text }),
  ...cost(1, 66),
  ...cost(2, 236),
  script('module/comp/item/NeedItem'),
);
