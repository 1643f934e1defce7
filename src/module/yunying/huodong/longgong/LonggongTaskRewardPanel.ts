import { attach } from '../../../../core/Attach';
import { setBarWidth } from '../../../../core/display/bar';
import { once, panel, register, rows, several } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { toDayHour2 } from '../../../../core/text';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { AbsCaishenTask, AbsCaishenTaskItem, ItemData } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import type { ActivityHeader } from '../../../comp/activity/header';
import { Tab } from '../../../comp/base/Tab';
import { claimSlot } from '../../../comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import { Grid } from '../../../comp/grid/Grid';
import { ItemNum } from '../../../comp/item/ItemNum';
import { TabHost } from '../../../comp/tabs/TabHost';
import { LonggongExchangeCell } from './LonggongExchangeCell';

/** The place of a tier's great reward. */
const BIG = 4;
const EXCHANGES = 6;
const BAR = 192;
const DONE = 1;
/** On the tab of a tier of which all is had. */
const TICK = { skin: 'ui/com/common/cm_ico_gou.png', x: 4, y: 2, width: 32, height: 32 };

const tierNames = ['一重赏', '二重赏', '三重赏', '四重赏'];

interface TierInfo extends ActivityHeader {
  currency: ItemData;
  tiers: readonly AbsCaishenTask[];
  hasBounty: boolean;
  bountyID: number;
}

const isDone = ({ state }: AbsCaishenTaskItem) => state === DONE;

/** What a tier offers: its exchanges, how many of them are done, and its great reward. */
export function readTier({ items }: Pick<AbsCaishenTask, 'items'>) {
  const exchanges = items.filter(({ index }) => index !== BIG);
  const big = items.find(({ index }) => index === BIG);
  const count = exchanges.filter(isDone).length;
  const state = big && isDone(big) ? CLAIMED : count >= EXCHANGES ? READY : OPEN;
  return { exchanges, big, count, state };
}

/** Four tiers of rewards that are bought one by one; the great one of each comes when all others are had. */
export class LonggongTaskRewardPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongTaskRewardPanel.scene',
    controls: {
      txtTime: Label,
      numCost: ItemNum,
      tab: several(tierNames.length, Tab),
      list: rows(LonggongExchangeCell),
      big: Grid,
      imgBar: Image,
      txtCount: Label,
      btnBounty: Button,
      redBounty: Node,
    },
  },
  ActivityPage<TierInfo>,
) {
  private tabs!: TabHost;

  GC_ABS_CAISHEN_TASK_QUERY(...message: Messages['GC_ABS_CAISHEN_TASK_QUERY']) {
    const [absID, leftTime, , currency, tiers, taskRed, bountyID] = message;
    return this.take({ absID, leftTime, currency, tiers, hasBounty: taskRed > 0, bountyID });
  }

  GC_ABS_CAISHEN_TASK_DH(absID: number, groupID: number, dhID: number, cnt: number, reds: readonly number[]) {
    if (this.info?.absID !== absID) return 'settled';
    this.info.currency.cnt = cnt;
    this.info.tiers.forEach((tier, index) => {
      tier.isRed = reds[index] ?? 0;
      const item = tier.groupID === groupID && tier.items.find((one) => one.dhID === dhID);
      if (item) item.state = DONE;
    });
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    const rows = tierNames.map((label, index) => ({ label, red: () => this.info.tiers[index]?.isRed === 1 }));
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip', onSelect: () => this.redraw() });
    ui.numCost.removeBtnAdd();
    ui.numCost.iconClickFun = () => Grid.onOpenTip(this.info.currency);
    ui.list.renderHandler = (cell: LonggongExchangeCell, _index, item: AbsCaishenTaskItem) =>
      cell.show(item, this.info.currency, () => this.exchange(item));
    once(ui.btnBounty, () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2390, String(this.info.bountyID)));
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override draw() {
    const { ui, info, tabs } = this;
    const { currency, tiers, hasBounty } = info;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour2, stays: true });
    ui.numCost.data = currency;
    ui.numCost.setCount(currency.cnt);
    ui.redBounty.visible = hasBounty;
    tabs.draw();
    ui.tab.tabs.forEach((button, index) => {
      attach(button, 'done', tiers[index]?.items.every(isDone) && TICK);
    });
    const tier = tiers[tabs.index];
    const { exchanges, big, count, state } = readTier(tier ?? { items: [] });
    ui.list.array = exchanges;
    setBarWidth(ui.imgBar, (BAR * count) / EXCHANGES);
    ui.txtCount.text = `${count}/${EXCHANGES}`;
    const claim = () => big && this.exchange(big);
    claimSlot(ui.big, big?.item, state, { claim, answer: 'GC_ABS_CAISHEN_TASK_DH' });
  }

  private exchange({ dhID }: AbsCaishenTaskItem) {
    const { absID, tiers } = this.info;
    const tier = tiers[this.tabs.index];
    if (tier) MsgSender.CG_ABS_CAISHEN_TASK_DH(absID!, tier.groupID, dhID);
  }
}

register({ LonggongTaskRewardPanel });
