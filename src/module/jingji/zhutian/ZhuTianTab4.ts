import { panel, register } from '../../../core/screen';
import { getStamp2 } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { MsgSender } from '../../../net/MsgSender';
import type { ZhutiankingJingcaiInfo, ZhutiankingStageInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { type BetFight, type BetStage, BettingPage } from '../../comp/contest/BettingPage';
import { ChatStore } from '../../mainUI/chat/ChatStore';
import { Bouts } from './Bouts';
import { BATTLE, BETTING, READY, stageTitle } from './zhutianRules';

const refusals: Record<number, string> = {
  [READY]: '准备阶段不可押注，上仙请等待片刻',
  [BATTLE]: '当前不可竞猜',
};

/** Bets on the fight that is next. */
export class ZhuTianTab4 extends panel(
  { scene: 'ui/panel/jingji/zhutian/ZhuTianTab4.scene', controls: { bouts1: Bouts, bouts2: Bouts } },
  BettingPage,
) {
  protected override readonly betAnswer = 'GC_ZHUTIANKING_JINGCAI_DO';
  private state: ZhutiankingStageInfo | undefined;
  private jingCaiData: ZhutiankingJingcaiInfo | null = null;
  private end = -1;
  private opensAt = -1;
  /** The phase has run out while the player looked on: he sees the fight, if it has begun. */
  private wantsToWatch = false;

  GC_ZHUTIANKING_JINGCAI(state: ZhutiankingStageInfo, jingCaiData: ZhutiankingJingcaiInfo | null, leftTime: number) {
    this.state = state;
    this.end = getStamp2(state.leftTime, 2);
    this.jingCaiData = jingCaiData;
    this.opensAt = getStamp2(leftTime);
    // Who has gone elsewhere isn't called to the fight when he comes back.
    this.wantsToWatch &&= this.inSight;
  }

  GC_ZHUTIANKING_JINGCAI_DO(_uuid: string, isGuess: number) {
    if (this.jingCaiData) this.jingCaiData.isGuess = isGuess;
  }

  protected override onShow() {
    this.state = undefined;
    this.ask();
  }

  protected override draw() {
    super.draw();
    const { ui, jingCaiData } = this;
    ui.bouts1.show(jingCaiData?.leftResult ?? [], 1);
    ui.bouts2.show(jingCaiData?.leftResult ?? [], 2);
    if (this.wantsToWatch && this.fight) this.watchLive();
  }

  protected override onClose() {
    this.wantsToWatch = false;
  }

  protected override get stage(): BetStage | undefined {
    const { state, end, opensAt } = this;
    if (!state) return undefined;
    const { round } = state;
    return {
      title: stageTitle(state),
      end,
      refusal: refusals[round],
      isLive: round === BATTLE,
      hasRed: round === BETTING,
      fight: this.fight,
      opensAt,
      channel: ChatStore.CHAT_ZHUTIAN,
    };
  }

  protected override ask() {
    MsgSender.CG_ZHUTIANKING_JINGCAI();
  }

  protected override phaseOver() {
    this.wantsToWatch = this.inSight && this.state?.round !== BATTLE;
    this.ask();
  }

  protected override bet(_side: number, uuid: string) {
    MsgSender.CG_ZHUTIANKING_JINGCAI_DO(uuid);
  }

  protected override watch() {
    const { vestID = '' } = this.jingCaiData ?? {};
    CombatManager.watch(() => MsgSender.CG_ZHUTIANKING_COMBATVIDEO(vestID));
  }

  protected override askRecord() {
    MsgSender.CG_ZHUTIANKING_JINGCAI_RECORD();
  }

  private get fight(): BetFight | undefined {
    const { jingCaiData } = this;
    if (!jingCaiData?.teamInfo.length) return undefined;
    const { teamInfo, isGuess, winReward, yaCnt } = jingCaiData;
    const sides = teamInfo.map(({ roleBase, heroList, pets }) => ({
      role: roleBase,
      lineUp: { heroes: heroList, pets },
    }));
    return { sides, backed: isGuess, counts: yaCnt, item: winReward, caption: '竞猜成功可获得：' };
  }

  private watchLive() {
    this.wantsToWatch = false;
    if (!this.inSight || CombatManager.isPlaying) return;
    if (this.state?.round === BATTLE) MsgSender.CG_ZHUTIANKING_ROUND_COMBAT();
    else FloatTip.add('当前非战斗阶段');
  }
}

register({ ZhuTianTab4 });
