import { once, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroUpInfo } from '../../net/wire/records';
import { AttrUp } from '../comp/attrUp/AttrUp';
import { NeedItem2 } from '../comp/item/NeedItem2';
import { GuideManager } from '../guide/GuideManager';

const BREAK = 1;

/** The lines stand in the middle of this room. */
const ROOM = { y: 160, height: 116 };
const LINE_HEIGHT = 26;
const MARGIN = 4;

/** Shows what a breakthrough brings and costs, before it is made. */
export class HeroBeforeBreakPanel extends panel({
  scene: 'ui/panel/hero/heroUp/HeroBeforeBreakPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas'],
  name: 'heroBeforeBreak',
  mask: 0.6,
  dialog: true,
  controls: { attrs: AttrUp, cost: NeedItem2, btnOk: Button },
}) {
  private info: HeroUpInfo | undefined;

  show(info: HeroUpInfo) {
    this.info = info;
    this.open();
  }

  protected override init() {
    this.ui.attrs.hideNoAdd = false;
    once(this.ui.btnOk, () => this.breakThrough(), 'GC_HERO_UP_DO');
  }

  protected override onShow() {
    GuideManager.check(GuideEvent.HERO_BEFOREBREAK_OPEN);
    if (panels.ZDLChangeTip.isOpen) panels.ZDLChangeTip.close();
  }

  protected override draw() {
    const { info, ui } = this;
    if (!info) return;
    ui.attrs.data = [info.leftAttr, info.rightAttr];
    ui.attrs.y = ROOM.y + ROOM.height / 2 - (LINE_HEIGHT / 2) * ui.attrs.cnt - MARGIN;
    ui.cost.data = info.upCost;
  }

  private breakThrough() {
    if (this.info) MsgSender.CG_HERO_UP_DO(this.info.hero.heroSimple.heroUuid, BREAK);
    GuideManager.check(GuideEvent.HERO_BEFOREBREAK_CLICK);
    this.close();
  }
}

register({ HeroBeforeBreakPanel });
