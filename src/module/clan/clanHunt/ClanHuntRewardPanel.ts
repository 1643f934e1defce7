import { all, controlsIn, getLang, panel, register, rows, several } from '../../../core/screen';
import { font, txtNum } from '../../../core/text';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, UnionHuntDabiaoInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { claimSlot } from '../../comp/feature/claimSlot';
import { OPEN } from '../../comp/feature/claims';
import { Rail } from '../../comp/feature/Rail';
import { Grid } from '../../comp/grid/Grid';
import { TabHost } from '../../comp/tabs/TabHost';
import { ClanHuntRewardVictoryItem } from './ClanHuntRewardVictoryItem';
import { filledShare } from './huntRules';

const GOALS = 0;
/** The rows, and where the bar beside them begins. */
const ROW = { height: 122, gap: 8 };
const BAR = { x: 39, y: 95, width: 14 };
/** Around this the rewards of a row stand. */
const MIDDLE = 370;

const rowControls = { imgPlate: Image, txtHurt: Label, ...all(Grid, 'slot0', 'slot1', 'slot2', 'slot3') };

/** What the player gets for his own damage, and his clan for winning. */
export class ClanHuntRewardPanel extends panel({
  scene: 'ui/panel/clan/clanHunt/ClanHuntRewardPanel.scene',
  res: ['ui/com/clanHunt.atlas', 'ui/cn/clanHunt.atlas'],
  name: 'clanHuntRewardPanel',
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Label, 'txtNote', 'txtCaption'),
    txtTip: HtmlText,
    list: rows(rowControls),
    boxResult: Node,
    ...all(ClanHuntRewardVictoryItem, 'winItems', 'loseItems'),
  },
}) {
  private goals: readonly UnionHuntDabiaoInfo[] = [];
  private hasRed = false;
  private items: { win: readonly ItemData[]; lose: readonly ItemData[] } = { win: [], lose: [] };
  private hurt = 0;
  private missing = 0;
  private tabs!: TabHost;
  private readonly rail = new Rail();

  GC_UNION_HUNT_DABIAO(
    goals: readonly UnionHuntDabiaoInfo[],
    dot: number,
    win: readonly ItemData[],
    lose: readonly ItemData[],
    hurt: number,
    missing: number,
  ) {
    this.goals = goals;
    this.hasRed = dot === 1;
    this.items = { win, lose };
    this.hurt = hurt;
    this.missing = missing;
  }

  protected override init() {
    const { tab, list } = this.ui;
    const rows = [{ label: '伤害奖励', red: () => this.hasRed }, { label: '胜负奖励' }];
    this.tabs = new TabHost(tab, { rows, look: 'strip', onSelect: () => this.redraw() });
    list.renderHandler = (row, _index, goal: UnionHuntDabiaoInfo) => drawGoal(row, goal, list);
    list.content.addChildAt(this.rail, 0).setPos(BAR.x, BAR.y);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
    this.tabs.show();
  }

  protected override draw() {
    const { ui, goals, rail } = this;
    const hasGoals = this.tabs.index === GOALS;
    this.tabs.draw();
    ui.txtNote.visible = hasGoals;
    ui.list.visible = hasGoals;
    ui.boxResult.visible = !hasGoals;
    ui.txtCaption.text = hasGoals ? '累计伤害' : '胜负结果';
    const counts = [font(txtNum(this.hurt), '#48765f'), font(txtNum(this.missing), '#974c3f')];
    ui.txtTip.html = hasGoals
      ? getLang('本轮总伤害:{1}(还差{2}可达成下一目标)', counts)
      : '每轮结束后，由门派总伤害判断胜负，对参与过本轮的门派成员，通过邮件发放胜负奖励';
    ui.list.array = goals;
    const steps = Math.max(0, goals.length - 1);
    const length = Math.max(0, steps * ROW.height + (steps - 1) * ROW.gap - 60);
    rail.setSize(BAR.width, length);
    rail.show(length * filledShare(this.hurt, goals), 'down');
    ui.winItems.setData(this.items.win, true);
    ui.loseItems.setData(this.items.lose, false);
  }
}

function drawGoal(row: Node, { hurt, items, state }: UnionHuntDabiaoInfo, together: Node) {
  const { imgPlate, txtHurt, slot0, slot1, slot2, slot3 } = controlsIn(row, rowControls);
  imgPlate.skin = `ui/com/clanHunt/p_frame_${state === OPEN ? 'wddszdi' : 'ddszdi'}.png`;
  txtHurt.text = txtNum(hurt);
  const slots = [slot0, slot1, slot2, slot3];
  const step = slot1.x - slot0.x;
  const last = Math.min(items.length, slots.length) - 1;
  slots.forEach((slot, index) => {
    slot.x = MIDDLE + (index - last / 2) * step - (slot.width * slot.scaleX) / 2;
    // The server gives all that has been earned.
    const claim = () => MsgSender.CG_UNION_HUNT_DABIAO_GET(0);
    claimSlot(slot, items[index], state, {
      ...{ claim, answer: 'GC_UNION_HUNT_DABIAO', together },
      marks: { lock: state === OPEN },
    });
  });
}

register({ ClanHuntRewardPanel });
