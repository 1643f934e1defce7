/*
 * Lays out one row of a team fight's result, for one pair of opponents: a round caption in the
 * middle, a head with name and server at either side, and a stamp for the winner and the loser.
 * Its 570 by 103 matches the cell that the result window's list gives it.
 */
import { box, brush, image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * Fixed in size, so long names shrink instead of running into the stamps.
 */
const text = { width: 110, height: 28, valign: 'middle', fontSize: 20, fit: true } as const;

const player = (side: 1 | 2, headX: number, textX: number) => [
  box({
    var: `head${side}`,
    runtime: 'module/comp/role/RoleHead',
    x: headX,
    y: 12,
    width: 160,
    height: 160,
    scaleX: 0.5,
    scaleY: 0.5,
  }),
  label('', { var: `txtName${side}`, x: textX, y: 26, ...text }),
  upTo('[S9999]', label('', { var: `txtServer${side}`, x: textX, y: 54, ...text })),
];

/** Tells who has won. */
const stamp = (name: string, word: string, color: 'lv' | 'hong', x: number) =>
  box(
    { var: name, x, y: 38, width: 44, height: 44 },
    image(`ui/com/combatEnd/c_frame_s${color === 'lv' ? 'l' : 'b'}${color}di.png`, { width: 44, height: 44 }),
    label(word, { centerX: 0, centerY: 0, font: brush, fontSize: 26, color: '#fff3d6' }),
  );

/**
 * The row mirrors about 285: the heads keep 4 from the edges, and the stamps span 223 to 267 and
 * 303 to 347.
 */
export const scene = part(
  570,
  103,
  image('ui/com/combatEnd/c_frame_slduiliedi.png', {
    var: 'iconRound',
    x: 215,
    width: 140,
    height: 32,
    sizeGrid: '12,20,12,20',
  }),
  upTo('队伍3', label('', { var: 'txtRound', x: 215, width: 140, height: 32, align: 'center', valign: 'middle' })),
  image('ui/com/combatEnd/c_dot_dian.png', { var: 'iconCenter', x: 279, y: 54, width: 12, height: 12 }),
  ...player(1, 4, 90),
  ...player(2, 486, 372),
  stamp('iconWin', '胜', 'lv', 223),
  stamp('iconLoss', '败', 'hong', 303),
);
