import { set } from '../../engine/set';
import { Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { CostTag } from '../comp/item/CostTag';

const STEP = 140;
/** A single cost stands in the middle. */
const ALONE = 90;

/** What a level or a star costs: up to two items. */
export class CostLine extends Node {
  private readonly tags = [0, 1].map(() => set(this.addChild(new CostTag()), { enough: '#d9d5c8', short: '#9b4e41' }));

  constructor() {
    super();
    this.setSize(2 * STEP, this.tags[0].height);
  }

  show(costs: readonly ItemData[]) {
    this.tags.forEach((tag, index) => {
      tag.x = costs.length === 1 ? ALONE : index * STEP;
      tag.show(costs[index]);
    });
  }
}
