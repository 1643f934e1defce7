import { panel, register } from '../../../core/screen';
import { endOfPhase, toClockHMS2 } from '../../../core/text';
import { Image } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { SanjietopJingcaiInfo, SanjietopStateInfo, SanjietopTeamInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { type BetFight, type BetStage, BettingPage } from '../../comp/contest/BettingPage';
import { BATTLE, BETTING, campIcon, READY, stageTitle, zoneOf } from './zones';

const refusals: Record<number, string> = {
  [READY]: '准备阶段不可押注，上仙请等待片刻',
  [BATTLE]: '当前不可竞猜',
};

const sideOf = ({ roleBase, teamList: [team], pets }: SanjietopTeamInfo) => ({
  role: roleBase,
  lineUp: { heroes: team?.heroList ?? [], pets, helpers: team?.backup },
});

/** Bets on the fight of the player's zone. */
export class SanjieTopTab3 extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieTopTab3.scene', controls: { imgCamp: Image } },
  BettingPage,
) {
  protected override readonly betAnswer = 'GC_SANJIETOP_JINGCAI_DO';
  private state: SanjietopStateInfo | undefined;
  private jingCaiData: SanjietopJingcaiInfo | null = null;
  private camp = 1;
  private end = -1;
  private opensAt = -1;
  /** The fight has begun while the player looked on. */
  private hasBegun = false;

  GC_SANJIETOP_JINGCAI_QUERY(
    state: SanjietopStateInfo,
    jingCaiData: SanjietopJingcaiInfo | null,
    leftTime: number,
    camp: number,
  ) {
    this.hasBegun = this.inSight && this.state?.round === BETTING && state.round === BATTLE;
    this.state = state;
    this.end = endOfPhase(state.leftTime, 1);
    this.jingCaiData = jingCaiData;
    this.opensAt = endOfPhase(leftTime, 1);
    this.camp = camp;
  }

  GC_SANJIETOP_JINGCAI_DO(_uuid: string, isGuess: number, yaCnt: number[]) {
    if (this.jingCaiData) Object.assign(this.jingCaiData, { isGuess, yaCnt });
  }

  protected override onShow() {
    this.state = undefined;
    this.ask();
  }

  protected override draw() {
    super.draw();
    this.ui.imgCamp.skin = this.state ? campIcon(this.camp) : '';
    if (this.hasBegun) this.watchLive();
  }

  protected override get stage(): BetStage | undefined {
    const { state, end, opensAt, camp } = this;
    if (!state) return undefined;
    const { round } = state;
    return {
      title: stageTitle(state),
      end,
      format: toClockHMS2,
      refusal: refusals[round],
      isLive: round === BATTLE,
      hasRed: round !== BATTLE,
      fight: this.fight,
      opensAt,
      channel: zoneOf(camp).channel,
    };
  }

  protected override ask() {
    MsgSender.CG_SANJIETOP_JINGCAI_QUERY();
  }

  protected override bet(_side: number, uuid: string) {
    MsgSender.CG_SANJIETOP_JINGCAI_DO(uuid);
  }

  protected override watch() {
    const { vestID = '' } = this.jingCaiData ?? {};
    CombatManager.watch(() => MsgSender.CG_SANJIETOP_COMBATVIDEO(vestID));
  }

  protected override askRecord() {
    MsgSender.CG_SANJIETOP_JINGCAI_RECORD();
  }

  private get fight(): BetFight | undefined {
    const { jingCaiData } = this;
    if (!jingCaiData?.teamInfo.length) return undefined;
    const { teamInfo, isGuess, winReward, yaCnt } = jingCaiData;
    return {
      sides: teamInfo.map(sideOf),
      backed: isGuess,
      counts: yaCnt,
      item: winReward,
      caption: '竞猜成功可获得：',
    };
  }

  /** Nobody who watches another fight, or its result, is called away from it. */
  private watchLive() {
    this.hasBegun = false;
    const { state, camp } = this;
    if (!state || CombatManager.isPlaying || CombatManager.isBusy) return;
    MsgSender.CG_SANJIETOP_JINGCAI_COMBAT(state.state.state, camp);
  }
}

register({ SanjieTopTab3 });
