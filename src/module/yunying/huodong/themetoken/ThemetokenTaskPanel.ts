import { panel, panels, register, rows } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { SubPanel } from '../../../../core/ui/BasePanel';
import { Image } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import { type Goal, showGoals } from '../../../comp/feature/goals';
import { RewardRow } from '../../../comp/feature/RewardRow';

/** The tasks that bring points for a pass. */
export class ThemetokenTaskPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/themetoken/ThemetokenTaskPanel.scene',
    controls: { imgBg: Image, list: rows(RewardRow) },
  },
  SubPanel,
) {
  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui } = this;
    const { act, tabType, tasks } = panels.ThemetokenPanel;
    ui.imgBg.skin = `res/image/com/huodong/themetoken/taskBg_${act.taskBack(tabType)}.jpg`;
    const goals = (tasks.get(tabType) ?? []).map(
      ({ id, desc, curCnt, maxCnt, panelID, panelParam, status, reward }) => ({
        ...{ key: id, text: desc, now: curCnt, need: maxCnt, items: reward, state: status, panelID, panelParam },
      }),
    );
    showGoals(ui.list, goals, {
      claim: (id) => act.claimTask(tabType, id),
      answer: act.taskAnswer,
      go: goTo,
      isOrdered: true,
      ground: act.taskGround(tabType),
    });
  }
}

function goTo({ panelID = 0, panelParam = '' }: Goal) {
  if (panelID === PanelId.PANEL_ID_1079) panels.ChatPanel.open(Number(panelParam));
  // The war lies below its pass.
  else if (panelID === PanelId.PANEL_ID_2226) panels.ThemetokenPanel.close();
  else MsgSender.CG_PANEL_OPEN(panelID, panelParam);
}

register({ ThemetokenTaskPanel });
