import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { FubenTab, PataRewardInfo, StarRewardInfo } from '../../../src/net/wire/records';
import type { ServerMessage } from '../fill';
import type { Player } from '../Player';
import { takeCity } from './cities';
import { CLAIMED, gift, READY, waits } from './gifts';
import { passIce } from './icyPath';
import { JADE, LOOT } from './items';
import { passPlace } from './maze';
import { winMine } from './mines';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';
import { beatTeam } from './xumi';

type Details = { [Name in ServerMessage]?: (world: World, asked: Asked) => Given<ServerFields[Name]> };

/** How far the player has come in the modes that he clears stage by stage; a fight that is won leads one further. */
interface Progress {
  /** Difficulties cleared, by chapter. */
  chapters: number[];
  /** The chapter that the player has fought in last. */
  lastChapter: number;
  /** Sweeps left today, by chapter. */
  sweeps: number[];
  tower: number;
  campTowers: number[];
  /** Levels cleared, by heaven; each has all its stars but one. */
  heavens: number[];
  /** The heaven that the player looks at. */
  seenHeaven: number;
  peeks: number;
  refreshes: number;
}

export const progressOf = perWorld(
  (): Progress => ({
    chapters: [6, 3, 1, 0, 0, 0],
    lastChapter: 1,
    sweeps: [2, 2, 2, 2, 2, 2],
    tower: 36,
    campTowers: [12, 8, 5, 0],
    heavens: [10, 4],
    seenHeaven: 2,
    peeks: 1,
    refreshes: 0,
  }),
);

const times = (count: number) => Array.from({ length: count }, () => ({}));

// Instance dungeons

const chapterNames = ['云栈', '黄风', '流沙', '五庄', '白虎', '平顶'];
const difficulties = ['黄阶', '玄阶', '地阶', '天阶', '仙阶', '圣阶'];
const levels = [1, 20, 40, 60, 80, 120];
const SWEEP_PRICES = [10, 20, 40];

const tabsOf = (world: World): Given<FubenTab>[] =>
  chapterNames.map((name, index) => {
    const waits = difficulties.some((_, diff) => chapterGift(world, index + 1, diff + 1).state === READY);
    return { fubenID: index + 1, name, isRed: waits ? 1 : 0 };
  });

const chapterGift = (world: World, chapter: number, diff: number) =>
  gift(world, `chapter ${chapter} ${diff}`, diff <= progressOf(world).chapters[chapter - 1], 3);

/** What each sweep brings. */
const SWEPT = [
  { id: 101, cnt: 20_000 },
  { id: 202, cnt: 5000 },
  { id: 501, cnt: 1 },
];

/** Sweeps so often; what is above the free ones costs more each time. */
export function sweep(player: Player, fubenID: number, count: number) {
  const { sweeps } = progressOf(player.world);
  const bought = Math.max(0, count - sweeps[fubenID - 1]);
  const price = SWEEP_PRICES.slice(0, bought).reduce((sum, one) => sum + one, 0);
  if (price && !player.pay([{ id: JADE, cnt: price }])) return [];
  sweeps[fubenID - 1] = 0;
  return SWEPT.map(({ id, cnt }) => ({ id, cnt: cnt * count }));
}

// Towers

/** On the left: whoever climbs comes in from there. */
const STANDING = [
  [-330, 1130],
  [-260, 1060],
  [-190, 1150],
  [-120, 1075],
  [-50, 1140],
];
const TOWER_GOALS = [10, 20, 30, 40, 50, 60, 80, 100];
export const MOST_PEEKS = 3;
/** In jade, for another look after the first one; and what it brings. */
export const PEEK_PRICE = 20;
export const PEEKED = [
  { id: 101, cnt: 20_000 },
  { id: 501, cnt: 1 },
];
const CAMP_ORDER = [3, 1, 2, 4];

const goals = (world: World, kind: string, finishLv: number): Given<PataRewardInfo>[] =>
  TOWER_GOALS.map((lv) => ({ lv, ...gift(world, `${kind} ${lv}`, lv <= finishLv, 3) })).filter(
    ({ state }) => state !== CLAIMED,
  );

const towerReds = (world: World) => waits(world, 'daily tower') + 2 * waits(world, 'tower');
const campReds = (world: World) => CAMP_ORDER.reduce((bits, camp) => bits | (waits(world, `camp ${camp}`) << camp), 0);

const leaders = [{ rank: 1, lv: 186, name: '云中鹤' }];

// Nine heavens

const heavenNames = ['一重天', '二重天', '三重天', '四重天', '五重天', '六重天', '七重天', '八重天', '九重天'];
const starNames = '天枢 天璇 天玑 天权 玉衡 开阳 瑶光 紫微 太微 天市'.split(' ');
/** All three stars, and all but the last. */
const [ALL_STARS, TWO_STARS] = [14, 6];
const conditions = [
  { desc: '通关', type: 1, args: [] },
  { desc: '上阵两名仙家英雄', type: 5, args: [2, 4] },
  { desc: '上阵一名守护英雄', type: 6, args: [1, 5] },
];

/** What the three stars of every level are given for. */
export const starConds = (isMet: (index: number) => boolean) =>
  conditions.map((condition, index) => ({ ...condition, isActive: isMet(index) ? 1 : 0 }));

const starsIn = (cleared: number) => 3 * cleared - Math.floor(cleared / 4);
const starsAt = (index: number, cleared: number) => (index >= cleared ? 0 : index % 4 === 3 ? TWO_STARS : ALL_STARS);

const starChests = (world: World, heaven: number): Given<StarRewardInfo>[] =>
  [10, 20, 30].map((needStar, index) => {
    const isReached = starsIn(progressOf(world).heavens[heaven - 1] ?? 0) >= needStar;
    return { id: index + 1, needStar, ...gift(world, `heaven ${heaven} ${index + 1}`, isReached, 3) };
  });

const starLevel = (lv: number, cleared: number) => ({
  lv,
  state: lv <= cleared + 1 ? 1 : 0,
  items: LOOT,
  condList: starConds((index) => (starsAt(lv - 1, cleared) & (2 << index)) > 0),
});

/** The heaven that the player is in. */
const present = ({ heavens }: Progress) => heavens.length;

export const dungeonDetails = {
  GC_FUBEN_LIST(world) {
    const { chapters } = progressOf(world);
    const list = chapterNames.map((name, index) => {
      const diff = chapters[index];
      const isLocked = levels[index] > 100;
      return {
        fubenID: index + 1,
        name,
        diffName: difficulties[Math.min(diff, 5)],
        color: Math.min(diff + 1, 6),
        lv: levels[index],
        state: isLocked ? 0 : diff > 5 ? 2 : 1,
        isRed: !isLocked && diff === 1 ? 1 : 0,
        zhandouli: 800_000 + 700_000 * index + 400_000 * diff,
        showItems: LOOT,
      };
    });
    const hasSweeps = chapters.some((diff, index) => diff && progressOf(world).sweeps[index]);
    const hasRewards = tabsOf(world).some(({ isRed }) => isRed);
    return { chapters: list, isRed: (hasSweeps ? 1 : 0) | (hasRewards ? 2 : 0) };
  },
  GC_FUBEN_SAODANG_QUERY(world) {
    const { chapters, sweeps } = progressOf(world);
    const list = chapterNames.map((name, index) => ({
      fubenID: index + 1,
      name,
      diffName: difficulties[Math.max(0, chapters[index] - 1)],
      state: chapters[index] ? 1 : 0,
      leftCnt: sweeps[index],
      leftBuyCnt: sweeps[index] ? 3 : 0,
      hadBuyCnt: 0,
      defaultCnt: sweeps[index],
      showItems: SWEPT.map((item) => ({ item, isRate: 0 })),
      gujian: index === 1 ? [{ gujianName: '轩辕剑', effName: '灵石', gujianAdd: 15 }] : [],
    }));
    return { prices: SWEEP_PRICES, list };
  },
  GC_FUBEN_REWARD_QUERY(world, { fubenID }) {
    const chapter = Number(fubenID) || 1;
    const rewards = difficulties.map((diffName, index) => {
      const { items, state } = chapterGift(world, chapter, index + 1);
      return { diff: index + 1, diffName, showItems: items.map((item) => ({ item, isRate: 0 })), state };
    });
    return { tabs: tabsOf(world), fubenID: chapter, rewards };
  },
  GC_FUBEN_FIRST_REWARD_QUERY(world, { fubenID }) {
    const chapter = Number(fubenID) || 1;
    const cleared = progressOf(world).chapters[chapter - 1];
    const rewards = difficulties.slice(cleared).map((diffName, index) => ({
      diff: cleared + index + 1,
      diffName,
      showItems: times(4).map((_, place) => ({ isRate: place > 2 ? 1 : 0 })),
    }));
    return { tabs: tabsOf(world), fubenID: chapter, rewards, diff: 0 };
  },

  GC_PATA_QUERY(world, { panelParam }) {
    const { tower } = progressOf(world);
    const heroList = STANDING.map(([px, py], index) => ({ px, py, heroSimple: world.heroes[index] }));
    const floor = { lv: tower + 1, zhandouli: 1_200_000 + 45_000 * tower, items: LOOT };
    const board = { lastBoardItems: leaders, myRank: 18, nextDabiao: 10 - (tower % 10) };
    return {
      pataData: {
        finishLv: tower,
        ...board,
        detailData: floor,
        kingRed: 0,
        rewardRed: waits(world, 'tower') | waits(world, 'daily tower'),
        heroList,
        targetList: [],
      },
      isUpdate: panelParam === '1' ? 1 : 0,
    };
  },
  GC_PATA_SAODANG_QUERY(world) {
    const { tower } = progressOf(world);
    const tier = (lv: number) => ({
      lv,
      state: 0,
      items: [
        { id: 101, cnt: 1000 * lv },
        { id: 202, cnt: 100 * lv },
      ],
    });
    const now = tier(TOWER_GOALS.filter((lv) => lv <= tower).at(-1) ?? 0);
    const isHad = gift(world, 'daily tower', true, now.items).state === CLAIMED;
    return {
      ...{ listDaily: TOWER_GOALS.map(tier), nowSaodang: now, isGet: isHad ? 1 : 0, redFlags: towerReds(world) },
      gujianAdd: '灵册加成<br/>灵石+15%',
    };
  },
  GC_PATA_REWARD_QUERY(world) {
    const { tower } = progressOf(world);
    return { finishLv: tower, list: goals(world, 'tower', tower), redFlags: towerReds(world) };
  },

  GC_CAMPTOWER_QUERY(world) {
    const lv = progressOf(world).campTowers[CAMP_ORDER[0] - 1];
    return {
      nowLv: lv + 1,
      nowLvReward: [
        { ...world.item(501), cnt: 1 },
        { ...world.item(101), cnt: 20_000 },
      ].slice(0, 1 + (lv % 2)),
      nowLvBody: world.heroes[1 + (lv % 6)].body,
      nextLvBody: world.heroes[1 + ((lv + 1) % 6)].body,
      isAllClear: 0,
      lastBoardItems: leaders,
      myRank: 0,
      curTili: 8,
      maxTili: 10,
      campIDList: CAMP_ORDER,
    };
  },
  GC_CAMPTOWER_REDFLAG: (world) => ({
    redFlag: Number(progressOf(world).peeks < MOST_PEEKS) + (campReds(world) ? 4 : 0),
  }),
  GC_CAMPTOWER_REWARD_QUERY(world, { campIDList }) {
    const tower = Number(campIDList) || 1;
    const finishLv = progressOf(world).campTowers[tower - 1];
    return { campID: tower, finishLv, list: goals(world, `camp ${tower}`, finishLv), redflags: campReds(world) };
  },
  GC_CAMPTOWER_KUITAN_QUERY(world) {
    const { peeks, refreshes } = progressOf(world);
    const prices = { price: refreshes ? PEEK_PRICE : 0, curRefreshCnt: Math.max(0, refreshes - 1), maxRefreshCnt: 5 };
    return {
      curKTCnt: peeks,
      maxKTCnt: MOST_PEEKS,
      ...prices,
      rewards: PEEKED,
      hero: world.heroes[(refreshes * 3 + peeks) % 12],
    };
  },

  GC_MAGICSEA_QUERY(world, { panelParam }) {
    const progress = progressOf(world);
    const heaven = Math.min(Number(panelParam) || present(progress), present(progress));
    progress.seenHeaven = heaven;
    const cleared = progress.heavens[heaven - 1];
    const list = starNames.map((name, index) => ({
      lv: index + 1,
      name: heaven % 2 ? name : `${name}宫`,
      stars: starsAt(index, cleared),
      isOpen: index <= cleared ? 1 : 0,
      x: 30 + 190 * index,
      y: index % 2 ? 260 : 20,
      width: 40,
      height: 90,
    }));
    return {
      info: {
        chapterID: heaven,
        name: heavenNames[heaven - 1],
        list,
        redflags: waits(world, 'daily stars'),
        starRewards: starChests(world, heaven),
        nowStarSum: starsIn(cleared),
        nowData: starLevel(Math.min(cleared + 1, 10), cleared),
        maxChapterID: present(progress),
      },
    };
  },
  GC_MAGICSEA_TG_QUERY(world, { lv }) {
    const { seenHeaven, heavens } = progressOf(world);
    return { info: starLevel(Number(lv) || 1, heavens[seenHeaven - 1]) };
  },
  GC_MAGICSEA_LIST(world) {
    const progress = progressOf(world);
    const chapters = heavenNames.map((name, index) => {
      const chests = starChests(world, index + 1);
      return {
        chapterID: index + 1,
        name,
        maxCnt: 30,
        nowCnt: starsIn(progress.heavens[index] ?? 0),
        isRed: chests.some(({ state }) => state === 1) ? 1 : 0,
        isAllGet: chests.every(({ state }) => state === 2) ? 1 : 0,
        icon: index,
      };
    });
    return { chapterID: present(progress), chapters };
  },
  GC_MAGICSEA_STARREWARD_QUERY(world, { chapterID }) {
    const heaven = Number(chapterID) || 1;
    const nowStar = starsIn(progressOf(world).heavens[heaven - 1] ?? 0);
    return { chapterID: heaven, rewards: starChests(world, heaven), nowStar };
  },
  GC_MAGICSEA_DAYREWARD_LIST(world) {
    const nowStar = progressOf(world).heavens.reduce((sum, cleared) => sum + starsIn(cleared), 0);
    const tier = (needStar: number) => [
      { id: 101, cnt: 1000 * needStar },
      { id: 122, cnt: needStar },
    ];
    const needs = [10, 20, 30, 60, 90, 120];
    const now = needs.filter((need) => need <= nowStar).at(-1) ?? 0;
    const state = gift(world, 'daily stars', now > 0, tier(now)).state === CLAIMED ? 3 : 1;
    return { list: needs.map((needStar, id) => ({ id, needStar, nowStar, state, items: tier(needStar) })) };
  },
  GC_MAGICSEA_STARADD_QUERY(world) {
    const list = progressOf(world).heavens.map((cleared, index) => ({
      chapterID: index + 1,
      name: heavenNames[index],
      maxCnt: 30,
      nowCnt: starsIn(cleared),
      list: starNames.flatMap((_, level) => {
        return level < cleared && starsAt(level, cleared) === TWO_STARS
          ? [{ lv: level + 1, maxCnt: 3, nowCnt: 2 }]
          : [];
      }),
    }));
    return { list };
  },
} satisfies Details;

const STAR_MAP = 2;
const MAZE = 5;
const CHAPTERS = 7;
const TOWER = 33;
const FURNACES = 35;
const ICY_PATH = 52;
const CITIES = 53;
const XUMI = 69;
const CAMP_TOWERS = 64;

/** A fight was won: the player comes to the next stage. `params` is what he has asked for it with. */
export function winStage(world: World, combatType: number, params: string) {
  const progress = progressOf(world);
  const [first, second] = params.split('|').map(Number);
  if (combatType === TOWER) progress.tower++;
  if (combatType === MAZE) passPlace(world, first);
  if (combatType === ICY_PATH) passIce(world, first);
  if (combatType === FURNACES) winMine(world, first, second);
  if (combatType === CITIES) takeCity(world, second);
  if (combatType === XUMI) beatTeam(world, params);
  if (combatType === CHAPTERS) {
    progress.lastChapter = first;
    progress.chapters[first - 1] = Math.min(6, progress.chapters[first - 1] + 1);
  }
  if (combatType > CAMP_TOWERS && combatType <= CAMP_TOWERS + 4) progress.campTowers[combatType - CAMP_TOWERS - 1]++;
  if (combatType !== STAR_MAP || second !== progress.heavens[first - 1] + 1) return;
  progress.heavens[first - 1]++;
  if (second === 10 && first === present(progress) && first < 9) progress.heavens.push(0);
}
