/*
 * Popup for editing a treasure plan: name with rename button, page tabs, slots, then job tabs over
 * the treasures to pick from, with cancel and confirm at the foot.
 */
import { brush, button, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { inRows, jobTabs, orNothing, pageTabs, treasureRows, treasureSlots } from '../../../../wearing';

/**
 * The name is centred at 210 + 140 = 350 and ends at 490, short of the rename button at 506. The
 * list ends at 966, above the buttons at 990.
 */
export const scene = popup(
  { width: 700, height: 1120, title: '法宝预设' },
  upTo(
    '一二三四五六七八九十',
    label('', { var: 'txtName', x: 210, y: 92, width: 280, font: brush, fontSize: 28, align: 'center', fit: true }),
  ),
  button('btnRename', '改名', { x: 506, y: 88, width: 92, height: 42 }, { color: 'green', small: true }),
  pageTabs({ centerX: 0, y: 134 }),
  ...treasureSlots(inRows(95, 192, 133, 120, 4)),
  jobTabs({ x: 50, y: 440 }),
  label('点击法宝放入选中的槽位', { x: 396, y: 452, fontSize: 20, color: ink.faint }),
  ...orNothing(treasureRows({ x: 50, y: 496, height: 470 }), '一件法宝都没', 640),
  button('btnNo', '取消', { x: 118, y: 990 }, { color: 'green' }),
  button('btnOK', '确定', { x: 376, y: 990 }),
);
