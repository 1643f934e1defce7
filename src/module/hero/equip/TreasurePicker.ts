import { panel, rows, several } from '../../../core/screen';
import { Node } from '../../../engine/ui';
import type { FabaoDetail } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { pageControls, TreasurePages } from './TreasurePages';
import { TreasureRow } from './TreasureRow';
import { offersFor, positionAt } from './treasurePlaces';

/** Above the jobs 1 to 3 on the filter. */
const jobRows = [{ label: '全部' }, {}, {}, {}];

/** A dialog in which one of the sixteen places is chosen, and then the treasure that belongs there. */
export abstract class TreasurePicker extends panel({
  scene: 'ui/panel/hero/equip/FabaoChangePanel.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { ...pageControls, tabJobs: several(jobRows.length, Tab), list: rows(TreasureRow), imgNone: Node },
}) {
  /** The place that is chosen, on the page that shows. */
  protected place = 0;
  protected pages!: TreasurePages;
  private jobs!: TabHost;

  /** All treasures that the player has. */
  protected abstract get treasures(): readonly FabaoDetail[];
  /** The ids of those that have a place, by position. */
  protected abstract get placed(): readonly number[];
  protected abstract drawSlots(): void;
  protected abstract drawRow(row: TreasureRow, treasure: FabaoDetail): void;
  /** The player wants it at the chosen position, or away from there. */
  protected abstract pick(treasure: FabaoDetail): void;

  /** Filters beside the job. */
  protected passes(_treasure: FabaoDetail) {
    return true;
  }

  protected get position() {
    return positionAt(this.pages.page, this.place);
  }

  protected override init() {
    const { tabJobs, list } = this.ui;
    this.pages = new TreasurePages(this.ui, {
      onTap: (place) => this.choosePlace(place),
      onTurn: () => this.redraw(),
    });
    this.jobs = new TabHost(tabJobs, { rows: jobRows, look: 'strip', onSelect: () => this.drawList() });
    list.renderHandler = (row, _index, treasure) => this.drawRow(row as TreasureRow, treasure as FabaoDetail);
    list.mouseHandler = (kind, index) => {
      const treasure = list.array[index];
      if (kind === 'click' && treasure) this.pick(treasure as FabaoDetail);
    };
  }

  protected override draw() {
    this.drawSlots();
    this.pages.select(this.place);
    this.drawList();
  }

  protected drawList() {
    const { ui, jobs } = this;
    const job = jobs.index;
    const offers = offersFor(this.treasures, this.placed, this.position);
    const shown = offers.filter((offer) => (job < 1 || offer.faPaoBase.type === job) && this.passes(offer));
    ui.list.array = shown;
    return shown.length;
  }

  protected showAllJobs() {
    if (this.jobs.index !== 0) this.jobs.show(0);
  }

  private choosePlace(place: number) {
    const isOther = place !== this.place;
    this.place = place;
    this.redraw();
    if (isOther) this.ui.list.scrollTo(0);
  }
}
