import { all, controlsIn, once, panel, panels, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AbsQimenInfo, AbsQimenTask } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { claimSlot } from '../../comp/feature/claimSlot';
import { OPEN, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';

/** Tabs of the chat, the second as the tasks name it. */
const WORLD = 1;
const CLAN = 2;
const ANSWER = 'GC_ABS_QIMEN_QUERY';
const rowParts = { txtName: Label, btnGo: Button, imgDone: Node };

/** Tasks of an event, and one great reward and six others for them. */
export class QimenFusheng extends panel(
  {
    scene: 'ui/panel/yunying/huodong/charge/QimenFusheng.scene',
    controls: {
      ...all(Grid, 'grid1', 'grid2', 'grid3', 'grid4', 'grid5', 'grid6', 'grid7'),
      txtTime: Label,
      imgBg: Image,
      btnRule: Button,
      list: rows(rowParts),
    },
  },
  ActivityPage<AbsQimenInfo>,
) {
  GC_ABS_QIMEN_QUERY(info: AbsQimenInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override draw() {
    const { ui, info } = this;
    const { absID, ad, taskList, rewardList } = info;
    this.drawHeader({ time: ui.txtTime, rules: ui.btnRule });
    ui.imgBg.skin = `ui/cn/huodong/huiCui/bg${ad}.jpg`;
    ui.list.renderHandler = (row, _index, task) => this.drawTask(row, task as AbsQimenTask);
    ui.list.array = taskList;
    this.slots.forEach((slot, index) => {
      const { reward, state = OPEN } = rewardList[index] ?? {};
      const claim = () => MsgSender.CG_ABS_QIMEN_GET(absID, index + 1);
      claimSlot(slot, reward, state, { claim, answer: ANSWER, marks: { red: state === READY } });
      if (state === READY) return;
      // The server itself refuses what can't be claimed, and says why.
      slot.showTip = state === OPEN;
      once(slot, claim, ANSWER);
    });
  }

  private get slots() {
    const { grid1, grid2, grid3, grid4, grid5, grid6, grid7 } = this.ui;
    return [grid1, grid2, grid3, grid4, grid5, grid6, grid7];
  }

  private drawTask(row: Node, { name, nowCnt, maxCnt, panelID, panelParam }: AbsQimenTask) {
    const { txtName, btnGo, imgDone } = controlsIn(row, rowParts);
    const isDone = nowCnt >= maxCnt;
    txtName.text = isDone ? '' : `${name}(${nowCnt}/${maxCnt})`;
    btnGo.visible = !isDone;
    imgDone.visible = isDone;
    btnGo.onClick = () =>
      panelID === PanelId.PANEL_ID_1079 ? talk(panelParam) : MsgSender.CG_PANEL_OPEN(panelID, panelParam);
  }
}

/** Tasks that are done by talking lead to the right tab of the chat. */
function talk(tab: string) {
  if (tab !== String(CLAN)) panels.ChatPanel.open(WORLD);
  else if (RoleData.data?.unionUuid) panels.ChatPanel.open(CLAN);
  else FloatTip.add('需要先加入门派');
}

register({ QimenFusheng });
