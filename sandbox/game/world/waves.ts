import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { QingshiBuffer, QingshiInfo } from '../../../src/net/wire/records';
import type { Fight } from './fightMessages';
import { at } from './names';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

export const WAVES = 12;
const LEVELS = 30;
/** Waves that bring a reward. */
const STAGES = [4, 8, 12];

interface Run {
  /** The level that the player is at. */
  level: number;
  /** Waves beaten in it; a run goes on from there. */
  best: number;
  /** Buffs won in this run, and how many of each. */
  buffs: Map<number, number>;
  claimed: Set<string>;
  /** Who fights in it. */
  lineUp: Partial<Fight>;
}

export const runOf = perWorld(
  (): Run => ({
    level: 3,
    best: 9,
    buffs: new Map([[2, 1]]),
    claimed: new Set(['1 4', '1 8', '1 12', '2 4', '2 8']),
    lineUp: {},
  }),
);

/** Name, description, picture, quality and whom it is for: a camp, a job. */
const buffs: [string, string, number, number, number[]][] = [
  ['烈火燎原', '攻击提升<font color="#f6d44c">12%</font>', 1011, 4, []],
  ['固若金汤', '防御提升<font color="#f6d44c">15%</font>', 1021, 3, []],
  ['万妖同心', '妖族英雄造成的伤害提升<font color="#f6d44c">20%</font>', 1031, 5, [1, 5]],
  ['仙风道骨', '仙家英雄每五秒回复<font color="#f6d44c">3%</font>气血', 1041, 5, [1, 4]],
  ['一击必杀', '输出英雄暴击率提升<font color="#f6d44c">18%</font>', 1051, 6, [2, 1]],
  ['乘风而行', '攻击速度提升<font color="#f6d44c">10%</font>', 1061, 4, []],
];

function buffInfo({ heroes }: World, index: number, cnt: number): Given<QingshiBuffer> {
  const [name, desc, icon, color, condition] = at(buffs, index);
  const [kind, value] = condition;
  const fits = heroes.slice(0, 5).filter(({ camp, job }) => (kind === 1 ? camp : job) === value);
  const heroUuids = kind ? fits.map(({ heroUuid }) => ({ heroUuid })) : [];
  return { bufferID: (index % buffs.length) + 1, name, desc, icon, color, cnt, condition, heroUuids };
}

/** The map stays with a cleared level until the next one begins. */
function levelOnMap(world: World) {
  const { level, best } = runOf(world);
  return best || level === 1 ? { level, best } : { level: level - 1, best: WAVES };
}

function levelInfo(world: World, id: number): Given<QingshiInfo> {
  const { level, best, claimed } = runOf(world);
  const beaten = id < level ? WAVES : id === level ? best : 0;
  const items = STAGES.map((cnt, index) => ({
    cnt,
    item: { ...world.item([101, 122, 501][index]), cnt: [50_000, 5, 2][index] * id },
    state: claimed.has(`${id} ${cnt}`) ? 2 : beaten >= cnt ? 1 : 0,
  }));
  return { id, items, cnt1: id === level ? WAVES - best : 0, cnt2: Math.max(0, id - level) };
}

const levelIDs = Array.from({ length: LEVELS }, (_, index) => index + 1);

/** The wave that comes is one more than those beaten. */
export function waveStart(world: World): Given<ServerFields['GC_QINGSHI_START']> {
  const { level, best, buffs: won } = runOf(world);
  const next = STAGES.findIndex((cnt) => cnt > best);
  return {
    qingshiCnt: best + 1,
    waveCnt: WAVES,
    info: levelInfo(world, level),
    rewardIndex: next + 1,
    leftWaves: STAGES[next] - best,
    qingshiBuffList: [...won].map(([id, cnt]) => buffInfo(world, id - 1, cnt)),
  };
}

/** What the player can choose from after a wave; after every second one that is nothing. */
export function offersAfter(world: World, wave: number) {
  return wave % 2 ? [0, 1, 2].map((place) => buffInfo(world, wave + place, 1)) : [];
}

export const waveDetails = {
  GC_QINGSHI_QUERY(world) {
    const { level, best } = levelOnMap(world);
    const name = world.me.name;
    return {
      nowID: level,
      monster: runOf(world).level > LEVELS ? null : {},
      boardItems: [{ rank: 1, name: '云中鹤', id: 28, cnt: 7 }],
      myBoardItems: [],
      myRank: { rank: 36, name, id: level, cnt: best },
      maxBoYet: best,
      buffType: 1,
      buffValue: 5,
      desc: '妖族英雄攻击提升<font color="#f6d44c">20%</font>',
      maxnum: 5,
      isFirst: runOf(world).best ? 0 : 1,
    };
  },
  GC_QINGSHI_INFO(world) {
    const { level, best } = levelOnMap(world);
    return { infoID: level, barCnt: best, barMaxCnt: WAVES, rewardItem: levelInfo(world, level) };
  },
  GC_QINGSHI_DOT: (world) => ({
    redDot: Number(levelIDs.some((id) => levelInfo(world, id).items!.some(({ state }) => state === 1))),
  }),
  GC_QINGSHI_REWARD: (world) => ({ shouTongRewardList: levelIDs.map((id) => levelInfo(world, id)) }),
  GC_QINGSHI_REWARD_DAILY: (world) => ({
    dailyList: levelIDs.map((id) => ({
      id,
      items: [101, 202, 122].map((item) => ({ ...world.item(item), cnt: 10 * id })),
      state: id === runOf(world).level - 1 ? 1 : 0,
    })),
  }),
} satisfies { [Name in keyof ServerFields]?: (world: World, asked: Asked) => Given<ServerFields[Name]> };
