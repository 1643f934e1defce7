import { button, image, ink, label, row } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = row(
  542,
  150,
  label('', { var: 'txtName', x: 22, y: 12, width: 490, color: ink.title, fit: true }),
  slotRow('grids', 6, { x: 18, y: 48, scaleX: 0.8, scaleY: 0.8 }),
  ...inOnePlace(
    button('btnGet', '领取', { x: 376, y: 64 }, { small: true }),
    image('ui/cn/common/img_geted.png', { var: 'imgGet', x: 396, y: 52 }),
  ),
);
