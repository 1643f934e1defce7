import { PanelId } from '../../core/tables/PanelId';
import { onFreshLogin } from '../../data/freshLogin';
import type { JjcgodPrejingcaiEntry } from '../../net/wire/records';

/** What the screens of the god arena share. */
export class JjcGodState {
  /** What the places are called; there is no place 0. */
  static readonly titles = ['', '第一名', '第二名', '第三名', '第四名'];
  /** What the phases are called where the server doesn't say. */
  static readonly phases = ['休赛期', '赛前竞猜', '比赛阶段'];
  static readonly RULES = 114;
  /** What the tabs ask for. Of all of them only the one counts that was asked for last. */
  static readonly TABS = [PanelId.PANEL_ID_2233, PanelId.PANEL_ID_2234, PanelId.PANEL_ID_2235, PanelId.PANEL_ID_2236];
  /** Tells the server that a player was tapped here. */
  static readonly QUERY = 10;

  /** The honour hall, the guesses before the matches, and the bets on them call the player. */
  static redHonor = false;
  static redGuessBefore = false;
  static redGuessInGame = false;
  /** The phase in which the player has last seen his guesses. */
  static stateGuessBefore = 0;
  /** Whom he has guessed for each place. */
  static myGuessList: readonly JjcgodPrejingcaiEntry[] = [];
  /** The place that he is choosing somebody for. */
  static selectRank = 0;
}

onFreshLogin(() => {
  JjcGodState.redHonor = false;
  JjcGodState.redGuessBefore = false;
  JjcGodState.redGuessInGame = false;
  JjcGodState.myGuessList = [];
});
