import { part } from '../../../../frames';
import { slot } from '../../../../items';

export const scene = part(
  225,
  225,
  slot({ var: '_grid1' }),
  slot({ var: '_grid2' }),
  slot({ var: '_grid3' }),
  slot({ var: '_grid4' }),
);
