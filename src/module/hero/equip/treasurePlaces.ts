import { getBitBool } from '../../../core/bits';
import { getLang } from '../../../core/screen';
import { FabaoDetail, type HeroDetailInfo } from '../../../net/wire/records';

// Where a hero wears his treasures: sixteen positions, numbered from 1, on two pages of eight places, counted from 0.
// His stars open the first page, the refining of treasures the second.

export const PLACES = 8;
export const pageNames = ['阳', '阴'];

const NO_SECOND_PAGE = -1;
/** The bits of the positions come first, then one a place, whatever the page. */
const FIRST_RISE_BIT = 17;

export const positionAt = (page: number, place: number) => PLACES * page + place + 1;

/** The place of a position on a page; none if it lies on the other one. */
export function placeOn(page: number, position: number) {
  const place = position - positionAt(page, 0);
  return place >= 0 && place < PLACES ? place : undefined;
}

export const hasSecondPage = (stage: number) => stage !== NO_SECOND_PAGE;

export const isRedAt = (dots: number, position: number) => getBitBool(dots, position);

export function isPageRed(dots: number, page: number) {
  return Array.from({ length: PLACES }, (_, place) => positionAt(page, place)).some((at) => isRedAt(dots, at));
}

/** Whether what is worn at a place of the shown page could be strengthened. */
export const canRise = (dots: number, place: number) => getBitBool(dots, FIRST_RISE_BIT + place);

/** What opens a position that the hero can't use yet. */
export function lockAt({ heroSimple, faBaos, faBaoLianXinJie }: HeroDetailInfo, position: number) {
  const { openStar = 0, openJie = 0 } = faBaos[position - 1] ?? {};
  if (position <= PLACES) return openStar > heroSimple.star ? getLang('{1}星解锁', [openStar]) : '';
  return openJie > faBaoLianXinJie ? getLang('炼星{1}阶解锁', [openJie]) : '';
}

/** The ids of what is worn, by position; 0 where there is nothing. */
export const wornIds = ({ faBaos }: HeroDetailInfo) => faBaos.map(({ faBao }) => faBao?.faPaoBase.id ?? 0);

/** What the treasure does at its level. One that is yet to be activated does what it will do then. */
export function effectOf({ faPaoBase: { lv }, lvUpShow }: FabaoDetail) {
  return lvUpShow.find((level) => level.lv === Math.max(0, lv))?.skillDesc ?? '';
}

/** What can be put to a position: first what is there already, then all that has no place yet, the best in front. */
export function offersFor(treasures: readonly FabaoDetail[], placed: readonly number[], position: number) {
  const own = placed[position - 1];
  const free = treasures
    .filter(({ faPaoBase: { id } }) => !placed.includes(id))
    .sort(({ faPaoBase: a }, { faPaoBase: b }) => b.color - a.color || b.lv - a.lv || b.id - a.id);
  return [...treasures.filter(({ faPaoBase: { id } }) => id === own), ...free];
}

/**
 * Brings a list of treasures in step with what a hero wears now: the server tells how many wear a treasure with each
 * that is worn, but not with one that has just been taken off.
 */
export function recount(treasures: readonly FabaoDetail[], before: HeroDetailInfo, after: HeroDetailInfo) {
  const worn = new Map(after.faBaos.flatMap(({ faBao }) => (faBao ? [[faBao.faPaoBase.id, faBao]] : [])));
  const isSame = before.heroSimple.heroUuid === after.heroSimple.heroUuid;
  const left = isSame ? wornIds(before).filter((id) => !worn.has(id)) : [];
  return treasures.map((treasure) => {
    const { id } = treasure.faPaoBase;
    if (!left.includes(id)) return worn.get(id) ?? treasure;
    return Object.assign(new FabaoDetail(), treasure, { putOnCnt: Math.max(0, treasure.putOnCnt - 1) });
  });
}
