import { getBitBool } from '../../core/bits';
import { Area, panel, panels, register, several } from '../../core/screen';
import type { SubPanel } from '../../core/ui/BasePanel';
import { Button } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { EQUIP, firstTab, STRENGTHEN } from './gearRules';

interface ForgeTab extends TabRow {
  page(): SubPanel;
  /** What the page for the gear shows. */
  mode?: number;
}

/** Offers to make pieces that strengthening asks for. */
const FOR_STRENGTHENING = 4;

/** Where the player wears, strengthens and takes apart his equipment. */
export class ForgePanel extends panel({
  scene: 'ui/panel/stove/ForgePanel.scene',
  res: ['ui/com/stove.atlas', 'ui/com/fuWen.atlas', 'ui/cn/stove.atlas'],
  name: 'FrogePanel',
  mask: 0.1,
  full: true,
  rises: true,
  loading: true,
  controls: { tab: several(3, Tab), boxPage: Area, btnBack: Button },
}) {
  /** A bit for each tab. */
  private redBits = 0;
  private wanted: number = EQUIP;
  private tabs!: TabHost<ForgeTab>;

  /** 0 equipment, 1 strengthening, 2 decomposition. */
  override open(tab: number = EQUIP) {
    this.wanted = tab;
    super.open();
  }

  reflushRed(redBits: number) {
    this.redBits = redBits;
    this.redraw();
  }

  /** What is worn has been told. */
  GC_ZHUZHAN_EQUIP() {
    if (!this.isOpen) this.wanted = EQUIP;
  }

  /** What strengthening takes has been told. */
  GC_STOVE_JINGDUAN_UP_QUERY() {
    if (!this.isOpen) this.wanted = STRENGTHEN;
  }

  GC_STOVE_JINGDUAN_UP() {
    panels.StoveQianghua2.GC_STOVE_JINGDUAN_UP();
  }

  GC_STOVE_JINGDUAN_UP_QUICK(start: number, end: number, isEndDone: number) {
    panels.StoveQianghua2.GC_STOVE_JINGDUAN_UP_QUICK(start, end, isEndDone);
  }

  GC_EQUIP_HECHENG_QUERY(kind: number) {
    if (kind !== FOR_STRENGTHENING || this.inStage()) return 'settled';
    this.wanted = STRENGTHEN;
  }

  /** A socket was tapped. */
  selectGem(socket: number, color: number, gem: ItemData | null) {
    panels.StoveGemPage.onSelectGem(socket, color, gem);
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, boxPage, btnBack } = this.ui;
    const red = (bit: number) => () => getBitBool(this.redBits, bit);
    this.tabs = new TabHost<ForgeTab>(tab, {
      rows: [
        { red: red(0), page: () => panels.StoveQianghua2, mode: EQUIP },
        { red: red(1), page: () => panels.StoveQianghua2, mode: STRENGTHEN },
        { red: red(2), page: () => panels.StoveFenjie2 },
      ],
      look: 'row',
      room: boxPage,
      openPage(page, { mode }) {
        // Two tabs share a page, which begins anew with each of them.
        page.close();
        if (mode !== undefined) panels.StoveQianghua2.mode = mode;
        page.open();
      },
    });
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.tabs.show(firstTab(this.wanted, this.redBits));
  }

  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
  }
}

register({ ForgePanel });
