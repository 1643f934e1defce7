/*
 * Draws a hero head with a rank badge over its upper left corner and the name below.
 */
import { brush, image, ink, label, part } from '../../../../frames';
import { head } from '../../../../heroes';

/**
 * The badge comes after the head to lie on top; its picture and number both start as rank 1.
 */
export const scene = part(
  150,
  190,
  head({ var: 'head', x: 10 }),
  image('ui/com/billboard/hothero/icon_huoli1.png', { var: 'imgRank', x: -8, y: -8, width: 52, height: 60 }),
  label('1', { var: 'txtRank', x: -8, y: 10, width: 52, align: 'center', fontSize: 28, color: '#fff3d6', stroke: 4 }),
  label('', {
    var: 'txtName',
    fit: true,
    y: 148,
    width: 150,
    align: 'center',
    font: brush,
    fontSize: 28,
    color: ink.title,
  }),
);
