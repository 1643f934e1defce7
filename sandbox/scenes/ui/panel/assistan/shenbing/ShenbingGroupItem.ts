import { box, brush, html, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  648,
  136,
  image('', { var: 'imgBg', width: 648, height: 136, sizeGrid: '24,24,24,24' }),
  upTo(
    'Lv.10',
    label('', { var: 'txtLv', x: 10, y: 30, width: 130, align: 'center', font: brush, fontSize: 34, color: ink.title }),
  ),
  box({
    ...{ var: 'stars', runtime: 'module/comp/star/Stars', width: 180, height: 36 },
    x: 7,
    y: 80,
    scaleX: 0.75,
    scaleY: 0.75,
  }),
  html({ var: 'txtDesc', x: 156, y: 12, width: 468, height: 112, valign: 'middle', fit: true, fontSize: 24 }),
);
