import { box, button, html, list, popup } from '../../../../frames';

export const scene = popup(
  { width: 680, height: 700, title: '选择材料' },
  list(
    { var: 'list', x: 56, top: 104, bottom: 214, width: 568, repeatX: 4, spaceX: 28, spaceY: 12 },
    box({ runtime: 'module/comp/heroSelect/CommonSelectItem', width: 120, height: 144 }),
  ),
  html({ var: 'txtCnt', x: 40, bottom: 166, width: 600, fontSize: 26, color: '#65686f', align: 'center' }),
  button('btnOK', '确定', { centerX: 0, bottom: 82 }),
  html({ var: 'txtDesc', centerX: 0, bottom: 46, width: 600, fontSize: 22, color: '#65686f', align: 'center' }),
);
