import { panel, panels, register } from '../../../core/panel';
import { PanelId } from '../../../core/tables/PanelId';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { Node } from '../../../engine/node';
import { Label } from '../../../engine/text/Label';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, HotHeroInfo, YunxiMidianRewardInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { READY } from '../../comp/feature/claims';
import { TabHost } from '../../comp/tabs/TabHost';
import { rewardState } from './recommendRules';

const { PANEL_ID_1053, PANEL_ID_1054 } = PanelId;

const LINE_UPS = 0;
const HOT_HEROES = 1;
const tabPanels = [PANEL_ID_1053, PANEL_ID_1054];

/** Tells the player which heroes are worth collecting. */
export class RecommendMainPanel extends panel({
  scene: 'ui/panel/hero/recommend/RecommendMainPanel.scene',
  res: ['ui/com/hero/recommend.atlas', 'ui/cn/hero.atlas'],
  name: 'recommendMain',
  mask: 0.7,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, tab: Tab, box: Node },
}) {
  private tabs!: TabHost;
  private nowIndex = LINE_UPS;
  private nowPanel: SubPanel | undefined;
  private list: readonly YunxiMidianRewardInfo[] = [];
  private hasRed = false;

  /** The panel's id tells the tab. */
  show(panelID: number) {
    this.nowIndex = panelID === PANEL_ID_1054 ? HOT_HEROES : LINE_UPS;
    this.open();
  }

  GC_YUNXIMIDIAN_TUIJIAN_QUERY(list: readonly YunxiMidianRewardInfo[]) {
    if (!this.isOn(LINE_UPS)) return;
    this.take(list);
    this.turnTo(panels.RecommendPanel, '推荐阵容');
    panels.RecommendPanel.GC_YUNXIMIDIAN_TUIJIAN_QUERY(list);
  }

  GC_YUNXIMIDIAN_TEAM_REWARD(index: number, info: YunxiMidianRewardInfo) {
    if (this.isOn(LINE_UPS)) this.take(this.list.map((entry) => (entry.index === index ? info : entry)));
  }

  GC_HOT_HERO_QUERY(heroes: readonly HeroSimple[], players: readonly HotHeroInfo[], isRed: number) {
    if (!this.inStage()) return;
    this.hasRed = isRed !== 0;
    this.redraw();
    if (!this.isOn(HOT_HEROES)) return;
    this.turnTo(panels.HotHeroRankPanel, '热度英雄');
    panels.HotHeroRankPanel.GC_HOT_HERO_QUERY(heroes, players);
  }

  override onResize() {
    super.onResize();
    this.nowPanel?.onResize();
  }

  protected override init() {
    const rows = [{ label: '推荐阵容', red: () => this.hasRed }, { label: '热度英雄' }];
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'row', onSelect: (_row, index) => this.ask(index) });
    this.ui.box.mouseThrough = true;
  }

  protected override onShow() {
    this.hasRed = false;
    this.tabs.show(this.nowIndex);
  }

  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
    this.turnTo(undefined);
  }

  /** The page opens with the answer. */
  private ask(index: number) {
    this.nowIndex = index;
    MsgSender.CG_PANEL_OPEN(tabPanels[index], '');
    this.turnTo(undefined);
  }

  private isOn(index: number) {
    return this.inStage() && this.tabs.index === index;
  }

  private take(list: readonly YunxiMidianRewardInfo[]) {
    this.list = list;
    this.hasRed = list.some((info) => rewardState(info) === READY);
    this.redraw();
  }

  private turnTo(page: SubPanel | undefined, title = '') {
    if (page !== this.nowPanel) this.nowPanel?.close();
    this.nowPanel = page;
    page?.setParent(this.ui.box);
    if (title) this.ui.txtTitle.text = title;
  }
}

register({ RecommendMainPanel });

declare module '../../../core/panel' {
  interface Panels {
    RecommendMainPanel: RecommendMainPanel;
  }
}
