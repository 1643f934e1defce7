/*
 * Draws a player's head with a rank badge and the name below.
 */
import { image, label, part } from '../../../../frames';
import { emptyHead, roleHead } from '../../../../people';

/**
 * The empty head lies under roleHead as its backing; the badge follows both, with its number
 * centred in a 40 high box.
 */
export const scene = part(
  150,
  170,
  emptyHead(130, 10, 0),
  roleHead('head', 130, { x: 10 }),
  image('ui/com/billboard/hothero/icon_huoli1.png', { var: 'imgRank', x: -4, y: -8, width: 52, height: 60 }),
  label('', {
    ...{ var: 'txtRank', x: -4, y: 8, width: 52, height: 40, align: 'center', valign: 'middle' },
    ...{ fontSize: 26, color: '#fff3d6', stroke: 3 },
  }),
  label('', { var: 'txtName', fit: true, y: 136, width: 150, height: 28, align: 'center', fontSize: 22 }),
);
