import { attach } from '../../../core/Attach';
import { addEff } from '../../../core/actor/effects';
import { all, several, type Ui } from '../../../core/screen';
import { type FabaoDetail, FabaoSlot, type HeroDetailInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { FabaoGrid } from '../../comp/grid/FabaoGrid';
import { TabHost } from '../../comp/tabs/TabHost';
import { hasSecondPage, isPageRed, isRedAt, pageNames, placeOn, positionAt } from './treasurePlaces';

/** What a scene needs for it: eight slots, and the tabs of their two pages. */
export const pageControls = {
  tabPages: several(pageNames.length, Tab),
  ...all(FabaoGrid, 'equip1', 'equip2', 'equip3', 'equip4', 'equip5', 'equip6', 'equip7', 'equip8'),
};

/** Around the slot, so that it covers neither its level nor its signs. */
const SELECTION = { skin: 'client/com/common/cm_select.png', x: -7, y: -7, width: 124, height: 124, above: 0 };
const PUT_ON = '601021';
const MIDDLE = FabaoGrid.WIDTH / 2;

const ANY = 999;

interface Options {
  /** Gets the place of a slot that is tapped, 0 to 7. */
  onTap(place: number): void;
  /** The player has turned the page. */
  onTurn(): void;
}

/** Which slots have a red dot: the bits of the positions; `onlyEmpty` leaves the filled ones without. */
interface Reds {
  dots?: number;
  onlyEmpty?: boolean;
}

/** The sixteen positions for treasures, eight at a time. */
export class TreasurePages {
  page = 0;
  /** The slots in the order of their places. */
  readonly slots: readonly FabaoGrid[];
  private readonly tabs: TabHost;
  private dots = 0;

  constructor(
    private readonly ui: Ui<typeof pageControls>,
    { onTap, onTurn }: Options,
  ) {
    this.slots = [ui.equip1, ui.equip2, ui.equip3, ui.equip4, ui.equip5, ui.equip6, ui.equip7, ui.equip8];
    this.slots.forEach((slot, place) => {
      slot.onClick = () => onTap(place);
    });
    this.tabs = new TabHost(ui.tabPages, {
      rows: pageNames.map((label, page) => ({ label, red: () => isPageRed(this.dots, page) })),
      look: 'strip',
      onSelect: (_row, page) => {
        if (page === this.page) return;
        this.page = page;
        onTurn();
      },
    });
  }

  turnTo(page: number) {
    this.page = page;
    if (this.tabs.index !== page) this.tabs.show(page);
  }

  /** What a hero wears. Whoever has no second page is on the first. */
  showHero(
    { heroSimple: { star }, faBaos, faBaoLianXinJie: stage }: HeroDetailInfo,
    { dots = 0, onlyEmpty }: Reds = {},
  ) {
    this.begin(stage, dots);
    this.each((slot, position) => {
      const worn = faBaos[position - 1] ?? null;
      slot.heroStar = star;
      slot.heroLianXinJie = stage;
      slot.posData = worn;
      slot.setRed(isRedAt(dots, position) && !(onlyEmpty && worn?.faBao));
    });
  }

  /** What is meant to be worn, by position. */
  showPlan(treasures: readonly (FabaoDetail | null | undefined)[], stage = 0) {
    this.begin(stage, 0);
    this.each((slot, position) => {
      slot.heroStar = ANY;
      slot.heroLianXinJie = ANY;
      slot.posData = Object.assign(new FabaoSlot(), { faBao: treasures[position - 1] ?? null });
    });
  }

  /** Frames one place, or none. */
  select(chosen: number) {
    this.slots.forEach((slot, place) => {
      attach(slot, 'select', place === chosen && SELECTION);
    });
  }

  /** Lights up a position that has been filled, if it is in view. */
  flash(position: number) {
    const place = placeOn(this.page, position);
    if (place !== undefined) addEff(this.slots[place], PUT_ON, MIDDLE, MIDDLE);
  }

  flashFilled() {
    for (const slot of this.slots) if (slot.data) addEff(slot, PUT_ON, MIDDLE, MIDDLE);
  }

  private begin(stage: number, dots: number) {
    this.dots = dots;
    this.ui.tabPages.owner.visible = hasSecondPage(stage);
    this.turnTo(hasSecondPage(stage) ? this.page : 0);
    this.tabs.draw();
  }

  private each(draw: (slot: FabaoGrid, position: number) => void) {
    this.slots.forEach((slot, place) => {
      draw(slot, positionAt(this.page, place));
    });
  }
}
