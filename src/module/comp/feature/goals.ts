import { font, greenColor, redColor, txtNum } from '../../../core/text';
import type { List } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ClaimActions } from './ClaimButton';
import { claimableFirst } from './claims';
import type { Drop } from './drops';
import type { RewardRow } from './RewardRow';

/** Something to reach, and what it brings. */
export interface Goal {
  /** Goes with the claim, and orders those that stand the same. */
  key: number;
  /** What is to be done, as markup. */
  text: string;
  /** How far the player is, and has to come. */
  now?: number;
  need?: number;
  items: readonly Drop[];
  /** As `claims.ts` names it: records that count otherwise are translated where they come in. */
  state: number;
  /** What its claim button says, in place of that of the others. */
  label?: string;
  /** The picture behind it, in place of that of the others. */
  ground?: string;
  /** Where it can be done; 0 for nowhere. */
  panelID?: number;
  panelParam?: string;
}

interface ProgressLook {
  short?: string;
  enough?: string;
}

export interface GoalActions extends Pick<ClaimActions, 'answer' | 'label'> {
  claim: (key: number) => void;
  /** Leads to where it can be done, in place of the goal's own panel. */
  go?: (goal: Goal) => void;
  /** The page or hub that closes when the player goes on from here. */
  from?: { close(): void };
  /** The goals come in an order of their own. */
  isOrdered?: boolean;
  colors?: ProgressLook;
  /** The picture behind each row. */
  ground?: string;
}

/** "3/5", red until it is reached, then all of it green. */
export function progress(now: number, need: number, { short = redColor, enough = greenColor }: ProgressLook = {}) {
  const [count, most] = [txtNum(now), txtNum(need)];
  return now < need ? `${font(count, short)}/${most}` : font(`${count}/${most}`, enough);
}

/** What can be claimed comes first and what was claimed last, each by its key. */
export const goalOrder = (one: Goal, other: Goal) => claimableFirst(one, other) || one.key - other.key;

function titleOf({ text, now, need }: Goal, colors?: ProgressLook) {
  return need === undefined ? text : `${text} (${progress(now ?? 0, need, colors)})`;
}

/**
 * Fills a list of `RewardRow`s with goals: how far each is, what it brings, and its claim button or the way there.
 *
 *     const goals = tasks.map(({ id, desc, nowCnt, maxCnt, items, state }) =>
 *       ({ key: id, text: desc, now: nowCnt, need: maxCnt, items, state }));
 *     showGoals(this.ui.list, goals, { claim: (id) => MsgSender.CG_X_GET(id), answer: 'GC_X_QUERY' });
 *
 * Until the server has told of them there are none: unset, not empty, which the list would say.
 */
export function showGoals(list: List, goals: readonly Goal[] | undefined, actions: GoalActions) {
  const { claim, answer, label, isOrdered, colors, ground } = actions;
  list.renderHandler = (row: RewardRow, _index, goal: Goal) =>
    row.show({
      title: titleOf(goal, colors),
      items: goal.items,
      state: goal.state,
      answer,
      label: goal.label ?? label,
      ground: goal.ground ?? ground,
      claim: () => claim(goal.key),
      go: wayTo(goal, actions),
      tellsUnmet: true,
    });
  list.array = isOrdered ? goals : goals && [...goals].sort(goalOrder);
}

/** What it leads to may be the hub that it starts from: that closes first. */
function wayTo(goal: Goal, { go, from }: GoalActions) {
  const { panelID, panelParam = '' } = goal;
  if (!go && !panelID) return undefined;
  return () => {
    from?.close();
    if (go) go(goal);
    else if (panelID) MsgSender.CG_PANEL_OPEN(panelID, panelParam);
  };
}
