import { attach } from '../../core/Attach';
import { setBarWidth } from '../../core/display/bar';
import { Area, all, getLang, panel, panels, register, rows } from '../../core/screen';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { UpStarPlanProgress, UpStarPlanSubtabInfo, UpStarPlanTab } from '../../net/wire/records';
import { CLAIMED } from '../comp/feature/claims';
import { showGoals } from '../comp/feature/goals';
import { RewardRow } from '../comp/feature/RewardRow';
import { HubPage } from '../comp/tabs/HubPage';
import { BiographyTab } from './BiographyTab';
import { chestBar, progressLook } from './planRules';

const names = ['个人', '试炼', '斗法'];
/** Behind the red dots of the tabs. */
const CHEST_RED = 3;
const LIGHT = { effect: 601051, x: 185, y: 100, above: 0 };
const CLOSED_CHEST = 'client/com/biography/img_baoxiang.png';
const OPEN_CHEST = 'client/com/biography/img_baoxiang_kai.png';
/** What the hub and the page itself take of the height above the list. */
const HUB_HEIGHT = 115;
const HEAD_HEIGHT = 537;
const LIST_INSET = 224;

/** The plan by which the player grows: tasks of three kinds, which fill chests. A page of the task hub. */
export class BiographyPanel extends panel(
  {
    scene: 'ui/panel/biography/BiographyPanel.scene',
    res: ['ui/cn/biography.atlas', 'ui/com/biography.atlas'],
    controls: {
      ...all(BiographyTab, 'tab1', 'tab2', 'tab3'),
      boxCenter: Node,
      boxChest: Area,
      ...all(Image, 'imgList', 'imgChest', 'imgRed', 'imgBar'),
      ...all(Label, 'txtCnt', 'txtLv'),
      list: rows(RewardRow),
    },
  },
  HubPage,
) {
  tabID = 1;
  private curneedCnt = 0;
  private maxCnt = 0;
  private jiFenLv = 0;
  private isReds: readonly number[] = [];
  private bar: readonly UpStarPlanProgress[] = [];
  private tasks: readonly UpStarPlanSubtabInfo[] = [];
  /** Whose tasks these are: those of the next tab are still to come. */
  private tasksTab = 1;

  GC_UP_STAR_PLAN_QUERY(
    tabID: number,
    jiFenLv: number,
    curneedCnt: number,
    maxCnt: number,
    _icon: number,
    _titles: readonly UpStarPlanTab[],
    isReds: readonly number[],
    bar: readonly UpStarPlanProgress[],
  ) {
    this.jiFenLv = jiFenLv;
    this.curneedCnt = curneedCnt;
    this.maxCnt = maxCnt;
    this.isReds = isReds;
    this.bar = bar;
    // The player may have turned to another tab since he asked.
    if (!this.isOpen) this.tabID = tabID;
  }

  GC_UP_STAR_PLAN_SUBTAB_LIST(tasks: readonly UpStarPlanSubtabInfo[]) {
    this.tasks = tasks;
    this.tasksTab = this.tabID;
    if (this.isReady) this.ui.list.scrollValue = 0;
  }

  GC_UP_STAR_PLAN_TASK_GET(taskID: number) {
    for (const task of this.tasks) if (task.taskID === taskID) task.state = CLAIMED;
    this.redraw();
  }

  override onRefresh() {
    this.askForTasks();
  }

  override onResize() {
    super.onResize();
    const { ui } = this;
    if (!ui) return;
    ui.imgList.height = this.height - HUB_HEIGHT - HEAD_HEIGHT - ui.boxCenter.y;
    ui.list.height = ui.imgList.height - LIST_INSET;
  }

  protected override init() {
    const { boxChest } = this.ui;
    this.tabs.forEach((tab, index) => {
      tab.ui.btn.label = getLang(names[index]);
      tab.onClick = () => this.choose(index + 1);
    });
    boxChest.onClick = () => MsgSender.CG_UP_STAR_PLAN_BOX_QUERY();
  }

  protected override onShow() {
    this.askForTasks();
  }

  protected override draw() {
    const { ui, curneedCnt, maxCnt } = this;
    const hasChest = this.isReds[CHEST_RED] === 1;
    this.tabs.forEach((tab, index) => {
      tab.selected = index + 1 === this.tabID;
      const progress = this.bar[index];
      if (progress) tab.setData(progress, this.isReds[index]);
    });
    ui.imgChest.skin = hasChest ? CLOSED_CHEST : OPEN_CHEST;
    ui.imgRed.visible = hasChest;
    attach(ui.boxChest, 'light', hasChest && LIGHT);
    ui.txtCnt.text = `${curneedCnt}/${maxCnt}`;
    ui.txtLv.text = getLang('宝箱等级：{1}', [this.jiFenLv]);
    setBarWidth(ui.imgBar, chestBar(curneedCnt, maxCnt));
    this.drawTasks();
  }

  protected override onClose() {
    this.tabID = 1;
    this.tasks = [];
    attach(this.ui.boxChest, 'light', null);
    panels.BiographyRewardPanel.close();
  }

  private get tabs() {
    const { tab1, tab2, tab3 } = this.ui;
    return [tab1, tab2, tab3];
  }

  private choose(tabID: number) {
    this.tabID = tabID;
    this.redraw();
    this.askForTasks();
  }

  private askForTasks() {
    MsgSender.CG_UP_STAR_PLAN_SUBTAB_QUERY(this.tabID);
  }

  private drawTasks() {
    const { tasksTab } = this;
    const goals = this.tasks.map(({ taskID, content, nowValue, maxValue, ...task }) => {
      return { ...task, key: taskID, text: getLang(content), now: nowValue, need: maxValue };
    });
    showGoals(this.ui.list, goals, {
      colors: progressLook,
      answer: 'GC_UP_STAR_PLAN_TASK_GET',
      claim: (taskID) => MsgSender.CG_UP_STAR_PLAN_TASK_GET(tasksTab, taskID),
    });
  }
}

register({ BiographyPanel });
