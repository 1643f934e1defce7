import { button, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotList } from '../../../items';

export const scene = popup(
  { width: 640, height: 620, title: '挂机收益' },
  label('离开期间已聚灵', { x: 70, y: 112, fontSize: 24 }),
  upTo('23小时59分', label('', { var: 'txtTime', x: 256, y: 112, fontSize: 24, color: '#48765f' })),
  upTo('(已达上限)', label('', { var: 'txtFull', x: 404, y: 112, fontSize: 24, color: '#974c3f' })),
  slotList('list', { x: 70, y: 160, width: 500, height: 330 }),
  button('btnGo', '前往领取', { x: 217, y: 508 }),
);
