/*
 * Draws one 672 by 168 board entry: title and reward button on the left, the leader's head, name
 * and value on the right.
 */
import { redDot } from '../../../assistants';
import { brush, frame, image, ink, label, pale, part } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { emptyHead, roleHead, signButton } from '../../../people';

/**
 * The empty head is drawn first, at the same 378, 30 and size 108 as roleHead, so it shows where
 * no head covers it. The clan picture takes the place of the head and is 88 wide, inset by 10.
 */
export const scene = part(
  672,
  168,
  image('res/image/com/billboard/p_frame_1.png', { var: 'imgBg', width: 672, height: 168 }),
  label('', {
    var: 'txtTitle',
    x: 34,
    y: 24,
    width: 240,
    height: 46,
    font: brush,
    fontSize: 38,
    color: pale.title,
    stroke: 3,
  }),
  frame('row', { x: 370, y: 22, width: 290, height: 124, alpha: 0.9 }),
  emptyHead(108, 378, 30),
  ...inOnePlace(
    roleHead('head', 108, { x: 378, y: 30 }),
    image('', { var: 'imgClan', x: 388, y: 38, width: 88, height: 88 }),
  ),
  label('', { var: 'txtName', fit: true, x: 494, y: 48, width: 154, height: 30, fontSize: 22, color: ink.text }),
  label('', { var: 'txtValue', fit: true, x: 494, y: 88, width: 154, height: 28, fontSize: 20, color: ink.faint }),
  signButton('btnReward', 'ui/com/billboard/btn_jiangli.png', 60, { label: '奖励', x: 34, y: 82 }),
  redDot('redReward', { x: 78, y: 84 }),
);
