import { attach } from '../../core/Attach';
import { setBarWidth } from '../../core/display/bar';
import { all, panel, panels, register } from '../../core/screen';
import { endOfPhase } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { timers } from '../../engine/timers';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, KingwarGodJingcaiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PhaseBar } from '../comp/contest/PhaseBar';
import { CheerBox, cheers } from './CheerBox';
import { FightPair } from './FightPair';
import { KingWarFightHelper } from './KingWarFightHelper';
import { KingWarFightSchedule } from './KingWarFightSchedule';

const { STATE_WAIT, STATE_END, ROUND_READY, ROUND_JINGCAI } = KingWarFightHelper;

const ODDS_MS = 10_000;
const BAR = 261;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 178, y: -8 };

/** The part of the bar that shows the odds of the right side. */
export function oddsBar([left = 0, right = 0]: readonly number[]) {
  return left + right ? Math.round((BAR * right) / (left + right)) : 0;
}

/** Bets on the match of the stage that everybody looks at. */
export class PeakBetPage extends panel(
  {
    scene: 'client/kingWarFight/PeakBetPage.scene',
    controls: {
      phase: PhaseBar,
      pair: FightPair,
      boxBets: Node,
      boxCheer: CheerBox,
      ...all(Button, 'btnBet1', 'btnBet2', 'btnPreview', 'btnMine'),
      ...all(Label, 'txtOdds1', 'txtOdds2'),
      ...all(Image, 'imgBet1', 'imgBet2', 'imgBar'),
    },
  },
  SubPanel,
) {
  private state = -1;
  private round = 0;
  private end = -1;
  private sides: readonly KingwarGodJingcaiInfo[] = [];
  private odds: readonly number[] = [];
  /** 1 is the left side, 2 the right one, 0 nobody. */
  private backed = 0;
  private coin: ItemData | undefined;
  private isWin = 0;
  private pairsIndex = 0;

  GC_KINGWAR_GOD_JINGCAI(
    state: number,
    leftTime: number,
    round: number,
    sides: readonly KingwarGodJingcaiInfo[],
    pei: readonly number[],
    isGuess: number,
    jingCaiBi: ItemData,
    isWin: number,
    pairsIndex: number,
  ) {
    this.state = state;
    KingWarFightHelper.state = state;
    this.round = round;
    this.end = endOfPhase(leftTime);
    this.sides = sides;
    this.odds = pei;
    this.backed = isGuess;
    this.coin = jingCaiBi;
    this.isWin = isWin;
    this.pairsIndex = pairsIndex;
    cheers.list = [];
  }

  GC_KINGWAR_GOD_JINGCAI_CHECK(pei: readonly number[]) {
    this.odds = pei;
    for (const [side, { roleBase }] of this.sides.entries()) {
      panels.KingWarFightGuessDialog.setPeiLv(roleBase.uuid, pei[side] ?? 0);
    }
  }

  /** A bet has been taken. */
  GC_KINGWAR_GOD_JINGCAI_DO(_unused: string, pei: readonly number[], isGuess: number, leftCnt: number) {
    this.odds = pei;
    this.backed = isGuess;
    if (this.coin) this.coin.cnt = leftCnt;
  }

  protected override init() {
    const { btnBet1, btnBet2, btnPreview, btnMine } = this.ui;
    btnBet1.onClick = () => this.bet(0);
    btnBet2.onClick = () => this.bet(1);
    btnPreview.onClick = () => panels.BuzhenDetailPanel.teamDetailData(this.sides);
    btnMine.onClick = () => MsgSender.CG_KINGWAR_GOD_JINGCAI_RECORD();
  }

  protected override onShow() {
    this.state = -1;
    cheers.list = [];
    this.ask();
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  protected override draw() {
    const { ui, state, round, sides } = this;
    const isKnown = state >= 0;
    const canBet = isKnown && state > STATE_WAIT && round === ROUND_READY && sides.length > 1;
    for (const part of [ui.phase, ui.pair, ui.btnPreview, ui.btnMine]) part.visible = isKnown;
    ui.boxBets.visible = canBet;
    ui.boxCheer.show();
    timers.clear(this, this.askForOdds);
    if (!isKnown) return;
    // Nobody stakes twice, too late, or on somebody of another match.
    panels.KingWarFightGuessDialog.keepTo(canBet && !this.backed ? sides.map(({ roleBase }) => roleBase.uuid) : []);
    const title = KingWarFightSchedule.getTitleName(state, round);
    ui.phase.show(title, this.end, { format: KingWarFightHelper.toClockHMS, onEnd: () => this.ask() });
    const isOver = state === STATE_WAIT || state === STATE_END;
    ui.pair.show({
      sides,
      loser: isOver && sides.length ? (this.isWin === 1 ? 1 : 0) : undefined,
      isVersus: round === ROUND_READY,
      video: round === ROUND_JINGCAI ? [state, this.pairsIndex] : undefined,
    });
    if (!canBet) return;
    this.drawBets();
    timers.loop(ODDS_MS, this, this.askForOdds);
  }

  private drawBets() {
    const { ui, odds, backed } = this;
    const texts = [ui.txtOdds1, ui.txtOdds2];
    const marks = [ui.imgBet1, ui.imgBet2];
    for (const [side, button] of [ui.btnBet1, ui.btnBet2].entries()) {
      texts[side].text = String((odds[side] ?? 0) / 100);
      marks[side].visible = backed === side + 1;
      button.disabled = backed > 0;
      attach(button, 'red', !backed && RED);
    }
    setBarWidth(ui.imgBar, oddsBar(odds));
  }

  private bet(side: number) {
    const { sides, odds, coin } = this;
    const role = sides[side]?.roleBase;
    if (role && coin) panels.KingWarFightGuessDialog.show(role, coin, odds[side] ?? 0);
  }

  private askForOdds() {
    if (!CombatManager.isBusy) MsgSender.CG_KINGWAR_GOD_JINGCAI_CHECK();
  }

  private ask() {
    MsgSender.CG_KINGWAR_GOD_JINGCAI();
  }
}

register({ PeakBetPage });
