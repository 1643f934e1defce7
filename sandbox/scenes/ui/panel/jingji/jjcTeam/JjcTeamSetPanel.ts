/*
 * Lays out one popup for two purposes, the team settings and the challenge permission, over shared
 * buttons.
 */
import { field, joinChoice } from '../../../../arenas';
import { box, brush, button, ink, label, popup, tickBox } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

/**
 * Each box brings its own title, since the popup has none and the wording differs.
 */
const title = (text: string) => label(text, { centerX: 0, y: 34, fontSize: 36, font: brush, color: ink.title });

/**
 * Both boxes end at 320, so the shared buttons at 340 stay clear of them.
 */
export const scene = popup(
  { width: 600, height: 450 },
  ...inOnePlace(
    box(
      { var: 'boxTeam', width: 600, height: 320 },
      title('战队设置'),
      label('战力要求', { x: 64, y: 124 }),
      ...field('txtPower', { x: 190, y: 112, width: 340 }),
      ...joinChoice(190),
    ),
    box(
      { var: 'boxPermit', width: 600, height: 320 },
      title('挑战权限'),
      label('谁可以挑战其他战队、调整出战顺序？', { x: 64, y: 124 }),
      tickBox('btnBan', '仅限队长', { x: 110, y: 190 }),
      tickBox('btnOpen', '全体队员', { x: 330, y: 190 }),
    ),
  ),
  button('btnClose', '取消', { x: 76, y: 340 }, { color: 'green' }),
  button('btnOK', '确定', { x: 318, y: 340 }),
);
