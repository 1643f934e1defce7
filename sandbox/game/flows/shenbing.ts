import type { Flow, Player } from '../Player';
import {
  findWeapon,
  groupInfos,
  levelOf,
  othersFor,
  piecesFor,
  skillLevel,
  starAttrs,
  type Weapon,
  weaponInfo,
} from '../world/weapons';

/** What changes a weapon, or who carries the skill of a group; all that is only asked answers itself. */
export const flow: Flow = {
  CG_SHENBING_ACTIVE(player, { shenBingID }) {
    const weapon = findWeapon(player.world, shenBingID);
    if (raise(player, weapon, [], [])) tell(player, 'GC_SHENBING_ACTIVE', weapon);
  },
  CG_SHENBING_STAR_UP(player, { shenBingID, itemIDs, counts }) {
    const weapon = findWeapon(player.world, shenBingID);
    if (raise(player, weapon, itemIDs, counts)) tell(player, 'GC_SHENBING_STAR_UP', weapon);
  },
  CG_SHENBING_SKILL_PUTON(player, { skillGroupID, heroUuid, heroUuid2, mode }) {
    for (const hero of player.world.heroes) {
      const isChosen = mode === 1 && [heroUuid, heroUuid2].includes(hero.heroUuid);
      if (!isChosen && hero.shenBingGroupID !== skillGroupID) continue;
      hero.shenBingGroupID = isChosen ? skillGroupID : 0;
      player.send('GC_HERO_ADD', { hero });
    }
    player.send('GC_SHENBING_SKILL_PUTON', { skillGroupID, heroUuid, mode });
  },
};

/** Takes what it costs; other fragments must be exactly as many as are needed. */
function raise(player: Player, weapon: Weapon, ids: readonly number[], counts: readonly number[]) {
  const { world } = player;
  const others = ids.map((id, index) => ({ ...world.item(id)!, cnt: counts[index] }));
  if (others.reduce((sum, { cnt }) => sum + cnt, 0) !== othersFor(weapon)) {
    player.say('材料数量不符');
    return false;
  }
  if (!piecesFor(weapon) || !player.pay([{ id: weapon.id, cnt: piecesFor(weapon) }, ...others])) return false;
  weapon.star++;
  return true;
}

function tell(player: Player, name: 'GC_SHENBING_ACTIVE' | 'GC_SHENBING_STAR_UP', weapon: Weapon) {
  const { world } = player;
  const { group, star } = weapon;
  const lv = skillLevel(world, group);
  const starAttr = { star, attrs: starAttrs(star) };
  // The skill rises with the last of its weapons.
  if (lv === star + 1) {
    const skill = { icon: 3001 + group, oldLv: lv - 1, newLv: lv, skillLvInfo: levelOf(group, lv) };
    player.send('GC_SHENBING_SKILL_UP_NOTIFY', { ...skill, shenBingList: groupInfos(world, group), star });
  }
  player.send(name, { shenBingItem: weaponInfo(world, weapon), starAttr });
}
