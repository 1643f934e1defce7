import { Countdown } from '../../core/Countdown';
import { Global } from '../../core/Global';
import { urlItem } from '../../core/Skins';
import { all, getLang, once, panel, register, seeFirst } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp } from '../../core/text';
import { takeOffer } from '../../core/ui/offers';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type JulingItemShow, JulingLianInfo } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { PanelLinks } from '../comp/PanelLinks';
import { GuideManager } from '../guide/GuideManager';
import { mark, quickOffer } from './julingRules';

/** The page of the privilege in the hub for recharges. */
const PRIVILEGE = '2017';

/** It waits only once for its turn among the popups. */
const TURN = 1020;

/** Gathers hours in a moment: some times a day for nothing, then for a price. */
export class StoveJulingView extends panel({
  scene: 'ui/panel/stove/StoveJulingView.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  name: 'stoveJulingView',
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: {
    list: GridList,
    ...all(Button, 'btnFree', 'btnPaid', 'btnPrivilege'),
    imgCost: Image,
    txtCost: Label,
    txtCount: HtmlText,
  },
}) {
  private info = new JulingLianInfo();
  private items: readonly JulingItemShow[] = [];
  private isFirst = false;
  private coolsUntil = -1;
  /** Where its line stands when the time is over is where it stays. */
  private readonly cooldown = new Countdown(this, {
    show: (time, left) => left > 0 && this.write(getLang('冷却时间:') + mark(time)),
  });

  GC_STOVE_JULING_LIAN_QUERY(info: JulingLianInfo, items: readonly JulingItemShow[], isFirstFree: number) {
    this.info = info;
    this.items = items;
    this.isFirst = isFirstFree !== 0;
    this.coolsUntil = getStamp(info.refreshTime);
  }

  /** Nothing has been gathered yet. */
  GC_STOVE_JULING_QINGBAO_FULL() {
    this.info = { ...this.info };
  }

  /** What has been gathered before shows first. */
  protected override comeUp() {
    PopupQueue.ins.push(() => super.comeUp(), TURN);
  }

  protected override init() {
    const { list, btnFree, btnPaid, btnPrivilege, txtCount } = this.ui;
    list.showName = true;
    // Only one of the two is seen, and the answer tells which.
    const answers = ['GC_STOVE_JULING_LIAN_QUERY', 'GC_STOVE_JULING_QINGBAO_FULL'] as const;
    for (const button of [btnFree, btnPaid]) once(button, () => this.gather(), answers);
    btnPrivilege.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_2000, PRIVILEGE);
    set(txtCount, { width: 300, fontSize: 22, color: '#747372', wordWrap: false });
  }

  protected override onShow() {
    GuideManager.check(GuideEvent.JULING_QUICK_OPEN);
  }

  protected override draw() {
    const { list, btnFree, btnPaid, btnPrivilege, imgCost, txtCost } = this.ui;
    const { button, line } = quickOffer(this.info, this.isFirst);
    const isCooling = button === 'cooling';
    list.data = this.items.map(({ item }) => item);
    btnFree.visible = button === 'free' || isCooling;
    btnFree.disabled = isCooling;
    seeFirst(btnFree, this.info);
    btnFree.label = isCooling ? '冷却中' : '免费';
    btnPaid.visible = button === 'paid';
    btnPrivilege.visible = button === 'privilege' && !Global.IS_TISHEN;
    const { extraItem } = this.info;
    imgCost.skin = extraItem ? urlItem(extraItem.icon) : '';
    txtCost.text = extraItem ? `${extraItem.cnt} ` : '';
    this.cooldown.stop();
    if (isCooling) this.cooldown.start(this.coolsUntil);
    else this.write(line ?? '');
  }

  private gather() {
    takeOffer(this, this.info, () => MsgSender.CG_STOVE_JULING_LIAN());
  }

  /** In the middle below the buttons. */
  private write(html: string) {
    const { txtCount, btnPrivilege } = this.ui;
    txtCount.html = html;
    txtCount.x = btnPrivilege.x + (btnPrivilege.width - txtCount.contentWidth) / 2;
  }
}

register({ StoveJulingView });
