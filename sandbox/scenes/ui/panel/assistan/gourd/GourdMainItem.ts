/*
 * Draws one gourd card: frame, icon and type mark, with the name on a strip and a line of state
 * below.
 */
import { redDot } from '../../../../assistants';
import { brush, frame, image, label, pale, part } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * Its width is that of the whole card, which centres the name.
 */
const text = { width: 184, align: 'center', valign: 'middle' } as const;

/**
 * The state label spreads the shared props first so that its own width of 160 wins. From x 12 it
 * then ends at 172, centred in the card.
 */
export const scene = part(
  184,
  252,
  image('', { var: 'imgFrame', width: 184, height: 252 }),
  image('', { var: 'imgIcon', scaleX: 0.36, scaleY: 0.36 }),
  image('', { var: 'imgType', x: 8, y: 8, width: 40, height: 40 }),
  frame('strip', { x: 2, y: 158, width: 180, height: 42 }),
  label('', { var: 'txtName', y: 160, height: 38, fit: true, font: brush, fontSize: 25, color: pale.title, ...text }),
  upTo(
    '开服第30天解锁',
    label('', { ...text, var: 'txtState', x: 12, y: 206, width: 160, height: 30, fontSize: 20, fit: true }),
  ),
  redDot('red', { x: 156, y: -4 }),
);
