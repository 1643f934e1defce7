/*
 * Lays out a popup that lists team invitations, with answers on each row and one button to refuse
 * them together.
 */
import { box, button, ink, label, list, popup, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody } from '../../../../people';

/**
 * The heads end at 282 and the two buttons cover 300 to 418 and 426 to 544, so the row of 560 has
 * little width to spare.
 */
const team = row(
  560,
  160,
  upTo(
    '[三界一区]逍遥九天战队',
    label('', { var: 'txtName', fit: true, x: 20, y: 16, width: 330, height: 30, fontSize: 24, color: ink.title }),
  ),
  label('战力', { x: 372, y: 20, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('12.86亿', label('', { var: 'txtPower', x: 430, y: 19 })),
  box({ var: 'heads', runtime: 'module/jingji/jjcTeam/TeamHeads', x: 18, y: 58, width: 264, height: 84 }),
  button('btnRefuse', '拒绝', { x: 300, y: 78, width: 118, height: 52 }, { small: true, color: 'green' }),
  button('btnAgree', '同意', { x: 426, y: 78, width: 118, height: 52 }, { small: true }),
);

/**
 * The list ends at 800, above the button at 822.
 */
export const scene = popup(
  { width: 640, height: 930, title: '受邀列表' },
  ...inOnePlace(
    list({ var: 'list', x: 40, y: 100, width: 560, height: 700, spaceY: 8 }, team),
    nobody('一个邀请都没有', { y: 330 }),
  ),
  button('btnRefuseAll', '拒绝所有', { centerX: 0, y: 822 }, { color: 'red' }),
);
