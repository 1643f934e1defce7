import { box, button, html, label, list, popup } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = popup(
  { width: 684, height: 860, title: '奖励选择', titleName: 'txtTitle' },
  upTo(
    '选择后可随意更改\n不同珍宝必得次数不同，更换珍宝次数保留',
    label('', { var: 'txtNote', y: 96, width: 684, height: 60, align: 'center', fontSize: 20, leading: 6 }),
  ),
  list(
    { var: 'list', x: 74, y: 172, width: 536, height: 470, repeatX: 4, spaceX: 32, spaceY: 16 },
    box({ runtime: 'module/comp/grid/Grid', width: 110, height: 140 }),
  ),
  html({ var: 'txtCnt', x: 40, y: 652, width: 604, fontSize: 24, align: 'center' }),
  upTo('探宝必得剩余次数：下次必得', html({ var: 'txtSure', x: 0, y: 690, width: 684, align: 'center' })),
  button('btnCancel', '取消', { x: 100, y: 740 }, { color: 'green' }),
  button('btnOK', '确定', { x: 378, y: 740 }),
);
