import { all, getLang, panel, panels, register, rows } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { getStamp, toDayHour, txtNum } from '../../../../core/text';
import { RoleData } from '../../../../data/RoleData';
import { set } from '../../../../engine/set';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HunYuanInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { OPEN } from '../../../comp/feature/claims';
import { showGoals } from '../../../comp/feature/goals';
import { showListRail } from '../../../comp/feature/listRail';
import { RewardRow } from '../../../comp/feature/RewardRow';
import { HubPage } from '../../../comp/tabs/HubPage';

/** Rewards for power, from one target to the next. */
export class HunYuanPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hunYuan/HunYuanPanel.scene',
    controls: { ...all(Label, 'txtTime', 'txtPower'), list: rows(RewardRow), btnGo: Button },
  },
  HubPage,
) {
  private targets: readonly HunYuanInfo[] = [];
  private end = -1;

  GC_HUN_YUAN_QUERY(targets: readonly HunYuanInfo[], leftTime: number) {
    this.targets = targets;
    this.end = getStamp(leftTime);
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2100, PanelId.PANEL_ID_2110] as const;
  }

  protected override init() {
    set(this.ui.txtTime, { color: '#f3d66e', fontSize: 22 });
    this.ui.btnGo.onClick = () => {
      this.parentPanel?.close();
      panels.HeroListPanel.open();
    };
  }

  protected override draw() {
    const { ui, targets, end } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { format: toDayHour, stays: true });
    ui.txtPower.text = txtNum(RoleData.data?.zhandouli ?? 0);
    const goals = targets.map(({ id, nowCnt, maxCnt, reward, state }) => {
      const ground = `ui/com/common/cm_frame_rongqi${nowCnt >= maxCnt ? 3 : 4}.png`;
      return { key: id, text: getLang('战力达到{1}', [txtNum(maxCnt)]), items: reward, state, ground };
    });
    showGoals(ui.list, goals, {
      claim: (id) => MsgSender.CG_HUN_YUAN_GET(id),
      answer: 'GC_HUN_YUAN_QUERY',
      isOrdered: true,
    });
    const power = targets[0]?.nowCnt ?? 0;
    showListRail(
      ui.list,
      power,
      targets.map(({ maxCnt }) => ({ need: maxCnt, state: OPEN })),
    );
  }
}

register({ HunYuanPanel });
