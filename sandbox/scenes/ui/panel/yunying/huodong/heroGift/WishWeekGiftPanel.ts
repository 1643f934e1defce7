import { brush, ink, label, popup, tappable } from '../../../../../frames';
import { priceOrMark } from '../../../../../funds';
import { upTo } from '../../../../../hints';
import { slotList } from '../../../../../items';

const caption = { width: 640, align: 'center', font: brush, fontSize: 28, color: ink.title } as const;
const row = { width: 500, height: 110, repeatY: 1, direction: 'horizontal' } as const;

export const scene = popup(
  { width: 640, height: 720, title: '祈福周卡' },
  upTo('剩余时间：23天23时', label('', { var: 'txtTime', y: 92, width: 640, align: 'center' })),
  label('购买立即获得', { y: 146, ...caption }),
  slotList('items', { y: 192, ...row }),
  label('七日内每日可领', { y: 336, ...caption }),
  slotList('dailyItems', { y: 382, ...row }),
  ...priceOrMark({ centerX: 0, y: 560 }),
  tappable({ var: 'btnClose', skin: 'ui/com/common/cm_btn_guanbi.png', x: 580, y: -6, width: 60, height: 60 }),
);
