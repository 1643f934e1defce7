import { part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slot } from '../../../../items';

export const scene = part(
  225,
  225,
  ...inOnePlace(slot({ var: '_grid1' }), slot({ var: '_grid2' }), slot({ var: '_grid3' }), slot({ var: '_grid4' })),
);
