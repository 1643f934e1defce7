/*
 * Builds the page for wearing dragon souls, with total and suit attributes side by side, the suits
 * below them and the buttons at the bottom.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../assistants';
import { button, frame, html, ink, label } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { heading, soulPage, textList } from '../../../../souls';

/**
 * The list is 10 narrower than its heading and shifted by 5, which centres it. The text for no
 * attributes lies over the middle of the list, so the two are meant to take turns.
 */
const block = (title: string, list: string, none: string, x: number) => [
  heading(title, { x, y: 868, width: 270, align: 'center' }),
  ...inOnePlace(
    textList(list, 260, { x: x + 5, y: 910, height: 126 }),
    label('暂无属性', { var: none, x, y: 954, width: 270, align: 'center', color: ink.faint }),
  ),
];

/**
 * The suit list holds two by two entries exactly: 2 * 220 + 60 = 500 wide and 2 * 32 + 12 = 76
 * high.
 */
export const scene = soulPage(
  '龙魂穿戴',
  true,
  ...block('总属性', 'listAttrs', 'txtNoAttrs', 60),
  ...block('套装属性', 'listSuitAttrs', 'txtNoSuitAttrs', 390),
  frame('tip', { x: 56, y: 1056, width: 608, height: 116 }),
  element(
    'List',
    { var: 'listSuits', x: 110, y: 1076, width: 500, height: 76, repeatX: 2, spaceX: 60, spaceY: 12 },
    upTo('苍龙:4/4', html({ width: 220, height: 32, align: 'center', valign: 'middle', color: '#dfded2' })),
  ),
  button('btnSuit', '套装', { x: 112, y: 1216 }, { color: 'green' }),
  button('btnPut', '一键穿戴', { x: 402, y: 1216 }),
  redDot('redUp', { x: 586, y: 1210 }),
);
