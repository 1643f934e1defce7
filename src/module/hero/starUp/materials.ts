import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { type HeroMaterialCond, HeroSimple, type ItemData } from '../../../net/wire/records';

// What a growth step eats: heroes, and cards that stand for heroes. Nothing in here touches a node.

/** A hero, or one unit of a card. */
export type Material = HeroSimple | ItemData;

/** A hero's `heroUuid`, or an item's id. */
export type Key = string | number;

/** How many of each material a slot holds. */
export type Uses = Map<Key, number>;

/** What a condition asks for. All others take any hero. */
export const THIS_HERO = 1;
export const OF_CAMP = 2;
export const OF_STAR = 3;

type Cond = Pick<HeroMaterialCond, 'type' | 'id' | 'camp' | 'star'>;

export const keyOf = (material: Material): Key => (material instanceof HeroSimple ? material.heroUuid : material.id);

export const countOf = (uses: Uses | undefined) => [...(uses?.values() ?? [])].reduce((sum, units) => sum + units, 0);

/** The heroes on whom others are modelled. They can't be given away. */
export function linkTargets() {
  return new Set(HeroData.heros.map(({ linkHeroUuid }) => linkHeroUuid).filter(Boolean));
}

function takesHero({ type, id, camp, star }: Cond, hero: HeroSimple) {
  if (type === THIS_HERO) return hero.id === id && hero.star === star;
  if (type === OF_CAMP) return hero.camp === camp && hero.star === star;
  return type !== OF_STAR || hero.star === star;
}

function takesCard({ type, camp, star }: Cond, { campStarInfo: card }: ItemData) {
  if (!card || type === THIS_HERO) return false;
  if (type === OF_CAMP) return card.star === star && (card.camp === 0 || card.camp === camp);
  return type !== OF_STAR || card.star === star;
}

const isCard = ({ id, mainType, subType, campStarInfo }: ItemData) =>
  id !== 0 && mainType === BagModel.MAIN_ITEM && subType === BagModel.SUB_KUILEI && campStarInfo !== null;

const campOrder = [0, 4, 5, 1];

/** Camps that have no place in the order come last. */
function campRank(camp: number) {
  const rank = campOrder.indexOf(camp);
  return rank < 0 ? campOrder.length : rank;
}

const shownColor = ({ color, colorBiaoQian }: HeroSimple) => (colorBiaoQian && color >= 6 ? 7 : color);

/** Those whom a player misses least come first. */
const cheapestHero = (a: HeroSimple, b: HeroSimple) =>
  campRank(a.camp) - campRank(b.camp) || shownColor(a) - shownColor(b) || a.lv - b.lv || a.id - b.id;

const cheapestCard = (a: ItemData, b: ItemData) =>
  campRank(a.campStarInfo?.camp ?? 0) - campRank(b.campStarInfo?.camp ?? 0) || a.id - b.id;

/** All that a slot can take: the cards unit by unit, then the heroes. What `taken` tells of lies in other slots. */
export function candidates(cond: Cond, taken: readonly Uses[], hiddenCamps: readonly number[]): Material[] {
  const used = (key: Key) => taken.reduce((sum, uses) => sum + (uses.get(key) ?? 0), 0);
  const heroes = HeroData.heros.filter(
    (hero) => !hiddenCamps.includes(hero.camp) && takesHero(cond, hero) && !used(hero.heroUuid),
  );
  const cards = BagModel.items2.filter((item) => isCard(item) && takesCard(cond, item));
  const units = cards.sort(cheapestCard).flatMap((card) => {
    const left = Math.max(0, card.cnt - used(keyOf(card)));
    return Array<ItemData>(left).fill(card);
  });
  return [...units, ...heroes.sort(cheapestHero)];
}

/** Whether nobody would miss a hero who is eaten without a question. */
function isSpare({ heroUuid, isLock, linkHeroUuid, backupInd }: HeroSimple, targets: Set<string>) {
  const isBusy = HeroData.combatList.has(heroUuid) || backupInd > 0 || targets.has(heroUuid);
  return !isLock && !linkHeroUuid && !isBusy;
}

/** What a slot holds before the player has chosen. One who rises there is not eaten: anybody free will do. */
export function firstPicks(offered: readonly Material[], count: number, rises = false): Uses {
  const targets = linkTargets();
  const isFree = (hero: HeroSimple) => (rises ? !hero.isLock && !hero.linkHeroUuid : isSpare(hero, targets));
  return usesOf(offered.filter((one) => !(one instanceof HeroSimple) || isFree(one)).slice(0, count));
}

export function usesOf(materials: readonly Material[]): Uses {
  const uses: Uses = new Map();
  for (const material of materials) uses.set(keyOf(material), (uses.get(keyOf(material)) ?? 0) + 1);
  return uses;
}

/** Where in the list the units lie that a slot holds. */
export function placesOf(uses: Uses, offered: readonly Material[]) {
  const keys = offered.map(keyOf);
  return [...uses].flatMap(([key, units]) => {
    const first = keys.indexOf(key);
    return first < 0 ? [] : Array.from({ length: units }, (_, unit) => first + unit);
  });
}

/** Whether the slot could be filled without a core hero, a card or one on whom others are modelled. */
export function canFill(offered: readonly Material[], count: number) {
  const targets = linkTargets();
  const isEasy = (one: Material) => one instanceof HeroSimple && !one.colorBiaoQian && !targets.has(one.heroUuid);
  return offered.filter(isEasy).length >= count;
}

/** The two lists of a request, one entry a unit. What the player no longer has is left out. */
export function requestOf(slots: readonly Uses[]) {
  const ids: number[] = [];
  const indexes: number[] = [];
  for (const [key, units] of slots.flatMap((uses) => [...uses])) {
    if (typeof key === 'string') {
      const hero = HeroData.getHeroByUuid(key);
      if (!hero) continue;
      ids.push(hero.id);
      indexes.push(hero.bagIndex);
    } else if (BagModel.getItemByID(key)) {
      ids.push(...Array<number>(units).fill(key));
      indexes.push(...Array<number>(units).fill(0));
    }
  }
  return { ids, indexes };
}
