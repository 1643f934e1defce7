import { getLang, panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { MsgSender } from '../../../../net/MsgSender';
import type { LoginsignInfo } from '../../../../net/wire/records';
import { CalendarPage, presentDay } from './CalendarPage';

const look = { stretches: [179, 129, 129, 129], size: 78, text: (need: number) => getLang('{1}天', [need]) };

/** A calendar of logins that gives all heroes away. */
export class GiveAllHero extends panel(
  {
    scene: 'ui/panel/yunying/fuli/signIn/GiveAllHero.scene',
    controls: {},
  },
  CalendarPage,
) {
  GC_ALLFREEHERO_QUERY(
    _unused: number,
    days: readonly LoginsignInfo[],
    rewards: readonly LoginsignInfo[],
    dayCnt: number,
  ) {
    this.take(days, rewards, dayCnt);
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2100, PanelId.PANEL_ID_2102] as const;
  }

  protected override draw() {
    this.showCalendar({
      look,
      answer: 'GC_ALLFREEHERO_QUERY',
      claimReward: (day) => MsgSender.CG_ALLFREEHERO_GET_TOTAL(day),
      dayOf: ({ day, item, state }) => [
        { text: getLang('第{1}天', [day]), item, state },
        { claim: () => MsgSender.CG_ALLFREEHERO_GET_DAILY(day) },
      ],
    });
    this.ui.list.scrollTo(presentDay(this.days));
  }
}

register({ GiveAllHero });
