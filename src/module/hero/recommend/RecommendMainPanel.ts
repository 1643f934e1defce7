import { Area, panel, panels, register, several } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { YunxiMidianRewardInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { READY } from '../../comp/feature/claims';
import { TabHost } from '../../comp/tabs/TabHost';
import { rewardState } from './recommendRules';

const { PANEL_ID_1053, PANEL_ID_1054 } = PanelId;

const LINE_UPS = 0;
const HOT_HEROES = 1;

/** Each is asked for by its id, and opens with the answer. */
const pages = [
  { label: '推荐阵容', panelID: PANEL_ID_1053, get: (): SubPanel => panels.RecommendPanel },
  { label: '热度英雄', panelID: PANEL_ID_1054, get: (): SubPanel => panels.HotHeroRankPanel },
];

/** Tells the player which heroes are worth collecting. */
export class RecommendMainPanel extends panel({
  scene: 'ui/panel/hero/recommend/RecommendMainPanel.scene',
  res: ['ui/com/hero/recommend.atlas', 'ui/cn/hero.atlas'],
  name: 'recommendMain',
  mask: 0.7,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, tab: several(pages.length, Tab), box: Area },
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
    this.take(list);
  }

  GC_YUNXIMIDIAN_TEAM_REWARD(index: number, info: YunxiMidianRewardInfo) {
    this.take(this.list.map((entry) => (entry.index === index ? info : entry)));
  }

  GC_HOT_HERO_QUERY(_heroes: unknown, _players: unknown, isRed: number) {
    this.hasRed = isRed !== 0;
  }

  hosts(page: SubPanel) {
    return this.isOpen && this.nowPanel === page;
  }

  override onResize() {
    super.onResize();
    this.nowPanel?.onResize();
  }

  protected override init() {
    const rows = pages.map(({ label }, index) => ({ label, red: () => index === LINE_UPS && this.hasRed }));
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
    this.nowPanel?.close();
    this.nowPanel = undefined;
  }

  private ask(index: number) {
    const { label, panelID, get } = pages[index];
    this.nowPanel?.close();
    this.nowPanel = get();
    this.nowPanel.setParent(this.ui.box);
    this.nowIndex = index;
    this.ui.txtTitle.text = label;
    MsgSender.CG_PANEL_OPEN(panelID, '');
  }

  private take(list: readonly YunxiMidianRewardInfo[]) {
    this.list = list;
    this.hasRed = list.some((info) => rewardState(info) === READY);
    this.redraw();
  }
}

register({ RecommendMainPanel });
