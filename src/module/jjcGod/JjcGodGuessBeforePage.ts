import { panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp2 } from '../../core/text';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { JjcgodPrejingcaiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { GuessPage, type GuessStage } from '../comp/contest/GuessPage';
import type { Guess } from '../comp/contest/GuessSlots';
import { renew } from '../comp/contest/renew';
import { ChatStore } from '../mainUI/chat/ChatStore';
import { JjcGodState } from './JjcGodState';

/** The phase in which guesses are taken. */
const OPEN = 1;

/** What the player has guessed for each place, and who has come to hold it. */
export function guessesOf({ state, myList, resultList }: JjcgodPrejingcaiInfo): Guess[] {
  return JjcGodState.titles.slice(1).map((title, index) => {
    const mine = myList[index]?.roleBase;
    const real = resultList[index]?.roleBase;
    return {
      title,
      mine,
      real,
      isRight: mine && real ? mine.uuid === real.uuid : undefined,
      red: state === OPEN && !mine,
    };
  });
}

/** Who will be the best four? */
export class JjcGodGuessBeforePage extends panel(
  { scene: 'ui/panel/jjcGod/JjcGodGuessBeforePage.scene', controls: { btnRecord: Button } },
  GuessPage,
) {
  protected override readonly queryType = JjcGodState.QUERY;
  private info: JjcgodPrejingcaiInfo | undefined;
  private end = -1;

  GC_JJCGOD_PREJINGCAI_QUERY(info: JjcgodPrejingcaiInfo) {
    this.info = info;
    this.end = getStamp2(info.leftTime, 2);
    JjcGodState.stateGuessBefore = info.state;
    JjcGodState.myGuessList = info.myList;
  }

  protected override init() {
    this.ui.btnRecord.onClick = () => MsgSender.CG_JJCGOD_DABIAO_QUERY();
  }

  protected override get stage(): GuessStage | undefined {
    const { info, end } = this;
    if (!info) return undefined;
    const { state, rewardItem, rewardCntList } = info;
    const title = JjcGodState.phases[state] ?? '';
    const reward = { item: rewardItem, counts: rewardCntList };
    return { title, end, guesses: guessesOf(info), ...reward, channel: ChatStore.CHAT_JJCGOD };
  }

  protected override ask() {
    CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2235, '');
  }

  /** Once no more guesses are taken the fights begin. */
  protected override phaseOver() {
    renew(JjcGodState.TABS, () => {
      if (this.info?.state === OPEN) CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2236, '');
      else this.ask();
    });
  }

  protected override pick(index: number) {
    MsgSender.CG_JJCGOD_PREJINGCAI_ROLE_LIST(index + 1);
  }
}

register({ JjcGodGuessBeforePage });
