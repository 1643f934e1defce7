import { widget } from '../../core/screen';
import { esc, font } from '../../core/text';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import type { Suit } from './gear';

/** A suit: how much of it the player has, and what two and four pieces give. */
export class SlSuitItem extends widget({
  scene: 'ui/panel/shouling/SlSuitItem.scene',
  controls: {
    txtName: HtmlText,
    txtTotal: Label,
    imgIcon: Image,
    txtDesc2: HtmlText,
    txtDesc4: HtmlText,
    imgSelect: Node,
  },
}) {
  private suit: Suit | undefined;
  private isSelected = false;

  setData(suit: Suit, isSelected: boolean) {
    this.suit = suit;
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { suit, isSelected, ui } = this;
    if (!suit) return;
    const { suitName, curCnt, maxCnt, totalCnt, suitIcon, desc2, desc4 } = suit;
    const count = `(${curCnt}/${maxCnt})`;
    ui.txtName.html = esc(suitName) + (curCnt >= maxCnt ? font(count, '#83e08c', 20) : count);
    ui.txtTotal.text = totalCnt;
    ui.imgIcon.skin = suitIcon;
    ui.txtDesc2.html = desc2;
    ui.txtDesc4.html = desc4;
    ui.imgSelect.visible = isSelected;
  }
}
