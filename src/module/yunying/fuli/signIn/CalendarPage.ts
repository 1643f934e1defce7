import { panel, rows } from '../../../../core/screen';
import { Label } from '../../../../engine/ui';
import type { Messages } from '../../../../net/wire/messages';
import type { LoginsignInfo } from '../../../../net/wire/records';
import { ChestBar, type ChestLook } from '../../../comp/feature/ChestBar';
import { CLAIMED, READY } from '../../../comp/feature/claims';
import { type DayActions, DayCell, type DayGift } from '../../../comp/feature/DayCell';
import { HubPage } from '../../../comp/tabs/HubPage';

interface CalendarRules {
  look: ChestLook;
  answer: keyof Messages;
  claimReward: (day: number) => void;
  dayOf: (day: LoginsignInfo) => [DayGift, Omit<DayActions, 'answer'>];
}

const FIRST_SCROLLED = 5;

/** The day that the player is at: the first that he can claim, else the last that he has claimed. */
export function presentDay(days: readonly Pick<LoginsignInfo, 'state'>[]) {
  const ready = days.findIndex(({ state }) => state === READY);
  const index = ready < 0 ? days.map(({ state }) => state).lastIndexOf(CLAIMED) : ready;
  return index < FIRST_SCROLLED ? 0 : index;
}

/** A gift for each day, and larger ones for a number of days. */
export abstract class CalendarPage extends panel(
  { controls: { txtCount: Label, rewards: ChestBar, list: rows(DayCell) } },
  HubPage,
) {
  protected days: readonly LoginsignInfo[] = [];
  /** What comes for a number of days, and how many there have been. */
  private rewards: readonly LoginsignInfo[] = [];
  private dayCnt = 0;

  protected take(days: readonly LoginsignInfo[], rewards: readonly LoginsignInfo[], dayCnt: number) {
    this.days = days;
    this.rewards = rewards;
    this.dayCnt = dayCnt;
  }

  protected showCalendar({ look, answer, claimReward, dayOf }: CalendarRules) {
    const { ui, days, rewards, dayCnt } = this;
    const inOrder = [...rewards].sort((one, other) => one.day - other.day).slice(0, look.stretches?.length);
    const shown = inOrder.map(({ day, state, item }) => ({ need: day, state, items: [item] }));
    ui.txtCount.text = dayCnt;
    ui.rewards.show(dayCnt, shown, look, { claim: (index) => claimReward(inOrder[index].day), answer });
    ui.list.renderHandler = (cell: DayCell, _index, day: LoginsignInfo) => {
      const [gift, actions] = dayOf(day);
      cell.show(gift, { ...actions, answer });
    };
    ui.list.array = days;
  }
}
