import { getBitBool } from '../../../core/bits';
import { panel, register } from '../../../core/screen';
import { getStamp2 } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type {
  ItemData,
  ZhutiankingSaiqiancaiInfo,
  ZhutiankingSaiqiancaiKing,
  ZhutiankingStageInfo,
} from '../../../net/wire/records';
import { GuessPage, type GuessStage } from '../../comp/contest/GuessPage';
import type { Guess } from '../../comp/contest/GuessSlots';
import { ChatStore } from '../../mainUI/chat/ChatStore';
import { ZhuTianState } from './ZhuTianState';
import { serversOf, stageTitle } from './zhutianRules';

type Pick = ZhutiankingSaiqiancaiKing | null;

/** The champion, and the zones that do best and worst, for each of which a player stands. */
export function guessesOf(info: ZhutiankingSaiqiancaiInfo, isOpen: boolean): Guess[] {
  const { myKing, realKing, myKingGroup, realKingGroup, myLoseGroup, realLoseGroup } = info;
  const guess = (title: string, mine: Pick, real: Pick, isZone: boolean): Guess => {
    const isKnown = isZone ? mine && real : mine?.roleBase && real?.roleBase;
    const isSame = isZone ? mine?.group === real?.group : mine?.roleBase?.uuid === real?.roleBase?.uuid;
    return {
      title,
      mine: mine?.roleBase,
      real: real?.roleBase,
      names: isZone ? [serversOf(mine?.svrIndex ?? []), serversOf(real?.svrIndex ?? [])] : undefined,
      isRight: isKnown ? isSame : undefined,
      red: isOpen && !mine?.roleBase,
    };
  };
  return [
    guess('第一名', myKing, realKing, false),
    guess('最强战区', myKingGroup, realKingGroup, true),
    guess('最弱战区', myLoseGroup, realLoseGroup, true),
  ];
}

/** Who will be champion, and which zones will do best and worst? */
export class ZhuTianTab2 extends panel({ scene: 'ui/panel/jingji/zhutian/ZhuTianTab2.scene' }, GuessPage) {
  private state: ZhutiankingStageInfo | undefined;
  private end = -1;
  private rewards: readonly ItemData[] = [];

  GC_ZHUTIANKING_SAIQIANCAI(
    state: ZhutiankingStageInfo,
    info: ZhutiankingSaiqiancaiInfo,
    _unused: number,
    rewards: readonly ItemData[],
  ) {
    this.state = state;
    this.end = getStamp2(state.leftTime, 2);
    this.rewards = rewards;
    ZhuTianState.guesses = info;
  }

  protected override onShow() {
    this.ask();
  }

  protected override get stage(): GuessStage | undefined {
    const { state, end, rewards } = this;
    const { guesses, redBits } = ZhuTianState;
    if (!state || !guesses) return undefined;
    return {
      title: stageTitle(state),
      end,
      guesses: guessesOf(guesses, getBitBool(redBits, 1)),
      item: rewards[0] ?? null,
      counts: rewards.map(({ cnt }) => cnt),
      channel: ChatStore.CHAT_ZHUTIAN,
    };
  }

  protected override ask() {
    MsgSender.CG_ZHUTIANKING_SAIQIANCAI();
  }

  protected override pick(index: number) {
    MsgSender.CG_ZHUTIANKING_SAIQIANCAI_VIEW(index + 1);
  }
}

register({ ZhuTianTab2 });
