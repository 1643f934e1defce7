import type { Flow, Player } from '../Player';
import { findSkin, priceOf, raise, type Skin, skinDetail, skinsOf } from '../world/skins';

const [NONE, SHOWN, HIDDEN] = [0, 1, 2];

export const flow: Flow = {
  CG_HERO_SKIN_LIST_QUERY: (player, { target }) =>
    player.send('GC_HERO_SKIN_LIST_QUERY', { target, list: skinsOf(player.world) }),
  CG_HERO_SKIN_DETAIL_QUERY: (player, { skinID, target }) => tell(player, findSkin(player.world, skinID), target),
  CG_HERO_SKIN_VIEW_QUERY(player, { target, id, star }) {
    const skin = findSkin(player.world, id);
    player.send('GC_HERO_SKIN_VIEW_QUERY', { target, detail: skinDetail({ ...skin, star }) });
  },
  CG_HERO_SKIN_STAR_UP(player, { skinID }) {
    const skin = findSkin(player.world, skinID);
    const price = skin.isActive ? priceOf(player.world, skin) : null;
    if (skin.isActive && !player.pay([price])) return;
    const kind = raise(skin) ? 0 : 1;
    player.send('GC_HERO_SKIN_STAR_UP', { kind, detail: skinDetail(skin) });
    if (kind) tell(player, skin, 1);
  },
  CG_HERO_SKIN_PUTON(player, { skinID, heroUuid, isShown }) {
    const skin = findSkin(player.world, skinID);
    const hero = player.world.heroes.find((one) => one.heroUuid === heroUuid) ?? null;
    const before = skinsOf(player.world).find((one) => one !== skin && hero && one.hero === hero);
    for (const left of [skin, before]) if (left) takeOff(player, left);
    if (hero) {
      skin.hero = hero;
      dress(player, skin, isShown ? SHOWN : HIDDEN);
    }
    player.send('GC_HERO_SKIN_PUTON', { detail: skinDetail(skin) });
  },
  CG_HERO_SKIN_SHOWSKIN(player, { skinID, isShown }) {
    dress(player, findSkin(player.world, skinID), isShown ? SHOWN : HIDDEN);
  },
};

function tell(player: Player, skin: Skin, target: number) {
  player.send('GC_HERO_SKIN_DETAIL_QUERY', {
    detail: skinDetail(skin),
    itemPrice: priceOf(player.world, skin),
    target,
  });
}

function takeOff(player: Player, skin: Skin) {
  dress(player, skin, NONE);
  skin.hero = null;
}

/** Whoever wears the skin looks like it, or like himself. */
function dress(player: Player, { hero, body, bodyMax, maxCnt }: Skin, isHuanHua: number) {
  if (!hero) return;
  Object.assign(hero, { isHuanHua, body: isHuanHua !== SHOWN ? hero.id : maxCnt ? body : bodyMax });
  player.send('GC_HERO_ADD', { hero });
}
