import { getLang } from '../../../core/screen';
import { greenColor, redColor } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import type { MerryGameInfo } from '../../../net/wire/records';
import { nextTry } from './tries';

const ICON = 34;

/** Says how many free runs there were today, or what the next one costs; in the middle of its width. */
export class TryLine extends Node {
  private readonly icon = this.addChild(new Image('client/com/common/cm_icon_xianyu.png')).setSize(ICON, ICON);
  private readonly text = set(this.addChild(new Label()), { fontSize: 24, x: 0 });

  show(info: MerryGameInfo) {
    const { icon, text } = this;
    const { curCnt, maxFreeCnt, buyCost } = info;
    const state = nextTry(info);
    const canPay = BagModel.getCountByID(ItemConst.ID_ZUANSHI) >= buyCost;
    const looks = {
      free: { text: getLang('每日免费挑战次数{1}/{2}', [curCnt, maxFreeCnt]), color: '#6f5a42' },
      paid: { text: String(buyCost), color: canPay ? greenColor : redColor },
      none: { text: getLang('无剩余次数'), color: '#9b4e41' },
    };
    set(text, looks[state]);
    icon.visible = state === 'paid';
    const shift = icon.visible ? ICON + 6 : 0;
    const left = (this.width - text.width - shift) / 2;
    icon.x = left;
    text.setPos(left + shift, 4);
  }
}
