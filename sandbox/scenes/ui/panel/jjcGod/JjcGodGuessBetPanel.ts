import { box, button, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { roleHead } from '../../../people';

const coin = (name: string, y: number) => image('', { var: name, x: 240, y, width: 36, height: 36 });

export const scene = popup(
  { width: 600, height: 560, title: '竞猜' },
  roleHead('head', 104, { x: 130, y: 100 }),
  label('', { var: 'txtName', x: 250, y: 116, width: 260, height: 32, fontSize: 26, color: ink.title }),
  upTo('38600000', label('', { var: 'txtPower', x: 250, y: 156, width: 260 })),
  label('押注', { x: 130, y: 236 }),
  coin('imgCoin1', 230),
  upTo('888888888/888888888', label('', { var: 'txtStake', x: 286, y: 236, width: 250, fit: true })),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper2', x: 80, y: 292, width: 315, height: 44 }),
  button('btnMax', '最大', { x: 414, y: 284, width: 110 }, { small: true, color: 'green' }),
  label('可获得', { x: 130, y: 366 }),
  coin('imgCoin2', 360),
  upTo('8888888888', label('', { var: 'txtGain', x: 286, y: 366, width: 230 })),
  button('btnNo', '取消', { x: 70, y: 434 }, { color: 'green' }),
  button('btnYes', '确定', { x: 324, y: 434 }),
);
