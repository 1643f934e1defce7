import { panel, panels, register } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { ScrollPanel } from '../../../engine/ui';
import type { YunxiMidianRewardInfo } from '../../../net/wire/records';
import { RecommendItem } from './RecommendItem';
import { firstOfGroups } from './recommendRules';

/** Line-ups that others use, one below the other. */
export class RecommendPanel extends panel(
  {
    scene: 'ui/panel/hero/recommend/RecommendPanel.scene',
    res: ['ui/com/hero/recommend.atlas', 'ui/cn/hero.atlas', 'ui/panel/hero/recommend/RecommendItem.scene'],
    controls: { panel: ScrollPanel },
  },
  SubPanel,
) {
  private list: readonly YunxiMidianRewardInfo[] = [];
  private readonly items: RecommendItem[] = [];

  GC_YUNXIMIDIAN_TUIJIAN_QUERY(list: readonly YunxiMidianRewardInfo[]) {
    this.list = list;
  }

  /** What was taken belongs to the line-up that the answer names, whichever was tapped meanwhile. */
  GC_YUNXIMIDIAN_TEAM_REWARD(index: number, info: YunxiMidianRewardInfo) {
    this.list = this.list.map((entry) => (entry.index === index ? info : entry));
    if (this.inStage()) this.items.find((item) => item.visible && item.info?.index === index)?.show(info, true);
  }

  /** As long as its tab is selected. */
  protected override isWanted() {
    return panels.RecommendMainPanel.hosts(this);
  }

  protected override init() {
    this.ui.panel.elasticDistance = 200;
  }

  protected override draw() {
    const { content } = this.ui.panel;
    const shown = firstOfGroups(this.list);
    while (this.items.length < shown.length) {
      const item = content.addChild(new RecommendItem());
      item.width = content.width;
      item.onFold = () => this.stack();
      this.items.push(item);
    }
    this.items.forEach((item, place) => {
      item.visible = shown[place] !== undefined;
      if (item.visible) item.show(shown[place]);
    });
    this.ui.panel.scrollValue = 0;
  }

  /** The page on which heroes are summoned tells of rewards, too. */
  protected override onClose() {
    for (const item of this.items) item.info = undefined;
    if (panels.DrawCardMainPanel.inStage()) panels.DrawCardMainPanel.onRefresh();
  }

  private stack() {
    let y = 0;
    for (const item of this.items) {
      item.y = y;
      if (item.visible) y += item.height;
    }
  }
}

register({ RecommendPanel });
