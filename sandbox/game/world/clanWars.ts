import type { Player } from '../Player';
import type { Clan, Role } from './people';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

const WAR_FIGHT = 59;
const TRIAL_FIGHT = 8;
const HOUR = 3600;
const [FIGHTING, OVER] = [4, 5];
const MOST_POINTS = 3;
const ATTEMPTS = 3;

/** How the war of clans stands for a player. */
interface War {
  points: Map<string, number>;
  left: number;
  opened: Map<number, string>;
  /** The beast of the trial: what is left of it, and how often the player can still strike it, or buy more. */
  trial: { hpRate: number; left: number; most: number; purchases: number };
}
const warOf = perWorld(
  (world): War => ({
    points: new Map(),
    left: ATTEMPTS,
    opened: new Map([[3, world.roles[4].name]]),
    trial: { hpRate: 6420, left: 2, most: 3, purchases: 5 },
  }),
);

const server = (index: number) => ['三界一区', '四洲二区'][index];
const sideOf = (world: World, clan: Clan) => world.roles.filter((role) => role.unionUuid === clan.unionUuid);
const opponentOf = ({ clans, myClan }: World) => clans.find((clan) => clan !== myClan)!;
const pointsOf = (world: World, role: Role) => warOf(world).points.get(role.uuid) ?? MOST_POINTS;

function armyOf(world: World, clan: Clan, index: number) {
  const members = sideOf(world, clan);
  const list = members.map((roleBase) => ({ roleBase, star: index ? pointsOf(world, roleBase) : 2 }));
  const { unionUuid, unionName: name, bannerID, zhandouli } = clan;
  const star = list.reduce((sum, member) => sum + member.star, 0);
  return { unionUuid, name, bannerID, zhandouli, star, list, rank: index + 1, svrName: server(index) };
}

const armies = (world: World) => [world.myClan ?? world.clans[0], opponentOf(world)] as const;
const phaseOf = ({ phases }: World) => phases.union ?? FIGHTING;

export function strikeBeast(world: World) {
  const { trial } = warOf(world);
  trial.hpRate = Math.max(0, trial.hpRate - 710);
  trial.left = Math.max(0, trial.left - 1);
}

export function buyStrikes(player: Player, count: number) {
  const { trial } = warOf(player.world);
  if (count > trial.purchases || !player.pay([{ id: 102, cnt: 50 * count }])) return;
  trial.purchases -= count;
  trial.left += count;
  trial.most += count;
}

/** A member's points go with a fight that he loses. */
export function winClanWar(player: Player, combatType: number, params: string) {
  if (combatType === TRIAL_FIGHT) strikeBeast(player.world);
  if (combatType !== WAR_FIGHT) return;
  const { world } = player;
  const war = warOf(world);
  const [uuid, count] = params.split('|');
  const role = world.roles.find((one) => one.uuid === uuid);
  if (!role) return;
  const defStar = Math.max(0, pointsOf(world, role) - Number(count));
  war.points.set(uuid, defStar);
  war.left = Math.max(0, war.left - 1);
  const { star: defUnionStar } = armyOf(world, opponentOf(world), 1);
  player.send('GC_UNION_WAR_FIGHT_END', { defUnionStar, defUuid: uuid, defStar, cnt: war.left, rank: [] });
}

const matchOf = (left: Clan, right: Clan, index: number) => ({
  ...{ nameLeft: left.unionName, bannerIDLeft: left.bannerID, zhandouliLeft: left.zhandouli },
  ...{ rankLeft: index + 1, svrNameLeft: server(0), rankRight: index + 2, svrNameRight: server(1) },
  ...{ nameRight: right.unionName, bannerIDRight: right.bannerID, zhandouliRight: right.zhandouli },
});

/** What lies in each of the winners' chests. */
const PRIZE = { id: 501, cnt: 2 };

function box(world: World, index: number) {
  const name = warOf(world).opened.get(index) ?? '';
  return { ind: index, isOpen: name ? 1 : 0, item: name ? PRIZE : null, name };
}

/** Everybody opens one that nobody has had. */
export function openBox(player: Player, ind: number) {
  const { opened } = warOf(player.world);
  const { name } = player.world.me;
  if (opened.has(ind) || [...opened.values()].includes(name)) return player.say('已领取');
  opened.set(ind, name);
  player.send('GC_UNION_WAR_BOX_GET', { ind, box: box(player.world, ind) });
  player.win([PRIZE]);
}

const hunters = (world: World, clan: Clan) =>
  sideOf(world, clan)
    .slice(0, 14)
    .map((roleBase, index) => ({ roleBase, rank: index + 1, hurt: 9e8 - index * 6e7 }));

const packOf = (clan: Clan, index: number) => {
  const { unionUuid, unionName: name, bannerID } = clan;
  return { unionUuid, name, bannerID, svrName: server(index), hurt: 6.4e9 - index * 8e8 };
};

/** The objectives of a clan, and how far it is with each. */
const goalNames = ['众志成城', '丹心铸剑', '广纳贤才', '降妖伏魔', '薪火相传'];
const goalLevels = [2, 0, 3, 1, 5];

/** What the player has struck in this hunt. */
const MY_HURT = 9e8;

/** The contests of clans. `phase union 1` to 5 moves the war, `phase hunt 0` to 2 the hunt. */
export const clanWarDetails = {
  GC_UNION_WAR_STATE: (world: World) => ({ state: phaseOf(world), subState: 1, memberCnt: 12, memberMaxCnt: 10 }),
  GC_UNION_WAR_QUERY(world: World) {
    const [attacker, defender] = armies(world).map((clan, index) => armyOf(world, clan, index));
    return { attacker, defender, leftTime: 5 * HOUR, cnt: warOf(world).left, maxCnt: ATTEMPTS, rank: [] };
  },
  GC_UNION_WAR_DOT: (world: World) => ({
    dot: (phaseOf(world) === OVER ? 4 : 0) + (world.isDue('GC_UNION_WAR_CHENGJIU') ? 2 : 0),
  }),
  GC_UNION_WAR_INFO(world: World, { uuid }: Asked) {
    const role = world.roles.find((one) => one.uuid === uuid) ?? world.roles[40];
    const diffs = [1, 2, 3].map((star) => ({ diff: star, rate: 6000 + 2000 * star, star, jifen: 10 * star }));
    const star = pointsOf(world, role);
    const left = { cnt: warOf(world).left, max: ATTEMPTS, state: 1 };
    return { role, star, heroList: world.heroes.slice(0, 6), diffList: star ? diffs : diffs.slice(0, 1), ...left };
  },
  GC_UNION_WAR_MATCH({ clans }: World) {
    const pairs = clans.slice(0, 6).map((left, index) => matchOf(left, clans[(index + 1) % clans.length], index));
    return { list: pairs.slice(1), myMatch: pairs[0] };
  },
  GC_UNION_WAR_BOX: (world: World) => ({
    isWin: 1,
    leftTime: 20 * HOUR,
    list: phaseOf(world) === OVER ? Array.from({ length: 12 }, (_, index) => box(world, index + 1)) : [],
  }),
  GC_UNION_WAR_SHOP_QUERY: (world: World, { type }: Asked) => ({
    ...{ type: Number(type) || 1, shopLv: 3, exp: 240, maxExp: 600 },
    list: [501, 101, 4005, 202, 203, 111].map((id, index) => {
      const price = { cost: 20 * (index + 1), discount: index % 3 ? 0 : 8, needLv: index < 5 ? 1 : 5 };
      return { id: index + 1, item: { ...world.item(id)!, cnt: 2 }, cnt: 0, maxCnt: 5, ...price };
    }),
  }),
  GC_UNION_GUJIAN_ICON: (world: World) => ({
    list: goalLevels.map((lv, index) => ({
      id: index + 1,
      lv,
      icon: index + 1,
      red: Number(world.isDue(`GC_UNION_GUJIAN_TASK_QUERY id,${index + 1}`)),
      name: goalNames[index],
    })),
  }),
  GC_UNION_GUJIAN_QUERY: (_world: World, { id }: Asked) => ({
    info: {
      ...{ id: Number(id), effect: 600009, lv: goalLevels[Number(id) - 1] ?? 1, maxLv: goalLevels.length },
      lvInfo: goalLevels.map((_, index) => ({
        lv: index + 1,
        nowCnt: 30,
        needCnt: 10 * index,
        myNowCnt: 1,
        myNeedCnt: 2,
      })),
    },
  }),
  GC_UNION_GUJIAN_TASK_QUERY: (_world: World, { id }: Asked) => ({
    id: Number(id),
    tasks: [3, 1, 5, 5, 2].map((needCnt, index) => {
      const nowCnt = Math.min(needCnt, 3);
      return { id: index + 1, lv: index + 1, nowCnt, needCnt, state: nowCnt < needCnt ? 2 : 1 };
    }),
  }),
  GC_UNION_GUJIAN_BILLBOARD: ({ me }: World, { id }: Asked) => ({
    id: Number(id),
    myData: { rank: 8, roleBase: me, value: '3600000' },
  }),
  GC_UNION_BOSS_LIST: (world: World) => ({
    bossList: Array.from({ length: 12 }, (_, index) => {
      return { lv: index + 1, bodyRate: 58, boss: { ...world.heroes[index % 6], name: `第${index + 1}重心魔` } };
    }),
  }),
  GC_UNION_BOSS_QUERY: (world: World) => ({
    ...{ state: 1, lv: 5, hpRate: warOf(world).trial.hpRate, myHurt: 1.28e8, showTab: 1 },
    isRed: Number(world.isDue('GC_UNION_BOSS_KILL_REWARD_LIST')),
    ...{ maxCnt: warOf(world).trial.most, leftCnt: warOf(world).trial.left, leftBuyCnt: warOf(world).trial.purchases },
    cost: { ...world.item(102)!, cnt: 50 },
    hurtList: world.roles.slice(1, 13).map((roleBase, index) => ({ roleBase, hurt: 1.9e8 - index * 1.1e7 })),
  }),
  GC_UNION_BOSS_KILL_REWARD: (world: World) => ({ red: Number(world.isDue('GC_UNION_BOSS_KILL_REWARD_LIST')) }),
  GC_UNION_WAR_CHENGJIU: (world: World, { queryType }: Asked) => ({
    list: [1, 5, 10, 30, 60].map((maxCnt, index) => {
      const cnt = Math.min(maxCnt, 7);
      return { id: index + 1, cnt, maxCnt, state: cnt < maxCnt ? 0 : 1 };
    }),
    ...{
      queryType: Number(queryType) || 1,
      dot: [1, 2].map((type) => Number(world.isDue(`GC_UNION_WAR_CHENGJIU queryType,${type}`))),
    },
  }),
  GC_UNION_HUNT_RESULT(world: World) {
    const [own, other] = armies(world);
    const members = { atkMembers: hunters(world, own), defMembers: hunters(world, other) };
    return { atkUnion: packOf(own, 0), defUnion: packOf(other, 1), ...members, isWin: 1 };
  },
  GC_UNION_HUNT_DABIAO: (world: World) => ({
    list: [1e8, 3e8, 6e8, 1.2e9, 2.4e9, 5e9].map((hurt, index) => {
      return { id: index + 1, hurt, state: hurt > MY_HURT ? 0 : 1 };
    }),
    ...{ hurt: MY_HURT, need: 1.2e9 - MY_HURT, dot: Number(world.isDue('GC_UNION_HUNT_DABIAO')) },
  }),
  GC_UNION_HUNT_QUERY(world: World) {
    const [own, other] = armies(world);
    const [atkMembers, defMembers] = [hunters(world, own), hunters(world, other)];
    const dot = world.isDue('GC_UNION_HUNT_DABIAO') ? 6 : 4;
    const hunt = { state: world.phases.hunt ?? 1, leftTime: 2 * HOUR, isNew: 0, body: 9005, dot, isWin: 1 };
    const mine = { myRank: 1, myHurt: MY_HURT, nextHurt: 1.2e9, atkMaxHurt: 9e8, defMaxHurt: 9e8 };
    const weakness = { buffName: '畏火', buffDesc: '受到火焰伤害时，防御降低两成', isFirstToday: 0 };
    const clans = { atkUnion: packOf(own, 0), defUnion: packOf(other, 1), atkMembers, defMembers };
    return { info: { ...hunt, ...mine, ...weakness, ...clans } };
  },
};
