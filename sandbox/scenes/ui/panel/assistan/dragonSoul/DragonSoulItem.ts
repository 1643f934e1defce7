/*
 * Shows a set of eight dragon soul cells in two columns, with the chosen soul's picture, name and
 * suit between them. Name and suit both have an image and a label in the same spot, so either can
 * carry the content. The pictures have no skin yet and wait to be filled through their vars.
 */
import { brush, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { soulCell } from '../../../../souls';

/** Four down the left side and four down the right one. */
const cells = [0, 1, 2, 3, 4, 5, 6, 7].map((index) =>
  soulCell(`cell${index + 1}`, { x: index < 4 ? 28 : 582, y: 128 * (index % 4) }),
);

const inMiddle = { align: 'center', valign: 'middle', font: brush, stroke: 3 } as const;

/**
 * Cells run down the left side first: cell6 has index 5 and lands at x 582, y 128. The suit label
 * is 32 wide with characters of 28, so wrapping sets them one under another.
 */
export const scene = part(
  720,
  506,
  ...cells,
  image('ui/com/common/cm_select_lingyin.png', { var: 'imgSelect', width: 130, height: 130, mouseEnabled: false }),
  image('', { var: 'imgSoul', x: 210, y: 120, width: 300, height: 300 }),
  image('', { var: 'imgName', x: 240, y: 56, width: 240, height: 48 }),
  label('', { var: 'txtName', x: 240, y: 56, width: 240, height: 48, fontSize: 30, color: '#fff6dc', ...inMiddle }),
  image('', { var: 'imgSuit', x: 506, y: 128, width: 44, height: 120 }),
  upTo(
    '苍龙',
    label('', {
      ...{ var: 'txtSuit', x: 512, y: 134, width: 32, height: 104, wordWrap: true },
      ...{ ...inMiddle, fontSize: 28, color: '#fff6dc' },
    }),
  ),
  label('该龙魂未穿戴', {
    ...{ var: 'txtNone', x: 180, y: 430, width: 360, height: 44, align: 'center', valign: 'middle' },
    ...{ font: brush, fontSize: 30, color: '#9b4e41', stroke: 4, strokeColor: '#efe6cd' },
  }),
);
