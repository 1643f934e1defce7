/*
 * Lists the dragon soul suits in a popup. Rows step by 258, so three fit whole and the fourth
 * shows in part.
 */
import { box, list, popup } from '../../../../frames';
import { small } from '../../../../souls';

export const scene = popup(
  { width: 700, height: 1010, title: '龙魂套装' },
  small('btnAttr', '套装属性', { x: 520, y: 36 }),
  list(
    { var: 'list', x: 50, y: 100, width: 600, height: 862, spaceY: 10, repeatX: 1 },
    box({ runtime: 'module/assistan/dragonSoul/SuitRow', width: 600, height: 248 }),
  ),
);
