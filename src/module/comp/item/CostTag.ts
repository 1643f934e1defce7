import { urlHead, urlItem } from '../../../core/Skins';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { Cost } from './Cost';

/** Fragments are shown as the head of whom they make. */
const FRAGMENT = 7;
const ICON = 36;

const urlCost = ({ icon, subType, suipian }: ItemData) =>
  subType === FRAGMENT || suipian ? urlHead(icon) : urlItem(icon);

/** What something costs: the item, and how many, red if the player has too few. A tap tells more about the item. */
export class CostTag extends Node {
  // Set these before `show`.

  enough = '#66635e';
  short = '#974c3f';

  private readonly icon = this.addChild(new Image()).setSize(ICON, ICON);
  private readonly count = set(this.addChild(new Label()), {
    ...{ x: ICON + 4, width: 100, height: ICON, fontSize: 22, valign: 'middle', fit: true },
  });

  constructor() {
    super();
    this.setSize(140, ICON);
  }

  /** `cnt` is what it comes to, if that isn't the item's own count. `whenPayable` hears of every change. */
  show(cost: ItemData | undefined, cnt = cost?.cnt ?? 0, whenPayable?: (isPayable: boolean) => void) {
    this.visible = cost !== undefined;
    if (!cost) return;
    const { icon, count, enough, short } = this;
    const due = { id: cost.id, cnt };
    icon.skin = urlCost(cost);
    this.onClick = () => Grid.onOpenTip(cost);
    Cost.price(count, due, { enough, short });
    if (whenPayable) Cost.follow(icon, due, {}, (_owned, isShort) => whenPayable(!isShort));
  }
}
