import type { FabaoPreset, HeroDetailInfo } from '../../../net/wire/records';
import { lockAt, PLACES } from './treasurePlaces';

/** So long may a preset's name be: its frame holds no more, and its row shows no more. */
export const LONGEST_NAME = 10;

/** Those at the top come first, and the newest of the others. */
export const presetOrder = (a: FabaoPreset, b: FabaoPreset) => b.isZhiDing - a.isZhiDing || b.index - a.index;

/** What a preset has for places that the hero can't use yet. */
export const closedEntries = ({ faBaos }: FabaoPreset, hero: HeroDetailInfo) =>
  faBaos.filter(({ pos }) => lockAt(hero, pos) !== '');

/** The ids of a preset's treasures by position, 0 where there is none; of a new one all are. */
export function placesOf(preset: FabaoPreset | 0) {
  const ids = new Array<number>(2 * PLACES).fill(0);
  for (const { id, pos } of preset ? preset.faBaos : []) if (pos > 0 && pos <= ids.length) ids[pos - 1] = id;
  return ids;
}
