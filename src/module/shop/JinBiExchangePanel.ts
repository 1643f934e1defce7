import { addEff } from '../../core/actor/effects';
import { countDown } from '../../core/Countdown';
import { enter } from '../../core/Entrance';
import { Global } from '../../core/Global';
import { urlItem } from '../../core/Skins';
import { SoundManager } from '../../core/SoundManager';
import { all, controlsIn, getLang, once, panel, register, rows } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { esc, font, getStamp2, greenColor, txtNum } from '../../core/text';
import { askAgain } from '../../core/ui/askAgain';
import { FloatTip } from '../../core/ui/FloatTip';
import { takeOffer } from '../../core/ui/offers';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, JinbiExchangeInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';

const GOLD = 101;
const GAIN = { sound: 130, effect: 603011, x: 238, y: 311 };
const DOUBLE = { sound: 131, effect: 603012 };
const BANNER_Y = 260;
const RISE = 100;
const BANNER_MS = 1280;
const SECOND = 1000;

export const rowControls = {
  ...all(Image, 'imgGold', 'imgCost'),
  ...all(Label, 'txtGold', 'txtLeft'),
  txtClan: HtmlText,
  btnDo: Button,
  imgTaken: Node,
};

/** Jade for gold, some times a day. Now and then it brings twice as much. */
export class JinBiExchangePanel extends panel({
  scene: 'ui/panel/shop/JinBiExchangePanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(Label, 'txtTime', 'txtDouble'),
    txtDesc: HtmlText,
    list: rows(rowControls),
    boxDouble: Node,
    boxRows: Node,
    btnRule: Button,
  },
}) {
  private end = -1;
  private rows: readonly JinbiExchangeInfo[] = [];
  private hasFeast = false;
  /** Until then the player sees that he has won twice as much, and a tap does nothing. */
  private bannerEnd = 0;

  GC_JINBI_EXCHANGE_QUERY(seconds: number, rows: readonly JinbiExchangeInfo[], isShowDesc: number) {
    this.end = getStamp2(seconds);
    this.rows = rows;
    this.hasFeast = isShowDesc !== 0;
  }

  GC_JINBI_EXCHANGE_DO(item: ItemData, _unused: number, isDouble: number) {
    if (!this.isOpen || !this.isReady) return;
    askAgain(this);
    const { ui } = this;
    const gained = `${item.name}x${txtNum(item.cnt)}`;
    SoundManager.playSoleSound(isDouble ? DOUBLE.sound : GAIN.sound);
    if (isDouble) {
      addEff(ui.boxRows, DOUBLE.effect, ui.boxRows.width / 2, ui.boxRows.height / 2);
      this.showDouble(`${getLang('财源滚滚来，恭喜获得双倍奖励，')}${gained}`);
    } else {
      addEff(ui.boxRows.parent, GAIN.effect, GAIN.x, GAIN.y);
      FloatTip.add(getLang('获得{1}', [font(esc(gained), Global.color[item.color], 24)]));
    }
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (row, _index, exchange: JinbiExchangeInfo) => this.drawRow(row, exchange);
    ui.txtDesc.align = 'center';
    ui.boxDouble.mouseEnabled = false;
    ui.btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE137);
  }

  protected override onShow() {
    this.bannerEnd = 0;
    this.ui.boxDouble.visible = false;
    // The last second before the rows change is told as 0, too, as if they never did.
    if (this.end === -1) timers.once(SECOND, this, () => askAgain(this));
  }

  protected override draw() {
    const { ui, rows, hasFeast, end } = this;
    const more = font(getLang('上限增加6次'), greenColor);
    ui.txtDesc.html = hasFeast ? getLang('开服活动期间（1-7天）聚宝次数{1}', [more]) : '';
    countDown(ui.txtTime, end, {
      text: '自动刷新时间：{1}',
      onEnd: () => askAgain(this),
    });
    ui.list.array = rows;
  }

  private drawRow(row: Node, info: JinbiExchangeInfo) {
    const { id, jinbiCnt, leftCnt, needZuanshi, gujianAdd, gujianName } = info;
    const ui = controlsIn(row, rowControls);
    const isOver = leftCnt <= 0;
    const isFree = needZuanshi === 0;
    ui.txtClan.html = gujianAdd ? getLang('门派{1}：{2}', [esc(gujianName), font(`+${gujianAdd}`, greenColor)]) : '';
    ui.imgGold.skin = urlItem(GOLD);
    ui.txtGold.text = txtNum(jinbiCnt);
    ui.txtLeft.text = getLang('剩余：{1}', [leftCnt]);
    ui.imgTaken.visible = isOver;
    ui.btnDo.visible = !isOver;
    ui.btnDo.label = isFree ? '免费领取' : getLang('{1}领取', [needZuanshi]);
    ui.imgCost.visible = !isOver && !isFree;
    ui.imgCost.skin = urlItem(ItemConst.ICON_ZUANSHI);
    const exchange = () =>
      Date.now() >= this.bannerEnd && takeOffer(this, info, () => MsgSender.CG_JINBI_EXCHANGE_DO(id));
    once(ui.btnDo, exchange, 'GC_JINBI_EXCHANGE_QUERY');
  }

  private showDouble(text: string) {
    const { boxDouble, txtDouble } = this.ui;
    this.bannerEnd = Date.now() + BANNER_MS;
    txtDouble.text = text;
    boxDouble.visible = true;
    enter(
      boxDouble,
      { y: BANNER_Y, alpha: 1 },
      { ms: 500, y: BANNER_Y - RISE },
      { wait: 200, ms: 500, y: BANNER_Y - 2 * RISE, alpha: 0 },
    );
  }
}

register({ JinBiExchangePanel });
