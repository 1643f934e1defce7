import { getBitBool } from '../../../core/bits';
import { Coming, panel, panels, register, several } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { timers } from '../../../engine/timers';
import { ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { type HostTab, StateHost } from '../../comp/tabs/StateHost';
import { DragonSoulBag } from './DragonSoulBag';

const WEAR = 0;
const STRENGTHEN = 1;
const STAR = 2;
const REROLL = 3;
const DRAW = 4;

const FIRST_SLOT = 1;

/** Brings the last tab into view. */
const END = 106;
const SCROLL_MS = 50;

const askToWear = PanelLinks.toPanel(PanelId.PANEL_ID_1118);
const askToDraw = PanelLinks.toPanel(PanelId.PANEL_ID_1115);

/** The player's dragon souls: what he wears, its levels, stars and rerolled lines, and the sea that yields new ones. */
export class DragonSoulMainPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulMainPanel.scene',
    name: 'dragonSoulMain',
    controls: { tab: several(5, Tab), strip: ScrollPanel },
  },
  StateHost,
) {
  private slot = 0;
  private readonly coming = new Coming<number>();
  /** From the second bit on one for each tab. */
  private redFlag = 0;

  /** The slot that the player has chosen, for all pages; 0 while there is none. */
  get curPos() {
    return this.coming.what ?? this.slot;
  }
  set curPos(slot: number) {
    this.slot = slot;
  }

  GC_LONGHUN_TAB_DOT(redFlag: number) {
    this.redFlag = redFlag;
    this.redraw();
  }

  GC_LONGHUN_QUERY() {
    this.showTab(WEAR);
  }

  GC_LONGHUN_QIANGHUA_QUERY(slot: number) {
    this.showSlot(STRENGTHEN, slot);
  }

  GC_LONGHUN_STAR_QUERY(slot: number) {
    this.showSlot(STAR, slot);
  }

  GC_LONGHUN_XILIAN_QUERY(slot: number) {
    this.showSlot(REROLL, slot);
  }

  GC_LONGTENGSEA_QUERY() {
    this.showTab(DRAW);
  }

  /** Asks what a page tells of a slot. */
  askFor(slot: number, request: (slot: number) => void) {
    this.coming.ask(slot, () => request(slot));
  }

  /** Whether an answer is about the slot that the player asked for last. One that nobody asked for turns to its slot. */
  takes(slot: number) {
    if (slot !== (this.coming.what ?? slot)) return false;
    this.slot = slot;
    return true;
  }

  protected override get rows(): HostTab[] {
    const red = (tab: number) => () => getBitBool(this.redFlag, tab + 1);
    const ask = (request: (slot: number) => void) => () => this.askFor(this.curPos || FIRST_SLOT, request);
    const { CG_LONGHUN_QIANGHUA_QUERY, CG_LONGHUN_STAR_QUERY, CG_LONGHUN_XILIAN_QUERY } = MsgSender;
    return [
      { ask: askToWear, page: () => panels.DragonSoulWearPanel, red: red(WEAR) },
      {
        ask: ask(CG_LONGHUN_QIANGHUA_QUERY),
        page: () => panels.DragonSoulUpPanel,
        red: red(STRENGTHEN),
      },
      { ask: ask(CG_LONGHUN_STAR_QUERY), page: () => panels.DragonSoulStarPanel, red: red(STAR) },
      { ask: ask(CG_LONGHUN_XILIAN_QUERY), page: () => panels.DragonSoulXilianPanel, red: red(REROLL) },
      { ask: askToDraw, page: () => panels.DragonSoulDrawPanel, red: red(DRAW) },
    ];
  }

  /** The slots show the red dots of the tab, so they must know it first. */
  protected override showTab(index: number) {
    DragonSoulBag.tabIdx = index;
    super.showTab(index);
  }

  protected override onTurned(index: number) {
    if (index !== WEAR && index !== DRAW) return;
    timers.once(SCROLL_MS, this, () => {
      this.ui.strip.scrollValue = index === DRAW ? END : 0;
    });
  }

  protected override onClose() {
    super.onClose();
    this.slot = 0;
    this.coming.forget();
  }

  /** The page has taken the answer already, unless it came too late. */
  private showSlot(tab: number, slot: number) {
    if (slot === this.curPos) this.showTab(tab);
  }
}

register({ DragonSoulMainPanel });
