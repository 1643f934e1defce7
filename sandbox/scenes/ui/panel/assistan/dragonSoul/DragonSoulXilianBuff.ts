/*
 * Shows what a refining level brings, comparing the present level with the next. Levels stand on
 * top, then the bonus and attributes, the chances for each quality and a row of heroes. The
 * chances are two lists of the same shape, one above the other, so their columns can be compared.
 */
import { arrowRight, attrSteps } from '../../../../assistants';
import { brush, frame, ink, label, list, popup } from '../../../../frames';
import { headList } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { box, heading } from '../../../../souls';

/**
 * Used for both levels, at 200 and 400, which puts them at equal distances from the popup's middle
 * at 350.
 */
const number = (name: string, x: number, color: string) =>
  upTo('100', label('', { var: name, x, y: 88, width: 100, align: 'center', font: brush, fontSize: 44, color }));

/**
 * Six cells of 79 with five gaps of 4 take 494 of the 500, so six chances fit in one line.
 */
const chances = (name: string, y: number) =>
  list(
    { var: name, x: 130, y, width: 500, height: 32, repeatY: 1, spaceX: 4, direction: 'horizontal' },
    upTo('12.5%', label('', { width: 79, height: 32, align: 'center', valign: 'middle', fontSize: 20 })),
  );

/**
 * Has the same height as a line of chances, so passing the same y to both puts them level.
 */
const word = (text: string, y: number) => label(text, { x: 62, y, height: 32, valign: 'middle', color: ink.faint });

/**
 * The next level sits in a box of its own that starts at the popup's corner, so its places match
 * those outside, and mouseThrough keeps the empty part of the box from catching taps. The small
 * level label is aligned right and ends at 118, so it reads as one phrase with the text at 124.
 */
export const scene = popup(
  { width: 700, height: 790, title: '淬魂等级加成' },
  number('txtLv', 200, ink.text),
  arrowRight('imgArrow', { x: 328, y: 98 }),
  box('boxNext', { x: 0, width: 700, height: 150, mouseThrough: true }, number('txtNextLv', 400, '#508769')),
  frame('row', { x: 48, y: 160, width: 604, height: 236 }),
  upTo('100', label('', { var: 'txtLv2', x: 66, y: 176, width: 52, align: 'right', fontSize: 26, color: ink.title })),
  label('级时的加成', { x: 124, y: 178, color: ink.title }),
  label('淬魂加成', { x: 420, y: 178, color: ink.faint }),
  upTo('1000', label('', { var: 'txtBonus', x: 524, y: 178, width: 100, color: '#508769' })),
  attrSteps('attrs', { x: 80, y: 220, width: 540, height: 160 }),
  heading('各品质概率', { y: 412, width: 700, align: 'center', fontSize: 26 }),
  word('当前', 452),
  chances('listNow', 452),
  word('下级', 490),
  chances('listNext', 490),
  heading('法相英雄', { y: 540, width: 700, align: 'center', fontSize: 26 }),
  headList('heroes', { x: 54, y: 588, width: 592, height: 150, repeatY: 1, direction: 'horizontal' }),
);
