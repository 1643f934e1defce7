import type { Given } from '../../../protocol/codec';
import type { FabaoPreset } from '../../../src/net/wire/records';
import type { Flow, Player } from '../Player';
import type { Hero } from '../world/heroes';
import { findTreasure, type Treasure, treasuresOf } from '../world/treasures';
import type { World } from '../world/World';
import { isFull, isOpen, placesOf, putOn, treasureFor, wearersOf } from '../world/wearing';
import { tellHero } from './hero';

const TO_TOP = 1;
const MOST = 6;

interface Preset extends Given<FabaoPreset> {
  index: number;
  faBaos: { id: number; pos: number }[];
}
const presets = new WeakMap<World, Preset[]>();

export const flow: Flow = {
  CG_HERO_EQUIP_PUTON_QUICK(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    const places = placesOf(hero);
    places.forEach((treasure, index) => {
      const best = free(player).find((offer) => !places.includes(offer) && !isFull(offer));
      if (!treasure && best && isOpen(hero, index + 1)) putOn(hero, index + 1, best);
    });
    player.send('GC_HERO_EQUIP_PUTON_QUICK', { heroUuid });
    tellHero(player, hero);
  },
  CG_HERO_EQUIP_PUTOFF_QUICK(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    for (const index of placesOf(hero).keys()) putOn(hero, index + 1, undefined);
    player.send('GC_HERO_EQUIP_PUTOFF_QUICK', { heroUuid });
    tellHero(player, hero);
  },
  CG_FABAO_HERO_CHANGE_QUERY: (player) =>
    player.send('GC_FABAO_HERO_CHANGE_QUERY', { allFabaos: free(player).map(treasureFor) }),
  CG_FABAO_HERO_PUT_ON(player, { heroUuid, curPos: pos, id }) {
    const [hero, treasure] = [find(player, heroUuid), findTreasure(player.world, id)];
    if (isFull(treasure)) return player.send('GC_FABAO_HERO_PUT_ON_MAX', { heroUuids: uuidsOf(treasure), pos, id });
    putOn(hero, pos, treasure);
    player.send('GC_FABAO_HERO_PUT_ON', { heroUuid, pos, slots: [] });
    tellHero(player, hero);
  },
  CG_FABAO_HERO_PUT_OFF(player, { heroUuid, curPos: pos }) {
    const hero = find(player, heroUuid);
    putOn(hero, pos, undefined);
    player.send('GC_FABAO_HERO_PUT_OFF', { heroUuid, pos });
    tellHero(player, hero);
  },
  CG_FABAO_HERO_PUT_ON_MAX_DO(player, { heroUuid, wearerHeroUuid, curPos: pos, id }) {
    const treasure = findTreasure(player.world, id);
    takeFrom(find(player, wearerHeroUuid), treasure);
    putOn(find(player, heroUuid), pos, treasure);
    player.send('GC_FABAO_HERO_PUT_ON_MAX_DO', { heroUuid, wearerHeroUuid, pos, id });
    tellHero(player, find(player, heroUuid));
  },

  CG_FABAO_HERO_YUSHE_QUERY: tellPresets,
  CG_FABAO_HERO_YUSHE_NAME: (player, { name }) => player.send('GC_FABAO_HERO_YUSHE_NAME', { name }),
  CG_FABAO_HERO_YUSHE_SET(player, { putFaBaoIds, name, index }) {
    const list = presetsOf(player.world);
    if (!index && list.length >= MOST) return player.say('预设方案已达上限');
    const faBaos = putFaBaoIds.flatMap((id, place) => (id ? { id, pos: place + 1 } : []));
    const preset = list.find((one) => one.index === index);
    if (preset) Object.assign(preset, { name, faBaos });
    else list.push({ index: 1 + Math.max(0, ...list.map((one) => one.index)), isZhiDing: 0, name, faBaos });
    player.send('GC_FABAO_HERO_YUSHE_SET', { index });
    tellPresets(player);
  },
  CG_FABAO_HERO_YUSHE_OP(player, { op, index }) {
    const list = presetsOf(player.world);
    if (op === TO_TOP) for (const preset of list) preset.isZhiDing = preset.index === index ? 1 : 0;
    else
      presets.set(
        player.world,
        list.filter((preset) => preset.index !== index),
      );
    player.send('GC_FABAO_HERO_YUSHE_OP', { op, index });
    tellPresets(player);
  },
  CG_FABAO_HERO_YUSHE_PUT(player, { index, heroUuid }) {
    const hero = find(player, heroUuid);
    const rivals = planFor(player, index, hero).filter(
      ({ treasure }) => isFull(treasure) && !placesOf(hero).includes(treasure),
    );
    const list = rivals.map(({ treasure }) => {
      const { icon, name } = weakest(treasure);
      return { id: treasure.id, icon, name };
    });
    if (list.length) player.send('GC_FABAO_HERO_YUSHE_MAX', { index, list });
    else wearPreset(player, index, hero);
  },
  CG_FABAO_HERO_YUSHE_MAX_DO: (player, { index, heroUuid }) => wearPreset(player, index, find(player, heroUuid)),
};

const find = ({ world }: Player, uuid: string) => world.heroes.find(({ heroUuid }) => heroUuid === uuid)!;
const free = ({ world }: Player) =>
  treasuresOf(world)
    .filter(({ lv }) => lv >= 0)
    .reverse();
const uuidsOf = (treasure: Treasure) =>
  wearersOf(treasure)
    .map(({ heroUuid }) => heroUuid)
    .join('|');
const weakest = (treasure: Treasure) => wearersOf(treasure).sort((a, b) => a.zhandouli - b.zhandouli)[0];
const takeFrom = (hero: Hero, treasure: Treasure) => putOn(hero, placesOf(hero).indexOf(treasure) + 1, undefined);

function presetsOf(world: World) {
  if (!presets.has(world)) presets.set(world, []);
  return presets.get(world)!;
}

function tellPresets(player: Player) {
  player.send('GC_FABAO_HERO_YUSHE_QUERY', { list: presetsOf(player.world), yuSheMax: MOST });
}

/** What of a preset the hero can put on. */
function planFor({ world }: Player, index: number, hero: Hero) {
  const preset = presetsOf(world).find((one) => one.index === index);
  return (preset?.faBaos ?? [])
    .filter(({ pos }) => isOpen(hero, pos))
    .map(({ id, pos }) => ({ pos, treasure: findTreasure(world, id) }));
}

function wearPreset(player: Player, index: number, hero: Hero) {
  for (const place of placesOf(hero).keys()) putOn(hero, place + 1, undefined);
  for (const { pos, treasure } of planFor(player, index, hero)) {
    if (isFull(treasure)) takeFrom(weakest(treasure), treasure);
    putOn(hero, pos, treasure);
  }
  player.send('GC_HERO_EQUIP_PUTON_QUICK', { heroUuid: hero.heroUuid });
  tellHero(player, hero);
}
