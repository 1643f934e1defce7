import { font, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Label, Node } from '../../../engine/ui';

export type NameLook = Pick<Label, 'text' | 'color' | 'fontSize'>;

export interface CostLook {
  owned: number;
  need: number;
  ownedColor: string;
  needColor: string;
  fontSize: number;
  /** "" for no outline. */
  strokeColor: string;
}

const below = { fit: true, align: 'center', centerX: 0 } as const;

/** What is written below a slot: a name, and how many of an item the player has and needs. */
export class SlotCaptions extends Node {
  private title: Label | undefined;
  private cost: HtmlText | undefined;

  show(name: NameLook | undefined, cost: CostLook | undefined, room: number) {
    if (name) this.showName(name, room);
    if (this.title) this.title.visible = name !== undefined;
    if (cost) this.showCost(cost, room, name ? 148 : 118);
    if (this.cost) this.cost.visible = cost !== undefined;
  }

  private showName(name: NameLook, width: number) {
    this.title ??= this.addChild(set(new Label(), below));
    set(this.title, name, { width, y: 115 });
  }

  private showCost({ owned, need, ownedColor, needColor, fontSize, strokeColor }: CostLook, width: number, y: number) {
    this.cost ??= this.addChild(set(new HtmlText(), below, { wordWrap: false, fit: 'whole' }));
    const html = font(txtNum(owned), ownedColor) + font(`/${txtNum(need)}`, needColor);
    set(this.cost, { html, width, y, fontSize, stroke: strokeColor ? 2 : 0, strokeColor });
  }
}
