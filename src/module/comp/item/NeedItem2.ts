import { urlIcon } from '../../../core/Skins';
import { Area, Picture, panels, rows } from '../../../core/screen';
import { redColor } from '../../../core/text';
import { type Image, Label, type List, type Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { BaseComp } from '../base/BaseComp';
import { Cost } from './Cost';

const COST_WIDTH = 135;

/** A row of costs, each with the count that is needed. Those that the player can't pay are red. */
export class NeedItem2 extends BaseComp {
  static readonly parts = { list: rows({ item1: Picture, txtItem1: Label, bg: Area }), bg: Area };

  /** "" for the usual red. */
  redColor = '';

  private hasSumBG = false;
  /** The colour that the scene gives the counts. */
  private plainColor: string | undefined;

  override onAwake() {
    this.list.renderHandler = (cell) => this.drawCost(cell);
  }

  set data(items: readonly ItemData[] | null) {
    const costs = items ?? [];
    const width = COST_WIDTH * costs.length;
    this.ground.width = width;
    this.list.width = width;
    this.owner.width = width;
    this.list.array = costs;
  }

  /** One ground beneath the whole row, in place of one for each cost. */
  set sumBG(hasSumBG: boolean) {
    this.hasSumBG = hasSumBG;
    this.ground.visible = hasSumBG;
    this.update();
  }

  /** As wide as the costs that it shows. */
  get displayWidth() {
    return this.owner.width * this.owner.scaleX;
  }

  update() {
    this.list.refresh();
  }

  private get list() {
    return this.getObject('list') as List;
  }

  private get ground() {
    return this.getObject('bg')!;
  }

  private drawCost(cell: Node) {
    const cost = cell.dataSource as ItemData;
    const icon = cell.childByName('item1') as Image;
    const text = cell.childByName('txtItem1') as Label;
    this.plainColor ??= text.color;
    cell.childByName('bg')!.visible = !this.hasSumBG;
    icon.skin = urlIcon(cost.icon);
    icon.onClick = () => panels.ItemTip.open(cost);
    Cost.price(text, cost, { enough: this.plainColor, short: this.redColor || redColor });
  }
}
