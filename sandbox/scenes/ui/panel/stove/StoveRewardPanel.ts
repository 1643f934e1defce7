/*
 * Describes the view of collected idle rewards: the items above, and below them the leader's
 * level, idle time, experience bar and bonus. The lower parts take their y from LEADER, so they
 * move as one.
 */
import { bar, box, closeHint, frame, html, image, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';
import { slotList } from '../../../items';

/** Below the items lies what the leader has learnt. */
const LEADER = 466;

/**
 * With LEADER at 466, the hidden bubble spans 382 to 458 and ends 8 above the frame. The frame
 * reaches 630, and txtBonus starts at 592, just where boxHead ends.
 */
export const scene = view(
  closeHint(),
  box(
    { width: 502, height: 300, x: 107, centerY: -60, mouseThrough: true },
    box({ var: 'spFx' }),
    slotList('list', { x: -10, y: 60, width: 522, height: 300, spaceY: 0 }, { height: 140, pivotX: 55, pivotY: 70 }),
    box(
      { var: 'boxTalk', x: 30, y: LEADER - 84, width: 400, height: 76, visible: false },
      image('ui/com/common/frame_qipao.png', { width: 400, height: 76, sizeGrid: '30,30,40,60' }),
      upTo(
        '连我的缺点都散发着该死的甜美',
        label('', { var: 'txtTalk', x: 24, y: 18, width: 352, align: 'center', fit: true }),
      ),
    ),
    frame('row', { x: -20, y: LEADER, width: 542, height: 164 }),
    box(
      { var: 'boxHead', y: LEADER + 16, width: 502, height: 110 },
      box({ var: 'head', runtime: 'module/comp/role/RoleHead', x: -2, scaleX: 0.66, scaleY: 0.66 }),
      label('', { var: 'txtLv', x: 126, y: 4, fontSize: 24, color: ink.title }),
      label('挂机', { x: 310, y: 5, color: ink.faint }),
      upTo('100:00:00', label('', { var: 'txtTime', x: 362, y: 5, width: 111, align: 'right', color: ink.text })),
      ...bar('imgBar', { x: 126, y: 42, width: 347, height: 20 }),
      html({ var: 'txtExp', x: 126, y: 68, width: 347, height: 28 }),
    ),
    html({ var: 'txtBonus', x: 0, y: LEADER + 126, width: 502, height: 26 }),
  ),
);
