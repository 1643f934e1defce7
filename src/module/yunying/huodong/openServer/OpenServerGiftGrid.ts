import { attach } from '../../../../core/Attach';
import { urlItem } from '../../../../core/Skins';
import { txtNum } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Image, Label, Node } from '../../../../engine/ui';
import type { PrizeEntry } from '../../../../net/wire/records';
import { CELL_WIDTH } from './ribbon';

const GROUND = 'ui/com/openServerGift/grid_bg';
const FOLDER = 'ui/cn/huodong/openServer/';
const flags = ['', 'kfkz_frame_dajiang', 'kfkz_frame_xiyou'];

/** A prize on the moving strip. */
export class OpenServerGiftGrid extends Node {
  private readonly ground = this.addChild(new Image());
  private readonly icon = this.addChild(new Image());
  private readonly count = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(CELL_WIDTH, 170);
    this.ground.setSize(CELL_WIDTH - 8, 170).setPos(4, 0);
    this.icon.setSize(100, 100).setPos(20, 26);
    set(this.count, { y: 130, width: CELL_WIDTH, align: 'center', fontSize: 24, color: '#fff3d6', stroke: 3 });
  }

  show(prize: PrizeEntry | undefined) {
    this.visible = prize !== undefined;
    if (!prize) return;
    const { item, showFlag } = prize;
    this.ground.skin = `${GROUND}${item.color}.png`;
    this.icon.skin = urlItem(item.icon);
    this.count.text = txtNum(item.cnt);
    attach(this, 'flag', showFlag > 0 && { skin: `${FOLDER}${flags[showFlag]}.png`, x: 4, y: 0 });
  }
}
