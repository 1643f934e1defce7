import { box, brush, frame, html, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

const card = (name: string, y: number) =>
  box(
    { var: name, x: 24, y, width: 672, height: 380 },
    frame('window', { width: 672, height: 380 }),
    upTo(
      '奇遇特权',
      label('', { name: 'txtName', y: 40, width: 672, align: 'center', font: brush, fontSize: 34, color: ink.title }),
    ),
    upTo(
      '永久提升奇遇触发次数，每日额外获得二次奇遇',
      html({ name: 'txtDesc', x: 60, y: 88, width: 552, height: 60, align: 'center', lineHeight: 30 }),
    ),
    slotRow('', 4, { name: 'items', x: 56, y: 156 }),
    box({ name: 'price', runtime: 'module/comp/feature/PriceButton', x: 261, y: 280 }),
  );

export const scene = view(card('card1', 0), card('card2', 392));
