import type { Given } from '../../../protocol/codec';
import type { RoleBase, UnionSimple } from '../../../src/net/wire/records';
import { at, clanNames, playerName } from './names';

export type Role = Given<RoleBase> & { uuid: string; name: string; lv: number; zhandouli: number; unionUuid: string };
export type Clan = Given<UnionSimple> & { unionUuid: string; unionName: string };

/** Faces and figures that players may wear. */
const faces = [3014, 1014, 2014, 3010, 2008, 2007, 2004, 1004];

/** How many of the players belong to each clan, the own one first. */
const members = [30, 25, 15, 2, 2, 1, 1, 1, 1, 1, 1];

const number = (prefix: string, value: number, digits: number) => prefix + String(value).padStart(digits, '0');

/** c01 is the own clan, c02 its opponent in every war. */
export function makeClans(): Clan[] {
  return clanNames.map((unionName, index) => ({
    unionUuid: number('c', index + 1, 2),
    unionName,
    presidentName: playerName(members.slice(0, index).reduce((sum, count) => sum + count, 0)),
    curCnt: members[index],
    maxCnt: 30,
    bannerID: 1 + (index % 8),
    unionLV: 12 - index,
    zhandouli: 96_000_000 - index * 7_300_000,
  }));
}

/** r001 is the player, the others fill every list, ranking and match. */
export function makeRoles(): Role[] {
  const clanOf = members.flatMap((count, clan) => Array(count).fill(number('c', clan + 1, 2)));
  return Array.from({ length: 80 }, (_, index) => ({
    uuid: number('r', index + 1, 3),
    name: playerName(index),
    lv: 100 - Math.floor(index / 2),
    head: at(faces, index),
    headFrame: 1 + (index % 5),
    headDynamic: 0,
    headFrameDynamic: 0,
    chenghaoIcon: index % 4 === 0 ? 716_001 + (index % 6) : 0,
    body: at(faces, index),
    tuTengBody: 0,
    chatBubble: index % 3 === 0 ? 16_501 + (index % 8) : 0,
    unionUuid: clanOf[index],
    zhandouli: 3_860_000 - index * 41_000,
    svrIndex: 1 + (index % 4),
    systemSet: 0,
  }));
}
