import { pageTitle } from '../../../../assistants';
import { box, brush, button, frame, html, ink, label, list, pale, part, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

const heading = { font: brush, fontSize: 28, color: ink.title };

export const scene = view(
  ...pageTitle('每日特惠'),
  frame('strip', { x: 60, y: 96, width: 600, height: 44 }),
  upTo(
    '每个礼包限购1次，每日24:00后重置！',
    html({ var: 'txtRule', x: 60, y: 106, width: 600, align: 'center', color: pale.text }),
  ),
  box(
    { x: 30, y: 150, width: 660, height: 170 },
    frame('row', { var: 'imgGift', width: 660, height: 170 }),
    label('每日免费礼', { x: 26, y: 14, ...heading }),
    slotRow('gifts', 4, { x: 22, y: 56, scaleX: 0.88, scaleY: 0.88 }),
    box({ var: 'claimGift', runtime: 'module/comp/feature/ClaimButton', x: 484, y: 74 }),
  ),
  list(
    { var: 'list', x: 30, width: 660, top: 330, bottom: 118, spaceY: 8, repeatX: 1 },
    part(
      660,
      180,
      frame('row', { name: 'imgBg', width: 660, height: 180 }),
      upTo('每日特惠礼包', label('', { name: 'txtName', x: 26, y: 14, width: 400, ...heading })),
      slotRow('', 4, { name: 'items', x: 22, y: 60, scaleX: 0.9, scaleY: 0.9 }),
      ...inOnePlace(
        box({ name: 'price', runtime: 'module/comp/feature/PriceButton', x: 484, y: 78 }),
        box({ name: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 484, y: 78 }),
      ),
    ),
  ),
  upTo('648元一键购买', button('btnAll', '', { centerX: 0, bottom: 24, width: 320 })),
  upTo('6.2折', label('', { var: 'txtDiscount', x: 536, bottom: 44, width: 130, ...heading, color: '#c23b2a' })),
);
