import { button, frame, ink, label, list, popup } from '../../../../frames';
import { slot } from '../../../../items';

const choice = (name: string, title: string, y: number) => [
  frame('quietRow', { x: 40, y, width: 560, height: 300 }),
  label(title, { x: 64, y: y + 16, color: ink.title }),
  list({ var: name, x: 62, y: y + 52, width: 520, height: 232, spaceX: 26, spaceY: 12, repeatX: 4 }, slot({})),
];

export const scene = popup(
  { title: '选择祈愿道具', width: 640, height: 860 },
  ...choice('list1', '任选其一', 100),
  ...choice('list2', '任选其一', 416),
  button('btnOK', '确定', { centerX: 0, bottom: 40 }),
);
