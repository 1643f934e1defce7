import type { Node } from '../../../engine/ui';
import { HeadRow } from './HeadRow';
import { HeroHead } from './HeroHead';
import type { HeadEntry } from './headLook';

/** A row of heroes. */
export class HeroTeam extends HeadRow<HeadEntry> {
  static readonly row = HeroHead;

  /** Marks core heroes. Set it before `data`. */
  isHeart = false;
  /** Gets the hero of a tapped head; nobody, where it is empty. */
  onHeadEvt: ((entry: HeadEntry | null) => void) | undefined;

  protected override show(place: Node, entry: HeadEntry | null) {
    const head = place as HeroHead;
    head.isHeart = this.isHeart;
    head.data = entry;
    head.onClick = () => this.onHeadEvt?.(entry);
  }
}
