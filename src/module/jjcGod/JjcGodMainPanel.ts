import { panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import type { Messages } from '../../net/wire/messages';
import { CombatManager } from '../combat/CombatManager';
import { ContestHost } from '../comp/contest/ContestHost';
import type { HostTab } from '../comp/tabs/StateHost';
import { JjcGodGuessPanel } from './JjcGodGuessPanel';
import { JjcGodHonorPanel } from './JjcGodHonorPanel';
import { JjcGodSchedulePanel } from './JjcGodSchedulePanel';
import { JjcGodState } from './JjcGodState';

const HONOR = 0;
const SCHEDULE = 1;
const GUESS = 2;

/** The god arena: its hall of honour, its matches, and what everybody guesses about them. */
export class JjcGodMainPanel extends panel(
  { scene: 'ui/panel/jjcGod/JjcGodMainPanel.scene', closeRefresh: true },
  ContestHost,
) {
  protected override readonly rules = JjcGodState.RULES;

  GC_JJCGOD_HONOR_QUERY(...answer: Messages['GC_JJCGOD_HONOR_QUERY']) {
    JjcGodHonorPanel.getInstance().GC_JJCGOD_HONOR_QUERY(...answer);
    this.showTab(HONOR);
  }

  GC_JJCGOD_SCHEDULE_QUERY(...answer: Messages['GC_JJCGOD_SCHEDULE_QUERY']) {
    JjcGodSchedulePanel.getInstance().GC_JJCGOD_SCHEDULE_QUERY(...answer);
    this.showTab(SCHEDULE);
  }

  GC_JJCGOD_PREJINGCAI_QUERY(...answer: Messages['GC_JJCGOD_PREJINGCAI_QUERY']) {
    JjcGodGuessPanel.getInstance().GC_JJCGOD_PREJINGCAI_QUERY(...answer);
    this.showTab(GUESS);
  }

  GC_JJCGOD_JINGCAI_QUERY(...answer: Messages['GC_JJCGOD_JINGCAI_QUERY']) {
    JjcGodGuessPanel.getInstance().GC_JJCGOD_JINGCAI_QUERY(...answer);
    this.showTab(GUESS);
  }

  protected override get rows(): HostTab[] {
    const ask = (panelID: number, param = '') => CombatManager.CG_PANEL_OPEN(panelID, param);
    const asksOnce = true;
    return [
      {
        ask: () => ask(PanelId.PANEL_ID_2233),
        red: () => JjcGodState.redHonor,
        page: () => JjcGodHonorPanel.getInstance(),
        asksOnce,
      },
      { ask: () => ask(PanelId.PANEL_ID_2234), page: () => JjcGodSchedulePanel.getInstance(), asksOnce },
      {
        ask: () => ask(PanelId.PANEL_ID_2235, '1'),
        red: () => JjcGodState.redGuessBefore || JjcGodState.redGuessInGame,
        page: () => JjcGodGuessPanel.getInstance(),
        asksOnce,
      },
    ];
  }
}

register({ JjcGodMainPanel });
