import type { Node } from '../../../engine/ui';
import { HeadRow } from './HeadRow';
import { HeroHeadExp } from './HeroHeadExp';
import type { HeadEntry } from './headLook';

/** A row of heroes who have gained experience. */
export class HeroTeamExp extends HeadRow<HeadEntry> {
  static readonly row = HeroHeadExp;
  protected override readonly step = 135;

  protected override show(place: Node, entry: HeadEntry | null) {
    const head = place.getComponent(HeroHeadExp) ?? place.addScript(new HeroHeadExp());
    head.data = entry;
  }
}
