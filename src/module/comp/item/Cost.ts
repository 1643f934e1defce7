import { follow, getLang } from '../../../core/screen';
import { esc, font, getColorLight, greenColor, txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import type { HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';

/** An item and how many of it something takes. */
type Price = Pick<ItemData, 'id' | 'cnt'>;

interface Owned {
  /** How many the player has, where a message tells it. Otherwise the bag does, at any time. */
  owned?: number;
}

interface Followed {
  /** As a function where the message may come again meanwhile. */
  owned?: number | (() => number);
}

interface CostLook extends Owned {
  /** The colours of what the player has. */
  enough?: string;
  short?: string;
}

interface CheckOptions extends Owned {
  /** A player who has too few is also shown where to get more. */
  showsWay?: boolean;
}

/**
 * What something costs, against what the player has:
 *
 *     Cost.show(this.ui.txtCost, info.costItem);    // 12/50
 *     Cost.price(this.ui.txtPrice, info.costItem);  // 50
 *     if (Cost.check(info.costItem)) MsgSender.CG_PET_STAR_DO(info.id);
 */
export class Cost {
  /** Writes how many the player has and needs. The need has the text's own colour. */
  static show(text: HtmlText, cost: Price, { enough = greenColor, short = '#9b4e41', owned }: CostLook = {}) {
    Cost.follow(text, cost, { owned }, (count, isShort) => {
      text.html = `${font(txtNum(count), isShort ? short : enough)}/${txtNum(cost.cnt)}`;
    });
  }

  /** Writes the need alone, in a colour that tells whether the player can pay it. */
  static price(text: Label, cost: Price, { enough, short, owned }: CostLook = {}) {
    text.text = txtNum(cost.cnt);
    Cost.follow(text, cost, { owned }, (_count, isShort) => {
      text.color = (isShort ? short : enough) ?? getColorLight(isShort);
    });
  }

  /** Has `write` told how many the player has, now and after each change, as long as the node is on the stage. */
  static follow(node: Node, cost: Price, { owned }: Followed, write: (count: number, isShort: boolean) => void) {
    const read = () => (typeof owned === 'function' ? owned() : (owned ?? BagModel.getCountByID(cost.id)));
    follow(node, read, (count) => write(count, count < cost.cnt));
  }

  /** Whether the player can pay. If not, he is told what he lacks. */
  static check(cost: ItemData, { owned = BagModel.getCountByID(cost.id), showsWay }: CheckOptions = {}) {
    if (owned >= cost.cnt) return true;
    FloatTip.add(getLang('{1}不足', [esc(cost.name)]));
    if (showsWay) MsgSender.CG_ITEM_PATH(cost.id);
    return false;
  }
}
