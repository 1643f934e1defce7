import { head } from '../../../../heroes';
import { foldStrip, place } from '../../../../lineUp';

export const scene = foldStrip('助阵', 180, place(head({ name: 'head', x: 2, y: 2, scaleX: 0.62, scaleY: 0.62 })));
