import { getLang, panel } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { JjcChatItem } from '../jjcChat/JjcChatItem';
import { type Guess, GuessSlots } from './GuessSlots';
import { PhaseBar } from './PhaseBar';

export interface GuessStage {
  title: string;
  /** When the phase is over, in ms; -1 for never. */
  end: number;
  guesses: readonly Guess[];
  /** What right guesses bring, and how much of it for one, for two, and so on. */
  item: ItemData | null;
  counts: readonly number[];
  /** Where the spectators talk. */
  channel: number;
}

/** What so many right guesses bring, by how many there are. */
const rewardTexts: Record<number, string> = {
  3: '1次：{1}\n2次：{2}\n3次：{3}',
  4: '1次：{1}\n2次：{2}\n3次：{3}\n4次：{4}',
};

/** What players guess before the matches of a contest, what came out, and the talk about it. */
export abstract class GuessPage extends panel(
  { scene: '', controls: { phase: PhaseBar, guesses: GuessSlots, chat: JjcChatItem, grid: Grid, txtReward: Label } },
  SubPanel,
) {
  /** Tells the server where players were tapped. */
  protected readonly queryType: number = 0;

  /** What the last answer has told; nothing before the first one. */
  protected abstract get stage(): GuessStage | undefined;
  /** Asks for the page. */
  protected abstract ask(): void;
  /** Asks whom the player can choose from. */
  protected abstract pick(index: number): void;

  /** A fight that was watched meanwhile has taken its time. */
  override onRefresh() {
    this.ask();
  }

  /** The phase that is shown has ended. */
  protected phaseOver() {
    this.ask();
  }

  protected override draw() {
    const { ui, stage, queryType } = this;
    for (const part of [ui.phase, ui.guesses]) part.visible = stage !== undefined;
    if (!stage) return;
    const { title, end, guesses, item, counts, channel } = stage;
    ui.phase.show(title, end, { onEnd: () => this.phaseOver() });
    ui.guesses.show(guesses, { pick: (index) => this.pick(index), queryType });
    ui.grid.data = item;
    ui.grid.marks = { text: '' };
    ui.txtReward.text = getLang(rewardTexts[guesses.length] ?? '', counts);
    ui.chat.type = channel;
  }
}
