import { attach } from '../../../core/Attach';
import { urlItem } from '../../../core/Skins';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { ScaleButton } from '../base/ScaleButton';
import { Cost } from '../item/Cost';

const WIDTH = 220;
const HEIGHT = 74;
const ICON = 36;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 196, y: -6 };
const GLOW = { effect: 'anniu1' };

interface Look {
  /** How many of the cost the player has, where a message tells it in place of the bag. */
  owned?: number;
  isRed?: boolean;
  hasGlow?: boolean;
}

/** Draws, and tells below itself what that costs: red if the player has too few. The server decides whether he may. */
export class DrawButton extends Node {
  private readonly button = this.addChild(new Button('ui/com/common/cm_btn_cheng1.png'));
  private readonly icon = this.addChild(new Image());
  private readonly price = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT + ICON);
    const text = { labelFont: 'MyFont', labelSize: 32, labelColors: '#fff3d6', labelStroke: 2 };
    set(this.button, text, { sizeGrid: '20,59,20,59', labelStrokeColor: '#4a2c18' });
    this.button.setSize(WIDTH, HEIGHT).addScript(new ScaleButton());
    this.icon.setSize(ICON, ICON).setPos(62, HEIGHT + 4);
    set(this.price, { x: 104, y: HEIGHT + 8, width: 110, fontSize: 24, stroke: 3, strokeColor: '#3a2a1c' });
  }

  show(label: string, cost: ItemData, { owned, isRed, hasGlow }: Look = {}) {
    const { button, icon, price } = this;
    button.label = label;
    icon.skin = urlItem(cost.icon);
    Cost.price(price, cost, { owned, enough: '#fffefe', short: '#ff5a5e' });
    attach(button, 'red', isRed && RED);
    attach(button, 'glow', hasGlow && GLOW);
  }
}
