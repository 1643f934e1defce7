import { button, html, ink, label, popup } from '../../../../frames';
import { slotList } from '../../../../items';

export const scene = popup(
  { width: 660, height: 620, title: '重生' },
  html({ var: 'txtDesc', x: 50, y: 104, width: 560, fontSize: 20, color: '#5f5f5f', align: 'center' }),
  slotList('gridList', { centerX: 0, y: 164, width: 500, height: 240 }),
  label('重生后，所有共享等级的英雄将还原为1级', { centerX: 0, y: 440, fontSize: 20, color: ink.faint }),
  button('btnNo', '取消', { x: 94, y: 490 }, { color: 'green' }),
  button('btnOK', '重生', { x: 360, y: 490 }),
);
