import { part } from '../../../frames';
import { slot } from '../../../items';

export const scene = part(110, 110, slot({ var: 'grid' }));
