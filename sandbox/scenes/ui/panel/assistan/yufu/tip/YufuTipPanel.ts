/*
 * Offers two layouts over a closing hint: one centred card, or two cards side by side with a hint
 * strip below.
 */
import { closeHint, frame, label, pale, view } from '../../../../../frames';
import { inOnePlace } from '../../../../../hints';
import { box } from '../../../../../roots';
import { item } from '../../../../../yufu';

/**
 * The pair covers 6 to 356 and 364 to 714 of the 720 wide box, and boxHint starts 20 below the
 * cards. The box is mouseThrough so that presses on its empty parts reach what lies beneath.
 */
export const scene = view(
  closeHint(),
  ...inOnePlace(
    item('tip', 'YufuTip1', { width: 460, height: 640, centerX: 0, centerY: 0 }),
    box(
      '',
      { width: 720, height: 830, centerX: 0, centerY: 0, mouseThrough: true },
      item('tipWorn', 'YufuTip2', { x: 6, width: 350, height: 740 }),
      item('tipOther', 'YufuTip2', { x: 364, width: 350, height: 740 }),
      box(
        'boxHint',
        { y: 760, width: 720, height: 50 },
        frame('strip', { x: 60, width: 600, height: 50 }),
        label('', { var: 'txtHint', x: 60, y: 12, width: 600, align: 'center', fontSize: 22, color: pale.title }),
      ),
    ),
  ),
);
