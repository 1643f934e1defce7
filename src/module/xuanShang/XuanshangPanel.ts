import { attach } from '../../core/Attach';
import { askOnce, isWaived } from '../../core/askOnce';
import { countDown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { urlItem } from '../../core/Skins';
import {
  Area,
  all,
  follow,
  getLang,
  hold,
  once,
  onceAtATime,
  panel,
  panels,
  register,
  rows,
  seeFirst,
} from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp2 } from '../../core/text';
import { takeOffer } from '../../core/ui/offers';
import { BagModel } from '../../data/BagModel';
import { set } from '../../engine/set';
import { Button, CheckBox, Image, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { BartaskInfo, BartaskPowerInfo, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { GuideManager } from '../guide/GuideManager';
import {
  type Bounty,
  byState,
  chunkOf,
  FRESH,
  isPrecious,
  momentAfter,
  received,
  sentHeroes,
  stateOf,
} from './bountyRules';
import { type BountyBoard, XuanshangTaskItem } from './XuanshangTaskItem';

const INTEL_BAR = 238;
const NO_END = -1;
const claimed = ['GC_BARTASK_FINISH_TASK', 'GC_BARTASK_QUERY'] as const;
/** Whichever button he presses, the box tells whether he wants to be asked again. */
const countsNo = { countsNo: true };

/** The rows ask one at a time: what the server answers doesn't always say which task it is about. */
const rowAnswers = ['GC_BARTASK_GET_QUERY', ...claimed] as const;

const { ID_ZUANSHI, ICON_ZUANSHI, ID_XUANSHANG_FRESH } = ItemConst;

/** The bounty board: tasks that heroes are sent out on, and what they bring back. */
export class XuanshangPanel
  extends panel({
    scene: 'ui/panel/xuanShang/XuanshangPanel.scene',
    res: ['ui/com/xuanShang.atlas', 'ui/cn/xuanShang.atlas'],
    name: 'xuanshangPanel',
    full: true,
    loading: true,
    controls: {
      list: rows(XuanshangTaskItem),
      ...all(ItemNum, 'numToken', 'numJade'),
      ...all(Label, 'txtRefresh', 'txtOverflow', 'txtIntel', 'txtCost'),
      ...all(Image, 'imgIntel', 'imgCost'),
      boxIntel: Area,
      ...all(Node, 'imgBar', 'boxCost'),
      ckbQuick: CheckBox,
      ...all(Button, 'btnPower', 'btnAll', 'btnFresh', 'btnBack'),
    },
  })
  implements BountyBoard
{
  intelNeed = 0;
  /** Special rights that the server tells of. */
  powers: readonly BartaskPowerInfo[] = [];

  private tasks: Bounty[] = [];
  private intelItem: ItemData | undefined;
  private intelMax = 0;
  private refreshEnd = NO_END;
  private refreshNeed = 0;
  private refreshItem: ItemData | undefined;
  private freeCnt = 0;
  /** Another one with each price that the server tells. */
  private offer: object = {};
  private overflowEnd = NO_END;
  private hasBoughtPower = false;
  private isReview = false;
  private isQuickDispatch = false;

  get intel() {
    const { id = 0, icon = 0, cnt = 0 } = this.intelItem ?? {};
    return { id, icon, cnt };
  }

  GC_BARTASK_QUERY(...fields: Messages['GC_BARTASK_QUERY']) {
    const [leftTime, refreshNeed, intelNeed, intelItem, refreshItem, intelMax, freeCnt, list, mode] = fields;
    const [isBuyTequan, isTiShen, , overflowTime] = fields.slice(9) as [number, number, string, number];
    const { begins, ends } = chunkOf(mode);
    this.refreshNeed = refreshNeed;
    this.intelNeed = intelNeed;
    this.intelItem = intelItem;
    this.refreshItem = refreshItem;
    this.intelMax = intelMax;
    this.freeCnt = freeCnt;
    this.offer = fields;
    this.refreshEnd = momentAfter(leftTime);
    this.hasBoughtPower = isBuyTequan === 1;
    this.isReview = isTiShen === 1;
    this.setOverflow(overflowTime);
    this.tasks = [...(begins ? [] : this.tasks), ...list.map(received)];
    if (!ends) return 'not yet';
  }

  GC_BARTASK_UPDATE(_unused: number, task: BartaskInfo, intel: number, overflowTime: number) {
    if (this.intelItem) this.intelItem.cnt = intel;
    this.setOverflow(overflowTime);
    this.tasks = this.tasks.map((other) => (other.taskID === task.taskID ? received(task) : other));
    this.redraw();
  }

  GC_BARTASK_FINISH_TASK(taskID: number) {
    this.tasks = this.tasks.filter((task) => task.taskID !== taskID);
    this.redraw();
  }

  GC_BARTASK_GET_QUICK(isQuick: number) {
    this.isQuickDispatch = isQuick === 1;
    this.redraw();
  }

  GC_BARTASK_POWER_QUERY(powers: readonly BartaskPowerInfo[]) {
    this.powers = powers;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1022, '');
  }

  onSend(task: Bounty) {
    const send = () =>
      stateOf(task) === FRESH ? this.chooseHero(task) : MsgSender.CG_BARTASK_FINISH_TASK(task.taskID);
    onceAtATime(this.ui.list, send, rowAnswers)();
  }

  onQuickFinish(task: Bounty, button: Button) {
    const send = () => {
      // The hero may have come back while the player was asked.
      if (task.endAt <= Date.now()) return;
      MsgSender.CG_BARTASK_QUICK_FINISH(task.taskID);
      hold(button, 'GC_BARTASK_UPDATE');
    };
    askOnce('finish bounty', getLang('是否花费{1}{2}立即完成？', [task.zuanshiNeed, getLang('仙玉')]), send, countsNo);
  }

  protected override init() {
    const { ui } = this;
    ui.numToken.iconTipShow = true;
    ui.numJade.iconTipShow = true;
    set(ui.txtRefresh, { color: '#508769', align: 'center' });
    set(ui.txtOverflow, { color: '#f7dc8c', align: 'center' });
    ui.list.renderHandler = (row: XuanshangTaskItem, _index, task: Bounty) => row.setData(task, this);
    PanelLinks.bind(ui, {
      btnPower: PanelLinks.toPanel(PanelId.PANEL_ID_2000, `${PanelId.PANEL_ID_2017}|${PanelId.PANEL_ID_2015}`),
      boxIntel: () => Grid.onOpenTip(this.intelItem),
      btnBack: () => this.close(),
    });
    once(ui.btnAll, () => MsgSender.CG_BARTASK_FINISH_ALL(), claimed);
    once(ui.btnFresh, () => this.refreshTasks(), 'GC_BARTASK_QUERY');
    ui.ckbQuick.on('change', () => {
      // Only the server's answer moves it.
      ui.ckbQuick.selected = this.isQuickDispatch;
      MsgSender.CG_BARTASK_GET_QUICK(this.isQuickDispatch ? 0 : 1);
    });
    // What a new list costs depends on what is in the bag.
    follow(
      ui.boxCost,
      () => BagModel.version,
      () => this.showRefreshCost(),
    );
  }

  protected override onShow() {
    GuideManager.check(GuideEvent.XUANSHANG_OPEN);
  }

  protected override draw() {
    const { ui, intelItem, intelMax, isReview } = this;
    if (!intelItem) return;
    const onEnd = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1022, '');
    countDown(ui.txtRefresh, this.refreshEnd, { text: '自动刷新时间：{1}', onEnd });
    countDown(ui.txtOverflow, this.overflowEnd, { text: '（溢出保留时间：{1}）', onEnd });
    ui.list.array = this.tasks.sort(byState);
    seeFirst(ui.btnFresh, this.tasks);
    ui.imgIntel.skin = urlItem(intelItem.icon);
    ui.txtIntel.text = `${intelItem.cnt}/${intelMax}`;
    ui.imgBar.visible = intelItem.cnt > 0;
    setBarWidth(ui.imgBar, Math.min(INTEL_BAR, (INTEL_BAR * intelItem.cnt) / (intelMax || 1)));
    if (this.refreshItem) ui.numToken.data = this.refreshItem;
    ui.numJade.data = ID_ZUANSHI;
    ui.btnPower.visible = ui.ckbQuick.visible = !isReview;
    ui.ckbQuick.selected = this.isQuickDispatch;
    attach(ui.btnPower, 'glow', !this.hasBoughtPower && { effect: 603001 });
    this.showRefreshCost();
  }

  private get hasToken() {
    return BagModel.getCountByID(ID_XUANSHANG_FRESH) > 0;
  }

  private showRefreshCost() {
    const { ui, freeCnt, refreshNeed, hasToken } = this;
    const isShort = !hasToken && BagModel.getCountByID(ID_ZUANSHI) < refreshNeed;
    ui.btnFresh.label = freeCnt > 0 ? '免费刷新' : '';
    ui.boxCost.visible = freeCnt <= 0;
    ui.imgCost.skin = urlItem(hasToken ? (this.refreshItem?.icon ?? ID_XUANSHANG_FRESH) : ICON_ZUANSHI);
    set(ui.txtCost, { text: String(hasToken ? 1 : refreshNeed), color: isShort ? '#ff4e5b' : '#e4be84' });
  }

  private setOverflow(seconds: number) {
    this.overflowEnd = seconds > 0 ? getStamp2(seconds) : NO_END;
  }

  private chooseHero(task: Bounty) {
    const { XuanshangSendPanel } = panels;
    XuanshangSendPanel.setTask(task, this.intel, this.intelNeed);
    XuanshangSendPanel.hadSendHeroIDs = sentHeroes(this.tasks);
    MsgSender.CG_BARTASK_GET_QUERY(task.taskID);
  }

  private refreshTasks() {
    const { freeCnt, refreshNeed } = this;
    const send = () => {
      takeOffer(this, this.offer, MsgSender.CG_BARTASK_REFRESH);
      hold(this.ui.btnFresh, 'GC_BARTASK_QUERY');
    };
    if (!isWaived('give up precious bounties') && this.tasks.some(isPrecious)) {
      askOnce('give up precious bounties', getLang('有卓品及以上的任务未领取，是否继续刷新？'), send, countsNo);
    } else if (freeCnt <= 0 && !this.hasToken) {
      askOnce('refresh bounties', getLang('是否花费{1}仙玉进行刷新？', [refreshNeed]), send, countsNo);
    } else send();
  }
}

register({ XuanshangPanel });
