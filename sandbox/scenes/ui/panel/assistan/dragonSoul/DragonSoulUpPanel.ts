/*
 * Builds the page for strengthening a dragon soul, from its level and resonance at the top down to
 * the two upgrade buttons. The next level and the full-level label share one spot, as do the
 * upgrade box and the notice that nothing is worn.
 */
import { arrowRight, redDot } from '../../../../assistants';
import { button, html, image, ink, label } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, notWorn, small, soulCost, soulPage } from '../../../../souls';

/**
 * Its height equals that of the box around the next level, so texts inside and outside that box
 * line up.
 */
const level = { height: 40, valign: 'middle', fontSize: 26 } as const;

/**
 * Makes a cost, a button and a red dot that share a number in their names. All three are placed
 * from x: with 402 the cost lands at 435, the button at 402 and the dot at 586.
 */
const raise = (number: 1 | 2, text: string, x: number) => [
  soulCost(`cost${number}`, { x: x + 33, y: 0 }),
  button(`btnUp${number}`, text, { x, y: 46 }, { color: number === 1 ? 'green' : 'orange' }),
  redDot(`red${number}`, { x: x + 184, y: 40 }),
];

/**
 * Places in boxNext count from its corner, so the next level at x 46 appears at 320 on the page.
 */
export const scene = soulPage(
  '龙魂强化',
  true,
  upTo('强化等级：100', label('', { var: 'txtLv', x: 66, y: 862, width: 200, color: ink.title, ...level })),
  ...inOnePlace(
    box(
      'boxNext',
      { x: 274, y: 862, width: 140, height: 40 },
      arrowRight('', { y: 6, width: 32, height: 28 }),
      label('', { var: 'txtNextLv', x: 46, width: 80, color: '#508769', ...level }),
    ),
    label('已满级', { var: 'boxMax', x: 274, y: 862, width: 140, color: '#9b4e41', ...level }),
  ),
  upTo('龙魂共鸣：10阶', label('', { var: 'txtGM', x: 66, y: 908, width: 300, color: ink.title, ...level })),
  small('btnGM', '龙魂共鸣', { x: 524, y: 858 }),
  small('btnExtra', '额外属性', { x: 524, y: 914 }),
  box('attrUp', { runtime: 'module/comp/attrUp/AttrUp', x: 130, y: 974, width: 460, height: 124 }),
  image('ui/com/common/cm_line_tips.png', { var: 'imgExtra', x: 60, y: 1104, width: 600, height: 10 }),
  upTo(
    '100级额外激活：暴击伤害+12.5%',
    html({ var: 'txtExtra', x: 32, y: 1122, width: 657, align: 'center', fontSize: 22 }),
  ),
  ...inOnePlace(
    box('boxUp', { x: 0, y: 1178, width: 720, height: 130 }, ...raise(1, '强化', 112), ...raise(2, '强化十次', 402)),
    notWorn(1216),
  ),
);
