import { getBitBool } from '../../../core/bits';
import { panel, rows, several } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { Label } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ProgressTask } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { TabHost } from '../../comp/tabs/TabHost';

/** How the server knows the tabs. */
export const [TASKS, ACHIEVEMENTS] = [1, 2];

const titles = ['任务', '成就'];
const SHORT = '#9b4e41';

/** The tasks and achievements of a game. */
export abstract class ScoreTaskPanel extends panel({
  scene: '',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, tab: several(titles.length, Tab), list: rows(RewardRow) },
}) {
  protected abstract ask(type: number): void;
  protected abstract claim(type: number, index: number): void;
  /** What brings the list of each tab. */
  protected abstract readonly answers: readonly (keyof Messages)[];

  private tabs!: TabHost;
  private tasks: readonly ProgressTask[] = [];
  private redFlag = 0;

  protected takeReds(redFlag: number) {
    this.redFlag = redFlag;
  }

  /** Whether the list is for the tab that the player sees. */
  protected take(type: number, tasks: readonly ProgressTask[]) {
    if (!this.isOpen || this.type !== type) return 'not yet';
    this.tasks = tasks;
  }

  protected override init() {
    const rows = titles.map((label, index) => ({ label, red: () => getBitBool(this.redFlag, index + 1) }));
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'row', onSelect: () => this.turn() });
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override draw() {
    this.tabs.draw();
    const { type, answers, tasks } = this;
    const goals = tasks.map(({ index: key, content, nowValue, maxValue, state, items }) => {
      const progress = font(`(${nowValue}/${maxValue})`, nowValue < maxValue ? SHORT : greenColor);
      return { key, text: content + progress, state, items };
    });
    showGoals(this.ui.list, goals, {
      claim: (index) => this.claim(type, index),
      answer: answers[type - 1],
    });
  }

  protected override onClose() {
    this.tasks = [];
  }

  private get type() {
    return this.tabs.index + 1;
  }

  private turn() {
    this.tasks = [];
    this.ui.txtTitle.text = titles[this.tabs.index];
    this.ui.list.scrollValue = 0;
    this.redraw();
    this.ask(this.type);
  }
}
