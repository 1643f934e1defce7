import { field, rowList } from '../../../../../arenas';
import { button, popup, tickBox } from '../../../../../frames';

export const scene = popup(
  { title: '成员列表', width: 640, height: 940 },
  ...field('input', { x: 40, y: 96, width: 330 }, { prompt: '请输入玩家名字', maxChars: 40 }),
  button('btnFind', '搜索', { x: 380, y: 95, width: 104, height: 52 }, { small: true }),
  button('btnReset', '重置', { x: 492, y: 95, width: 104, height: 52 }, { small: true, color: 'green' }),
  tickBox('ckbFree', '只显示未布防队伍', { x: 44, y: 158 }),
  rowList('list', 'module/xmWar/XmWarBfSelItem', 164, { y: 206, height: 620 }),
  button('btnOK', '确认', { centerX: 0, y: 846 }),
);
