/*
 * Shows two pictures side by side, with a wrapped text under them.
 */
import { image, label, popup } from '../../../frames';

/**
 * Returns picture and text as an array, so the caller must spread it.
 */
const code = (place: number) => {
  // Gives 50 and 300, leaving margins of 50 in the 580 wide popup.
  const x = 50 + 250 * (place - 1);
  return [
    image('', { var: `imgCode${place}`, x, y: 110, width: 230, height: 230 }),
    label('', {
      var: `txtDetail${place}`,
      x,
      y: 352,
      width: 230,
      height: 60,
      align: 'center',
      wordWrap: true,
      fit: true,
    }),
  ];
};

export const scene = popup({ width: 580, height: 450, title: '客服', titleName: 'txtTitle' }, ...code(1), ...code(2));
