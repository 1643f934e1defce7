/*
 * Lays out one opponent team as a list row: heads on the left, name and figures in the middle, and
 * the action on the right.
 */
import { box, button, ink, label, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

/**
 * The fight button and the defeated label share one place, so code should show one at a time.
 */
export const scene = row(
  680,
  128,
  box({ var: 'heads', runtime: 'module/jingji/jjcTeam/TeamHeads', x: 16, y: 18, width: 276, height: 88 }),
  label('', { var: 'txtName', fit: true, x: 304, y: 20, width: 200, height: 30, fontSize: 24, color: ink.title }),
  label('战力', { x: 304, y: 56, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('12.86亿', label('', { var: 'txtPower', x: 362, y: 55 })),
  label('积分', { x: 304, y: 86, fontSize: 20, color: ink.faint }),
  upTo('12860', label('', { var: 'txtScore', x: 362, y: 85 })),
  ...inOnePlace(
    button('lblFight', '挑战', { x: 514, y: 34 }, { small: true }),
    label('已击败', { var: 'lblDone', x: 546, y: 50, fontSize: 26, color: '#508769' }),
  ),
);
