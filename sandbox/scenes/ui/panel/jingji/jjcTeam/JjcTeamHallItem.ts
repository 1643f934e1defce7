/*
 * Lays out one battle slot of a team as a row that can show either a member or an invitation to
 * recruit. The slot title, the info button and the drag handle lie outside both states, so they
 * stay when the state changes.
 */
import { box, brush, button, image, ink, label, row } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { roleHead, signButton } from '../../../../people';

/**
 * The empty circle is smaller than the head but has the same centre: 20 + 52 and 30 + 42 both give
 * 72, so switching states does not shift it. boxMember ends at 620, where btnDrag begins, so its
 * buttons do not cover the handle. The arrows are anchored at their middle, so their x and y are
 * centres, 24 above and below the middle of the handle.
 */
export const scene = row(
  680,
  196,
  image('', { var: 'imgSlot', x: 16, y: 12, width: 170, height: 40 }),
  upTo(
    '第一场出战',
    label('', { var: 'txtSlot', x: 16, y: 19, width: 170, align: 'center', fontSize: 22, font: brush, stroke: 2 }),
  ),
  signButton('btnInfo', 'ui/com/common/c_btn_wenhao.png', 36, { x: 192, y: 14 }),
  ...inOnePlace(
    box(
      { var: 'boxMember', width: 620, height: 196 },
      roleHead('head', 104, { x: 20, y: 64 }),
      image('ui/cn/jjcTeam/duizhang.png', { var: 'imgCaptain', x: 44, y: 60, width: 56, height: 28 }),
      label('', { var: 'txtName', fit: true, x: 136, y: 64, width: 190, height: 30, fontSize: 24, color: ink.title }),
      label('战力', { x: 336, y: 68, width: 54, fit: true, fontSize: 20, color: ink.faint }),
      upTo('12.86亿', label('', { var: 'txtPower', x: 394, y: 67, fontSize: 22 })),
      headRow('team', 8, { x: 134, y: 104, scaleX: 0.46, scaleY: 0.46 }),
      button('btnKick', '踢出', { x: 348, y: 10, width: 116, height: 46 }, { small: true, color: 'red' }),
      button('btnHand', '转让队长', { x: 472, y: 10, width: 146, height: 46 }, { small: true, color: 'green' }),
    ),
    [
      image('ui/com/common/cm_frame_touxiangkuangyuan.png', { var: 'imgEmpty', x: 30, y: 74, width: 84, height: 84 }),
      upTo(
        '招募队员',
        label('招募队员', { var: 'txtCall', x: 136, y: 100, fontSize: 26, font: brush, color: ink.title }),
      ),
    ],
  ),
  box(
    { var: 'btnDrag', x: 620, y: 60, width: 52, height: 92 },
    image('ui/com/jjcTeam/jiantou_up.png', { x: 26, y: 22, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5 }),
    image('ui/com/jjcTeam/jiantou_down.png', { x: 26, y: 70, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5 }),
  ),
);
