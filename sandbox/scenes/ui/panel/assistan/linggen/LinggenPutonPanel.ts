import { pageTitle } from '../../../../assistants';
import { button, frame, label, pale, view } from '../../../../frames';
import { box, rules } from '../../../../roots';

const slots = [0, 1, 2, 3, 4, 5].map((index) =>
  box(`slot${index + 1}`, {
    runtime: 'module/assistan/linggen/LinggenPutonItem',
    width: 110,
    height: 110,
    x: 15 + 116 * index,
    y: 104,
  }),
);

const places = [0, 1, 2, 3, 4, 5, 6, 7].map((index) =>
  box(`place${index + 1}`, {
    runtime: 'module/assistan/linggen/LinggenPutonPosItem',
    ...{ width: 342, height: 196, x: 12 + 354 * (index % 2), y: 204 * Math.floor(index / 2) },
  }),
);

export const scene = view(
  ...pageTitle('灵根佩戴'),
  ...slots,
  box('', { width: 720, height: 812, centerX: 0, top: 228 }, ...places),
  frame('strip', { x: 60, width: 430, height: 44, bottom: 128 }),
  label('拖动英雄形象即可调整站位', { x: 60, width: 430, bottom: 138, align: 'center', color: pale.title }),
  button('btnLineUp', '布阵 >', { x: 520, width: 150, height: 58, bottom: 122 }, { small: true, color: 'green' }),
  rules,
);
