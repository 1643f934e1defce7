import { urlIcon } from '../../../core/Skins';
import { controlsIn, once, panel, register, rows } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import type { AdviseData, ItemData } from '../../../net/wire/records';
import { Advert } from '../../comp/activity/Advert';
import { announce } from '../../comp/contest/announce';

const MOST = 7;
const LATER_MS = 1000;
const parts = { imgIcon: Image, txtCnt: Label, txtName: Label, txtDesc: Label };

/** Advertises what raising stars brings. */
export class UpStarGiftPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/star/UpStarGiftPanel.scene',
    queued: true,
    controls: { list: rows(parts), btnGo: Button },
  },
  Advert,
) {
  private items: readonly ItemData[] = [];

  /** It comes when the star that has called for it has been celebrated, wherever the player is but in a fight. */
  GC_UP_STAR_GIFT_TIP(_body: number, ad: AdviseData) {
    const show = () => {
      this.items = ad.showItems.slice(0, MOST);
      this.advertise(ad);
    };
    timers.once(LATER_MS, this, () => announce(show, this));
  }

  protected override init() {
    const { btnGo, list } = this.ui;
    once(btnGo, () => this.follow());
    list.renderHandler = (cell, _index, item) => drawItem(cell, item as ItemData);
  }

  protected override draw() {
    this.ui.list.array = this.items;
  }
}

function drawItem(cell: Node, { icon, cnt, name, desc1 }: ItemData) {
  const { imgIcon, txtCnt, txtName, txtDesc } = controlsIn(cell, parts);
  imgIcon.skin = urlIcon(icon);
  txtCnt.text = `X${txtNum(cnt)}`;
  txtName.text = name;
  txtDesc.text = desc1;
}

register({ UpStarGiftPanel });
