/*
 * Builds the popup for swapping a dragon soul, with cards above and a list of choices below. Two
 * places hold alternatives: a pair of cards or a single one, and the list or a link to the draw.
 */
import { arrowRight } from '../../../../assistants';
import { button, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slotList } from '../../../../items';
import { box, drawLink } from '../../../../souls';

/**
 * Two cards of 290 leave 40 between them in the 620-wide box, which the arrow fills.
 */
const card = (name: string, x: number) =>
  box(name, { runtime: 'module/assistan/dragonSoul/SoulCard', x, width: 290, height: 470 });

/**
 * The single card is centred: (700 - 290) / 2 = 205.
 */
export const scene = popup(
  { width: 700, height: 970, title: '龙魂穿戴' },
  ...inOnePlace(
    box(
      'boxCompare',
      { x: 40, y: 90, width: 620, height: 470, mouseThrough: true },
      card('cardNow', 0),
      arrowRight('', { x: 292, y: 216, width: 36, height: 32 }),
      card('cardNext', 330),
    ),
    box('', { x: 205, y: 90, width: 290, height: 470, mouseThrough: true }, card('cardSingle', 0)),
  ),
  ...inOnePlace(
    slotList('list', { x: 43, y: 582, width: 614, height: 230, repeatX: 5, spaceX: 16 }),
    drawLink({ x: 130, y: 660 }),
  ),
  button('btnPut', '替换', { x: 247, y: 836 }),
);
