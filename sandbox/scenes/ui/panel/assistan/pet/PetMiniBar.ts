/*
 * Builds the folding pet strip, each place holding one icon.
 */
import { image } from '../../../../frames';
import { foldStrip, place } from '../../../../lineUp';

export const scene = foldStrip('守护', 380, place(image('', { name: 'imgIcon', x: 9, y: 12, width: 66, height: 66 })));
