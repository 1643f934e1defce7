/*
 * Asks for a yes or no above a list of item slots, with a tick box to stop asking.
 */
import { box, button, label, popup, tickBox } from '../../../frames';
import { slotList } from '../../../items';

/**
 * With rows of 142 and gaps of 12, the 220 high list shows one full row and 66 of the next.
 */
export const scene = popup(
  { width: 618, height: 560, title: '一键开启', titleName: 'txtTitle' },
  label('', { var: 'txtTip', y: 100, centerX: 0, fontSize: 24 }),
  box(
    { x: 40, y: 146, width: 538, height: 220 },
    slotList('list', { height: 220, spaceX: 22, spaceY: 12 }, { height: 142 }),
  ),
  tickBox('ckbNone', '不再提示', { centerX: 0, y: 384 }),
  button('btnNo', '取消', { x: 80, y: 438 }, { color: 'green' }),
  button('btnYes', '确定', { x: 332, y: 438 }),
);
