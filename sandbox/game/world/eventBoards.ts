import { activityID } from './activities';
import type { Asked, World } from './World';

const PLACES = 30;
const DAY = 86_400;
const SPRING_BOSS = { id: 17_611, icon: 7611, body: 7611, name: '年兽大王' };

/** Whether the player is listed without his name. */
const hidden = new WeakSet<World>();
export const hide = (world: World, isHidden: boolean) => (isHidden ? hidden.add(world) : hidden.delete(world));

/** How often the boss of the festival can still be fought for a reward. */
const fights = new WeakMap<World, number>();
export const fightsLeft = (world: World) => fights.get(world) ?? 3;
export const spendFight = (world: World) => fights.set(world, Math.max(0, fightsLeft(world) - 1));

/** The last places are free. The player himself comes fifth. */
function places(world: World, value = 5000) {
  const players = [...world.roles.slice(1, 5), world.me, ...world.roles.slice(5, PLACES)];
  return players.map((roleBase, index) => ({
    ...{ rank: index + 1, value: value - 150 * index, needValue: 100 * (PLACES - index) },
    roleBase: index < PLACES - 3 ? roleBase : null,
    isNoShow: roleBase === world.me ? Number(hidden.has(world)) : Number(index % 7 === 3),
  }));
}
const own = (world: World) => places(world)[4];

const tiers = [1, 2, 3, 4, 11, 31].map((minRank, index) => ({
  ...{ id: index + 1, minRank, maxRank: [1, 2, 3, 10, 30, 100][index], needValue: 6000 - 1000 * index },
  items: [{}, {}, {}],
}));

/** The board of the servers is an activity of its own. */
const SERVERS = activityID(2353) + 500;

function ranking(world: World, { absID }: Asked) {
  const isServer = Number(absID) === SERVERS;
  const list = places(world).map(({ isNoShow: _, ...place }, index) =>
    isServer ? { ...place, roleBase: null, svrName: `${index + 1}区 云海` } : place,
  );
  const texts = { desc: '达到{1}即可上榜', desc2: '{1}次', name: '战力冲榜', title: '战力排行' };
  return { info: { absID: Number(absID), list, myData: list[4], ...texts, isSvrBoard: Number(isServer) } };
}

const dayRanking = (world: World, value: string) => ({
  dataRank: {
    ...{ list: places(world), myData: own(world), leftTime: 5 * 3600 },
    ...{ desc: '达到{1}即可上榜', desc2: value, name: '今日排行' },
  },
});
const dayRewards = (world: World, need: string, value: string) => ({
  dataReward: {
    ...{ rewards: tiers, leftTime: 5 * 3600, desc1: need, desc2: value, topList: places(world).slice(0, 3) },
    ...{ myRank: 5, myValue: own(world).value, myNoShow: Number(hidden.has(world)) },
  },
});

export const eventBoardDetails = {
  GC_ABS_BOARD_QUERY: (world: World, asked: Asked) => {
    const { list, isSvrBoard } = ranking(world, asked).info;
    return {
      info: {
        ...{
          absID: Number(asked.absID),
          rewards: tiers,
          leftTime: 23 * 3600,
          desc1: '召唤达到{1}次',
          desc2: '已召唤{1}次',
        },
        ...{ myRank: 5, myValue: list[4].value, topList: list.slice(0, 3), isSvrBoard },
        tagIDs: [activityID(2353), SERVERS],
      },
    };
  },
  GC_ABS_BOARD_RANK_QUERY: ranking,
  GC_ABS_DABIAO_BOARD_QUERY: ranking,
  GC_ABS_DABIAO_BOARD_REWARD: () => ({ listReward: tiers }),
  GC_DAILYTOPUP_BOARD_RANK: (world: World) => dayRanking(world, '{1}元'),
  GC_DAILYTOPUP_BOARD_QUERY: (world: World) => dayRewards(world, '充值达到{1}元', '{1}元'),
  GC_SHARE_PLATFORM_BOARD_QUERY: (world: World) => dayRanking(world, '{1}次'),
  GC_SHARE_PLATFORM_BOARD_REWARD: (world: World) => dayRewards(world, '分享达到{1}次', '{1}次'),
  GC_DYSHARE_QUERY: () => ({
    ...{ daBiaoNeed: [1, 3, 5, 10], daBiaoItem: [{}, {}, {}, {}], daBiaoGet: 2, nowCnt: 4, dyShareDailyCnt: 1 },
  }),
  GC_SPRING_BOSS_QUERY: (world: World) => ({
    info: {
      ...{
        leftTime: DAY,
        name: '春节首领',
        boss: SPRING_BOSS,
        curCnt: fightsLeft(world),
        maxCnt: 5,
        state: 1,
        maxHurt: 8_640_000,
      },
      bossSpec: { icon: 7611, tip: '惧怕火焰|每损失一成气血便狂暴一次' },
      bossBuff: { tip: '此英雄上阵时全队攻击提升两成' },
      boardList: [{ rank: 1, name: world.roles[1].name, hurt: 96_400_000 }],
      myRank: { rank: 12, name: world.me.name, hurt: 8_640_000 },
      dabiaoList: [1, 5, 20, 80].map((hurt, index) => ({
        ...{ id: index + 1, hurt: hurt * 1_000_000, state: [3, 1, 0, 0][index] },
        list: [{}, {}, {}].slice(index % 3),
      })),
    },
  }),
  GC_SPRING_BOSS_FIGHT_REWARD: () => ({
    listFightReward: [125, 500, 1000, 2000, 3000, 3375].map((rate) => ({ rate })),
  }),
  GC_SPRING_BOSS_BOARD_REWARD: () => ({
    listRank: tiers.map(({ minRank, maxRank, items }) => ({ startRank: minRank, endRank: maxRank, items })),
    myRankData: { startRank: 11, endRank: 12 },
  }),
};
