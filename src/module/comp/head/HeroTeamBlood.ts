import type { Node } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeadRow } from './HeadRow';
import { HeroHeadBlood } from './HeroHeadBlood';

/** A row of heroes with their health after a fight; the dead are grey. */
export class HeroTeamBlood extends HeadRow<{ heroSimple: HeroSimple }> {
  static readonly row = HeroHeadBlood;

  protected override show(place: Node, entry: { heroSimple: HeroSimple } | null) {
    const head = place.getComponent(HeroHeadBlood) ?? place.addScript(new HeroHeadBlood());
    head.data = entry?.heroSimple ?? null;
    head.disable = entry !== null && entry.heroSimple.hp <= 0;
  }
}
