import { brush, button, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

const line = { width: 160, align: 'center', font: brush, fontSize: 26, color: ink.title } as const;

export const scene = popup(
  { title: '每日仙班经验', width: 560, height: 480 },
  upTo('第三百六十五天', label('', { var: 'txtDay', x: 60, y: 96, width: 440, align: 'center', color: ink.faint })),
  label('今日', { x: 84, y: 148, ...line }),
  slot({ var: 'today', x: 109, y: 190 }),
  image('ui/com/common/cm_jiantou.png', { x: 258, y: 226, width: 44, height: 36 }),
  label('明日', { x: 316, y: 148, ...line }),
  slot({ var: 'next', x: 341, y: 190 }),
  button('btnGet', '领取', { centerX: 0, y: 350 }),
);
