import { urlIcon } from '../../../core/Skins';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { Cost } from '../../comp/item/Cost';

const ICON = 40;
const GAP = 4;

/** What a button costs: the item and how many. A tap on the item tells more about it. */
export class SoulCost extends Node {
  private readonly icon = this.addChild(new Image()).setSize(ICON, ICON);
  private readonly txt = set(this.addChild(new Label()), {
    ...{ x: ICON + GAP, width: 96, height: ICON, fontSize: 22, valign: 'middle', fit: true },
  });

  constructor() {
    super();
    this.setSize(140, ICON);
  }

  /** `count` is what it comes to, if that isn't the item's own count. `whenPayable` hears of every change. */
  show(cost: ItemData | undefined, count = cost?.cnt ?? 0, whenPayable?: (isPayable: boolean) => void) {
    this.visible = cost !== undefined;
    if (!cost) return;
    const due = { id: cost.id, cnt: count };
    this.icon.skin = urlIcon(cost.icon);
    this.icon.onClick = () => Grid.onOpenTip(cost);
    Cost.price(this.txt, due, { enough: '#66635e', short: '#974c3f' });
    if (whenPayable) Cost.follow(this.icon, due, {}, (_owned, isShort) => whenPayable(!isShort));
  }
}
