import { button } from '../../../../frames';
import { seatDialog, seatTitle } from '../../../../thrones';

export const scene = seatDialog(
  '护法',
  560,
  ...seatTitle,
  button('btnEnd', '踢出护法', { centerX: 0, y: 446 }, { color: 'red' }),
);
