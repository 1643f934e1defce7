import { box, button, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { title: '增加次数', width: 560, height: 420 },
  upTo(
    '今日可增加次数：10',
    label('', { var: 'txtLeft', centerX: 0, y: 104, width: 400, align: 'center', color: ink.text }),
  ),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 160 }),
  image('', { var: 'imgCost', x: 214, y: 262, width: 44, height: 44 }),
  upTo('128万', label('', { var: 'txtCost', x: 268, y: 272, fontSize: 26 })),
  button('btnOK', '确定', { centerX: 0, bottom: 36 }),
);
