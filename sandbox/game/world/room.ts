import type { Given } from '../../../protocol/codec';
import type { DevilBossEntry, MmoObjInfo } from '../../../src/net/wire/records';
import type { Role } from './people';
import type { World } from './World';

type Unit = Given<MmoObjInfo> & { objID: number };

const PLAYER = 1;
const BEAST = 3;

/** The id of the player's own figure in the room. */
export const OWN = 1;

/** A point of the ground, which ends a little way before the picture does. */
export const anyPoint = () => ({
  x: Math.round(200 + Math.random() * 2600),
  y: Math.round(300 + Math.random() * 1500),
});

/** How the great beasts are; the second has fallen. */
export const beasts: Given<DevilBossEntry>[] = [
  { bossID: 1, name: '饕餮', icon: 1014, lv: 60, hpRate: 86, reviveTime: 0 },
  { bossID: 2, name: '梼杌', icon: 2014, lv: 80, hpRate: 0, reviveTime: 1500 },
  { bossID: 3, name: '混沌', icon: 3010, lv: 120, hpRate: 100, reviveTime: 0 },
];
const lairs = [
  { x: 700, y: 620 },
  { x: 1500, y: 1300 },
  { x: 2400, y: 700 },
];

const figure = (role: Role, objID: number, place: { x: number; y: number }): Unit => ({
  ...place,
  objID,
  type: PLAYER,
  name: role.name,
  // The small folk.
  body: 101 + (objID % 9),
  uuid: role.uuid,
  dir: 1,
  speed: 200,
  args: [objID % 4],
  height: 160,
  width: 100,
});

export const ownFigure = ({ me }: World) => figure(me, OWN, { x: 1000, y: 900 });

/** Everybody else: a dozen players, and the beasts. */
export function others({ roles }: World): Unit[] {
  const players = roles.slice(1, 13).map((role, index) => figure(role, OWN + 1 + index, anyPoint()));
  const giants = beasts.map(({ bossID, name }, index) => ({
    ...lairs[index],
    objID: 100 + index,
    type: BEAST,
    name,
    body: 9000 + Number(bossID),
    uuid: '',
    dir: -1,
    speed: 0,
    args: [Number(bossID), 60, 400],
    height: 330,
    width: 200,
  }));
  return [...players, ...giants];
}
