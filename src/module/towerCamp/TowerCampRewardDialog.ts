import { getBitBool } from '../../core/bits';
import { getLang, panel, register, rows, several } from '../../core/screen';
import { font } from '../../core/text';
import { timers } from '../../engine/timers';
import { Node, ScrollPanel } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { PataRewardInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { READY } from '../comp/feature/claims';
import { RewardRow } from '../comp/feature/RewardRow';
import { TabHost } from '../comp/tabs/TabHost';
import { campTower } from './campTowers';

const FIRST = 1;
const LAST = 4;
/** How far the tabs scroll to show the last one whole. */
const LAST_SCROLL = 33;
/** The strip has to stand before it scrolls. */
const SETTLE_MS = 10;

/** A reward for floors of each camp's tower. */
export class TowerCampRewardDialog extends panel({
  scene: 'ui/panel/towerCamp/TowerCampRewardDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: { strip: ScrollPanel, tab: several(4, Tab), list: rows(RewardRow), imgEmpty: Node },
}) {
  private tabs!: TabHost;
  private tower = FIRST;
  private finishLv = 0;
  private floors: readonly PataRewardInfo[] = [];
  private reds = 0;

  GC_CAMPTOWER_REWARD_QUERY(tower: number, finishLv: number, floors: readonly PataRewardInfo[], reds: number) {
    this.tower = tower;
    this.finishLv = finishLv;
    this.floors = floors;
    this.reds = reds;
  }

  protected override init() {
    const { tab, list } = this.ui;
    const rows = [1, 2, 3, 4].map((tower) => ({
      red: () => getBitBool(this.reds, tower),
      ask: () => MsgSender.CG_CAMPTOWER_REWARD_QUERY(tower),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'strip', onSelect: () => this.scrollTabs() });
    list.renderHandler = (row: RewardRow, _index, floor: PataRewardInfo) => this.drawFloor(row, floor);
  }

  protected override draw() {
    const { list, imgEmpty } = this.ui;
    if (this.tabs.index === this.tower - 1) this.tabs.draw();
    else this.tabs.show(this.tower - 1);
    list.array = this.floors;
    imgEmpty.visible = !this.floors.length;
  }

  private scrollTabs() {
    const { strip } = this.ui;
    const place = { [FIRST]: 0, [LAST]: LAST_SCROLL }[this.tower];
    if (place === undefined) return;
    const scroll = () => {
      strip.scrollValue = place;
    };
    timers.once(SETTLE_MS, this, scroll, { key: 'scroll' });
  }

  private drawFloor(row: RewardRow, { lv, items }: PataRewardInfo) {
    const { tower } = this;
    const isReached = this.finishLv >= lv;
    const title = getLang('通关{1}{2}层', [getLang(campTower(tower).name), lv]);
    row.show({
      title: font(title, isReached ? '#508769' : '#9b4e41', 22),
      items,
      state: isReached ? READY : undefined,
      hasRed: false,
      claim: () => MsgSender.CG_CAMPTOWER_REWARD_GET(tower, lv),
      answer: 'GC_CAMPTOWER_REWARD_QUERY',
    });
  }
}

register({ TowerCampRewardDialog });
