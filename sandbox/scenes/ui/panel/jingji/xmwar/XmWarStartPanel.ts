import { button, html, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 560, height: 340, title: '激战开始' },
  upTo(
    '须弥之战-门派激战已经打响，请天命人立即前往！',
    html({ var: 'txtText', x: 60, y: 112, width: 440, align: 'center', fontSize: 24 }),
  ),
  button('btnGo', '立即前往', { centerX: 0, y: 222 }),
);
