/*
 * Draws one dragon soul cell: the empty frame lies at the bottom, then the item slot, the name and
 * the red dot.
 */
import { redDot } from '../../../../assistants';
import { image, label, pale, part } from '../../../../frames';
import { slot } from '../../../../items';

/**
 * The dot hangs over the top left corner and ignores the mouse, so a tap on it still reaches the
 * cell.
 */
export const scene = part(
  110,
  110,
  image('ui/com/common/cm_frame_daoju1.png', { var: 'imgEmpty', width: 110, height: 110, alpha: 0.75 }),
  slot({ var: 'grid' }),
  label('', {
    ...{ var: 'txtName', x: 4, width: 102, height: 110, align: 'center', valign: 'middle', fit: true },
    ...{ fontSize: 24, color: pale.title, stroke: 2, strokeColor: '#4a3a2a' },
  }),
  // The other corner holds the name of the suit.
  redDot('imgRed', { x: -8, y: -10, mouseEnabled: false }),
);
