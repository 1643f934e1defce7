import { BaseComp } from '../base/BaseComp';
import type { HeroHead } from './HeroHead';
import type { HeadEntry } from './headLook';

/** A hero's head where he has gained experience. */
export class HeroHeadExp extends BaseComp {
  set data(entry: HeadEntry | null) {
    (this.getObject('herohead') as HeroHead).data = entry;
  }
}
