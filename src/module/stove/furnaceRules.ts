import { getBitBool } from '../../core/bits';
import { SAINTS } from '../../core/Skins';
import { type HechengHeroInfo, HeroMaterialCond, type HeroSimple } from '../../net/wire/records';
import { THIS_HERO } from '../hero/starUp/materials';

// What the furnace does, by the bit that the server opens it with. From the third on it refines fragments.
export const STAR_UP = 0;
export const ROLLBACK = 1;

/** Nobody goes back further than this. */
const BACK_TO = 5;

export interface FurnaceTab {
  kind: number;
  label: string;
}

const labels = ['升星', '回退', '度化', '炼化', '归化'];

/** The tabs that are open, also where some in between are not. */
export const openTabs = (bits: number): FurnaceTab[] =>
  labels.map((label, kind) => ({ kind, label })).filter(({ kind }) => getBitBool(bits, kind));

/** Who can be rolled back, the least grown first. */
export const rollbackHeroes = (heroes: readonly HeroSimple[]) =>
  heroes
    .filter(({ star, camp }) => star > BACK_TO && camp !== SAINTS)
    .sort((a, b) => a.star - b.star || a.lv - b.lv || a.id - b.id);

/** What can be made by synthesis; what can be made now comes first. */
export const starUpOrder = (a: HechengHeroInfo, b: HechengHeroInfo) =>
  Number(b.isRed !== 0) - Number(a.isRed !== 0) || b.hero.camp - a.hero.camp || a.hero.id - b.hero.id;

/** What a rise takes: first the hero himself, a star below. */
export function conditionsOf({ hero, list }: HechengHeroInfo) {
  const { id, name, icon, camp, star } = hero;
  return [new HeroMaterialCond(THIS_HERO, id, name, icon, camp, star - 1, 1), ...list];
}
