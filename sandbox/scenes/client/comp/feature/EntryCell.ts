import { part } from '../../../frames';
import { head } from '../../../heroes';
import { inOnePlace } from '../../../hints';
import { slot } from '../../../items';

export const scene = part(
  110,
  120,
  ...inOnePlace(head({ var: 'head', scaleX: 0.85, scaleY: 0.85 }), slot({ var: 'grid', y: 4 })),
);
