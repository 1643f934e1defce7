import type { Flow, Player } from '../Player';
import { attrsOf, breakThrough, canGrow, detailOf, levelCap, powerOf, stepOf } from '../world/growth';
import type { Hero } from '../world/heroes';
import { GOLD } from '../world/items';
import { fightersOf } from '../world/lineUps';
import { at } from '../world/names';
import { redPlaces } from '../world/wearing';

const EXP = 202;
const STONE = 203;
const BREAK = 1;
/** Why a hero can't go further: there is no higher level. */
const HIGHEST = 2;

const lines = [
  '今日风清云淡，正宜修行。',
  '再多练一遍，便离大道更近一步。',
  '三界之大，何处不可去得？',
  '莫要碰我的法宝！',
];

export const flow: Flow = {
  CG_HERO_DETAIL(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    if (!hero) return player.say('没有这位英雄');
    tellHero(player, hero, 1);
  },
  CG_HERO_UP_QUERY: (player, { heroUuid }) => tell(player, find(player, heroUuid)),
  CG_HERO_UP_DO(player, { heroUuid, kind }) {
    const hero = find(player, heroUuid);
    if (hero) rise(player, hero, kind === BREAK ? 0 : 1);
  },
  CG_HERO_UP_DO_ONEKEY(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    if (hero) rise(player, hero, levelCap(hero) - hero.lv);
  },
  CG_HERO_LOCK(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    if (!hero) return;
    hero.isLock = hero.isLock ? 0 : 1;
    player.send('GC_HERO_LOCK', { heroUuid, hero });
  },
  CG_HERO_BAG_DOTS(player) {
    const lineUp = fightersOf(player.world, 1);
    const list = lineUp.map((hero, index) => ({
      heroUuid: hero.heroUuid,
      isDot: Number(canGrow(hero)),
      rank: index < 2 ? index + 1 : 0,
    }));
    player.send('GC_HERO_BAG_DOTS', { list });
  },
  CG_TALK_HERO_QUERY(player, { id, isTapped, lastTalkId }) {
    const lastId = lastTalkId + 1;
    player.send('GC_TALK_HERO_QUERY', { id, isTapped, lastTalkId: lastId, text: at(lines, lastId), soundID: 0 });
  },
};

/** The whole hero. With `openFlag` 1 his screen opens, if it doesn't show yet. */
export function tellHero(player: Player, hero: Hero, openFlag = 0) {
  const canShowFaXiang = hero.camp === 6 ? 1 : 0;
  const faBaoDot = redPlaces(hero);
  const tabReds = Number(faBaoDot > 0) + (canGrow(hero) ? 2 : 0);
  player.send('GC_HERO_DETAIL', { detail: detailOf(hero), openFlag, tabReds, faBaoDot, canShowFaXiang });
}

const find = ({ world }: Player, uuid: string) => world.heroes.find(({ heroUuid }) => heroUuid === uuid);

/** What the next level, or the next breakthrough, costs. */
function costOf({ world }: Player, hero: Hero) {
  const { isTupo } = stepOf(hero);
  const costs = isTupo ? [STONE, 10 + hero.lv / 4, GOLD, 2000 * hero.lv] : [EXP, 80 * hero.lv, GOLD, 300 * hero.lv];
  return [0, 2].map((index) => ({ ...world.item(costs[index])!, cnt: Math.ceil(costs[index + 1]) }));
}

function tell(player: Player, hero: Hero | undefined) {
  if (!hero) return;
  const { isTupo, maxLvType } = stepOf(hero);
  const levels = levelCap(hero) - hero.lv;
  const risesByHimself = hero.camp !== 6 && maxLvType !== HIGHEST;
  player.send('GC_HERO_UP_QUERY', {
    info: {
      hero: detailOf(hero),
      leftAttr: attrsOf(hero, hero.lv),
      rightAttr: risesByHimself ? attrsOf(hero, hero.lv + (isTupo ? 5 : 1)) : [],
      upCost: maxLvType ? [] : costOf(player, hero),
      isTupo: Number(isTupo),
      maxLvType,
      maxLvParam: 0,
      upLvCnt: 1,
      oneKeyUpLv: !isTupo && !maxLvType && levels > 1 ? levelCap(hero) : 0,
    },
  });
}

/** 0 levels are a breakthrough. */
function rise(player: Player, hero: Hero, levels: number) {
  const { isTupo, maxLvType } = stepOf(hero);
  const costs = costOf(player, hero).map(({ id, cnt }) => ({ id, cnt: cnt * Math.max(levels, 1) }));
  if (maxLvType || isTupo !== (levels === 0)) return player.say('现在不能提升');
  if (!player.pay(costs)) return;
  const oldAttrs = attrsOf(hero, hero.lv);
  hero.lv += levels;
  if (isTupo) breakThrough(hero);
  hero.zhandouli = powerOf(hero);
  player.send('GC_HERO_UP_DO', {
    result: Number(isTupo),
    maxLv: levelCap(hero),
    oldAttrs,
    newAttrs: attrsOf(hero, hero.lv + (isTupo ? 5 : 0)),
    zhandouli: hero.zhandouli,
  });
  tell(player, hero);
}
