import { box, button, frame, image, ink, label, list, popup, tickBox } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';
import { windowTabs } from '../../../rewards';

export const scene = popup(
  { title: '自动购买', width: 640, height: 960 },
  windowTabs('tab', ['购买列表', '购买记录'], { x: 140, y: 100 }),
  ...inOnePlace(
    [
      list(
        { var: 'list', x: 40, y: 176, width: 560, height: 640, spaceY: 8, repeatX: 1 },
        box(
          { width: 560, height: 120 },
          frame('row', { width: 560, height: 120 }),
          tickBox('', '', { name: 'ckb', x: 28, y: 42 }),
          slot({ name: 'grid', x: 88, y: 14, scaleX: 0.84, scaleY: 0.84 }),
          upTo(
            '九尾灵狐残魂',
            label('', { name: 'txtName', x: 204, y: 28, width: 190, fontSize: 24, color: ink.title, fit: true }),
          ),
          upTo('8折', label('', { name: 'txtDiscount', x: 204, y: 68, width: 100, color: '#b04a3a' })),
          image('', { name: 'imgPrice', x: 400, y: 40, width: 40, height: 40 }),
          upTo('999999999', label('', { name: 'txtPrice', x: 444, y: 48, width: 104, fontSize: 20, fit: true })),
        ),
      ),
      button('btnSave', '确定', { centerX: 0, y: 838 }),
    ],
    box({ var: 'boxLogs', x: 40, y: 176, width: 560, height: 730 }),
  ),
);
