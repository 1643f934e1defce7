import { getBitBool } from '../../../core/bits';
import { Area, panel, register, rows, several } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionBossKillInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { TabHost } from '../../comp/tabs/TabHost';

const FIRST_STAGE = 1;
const SECOND_TYPE = 2;

/** What the members get for the beasts that their clan has slain, by the stage of the trial. */
export class ClanBossReward extends panel({
  scene: 'ui/panel/clan/clanBoss/ClanBossReward.scene',
  res: ['ui/com/clanBoss.atlas'],
  name: 'clanBossReward',
  mask: 0.5,
  dialog: true,
  controls: { tab: several(2, Tab), list: rows(RewardRow), boxNote: Area },
}) {
  private stage = FIRST_STAGE;
  private type = 1;
  private rewards: readonly UnionBossKillInfo[] = [];
  private reds = 0;
  /** The rewards have come with the opening. */
  private isTold = false;
  private tabs!: TabHost;

  /** How far the trial is, and which rewards show first. */
  setStage(stage: number, type: number) {
    this.stage = stage;
    if (!this.isOpen) this.type = type === 1 ? 1 : SECOND_TYPE;
  }

  setRed(_type: number, flags: number) {
    this.reds = flags;
    this.redraw();
  }

  GC_UNION_BOSS_KILL_REWARD_LIST(rewards: readonly UnionBossKillInfo[]) {
    if (this.isOpen && rewards.length && rewards[0].type !== this.type) return 'not yet';
    this.rewards = rewards;
  }

  protected override init() {
    const self = this;
    const ask = (type: number) => MsgSender.CG_UNION_BOSS_KILL_REWARD(type);
    const rows = [
      { label: '门派试炼', red: () => getBitBool(this.reds, 0) },
      {
        label: '心魔试炼',
        red: () => getBitBool(this.reds, 1),
        /** Still closed: the server says so. */
        get ask() {
          return self.stage === FIRST_STAGE ? () => ask(SECOND_TYPE) : undefined;
        },
      },
    ];
    const onSelect = (_row: object, index: number) => {
      this.type = index + 1;
      this.ui.list.scrollValue = 0;
      if (this.isTold) return;
      this.rewards = [];
      ask(this.type);
      this.redraw();
    };
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip', onSelect });
  }

  protected override onShow() {
    this.isTold = true;
    this.tabs.show(this.type - 1);
    this.isTold = false;
  }

  protected override draw() {
    const { list, boxNote } = this.ui;
    this.tabs.draw();
    boxNote.visible = this.type === SECOND_TYPE;
    const goals = this.rewards.map(({ id, desc, items, state }) => ({ key: id, text: desc, items, state }));
    showGoals(list, goals, { claim: (id) => MsgSender.CG_UNION_BOSS_KILL_REWARD_GET(this.type, id) });
  }
}

register({ ClanBossReward });
