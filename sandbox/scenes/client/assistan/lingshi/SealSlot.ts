import { part } from '../../../frames';
import { slot } from '../../../items';
import { sealGround } from '../../../spirits';

export const scene = part(110, 110, sealGround, slot({ var: 'grid' }));
