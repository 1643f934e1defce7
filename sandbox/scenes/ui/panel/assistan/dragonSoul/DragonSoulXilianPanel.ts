/*
 * Builds the refining page: level and progress on top, present and new attributes side by side,
 * and the refining buttons below. The buttons share their spot with two notices, one for no soul
 * worn and one for a soul whose quality cannot be refined.
 */
import { arrowRight } from '../../../../assistants';
import { bar, button, ink, label } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, notWorn, small, soulCost, soulLines, soulPage } from '../../../../souls';

/**
 * The text on the bar starts from these values too.
 */
const progress = { x: 60, y: 906, width: 387, height: 22 };

/**
 * The progress text is moved up by 4 and made 30 high, so it shares the middle line of the 22-high
 * bar at 917. Arrows step by 51, from 976 to 1180. Groups go into inOnePlace as arrays, so four
 * buttons and costs count as one alternative. Both costs stand 40 right of their button's x.
 */
export const scene = soulPage(
  '龙魂淬魂',
  true,
  upTo('淬魂等级：100', label('', { var: 'txtLv', x: 60, y: 860, width: 300, fontSize: 26, color: ink.title })),
  ...bar('imgExp', progress),
  upTo(
    '8800/24000',
    label('', {
      ...{ var: 'txtExp', ...progress, y: progress.y - 4, height: 30, align: 'center', valign: 'middle' },
      ...{ fontSize: 19, color: '#fff6dc', stroke: 2, strokeColor: '#4a3a2a' },
    }),
  ),
  small('btnAdd', '等级加成', { x: 536, y: 858, width: 122 }),
  small('btnWeight', '属性范围', { x: 536, y: 906, width: 122 }),
  ...soulLines('now', 42, 964),
  ...[0, 1, 2, 3, 4].map((index) =>
    arrowRight(`arrow${index + 1}`, { x: 347, y: 976 + 51 * index, width: 26, height: 24 }),
  ),
  ...inOnePlace(
    // The lines cover it when they come.
    label('淬魂后在此显示新属性', {
      x: 378,
      y: 1068,
      width: 300,
      height: 44,
      align: 'center',
      valign: 'middle',
      color: ink.faint,
    }),
    soulLines('next', 378, 964),
  ),
  ...inOnePlace(
    [
      button('btnFirst', '高级淬魂', { x: 60, y: 1222 }),
      button('btnAuto', '自动淬魂', { x: 285, y: 1230 }, { small: true, color: 'yellow' }),
      button('btnSecond', '淬魂', { x: 454, y: 1222 }, { color: 'green' }),
      box(
        'boxCosts',
        { y: 1296, width: 720, height: 40 },
        soulCost('cost1', { x: 100 }),
        soulCost('cost2', { x: 494 }),
      ),
    ],
    notWorn(1240),
    notWorn(1240, 'txtTooPlain', '该品质无法淬魂'),
  ),
);
