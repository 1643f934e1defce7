import { getLang, panel, register, rows } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { getStamp2 } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ZhutiankingMymatchInfo, ZhutiankingStageInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { winner } from '../../comp/contest/DuelDialog';
import { type Duel, DuelRow } from '../../comp/contest/DuelRow';
import { PhaseBar } from '../../comp/contest/PhaseBar';
import { BATTLE, stageTitle } from './zhutianRules';

function duelOf({ roles: [left, right], isWin, paiWei, pairsIndex }: ZhutiankingMymatchInfo): Duel {
  const detail = () => MsgSender.CG_ZHUTIANKING_PAIWEI_CHECK(paiWei.paiWei, pairsIndex);
  const sides = { left: { role: left }, right: { role: right } };
  return { ...sides, title: paiWei.paiWeiName, won: winner(isWin), replay: isWin ? detail : undefined };
}

/** The player's own matches. */
export class ZhuTianTab1 extends panel(
  {
    scene: 'ui/panel/jingji/zhutian/ZhuTianTab1.scene',
    controls: { phase: PhaseBar, list: rows(DuelRow), boxOut: Node, txtOut: Label, btnTeam: Button },
  },
  SubPanel,
) {
  private state: ZhutiankingStageInfo | undefined;
  private end = -1;
  private matches: readonly ZhutiankingMymatchInfo[] = [];
  private outText = '';

  GC_ZHUTIANKING_MYMATCH_QUERY(
    state: ZhutiankingStageInfo,
    matches: readonly ZhutiankingMymatchInfo[],
    outText: string,
  ) {
    this.state = state;
    this.end = getStamp2(state.leftTime, 2);
    this.matches = matches;
    this.outText = outText;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: DuelRow, _index, match: ZhutiankingMymatchInfo) => row.show(duelOf(match));
    this.ui.btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE63, '', 1);
  }

  protected override onShow() {
    this.state = undefined;
    this.ask();
  }

  protected override draw() {
    const { ui, state, outText } = this;
    for (const part of [ui.phase, ui.list]) part.visible = state !== undefined;
    ui.boxOut.visible = state !== undefined && outText !== '';
    ui.btnTeam.visible = state !== undefined && outText === '' && state.round !== BATTLE;
    if (!state) return;
    ui.phase.show(stageTitle(state), this.end, { onEnd: () => this.ask() });
    ui.list.array = [...this.matches].reverse();
    ui.txtOut.text = getLang('很遗憾，您已止步于[{1}]!', [outText]);
  }

  private ask() {
    MsgSender.CG_ZHUTIANKING_MYMATCH_QUERY();
  }
}

register({ ZhuTianTab1 });
