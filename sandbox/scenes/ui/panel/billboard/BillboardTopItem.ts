/*
 * Shows the first place of a board: a clan picture, the name, and below it either the power or
 * another value.
 */
import { box, frame, image, ink, label, pale, part } from '../../../frames';
import { inOnePlace } from '../../../hints';

/**
 * The field frame reaches 16 past boxPower on both sides, making it 232 wide. txtPower has no
 * width, so a long number grows to the right.
 */
export const scene = part(
  254,
  290,
  image('', { var: 'imgClan', x: 67, y: 60, width: 120, height: 120 }),
  label('', {
    var: 'txtName',
    fit: true,
    y: 214,
    width: 254,
    height: 32,
    align: 'center',
    fontSize: 24,
    color: ink.title,
  }),
  ...inOnePlace(
    box(
      { var: 'boxPower', y: 250, width: 200, height: 34, centerX: 0 },
      frame('field', { left: -16, right: -16, height: 34 }),
      label('战力', { y: 4, width: 46, fit: true, fontSize: 20, color: pale.title }),
      label('', { var: 'txtPower', x: 50, y: 3, fontSize: 24, color: '#f0d9a0' }),
    ),
    label('', { var: 'txtValue', fit: true, y: 254, width: 254, align: 'center', fontSize: 24 }),
  ),
);
