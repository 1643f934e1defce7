import { box, brush, button, label } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { seatDialog, seatTitle } from '../../../../thrones';

const place = (number: number) =>
  box({
    var: `item${number}`,
    runtime: 'module/jingji/zdd/ZddHufaSubItem',
    ...{ x: 116 + 181 * (number - 1), width: 130, height: 150 },
  });

export const scene = seatDialog(
  '道台之主',
  760,
  ...seatTitle,
  // The code counts from the edge of a wider window.
  box({ x: -42, y: 444, width: 724, height: 150 }, ...[1, 2, 3].map(place)),
  ...inOnePlace(
    button('btnApply', '申请护法', { centerX: 0, y: 640 }),
    label('已申请', { var: 'imgApplied', centerX: 0, y: 656, fontSize: 32, font: brush, color: '#508769' }),
  ),
);
