/*
 * Builds the gourd page, with three counters on top, nine cards in a grid and a button for the
 * attributes below. The grid hangs from the top and the lower pieces from the bottom, so extra
 * screen height opens up between them.
 */
import { homeButton, pageTitle } from '../../../../assistants';
import { button, frame, label, page, pale } from '../../../../frames';
import { box } from '../../../../roots';

/**
 * Cards fill row by row: index 4 is item5 at x 268, y 284. The size repeats that of the card's own
 * scene and has to change with it.
 */
const cards = Array.from({ length: 9 }, (_, index) =>
  box(`item${index + 1}`, {
    runtime: 'module/assistan/gourd/GourdMainItem',
    ...{ width: 184, height: 252, x: 56 + 212 * (index % 3), y: 284 * Math.floor(index / 3) },
  }),
);

/**
 * Numbers start at 1, giving x 110, 286 and 462.
 */
const money = [1, 2, 3].map((number) =>
  box(`num${number}`, {
    runtime: 'module/comp/item/ItemNum',
    width: 151,
    height: 39,
    x: 110 + 176 * (number - 1),
    y: 96,
  }),
);

export const scene = page(
  { back: 'btnBack', ground: 'ui/com/assistan/gourd/bg_hulu.jpg' },
  ...pageTitle('葫芦'),
  ...money,
  box('', { width: 720, height: 830, centerX: 0, top: 168, mouseThrough: true }, ...cards),
  frame('strip', { x: 60, width: 600, height: 46, bottom: 210 }),
  label('葫芦属性对所有英雄生效', { x: 60, width: 600, bottom: 220, align: 'center', fontSize: 24, color: pale.title }),
  button('btnAttr', '属性总览', { centerX: 0, bottom: 122 }, { color: 'green' }),
  homeButton,
);
