import { getLang, panels, widget } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { type HeroMaterialCond, HeroSimple, ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import type { CommonSelectItem } from '../../comp/heroSelect/CommonSelectItem';
import { HeroStarCostItem } from './HeroStarCostItem';
import {
  candidates,
  canFill,
  countOf,
  firstPicks,
  type Key,
  linkTargets,
  type Material,
  placesOf,
  requestOf,
  THIS_HERO,
  type Uses,
  usesOf,
} from './materials';

const GAP = 14;
const CORE = '#bd4b50';

/** The row for which the picker was opened last. */
let asker: HeroStarCostContainer | undefined;

/** What a growth step takes: the heroes, then the items. */
export interface StarCosts {
  list: readonly HeroMaterialCond[];
  costItem: readonly ItemData[];
}

/**
 * The materials of a growth step, side by side. A tap on one lets the player choose the heroes for it:
 *
 *     costs.showStep(hero.heroUuid, hero.star, info.list);
 *     ...
 *     MsgSender.CG_HERO_STAR_DO(hero.heroUuid, costs.getSelectID(), costs.selectIndexs, 0);
 */
export class HeroStarCostContainer extends widget({
  scene: 'ui/panel/hero/starUp/HeroStarCostContainer.scene',
  controls: {
    item0: HeroStarCostItem,
    item1: HeroStarCostItem,
    item2: HeroStarCostItem,
    item3: HeroStarCostItem,
    item4: HeroStarCostItem,
  },
}) {
  /** Camps whose heroes are never offered. */
  filterCamps: readonly number[] = [6];
  /** What the picker says at its foot; markup. */
  desc = '';
  selectPanelHeight = 700;
  /** The slot of the hero who grows, where he is one of the materials; all others are eaten. */
  risingSlot = -1;
  /** Where the heroes of the last `getSelectID` lie, each at the place of its id; 0 for items. */
  selectIndexs: number[] = [];

  private datas: readonly (HeroMaterialCond | ItemData)[] = [];
  /** By slot. The one after the last holds what the page has said is in use. */
  private readonly index2dict = new Map<number, Uses>();
  /** Another one for each step: what is chosen for one counts for no other. */
  private step = {};
  /** Whose growth `showStep` shows, and how far he is. */
  private growth = '';
  private color: string | undefined;

  /** What brings a hero on from where he is. Told anew, it keeps what the player has chosen for it. */
  showStep(heroUuid: string, step: string | number, list: readonly HeroMaterialCond[]) {
    const growth = [heroUuid, step, list.length].join();
    if (growth === this.growth) return this.renew({ list, costItem: [] });
    this.reset();
    // Nobody is his own material.
    this.setUsedCnt(list.length, heroUuid, 1);
    this.setData({ list, costItem: [] });
    this.growth = growth;
  }

  /** Shows these costs, with nothing chosen but the heroes that are asked for by name. */
  setData({ list, costItem }: StarCosts) {
    this.beginStep();
    this.datas = [...list, ...costItem];
    for (const slot of [...this.index2dict.keys()]) if (slot !== this.datas.length) this.index2dict.delete(slot);
    this.datas.forEach((cond, slot) => {
      if (cond instanceof ItemData || cond.type !== THIS_HERO) return;
      this.index2dict.set(slot, firstPicks(this.getAlls(slot), cond.cnt, slot === this.risingSlot));
    });
    this.redraw();
  }

  /** The costs of the same step, told anew: what was chosen for them stays, and who has gone leaves his place empty. */
  renew({ list, costItem }: StarCosts) {
    this.datas = [...list, ...costItem];
    this.letGo();
  }

  reset() {
    this.beginStep();
    this.growth = '';
    this.datas = [];
    this.index2dict.clear();
    this.redraw();
  }

  /** Says that a slot holds so many more of a hero or an item, which no other slot can have then. */
  setUsedCnt(slot: number, key: Key, units: number) {
    const uses: Uses = this.index2dict.get(slot) ?? new Map();
    uses.set(key, (uses.get(key) ?? 0) + units);
    this.index2dict.set(slot, uses);
    this.redraw();
  }

  /** The ids of all that is chosen, slot by slot, one for each unit. `selectIndexs` belongs to them. */
  getSelectID() {
    const { ids, indexes } = requestOf(this.datas.map((_, slot) => this.index2dict.get(slot) ?? new Map()));
    this.selectIndexs = indexes;
    return ids;
  }

  /** The first hero who lies in a slot. */
  heroIn(slot: number) {
    const heroes = [...(this.index2dict.get(slot)?.keys() ?? [])].filter((key) => typeof key === 'string');
    return heroes.length ? HeroData.getHeroByUuid(heroes[0]) : undefined;
  }

  /** The colour of the names and the counts. */
  setTextColor(color: string) {
    this.color = color;
    this.redraw();
  }

  setNameCntColor(color: string) {
    this.setTextColor(color);
  }

  protected override init() {
    this.slots.forEach((slot, index) => {
      slot.onClick = () => this.onTap(index);
    });
  }

  protected override draw() {
    const { datas, slots, color } = this;
    slots.forEach((slot, index) => {
      const cond = datas[index];
      slot.visible = cond !== undefined;
      if (!cond) return;
      slot.x = index * (slot.width + GAP);
      if (color) slot.setTextColor(color);
      slot.setCond(cond);
      this.drawCount(slot, index);
    });
    const count = Math.min(datas.length, slots.length);
    this.width = Math.max(0, count * (slots[0].width + GAP) - GAP);
  }

  private get slots() {
    const { item0, item1, item2, item3, item4 } = this.ui;
    return [item0, item1, item2, item3, item4];
  }

  /** Whom the player is still choosing would be for costs that are over. */
  private beginStep() {
    this.step = {};
    if (asker === this && panels.CommonSelectPanel.inStage()) panels.CommonSelectPanel.close();
  }

  /** Whoever can't be offered any more goes, and who would be eaten though the player has locked him since. */
  letGo() {
    this.datas.forEach((cond, slot) => {
      const chosen = this.index2dict.get(slot);
      if (!chosen || cond instanceof ItemData) return;
      const isSafe = (one: Material) => slot !== this.risingSlot && one instanceof HeroSimple && one.isLock !== 0;
      const offered = usesOf(this.getAlls(slot).filter((one) => !isSafe(one)));
      const left = [...chosen].map(([key, units]) => [key, Math.min(units, offered.get(key) ?? 0)] as const);
      this.index2dict.set(slot, new Map(left.filter(([, units]) => units > 0)));
    });
    this.redraw();
  }

  private drawCount(slot: HeroStarCostItem, index: number) {
    const cond = this.datas[index];
    if (cond instanceof ItemData) {
      slot.setCnt(BagModel.getCountByID(cond.id));
      return;
    }
    const count = countOf(this.index2dict.get(index));
    slot.setCnt(count);
    slot.setRed(count < cond.cnt && canFill(this.getAlls(index), cond.cnt));
  }

  /** All that the player could put into a slot, what lies in it included. */
  private getAlls(slot: number) {
    const others = [...this.index2dict].filter(([index]) => index !== slot).map(([, uses]) => uses);
    return candidates(this.datas[slot] as HeroMaterialCond, others, this.filterCamps);
  }

  private onTap(slot: number) {
    const cond = this.datas[slot];
    if (cond instanceof ItemData) Grid.onOpenTip(cond);
    else if (cond) this.openPicker(slot, cond);
  }

  private openPicker(slot: number, cond: HeroMaterialCond) {
    const offered = this.getAlls(slot);
    const chosen = placesOf(this.index2dict.get(slot) ?? new Map(), offered);
    const targets = linkTargets();
    const { step } = this;
    const picker = panels.CommonSelectPanel;
    asker = this;
    picker.setMaxSelectNum(cond.cnt);
    picker.onRender = (row: CommonSelectItem) => {
      const entry = row.getData();
      if (entry instanceof HeroSimple) row.setLink(targets.has(entry.heroUuid));
    };
    picker.checkSelectFn = (row: CommonSelectItem, place: number) => mayChoose(row.getData() as Material, place);
    const onOK = (places: readonly number[], list: readonly Material[]) => {
      // Other costs have come meanwhile: these heroes were not chosen for them.
      if (this.step !== step) return;
      this.index2dict.set(slot, usesOf(places.map((place) => list[place])));
      this.letGo();
    };
    picker.show(offered, chosen, onOK, this.desc);
    picker.setHeight(this.selectPanelHeight);
  }
}

/** Whether a material is chosen at once. For a hero who would be missed the player is asked first. */
function mayChoose(material: Material, place: number) {
  if (!(material instanceof HeroSimple)) return true;
  const question = questionAbout(material);
  if (question) panels.Alert.open(2, question, () => panels.CommonSelectPanel.setSelectedIndex(place));
  return !question;
}

function questionAbout({ heroUuid, name, colorBiaoQian }: HeroSimple) {
  if (HeroData.combatList.has(heroUuid)) return '该英雄已上阵，确认选择吗？';
  if (colorBiaoQian !== 1) return '';
  return getLang('{1}是绝品{2}，确认选择吗？', [esc(name), font(getLang('核心英雄'), CORE)]);
}
