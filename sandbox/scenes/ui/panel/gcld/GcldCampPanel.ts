import { button, html, image, popup } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 560, height: 520, title: '阵营' },
  image('ui/com/gcld/icon_camp1.png', { var: 'imgCamp', centerX: 0, y: 110, width: 160, height: 160 }),
  upTo('本期分配到了轩辕阵营', html({ var: 'txtCamp', x: 60, y: 300, width: 440, fontSize: 24, align: 'center' })),
  button('btnOK', '开战', { centerX: 0, y: 380 }),
);
