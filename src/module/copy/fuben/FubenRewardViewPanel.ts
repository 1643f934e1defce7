import { panel, register, rows, several } from '../../../core/screen';
import { staySilent } from '../../../core/ui/emptyLists';
import { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FubenFirstInfo, FubenTab } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { RewardRow } from '../../comp/feature/RewardRow';
import { TabHost } from '../../comp/tabs/TabHost';
import { showChapterTabs } from './chapterTabs';

/** What the first victory over each difficulty of a chapter brings. */
export class FubenRewardViewPanel extends panel({
  scene: 'ui/panel/copy/fuben/FubenRewardViewPanel.scene',
  res: ['ui/cn/common.atlas', 'ui/cn/fuben.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { chapterTab: several(6, Tab), list: rows(RewardRow), imgCleared: Node },
}) {
  private tabs!: TabHost;
  private chapters: readonly FubenTab[] = [];
  private fubenID = 0;
  private rewards: readonly FubenFirstInfo[] = [];
  /** The reward that the player comes to next. */
  private next = 0;

  GC_FUBEN_FIRST_REWARD_QUERY(
    chapters: readonly FubenTab[],
    fubenID: number,
    rewards: readonly FubenFirstInfo[],
    next: number,
  ) {
    this.chapters = chapters;
    this.fubenID = fubenID;
    this.rewards = rewards;
    this.next = next;
  }

  protected override init() {
    this.tabs = new TabHost(this.ui.chapterTab, { rows: [], look: 'strip' });
    staySilent(this.ui.list);
    this.ui.list.renderHandler = (row: RewardRow, _index, { diffName, showItems }: FubenFirstInfo) =>
      row.show({ title: diffName, items: showItems });
  }

  protected override draw() {
    const { list, imgCleared } = this.ui;
    showChapterTabs(this.tabs, this.chapters, this.fubenID, MsgSender.CG_FUBEN_FIRST_REWARD_QUERY);
    list.array = this.rewards;
    list.scrollTo(this.next);
    imgCleared.visible = !this.rewards.length;
  }
}

register({ FubenRewardViewPanel });
