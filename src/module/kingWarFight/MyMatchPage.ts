import { all, getLang, panel, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { endOfPhase } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingwarGodJingcaiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PhaseBar } from '../comp/contest/PhaseBar';
import { CheerBox, cheers } from './CheerBox';
import { FightPair } from './FightPair';
import { KingWarFightHelper } from './KingWarFightHelper';
import { KingWarFightSchedule } from './KingWarFightSchedule';

const { STATE_WAIT, STATE_PAIWEI64, STATE_END, ROUND_READY, ROUND_JINGCAI } = KingWarFightHelper;

const BESIDE = 145;

const notices = {
  early: '本次巅峰赛尚未开启\n王者争霸常规赛前128名玩家将自动参与',
  ahead: '恭喜您晋级本轮比赛\n届时将为您匹配对手，请稍后...',
  out: '您未能晋级本轮比赛\n可前往参与助威和竞猜玩法，赢得珍贵道具奖励',
};

/** The player's own match. */
export class MyMatchPage extends panel(
  {
    scene: 'client/kingWarFight/MyMatchPage.scene',
    controls: {
      phase: PhaseBar,
      pair: FightPair,
      boxNotice: Node,
      boxCheer: CheerBox,
      ...all(Label, 'txtNotice', 'txtOut'),
      ...all(Button, 'btnPreview', 'btnTeam'),
    },
  },
  SubPanel,
) {
  private state = -1;
  private round = 0;
  private end = -1;
  private sides: readonly KingwarGodJingcaiInfo[] = [];
  private isIn = false;
  /** The stage in which the player went out; 0 for none. */
  private outAt = 0;
  private isWin = 0;
  private video: readonly [number, number] = [0, 0];

  GC_KINGWAR_GOD_MYMATCH_QUERY(
    state: number,
    leftTime: number,
    round: number,
    sides: readonly KingwarGodJingcaiInfo[],
    in32: number,
    end32: number,
    isWin: number,
    pairsIndex: number,
    pairsState: number,
  ) {
    this.state = state;
    KingWarFightHelper.state = state;
    this.round = round;
    this.end = endOfPhase(leftTime);
    this.sides = sides;
    this.isIn = in32 === 1;
    this.outAt = end32;
    this.isWin = isWin;
    this.video = [pairsState, pairsIndex];
  }

  protected override init() {
    const { btnPreview, btnTeam } = this.ui;
    btnPreview.onClick = () => panels.BuzhenDetailPanel.teamDetailData(this.sides);
    btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE28, '', 1);
  }

  protected override onShow() {
    this.state = -1;
    cheers.list = [];
    this.ask();
  }

  protected override draw() {
    const { ui, state, round, sides, isIn, outAt } = this;
    const isKnown = state >= 0;
    const isFight = isKnown && state !== STATE_WAIT && isIn && sides.length > 0;
    for (const part of [ui.phase, ui.boxNotice]) part.visible = isKnown;
    ui.pair.visible = isFight;
    ui.boxNotice.visible = isKnown && !isFight;
    ui.boxCheer.show();
    ui.btnPreview.visible = isKnown && sides.length > 0;
    ui.btnTeam.visible = isKnown && isIn && (state === STATE_PAIWEI64 || round === ROUND_READY);
    // Whichever is alone stands in the middle.
    ui.btnPreview.centerX = ui.btnTeam.visible ? -BESIDE : 0;
    ui.btnTeam.centerX = ui.btnPreview.visible ? BESIDE : 0;
    ui.txtOut.text = isFight && outAt ? getLang('【您已止步{1}】', [KingWarFightHelper.getStateName(outAt)]) : '';
    if (!isKnown) return;
    ui.phase.show(this.title, this.end, { format: KingWarFightHelper.toClockHMS, onEnd: () => this.ask() });
    ui.txtNotice.text = state === STATE_WAIT ? notices.early : isIn ? notices.ahead : notices.out;
    const isOver = outAt > 0 || round === ROUND_JINGCAI;
    ui.pair.show({
      sides,
      loser: state === STATE_END ? (this.isWin === 1 ? 1 : 0) : undefined,
      isVersus: !outAt && round === ROUND_READY,
      video: isOver ? this.video : undefined,
    });
  }

  private get title() {
    const { state, round, isIn, sides } = this;
    if (state === STATE_WAIT) return getLang('距离开始');
    if (isIn && !sides.length) return KingWarFightHelper.getStateName(state);
    return KingWarFightSchedule.getTitleName(state, round);
  }

  private ask() {
    MsgSender.CG_KINGWAR_GOD_MYMATCH_QUERY();
  }
}

register({ MyMatchPage });
