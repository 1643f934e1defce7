import type { Label } from '../../../engine/ui';
import { BaseComp } from '../base/BaseComp';
import { HeroHead } from './HeroHead';
import type { HeadEntry } from './headLook';

/** A hero's head with a strip for experience, which stays away: nobody tells how much there is. */
export class HeroHeadExp extends BaseComp {
  static readonly parts = { herohead: HeroHead };

  override onAwake() {
    for (const strip of this.getListByName('/', ['jinduDi', 'jindu'])) if (strip) strip.visible = false;
    const text = this.getObject('txtDes') as Label | null;
    if (text) text.text = '';
  }

  set data(entry: HeadEntry | null) {
    (this.getObject('herohead') as HeroHead).data = entry;
  }
}
