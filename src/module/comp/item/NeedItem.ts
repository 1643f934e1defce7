import { urlItem } from '../../../core/Skins';
import { txtNum } from '../../../core/text';
import type { Image, Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { BaseComp } from '../base/BaseComp';
import { Cost } from './Cost';

const RED = '#ad2b45';
const GREEN = '#4eb725';

/** A line that tells what something costs: up to two items, each with how many the player has and needs. */
export class NeedItem extends BaseComp {
  set data(costs: readonly (ItemData | null | undefined)[] | null) {
    const [first, second] = costs ?? [];
    this.showCost(1, first);
    this.showCost(2, second);
    this.getObject('xh')!.visible = Boolean(first || second);
  }

  private showCost(place: number, cost: ItemData | null | undefined) {
    const names = [`item${place}`, `txtItem${place}`, `txtNeed${place}`];
    const [icon, owned, need] = this.getListByName('/', names) as [Image, Label, Label];
    for (const part of [icon, owned, need]) part.visible = Boolean(cost);
    if (!cost) return;
    icon.skin = urlItem(cost.icon);
    need.text = `/${txtNum(cost.cnt)}`;
    Cost.follow(owned, cost, {}, (count, isShort) => {
      owned.text = txtNum(count);
      owned.color = isShort ? RED : GREEN;
      need.x = owned.x + owned.textWidth + 1;
    });
  }
}
