/*
 * Lays out a popup that shows one team, its figures, its members and a fight button.
 */
import { rowList } from '../../../../arenas';
import { button, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * No title is given, because txtName stands in its place. The row height of 164 must stay equal to
 * that of JjcTeamInfoItem.
 */
export const scene = popup(
  { width: 640, height: 800 },
  label('', {
    var: 'txtName',
    centerX: 0,
    y: 34,
    width: 440,
    height: 44,
    align: 'center',
    fit: true,
    fontSize: 34,
    color: ink.title,
  }),
  label('战力', { x: 130, y: 92, width: 54, fit: true, color: ink.faint }),
  upTo('12.86亿', label('', { var: 'txtPower', x: 188, y: 92 })),
  label('积分', { x: 360, y: 92, color: ink.faint }),
  upTo('12860', label('', { var: 'txtScore', x: 414, y: 92 })),
  rowList('list', 'module/jingji/jjcTeam/JjcTeamInfoItem', 164, { y: 132, height: 520 }),
  button('btnFight', '挑战', { centerX: 0, y: 678 }),
);
