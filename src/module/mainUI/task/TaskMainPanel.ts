import { setBarWidth } from '../../../core/display/bar';
import { all, getLang, once, panel, register, rows } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { AttrSet } from '../../../data/AttrSet';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { TaskDetail } from '../../../net/wire/records';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { GuideManager } from '../../guide/GuideManager';

const BAR_WIDTH = 407;
/** Less than the bar's round ends can't be drawn. */
const LEAST_BAR = 10;
const BONUS_Y = 644;
const LAST_BONUS_Y = 678;
const LIST_TOP = 868;
const GUIDE_MS = 300;

/** The present chapter of the main story: its tasks, what it brings, and the way to the next one. */
export class TaskMainPanel extends panel({
  scene: 'ui/panel/mainUI/task/TaskMainPanel.scene',
  res: ['ui/com/mainTask.atlas'],
  name: 'taskMain',
  full: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgTitle', 'imgBar', 'imgEnd', 'imgReward', 'imgLock', 'imgRed'),
    ...all(Node, 'boxBonus', 'boxList'),
    ...all(Label, 'txtProgress', 'txtName1', 'txtName2', 'txtName3', 'txtName4'),
    ...all(Label, 'txtValue1', 'txtValue2', 'txtValue3', 'txtValue4'),
    ...all(Grid, 'item1', 'item2'),
    ...all(Button, 'btnNext', 'btnBonus', 'btnBack'),
    list: rows(RewardRow),
  },
}) {
  private detail = new TaskDetail();

  GC_TASK_DETAIL(detail: TaskDetail) {
    this.detail = detail;
  }

  /** Lights up when the player comes back from the beginning of a chapter. */
  playEff() {
    if (this.inStage()) this.addEff(601003, 340, 720);
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1025, '');
  }

  override onResize() {
    super.onResize();
    timers.frames(1, this, this.placeList);
  }

  protected override init() {
    const { ui } = this;
    for (const slot of [ui.item1, ui.item2]) {
      slot.showTip = false;
      slot.onClick = () => MsgSender.CG_TOWER_KING_QUERY(this.detail.kingType);
    }
    once(ui.btnNext, () => MsgSender.CG_TASK_NEXT(), 'GC_TASK_NEXT');
    PanelLinks.bind(ui, { btnBonus: () => MsgSender.CG_TASK_ATTR_QUERY(), btnBack: () => this.close() });
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.TASK_MAIN_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { ui, detail } = this;
    const { chapterID, nowValue, maxValue, item1, item2 } = detail;
    const isLast = maxValue === 0;
    const bar = isLast ? 0 : (nowValue / maxValue) * BAR_WIDTH;
    ui.txtProgress.text = isLast ? '' : `${nowValue}/${maxValue}`;
    ui.imgBar.visible = bar >= LEAST_BAR;
    setBarWidth(ui.imgBar, bar);
    ui.imgTitle.skin = `res/image/cn/taskMain/tmb_font${chapterID}.png`;
    for (const part of [ui.btnNext, ui.boxList]) part.visible = !isLast;
    ui.imgEnd.visible = isLast;
    ui.boxBonus.y = isLast ? LAST_BONUS_Y : BONUS_Y;
    ui.btnNext.disabled = nowValue < maxValue;
    ui.item1.data = item1;
    ui.item2.data = item2;
    ui.item1.visible = item1 !== null;
    ui.item2.visible = item2 !== null;
    ui.imgReward.visible = item1 !== null;
    ui.imgLock.visible = detail.isLock2 === 1;
    ui.imgRed.visible = detail.kingRed === 1;
    this.drawBonuses(detail);
    this.drawTasks(detail);
  }

  private drawBonuses({ attrs }: TaskDetail) {
    const { ui } = this;
    const rows = [
      [ui.txtName1, ui.txtValue1],
      [ui.txtName2, ui.txtValue2],
      [ui.txtName3, ui.txtValue3],
      [ui.txtName4, ui.txtValue4],
    ];
    rows.forEach(([name, value], index) => {
      const attr = attrs[index];
      name.text = attr ? `${AttrSet.getKey(attr.key) ?? ''}:` : '';
      value.text = attr ? `+${AttrSet.getValue(attr.key, attr.value)}` : '';
    });
  }

  private drawTasks({ taskList }: TaskDetail) {
    const goals = taskList.map(({ index, content, nowValue, maxValue, ...task }) => {
      return { ...task, key: index, text: getLang(content), now: nowValue, need: maxValue };
    });
    showGoals(this.ui.list, goals, {
      answer: 'GC_TASK_DETAIL',
      claim(index) {
        MsgSender.CG_TASK_DETAIL_TASK_GET(index);
        GuideManager.check(GuideEvent.TASK_MAIN_GET);
      },
      from: this,
      colors: { short: '#66635e', enough: '#48765f' },
      go({ panelID = 0, panelParam = '' }) {
        MsgSender.CG_PANEL_OPEN(panelID, panelParam);
        GuideManager.check(GuideEvent.TASK_MAIN_GO);
      },
    });
  }

  private placeList() {
    this.ui.boxList.y = this.ui.imgBg.y + LIST_TOP;
  }
}

register({ TaskMainPanel });
