/*
 * Describes the notice shown when idle income has run out: a line for the loss, a row of six gifts
 * and a button to renew.
 */
import { box, brush, frame, html, image, label, tappable, view } from '../../../frames';
import { slotRow } from '../../../items';

/**
 * The 422 wide strips start at 149, which centres them on 720. The positions inside box count from
 * its top at 312, so the button at 636 stands at 948 on the screen and reaches past the artwork's
 * lower edge.
 */
export const scene = view(
  box({ var: 'boxGround', left: 0, right: 0, top: 0, bottom: 0 }),
  box(
    { var: 'box', width: 720, height: 656, y: 312 },
    image('ui/cn/stove/over/bg_guajishouyi.png', { width: 720, height: 656 }),
    frame('row', { x: 149, y: 388, width: 422, height: 46 }),
    html({ var: 'txtLoss', y: 397, width: 720, height: 32 }),
    image('ui/com/stove/over/frame_wenzidi.png', { x: 149, y: 440, width: 422, height: 34 }),
    label('再续前缘则恢复权益，并立即赠送以下道具', {
      x: 149,
      y: 445,
      width: 422,
      align: 'center',
      fontSize: 20,
      color: '#fff8bf',
      fit: true,
    }),
    slotRow('gifts', 6, { x: 108, y: 485, scaleX: 0.64, scaleY: 0.64 }),
    tappable({
      var: 'btnRenew',
      skin: 'ui/com/stove/over/s_btn_anniu.png',
      label: '再续前缘',
      labelFont: brush,
      labelSize: 48,
      labelColors: '#efe3b9',
      x: 264,
      y: 636,
    }),
  ),
);
