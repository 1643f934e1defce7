import { enter } from '../../../../core/Entrance';
import { Area, panel, panels, register, several } from '../../../../core/screen';
import { getStamp } from '../../../../core/text';
import { Button, Image } from '../../../../engine/ui';
import type { Messages } from '../../../../net/wire/messages';
import { ItemData, type PassRewardTier, type PassTask } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { CLAIMED, claimableFirst } from '../../../comp/feature/claims';
import { ItemNum } from '../../../comp/item/ItemNum';
import { TabHost, type TabRow } from '../../../comp/tabs/TabHost';
import { buyRest } from '../../../popup/buyGoods';
import { ACT_TYPE1, ACT_TYPE2, type Act, tokenActs, UNNAMED } from './tokenActs';

interface Track {
  ad: number;
  points: number;
  tiers: readonly PassRewardTier[];
  isUnlocked: boolean;
  end: number;
}

const untold: Track = { ad: UNNAMED, points: 0, tiers: [], isUnlocked: false, end: -1 };

const REWARDS = 1;
const FADE_MS = 500;
const inTaskOrder = (one: PassTask, other: PassTask) =>
  claimableFirst({ state: one.status }, { state: other.status }) || one.id - other.id;

/**
 * A pass whose points come from tasks: the one of an event, or that of the war for the cities. Its pages show what it
 * holds.
 */
export class ThemetokenPanel extends panel({
  scene: 'ui/panel/yunying/huodong/themetoken/ThemetokenPanel.scene',
  full: true,
  loading: true,
  controls: { imgTitle: Image, tab: several(4, Tab), right: Area, num: ItemNum, btnBack: Button },
}) {
  actType: Act = ACT_TYPE1;
  tabType = REWARDS;
  track = untold;
  /** By their tabs. */
  tasks = new Map<number, readonly PassTask[]>();
  private item = new ItemData();
  private reds: readonly number[] = [];
  private tabs!: TabHost;
  /** The tab that an answer has opened is not asked for again. */
  private isAnswered = false;
  /** Only the track tells the points that tasks, or the player's jade, have brought. */
  private isCountOld = true;
  /** Another pass has come than the one whose tabs are there. */
  private isOther = false;

  GC_THEMETOKEN_REWARD_QUERY(...message: Messages['GC_THEMETOKEN_REWARD_QUERY']) {
    const [ad, , item, start, end, points, tiers, unlocked, reds] = message;
    const track = { ad, points, tiers, isUnlocked: unlocked !== 0, end: getStamp(end - start) };
    return this.takeTrack(ACT_TYPE1, track, item, reds);
  }

  GC_GCLD_FLAG_REWARD_QUERY(...message: Messages['GC_GCLD_FLAG_REWARD_QUERY']) {
    const [ad, , item, start, end, tiers, unlocked, reds, points] = message;
    const track = { ad, points, tiers, isUnlocked: unlocked !== 0, end: getStamp(end - start) };
    return this.takeTrack(ACT_TYPE2, track, item, reds);
  }

  GC_THEMETOKEN_TASK_QUERY(...[tabType, , , tasks, reds]: Messages['GC_THEMETOKEN_TASK_QUERY']) {
    return this.takeTasks(ACT_TYPE1, tabType, tasks, reds);
  }

  GC_GCLD_FLAG_TASK_QUERY(...[tabType, , , tasks, reds]: Messages['GC_GCLD_FLAG_TASK_QUERY']) {
    return this.takeTasks(ACT_TYPE2, tabType, tasks, reds);
  }

  GC_THEMETOKEN_TASK_GET(tabType: number, id: number) {
    return this.markClaimed(ACT_TYPE1, tabType, id);
  }

  GC_GCLD_FLAG_TASK_GET(tabType: number, id: number) {
    return this.markClaimed(ACT_TYPE2, tabType, id);
  }

  GC_THEMETOKEN_REWARD_GET(...claimed: Messages['GC_THEMETOKEN_REWARD_GET']) {
    this.showClaimed(ACT_TYPE1, ...claimed);
  }

  GC_GCLD_FLAG_REWARD_GET(...claimed: Messages['GC_GCLD_FLAG_REWARD_GET']) {
    this.showClaimed(ACT_TYPE2, ...claimed);
  }

  GC_THEMETOKEN_BUY_PROCESS_QUERY(...[, , price, goods, most]: Messages['GC_THEMETOKEN_BUY_PROCESS_QUERY']) {
    this.offerPoints(ACT_TYPE1, price.cnt, goods, most);
  }

  GC_GCLD_FLAG_BUY_PROCESS_QUERY(...[, , price, goods, most]: Messages['GC_GCLD_FLAG_BUY_PROCESS_QUERY']) {
    this.offerPoints(ACT_TYPE2, price, goods, most);
  }

  GC_THEMETOKEN_BUY_PROCESS_DO(_unused: number, points: number) {
    if (this.actType !== ACT_TYPE1) return 'settled';
    this.item.cnt = points;
    this.isCountOld = false;
  }

  get act() {
    return tokenActs[this.actType];
  }

  /** What the page shows has changed on the server. */
  override askAgain() {
    if (this.isOpen) this.act.ask(this.tabType);
  }

  override onRefresh() {
    this.askAgain();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, right: room, num, btnBack } = this.ui;
    this.tabs = new TabHost(tab, { rows: [], look: 'row', room, onSelect: (_row, index) => this.turnTo(index + 1) });
    num.btnShowHide = true;
    num.btnAddFun = () => this.act.askPoints();
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    enter(this, { alpha: 0 }, { ms: FADE_MS, alpha: 1 });
    this.isOther = true;
  }

  protected override draw() {
    const { ui, act, item, track, tabs } = this;
    ui.imgTitle.skin = act.title(track.ad);
    ui.num.data = item;
    ui.num.setText(item.cnt);
    if (this.isOther) {
      this.isOther = false;
      this.isAnswered = true;
      tabs.rows = this.rows;
      tabs.show(this.tabType - 1);
    } else {
      tabs.draw();
      tabs.page?.redraw();
    }
    if (!this.isCountOld) return;
    this.isCountOld = false;
    act.ask(REWARDS);
  }

  private get rows(): readonly TabRow[] {
    return this.act.tabs(this.track.ad).map((_, index) => ({
      label: () => this.act.tabs(this.track.ad)[index],
      red: () => this.reds[index] === 1,
      page: () => (index + 1 === REWARDS ? panels.ThemetokenRewardPanel : panels.ThemetokenTaskPanel),
    }));
  }

  private turnTo(tabType: number) {
    this.tabType = tabType;
    if (!this.isAnswered) this.act.ask(tabType);
    this.isAnswered = false;
    // Two tabs of tasks share their page.
    this.tabs.page?.redraw();
  }

  /** Whether a message is about the pass that the player sees, or may bring the other one. */
  private turnsTo(actType: Act, tabType: number) {
    const isSeen = this.isOpen && !this.isCovered;
    if (isSeen && actType !== this.actType) return false;
    if (!this.isOpen || actType !== this.actType) {
      this.isOther = true;
      this.tabType = tabType;
    }
    if (actType !== this.actType) {
      this.track = untold;
      this.tasks.clear();
      this.isCountOld = true;
    }
    this.actType = actType;
    return true;
  }

  private takeTrack(actType: Act, track: Track, item: ItemData, reds: readonly number[]) {
    if (!this.turnsTo(actType, REWARDS)) return 'not yet';
    this.track = track;
    this.item = item;
    this.isCountOld = false;
    this.reds = reds;
    if (track.isUnlocked) panels.ThemetokenJHSPanel.withdraw(actType);
  }

  private takeTasks(actType: Act, tabType: number, tasks: readonly PassTask[], reds: readonly number[]) {
    if (!this.turnsTo(actType, tabType)) return 'not yet';
    this.tasks.set(tabType, [...tasks].sort(inTaskOrder));
    this.reds = reds;
  }

  private markClaimed(actType: Act, tabType: number, id: number) {
    const task = this.tasks.get(tabType)?.find((one) => one.id === id);
    if (!this.isOpen || actType !== this.actType || tabType !== this.tabType || !task) return 'settled';
    task.status = CLAIMED;
    this.isCountOld = true;
  }

  private showClaimed(actType: Act, ...[items, more, [offer]]: Messages['GC_THEMETOKEN_REWARD_GET']) {
    const unlock = () => panels.ThemetokenRewardPanel.onBuy();
    if (offer) panels.ThemetokenGetPanel.show(items, more, offer, unlock, actType);
    else panels.CommonRewardPanel.show(items);
    if (actType === this.actType) this.askAgain();
  }

  private offerPoints(actType: Act, price: number, goods: ItemData, most: number) {
    if (!this.isOpen || actType !== this.actType) return;
    // What has been bought shows on the track: the page asks anew when the dialog closes.
    const buy = (count: number) => {
      this.act.buyPoints(count, this.tabType);
      this.isCountOld = true;
    };
    buyRest(goods, price, most, buy);
  }
}

register({ ThemetokenPanel });
