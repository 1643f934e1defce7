import { Image, Node } from '../../../../engine/ui';
import type { MohuListInfo } from '../../../../net/wire/records';

const SIZE = 84;

/** A fire of the furnace, grey unless it is the one that burns. */
export class MohuBall extends Node {
  private readonly frame = this.addChild(new Image('client/com/common/cm_select_yuan.png'));
  private readonly arrow = this.addChild(new Image('client/com/common/cm_btn_jiantou_you.png'));
  private readonly icon = this.addChild(new Image());

  constructor() {
    super();
    this.setSize(SIZE, SIZE);
    this.frame.setSize(SIZE + 16, SIZE + 16).setPos(-8, -8);
    this.arrow
      .setSize(36, 30)
      .setAnchor(0.5)
      .setPos(SIZE / 2, -26).rotation = 90;
    this.icon.setSize(SIZE, SIZE);
  }

  show(fire: MohuListInfo | undefined, isSelected: boolean) {
    this.visible = fire !== undefined;
    if (fire) this.icon.skin = `res/image/com/huodong/mohu/${fire.icon}.png`;
    this.icon.gray = !isSelected;
    this.frame.visible = isSelected;
    this.arrow.visible = isSelected;
  }
}
