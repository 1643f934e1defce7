/*
 * Builds the 350 by 740 card, with a rich text line above its foot and buttons on one row.
 */
import { button, frame, html } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { yufuCard } from '../../../../../yufu';

/**
 * btnOnly stands at x 100, midway between 18 and 182, so it overlaps the pair and should not show
 * together with it.
 */
export const scene = yufuCard(
  350,
  740,
  frame('tip', { width: 350, height: 740 }),
  upTo('分解可得:玉符精华x1234', html({ var: 'txtFenjie', x: 20, y: 610, width: 310 })),
  ...inOnePlace(button('btnOnly', '佩戴', { x: 100, y: 662 }, { small: true }), [
    button('btnFenjie', '分解', { x: 18, y: 662 }, { small: true, color: 'green' }),
    button('btnXilian', '洗炼', { x: 182, y: 662 }, { small: true }),
  ]),
);
