import { getLang } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { type HeroSimple, type PetFightPos, RoleBase, type RolePlayerInfo } from '../../../net/wire/records';

/** Who stands in a player's line-up. */
export interface LineUp {
  heroes: readonly HeroSimple[];
  /** Of each hero, his rank on the server; 0 for none. */
  ranks: readonly number[];
  pets: readonly PetFightPos[];
  helpers: readonly HeroSimple[];
}

/** All that the card shows of a player. */
export interface Profile extends LineUp {
  role: RoleBase;
  clan: string;
  server: string;
  /** The account of the player himself; of others the id. */
  account: string;
}

export type OwnLineUp = LineUp & Pick<Profile, 'account'>;
export const noLineUp: OwnLineUp = { heroes: [], ranks: [], pets: [], helpers: [], account: '' };

export function ownProfile(lineUp: OwnLineUp): Profile {
  const { data, unionName, svrName } = RoleData;
  return { ...lineUp, role: data ?? new RoleBase(), clan: unionName, server: svrName };
}

export function profileOf(info: RolePlayerInfo): Profile {
  const { roleBase, unionName, svrName, defenceList, rankList, petFightPos, baceupList } = info;
  return {
    ...{ role: roleBase, clan: unionName, server: svrName, account: roleBase.uuid },
    ...{ heroes: defenceList, ranks: rankList, pets: petFightPos, helpers: baceupList },
  };
}

export const clanOf = ({ clan }: Profile) => clan || getLang('无');

/** The camp of everybody comes first, then the highest. */
const campOrder = ({ camp }: HeroSimple) => (camp === 0 ? Number.MAX_VALUE : camp);

/** The heroes by camp and kind, each with his rank. */
export function rankedHeroes({ heroes, ranks }: LineUp) {
  const ranked = heroes.map((hero, index) => ({ hero, rank: ranks[index] ?? 0 }));
  return ranked.sort(({ hero: one }, { hero: other }) => campOrder(other) - campOrder(one) || one.id - other.id);
}

/** What the player shows to others, in languages that have no account of the publisher. */
export function copiedText(profile: Profile, isCN: boolean) {
  const { role, server, account } = profile;
  if (isCN) return account;
  const parts = { '角色名：': role.name, '区服：': server, ' 门派：': clanOf(profile), ' 账号：': account };
  return Object.entries(parts)
    .map(([title, text]) => getLang(title) + text)
    .join('');
}
