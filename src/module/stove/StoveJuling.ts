import { attach } from '../../core/Attach';
import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { urlItem } from '../../core/Skins';
import { all, controlsIn, getLang, once, panel, panels, register, rows } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { esc, font, txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type ItemData, JulingInfo } from '../../net/wire/records';
import { PriceButton } from '../comp/feature/PriceButton';
import { GridList } from '../comp/grid/GridList';
import { Grids } from '../comp/grid/Grids';
import { GuideManager } from '../guide/GuideManager';
import { byColor, idleTime, isWorthCollecting } from './julingRules';

const COUNT_MS = 10_000;
const GUIDE_MS = 150;
const DAY_MS = 86_400_000;
const BAR_WIDTH = 423;

const productParts = { imgItem: Image, txtRate: Label };

/** What was gathered while the player was away. */
export class StoveJuling extends panel({
  scene: 'ui/panel/stove/StoveJuling.scene',
  res: ['ui/com/stove.atlas'],
  name: 'juling',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Node, 'box', 'boxPrivilege', 'imgActive'),
    ...all(Button, 'btnGet', 'btnQuick', 'btnLook'),
    price: PriceButton,
    ...all(Image, 'imgBar', 'redGet', 'redQuick'),
    ...all(Label, 'txtTime', 'txtLeft'),
    ...all(HtmlText, 'txtPrivilege', 'txtClan'),
    listOut: rows(productParts),
    list: GridList,
    gifts: Grids,
  },
}) {
  private info = new JulingInfo();
  /** The clan's bonus, and the hours that it adds. */
  private clan = { name: '', hours: 0 };
  /** In seconds; it goes on between the answers. */
  private idle = 0;
  /** In ms; 0 until the privilege was seen active. */
  private privilegeEnd = 0;

  GC_STOVE_JULING_QUERY(info: JulingInfo, _unused: readonly number[], clanBonus: string, clanHours: number) {
    this.info = info;
    this.clan = { name: clanBonus, hours: clanHours };
    this.idle = info.nowTime;
    const { buyItem, isTqActive } = info.lianData;
    if (buyItem && isTqActive > 0) this.privilegeEnd = Date.now() + 1000 * isTqActive;
    if (this.inStage()) this.begin();
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnGet, () => this.collect(), ['GC_STOVE_JULING_GET', 'GC_STOVE_JULING_QINGBAO_FULL']);
    once(ui.btnQuick, () => this.askForQuick(), 'GC_STOVE_JULING_LIAN_QUERY');
    ui.btnLook.onClick = () => panels.JuLingRewardPanel.open(this.info.nowChapter, this.info.itemShow);
    ui.listOut.renderHandler = drawProduct;
    set(ui.listOut, { direction: 'horizontal', spaceX: 33, elasticDistance: 0 });
    set(ui.txtPrivilege, { width: 280, height: 90, font: Global.font2, fontSize: 30, color: '#f3ebc0', leading: 2 });
    set(ui.txtPrivilege, { stroke: 4, strokeColor: '#2e4344', fit: true });
    set(ui.txtClan, { width: ui.box.width, align: 'center', fontSize: 22, color: '#66635e' });
  }

  protected override onShow() {
    this.begin();
  }

  protected override draw() {
    const { ui, info, clan } = this;
    const { items, nowTime, maxTime } = info;
    const bonus = [font(esc(clan.name), '#48765f'), font(getLang('+{1}小时', [clan.hours]), '#48765f')];
    ui.txtClan.html = clan.hours ? getLang('门派{1}：最大挂机时长{2}', bonus) : '';
    this.drawPrivilege();
    ui.redGet.visible = isWorthCollecting(items, nowTime);
    ui.redQuick.visible = info.isLianRed === 1;
    ui.listOut.array = info.outItem;
    ui.list.data = items.sort(byColor);
    setBarWidth(ui.imgBar, Math.min(BAR_WIDTH, (BAR_WIDTH * nowTime) / maxTime));
  }

  protected override onClose() {
    GuideManager.check(GuideEvent.JULING_CLOSE);
    // That screen tells of the pile, too.
    if (panels.YouliPanel.inStage()) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1036, '1');
  }

  /** It may not be offered; else it can be bought, or runs for some days. */
  private drawPrivilege() {
    const { ui } = this;
    const { buyItem, isTqActive, desc, tqItems } = this.info.lianData;
    const isActive = isTqActive > 0;
    ui.boxPrivilege.visible = buyItem !== null;
    ui.txtPrivilege.html = buyItem ? desc : '';
    for (const part of [ui.price, ui.gifts.owner]) part.visible = !isActive;
    for (const part of [ui.txtLeft, ui.imgActive]) part.visible = isActive;
    attach(ui.price, 'fx', buyItem && !isActive && { effect: 603001, above: 0 });
    if (!buyItem || isActive) return;
    ui.price.show({ buyItem });
    ui.gifts.data = tqItems;
  }

  /** Counts on from what the server has told last. */
  private begin() {
    timers.loop(COUNT_MS, this, this.count, { now: true });
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.JULING_OPEN), { key: 'guide' });
  }

  private count() {
    const { maxTime } = this.info;
    this.ui.txtTime.text = idleTime(this.idle, maxTime);
    this.idle = this.idle >= maxTime ? maxTime : this.idle + COUNT_MS / 1000;
    this.countPrivilege();
  }

  /** The last day is not told. When it begins, the server is asked for how things stand. */
  private countPrivilege() {
    const { txtLeft } = this.ui;
    const days = Math.floor((this.privilegeEnd - Date.now()) / DAY_MS);
    const wasTold = txtLeft.text !== '';
    txtLeft.text = days >= 1 ? getLang('剩余时间：{1}天', [days]) : '';
    if (wasTold && days < 1) MsgSender.CG_STOVE_JULING_QUERY();
  }

  private collect() {
    MsgSender.CG_STOVE_JULING_GET();
    GuideManager.check(GuideEvent.JULING_GET);
  }

  private askForQuick() {
    MsgSender.CG_STOVE_JULING_LIAN_QUERY();
    GuideManager.check(GuideEvent.JULING_YJ);
  }
}

/** What comes in every ten minutes. */
function drawProduct(row: Node) {
  const { icon, cnt } = row.dataSource as ItemData;
  const { imgItem, txtRate } = controlsIn(row, productParts);
  imgItem.skin = urlItem(icon);
  txtRate.text = getLang('{1}/10分钟', [txtNum(cnt)]);
}

register({ StoveJuling });
