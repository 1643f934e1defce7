import type { Control } from '../../../core/ui/controls';
import { onLongPress } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Label, type Node, type TapKind } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { List } from '../base/List';
import type { CampSelect } from '../camp/CampSelect';
import type { EntryHandlers } from '../entryMarks';
import { HeroHead } from './HeroHead';
import { type HeadMarks, type HeroEntry, heroOf } from './headLook';

const HOLD_MS = 700;

type Handlers = EntryHandlers<HeroEntry, HeadMarks>;

/**
 * A list of heroes, whose cells are their heads:
 *
 *     list.filterBy(this.ui.camps);
 *     list.order = HeroData.heroSort;
 *     list.marksOf = (hero) => ({ select: hero === this.chosen, lock: hero.isLock === 1 });
 *     list.onTap = (hero) => this.choose(hero);
 *     list.dataSource = HeroData.heros;
 */
export class HeroHeadList extends List {
  static override row: Control = HeroHead;

  /** Which hero comes first; without it, they stay as they came. */
  order: ((hero: HeroSimple, other: HeroSimple) => number) | undefined;
  /** What the list tells of each hero. `refresh` asks again. */
  marksOf: Handlers['marksOf'] | undefined;
  /** Gets a hero whose head is held; the release is no tap then. */
  onHold: Handlers['onTap'] | undefined;

  /** Writes the names below the heads, in dark letters. The rows of the list need 30 pixels for them. */
  showName = false;

  private heroes: readonly HeroEntry[] = [];
  private camps: CampSelect | undefined;
  private heard: Handlers['onTap'] | undefined;
  private wasHeld = false;

  override onEnable() {
    if (!this.stopDefaultRander) this.owner.renderHandler = (cell, index) => this.onRender(cell, index);
  }

  override onDisable() {
    this.heroes = [];
    super.onDisable();
  }

  get onTap() {
    return this.heard;
  }
  set onTap(handler: Handlers['onTap'] | undefined) {
    this.heard = handler;
    if (!this.stopDefaultEvent) this.owner.mouseHandler = handler && ((kind, index) => this.onMouse(kind, index));
  }

  /** Shows only the heroes of the camp and the job that are chosen there. */
  filterBy(camps: CampSelect) {
    this.camps = camps;
    camps.setHandler(() => this.refresh());
  }

  override set dataSource(heroes: readonly HeroEntry[]) {
    this.heroes = heroes;
    this.refresh();
  }

  override refresh() {
    const { order, camps } = this;
    const shown = this.heroes.filter((entry) => !camps || camps.allows(heroOf(entry)));
    if (order) shown.sort((entry, other) => order(heroOf(entry), heroOf(other)));
    this.owner.array = shown;
  }

  onRender(cell: Node, index: number) {
    const entry = cell.dataSource as HeroEntry;
    this.show(cell, entry, this.marksOf?.(entry, index) ?? {});
    if (this.onHold) onLongPress(cell, HOLD_MS, () => this.hold(entry, index));
  }

  protected show(cell: Node, entry: HeroEntry, marks: HeadMarks) {
    const head = cell as HeroHead;
    head.data = entry;
    head.marks = marks;
    if (this.showName) writeName(head, heroOf(entry).name);
  }

  private onMouse(kind: TapKind, index: number) {
    if (kind === 'down') this.wasHeld = false;
    if (kind !== 'click' || this.wasHeld) return;
    this.heard?.(this.owner.array[index] as HeroEntry, index);
  }

  private hold(entry: HeroEntry, index: number) {
    this.wasHeld = true;
    this.onHold?.(entry, index);
  }
}

function writeName(head: HeroHead, name: string) {
  const present = head.childByName('txtHeroName');
  const label = present instanceof Label ? present : head.addChild(new Label());
  const look = { y: 136, width: 130, align: 'center', fontSize: 22, color: '#644734', fit: true } as const;
  set(label, { ...look, name: 'txtHeroName', text: name });
}
