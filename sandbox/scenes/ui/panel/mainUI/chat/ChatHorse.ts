/*
 * Lays out a strip of 500 by 30 with one rich text over it.
 */
import { frame, html, part } from '../../../../frames';

export const scene = part(
  500,
  30,
  frame('strip', { var: 'imgBg', width: 500, height: 30 }),
  html({ var: 'txt', y: 4, fontSize: 24 }),
);
