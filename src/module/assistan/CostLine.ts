import { panels } from '../../core/panel';
import { urlHead, urlItem } from '../../core/Skins';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { ItemData } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';

/** Fragments are shown as the head of whom they make. */
const FRAGMENT = 7;
const ICON_SIZE = 36;
const STEP = 140;
/** A single cost stands in the middle. */
const ALONE = 90;

/**
 * What a level or a star costs: up to two items with the count that is needed, red where the player has too few. A tap on
 * one tells more about it.
 */
export class CostLine extends Node {
  private readonly places = [0, 1].map(() => {
    const icon = this.addChild(new Image()).setSize(ICON_SIZE, ICON_SIZE);
    const count = set(this.addChild(new Label()), { fontSize: 22, height: ICON_SIZE, valign: 'middle' });
    return { icon, count };
  });

  constructor() {
    super();
    this.setSize(2 * STEP, ICON_SIZE);
  }

  show(costs: readonly ItemData[]) {
    this.places.forEach(({ icon, count }, index) => {
      const cost = costs[index];
      icon.visible = cost !== undefined;
      count.visible = cost !== undefined;
      if (!cost) return;
      icon.x = costs.length === 1 ? ALONE : index * STEP;
      count.x = icon.x + ICON_SIZE;
      icon.skin = urlCost(cost);
      Cost.price(count, cost, { enough: '#d9d5c8', short: '#9b4e41' });
      icon.onClick = () => panels.ItemTip.open(cost, false);
      count.onClick = icon.onClick;
    });
  }
}

const urlCost = ({ icon, subType, suipian }: ItemData) =>
  subType === FRAGMENT || suipian ? urlHead(icon) : urlItem(icon);
