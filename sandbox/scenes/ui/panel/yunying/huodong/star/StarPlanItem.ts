import { script } from '../../../../../../../src/engine/scene/builder';
import { box, brush, frame, html, ink, label, part } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot, slotRow } from '../../../../../items';

export const scene = part(
  620,
  123,
  frame('row', { var: 'imgBg', width: 620, height: 123 }),
  upTo(
    '15星',
    label('', {
      var: 'txtStar',
      x: 16,
      y: 16,
      width: 110,
      align: 'center',
      fontSize: 30,
      color: ink.title,
    }),
  ),
  box(
    { var: 'stars', x: 16, y: 54, width: 110, height: 30, scaleX: 0.8, scaleY: 0.8 },
    script('module/comp/star/HeroStars'),
  ),
  upTo('限购：1/1', html({ var: 'txtLimit', x: 12, y: 90, width: 120, align: 'center', fontSize: 18 })),
  ...inOnePlace(
    slot({ var: 'grid', x: 142, y: 17, scaleX: 0.8, scaleY: 0.8 }),
    slotRow('items', 4, { x: 252, y: 27, scaleX: 0.4, scaleY: 0.4 }),
    label('？', {
      var: 'txtUnknown',
      x: 142,
      y: 34,
      width: 280,
      align: 'center',
      font: brush,
      fontSize: 48,
      color: ink.faint,
    }),
  ),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 450, y: 33 }),
);
