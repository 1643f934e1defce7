import type { Given } from '../../../protocol/codec';
import type { BattleInfo } from '../../../src/net/wire/records';
import { skillConfig, skillID } from './fightLooks';
import { idleSeconds } from './gathering';
import { CLAIMED, gift } from './gifts';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

interface Chapter {
  name: string;
  /** Its map and its turning ground. */
  look: number;
  stages: readonly (readonly [name: string, x: number, y: number, icon: number])[];
  monsters: readonly number[];
}

const chapters: readonly Chapter[] = [
  {
    name: '云栈洞',
    look: 1,
    stages: [
      ['山门', 140, 910, 2],
      ['竹径', 270, 900, 1],
      ['石桥', 180, 790, 1],
      ['洞口', 330, 700, 2],
      ['云栈洞', 470, 610, 3],
    ],
    monsters: [2002, 2001, 2004],
  },
  {
    name: '黄风岭',
    look: 2,
    stages: [
      ['风口', 570, 910, 2],
      ['沙丘', 420, 880, 1],
      ['枯林', 540, 780, 1],
      ['岭上', 360, 710, 2],
      ['黄风洞', 220, 620, 3],
    ],
    monsters: [9002, 2004, 9001],
  },
];
const STAGES = 5;
const SHORTEST_WAIT = 600;

interface Journey {
  /** Stages passed, through all chapters. */
  passed: number;
  chapter: number;
  /** Of the chapter tasks. */
  taskChapter: number;
}

export const journeyOf = perWorld((): Journey => ({ passed: 3, chapter: 1, taskChapter: 1 }));

const rewardFor = (cnt: number) => [102, 101, 202].map((id) => ({ id, cnt }));

/** The chapter is passed, and there is another one. */
export const canGoOn = (world: World) => {
  const { passed, chapter } = journeyOf(world);
  return passed >= chapter * STAGES && chapter < chapters.length;
};

export function enterNextChapter(world: World) {
  if (canGoOn(world)) journeyOf(world).chapter++;
}

/** A fight of the campaign was won. */
export function passStage(world: World) {
  const journey = journeyOf(world);
  journey.passed = Math.min(journey.passed + 1, journey.chapter * STAGES);
}

/** What leads on from the end of a fight. */
const NEXT_STAGE = 1;
const NEXT_CHAPTER = 2;
const NOTHING = 3;

/** The stage that was fought last, and what comes after it. */
export function stageFought(world: World, isWon: boolean) {
  const { passed, chapter } = journeyOf(world);
  const stage = isWon ? passed - 1 : passed;
  const more = passed < chapter * STAGES ? NEXT_STAGE : NOTHING;
  return {
    title: chapters[Math.floor(stage / STAGES)].stages[stage % STAGES][0],
    next: canGoOn(world) ? NEXT_CHAPTER : more,
  };
}

function campaign(world: World): Given<BattleInfo> {
  const { passed, chapter } = journeyOf(world);
  const { name, look, stages } = chapters[chapter - 1];
  const goals = rewards(world);
  const isPassed = passed >= chapter * STAGES;
  const next = goals.find(({ status }) => status !== CLAIMED);
  const needJuLingTs = passed % STAGES === 4 && idleSeconds(world) < SHORTEST_WAIT ? SHORTEST_WAIT : 0;
  return {
    ...{ nowChapterID: chapter, nowFinishID: passed, mapName: name, bg: look },
    ...{ back: 604000 + look, front: 604010 + look, music: 2 + look },
    ...{ time: idleSeconds(world), maxTime: 12 * 3600, isJungLingDot: idleSeconds(world) > 3600 ? 1 : 0 },
    posList: stages.map(([stage, posX, posY, icon], index) => ({
      battleID: (chapter - 1) * STAGES + index + 1,
      ...{ name: stage, posX, posY, icon },
    })),
    canNextChapter: isPassed ? (chapter < chapters.length ? 1 : 2) : 0,
    canBattle: needJuLingTs ? 0 : 1,
    needLv: 88,
    canGetTongguan: next ? Math.max(0, next.id - passed) : -1,
    ...{ isBarOpen: 1, qingBaoMax: 6000, qingBaoNow: 2450, needJuLingTs },
  };
}

const rewards = (world: World) =>
  [3, 5, 8, 10].map((id) => {
    const { items, state } = gift(world, `journey ${id}`, id <= journeyOf(world).passed, rewardFor(50 * id));
    return { id, status: state, desc: `通关${id}关`, items };
  });

const todo = ['通关云栈洞口', '将任意英雄提升五级', '收取挂机收益', '强化任意装备五次'];

function tasks(world: World) {
  const { taskChapter, passed } = journeyOf(world);
  return todo.map((content, index) => {
    const nowValue = index === 0 ? Math.min(passed, 4) : index === 3 ? 2 : 5;
    const maxValue = index === 0 ? 4 : 5;
    const goal = { content, nowValue, maxValue, panelID: index === 0 ? 1036 : 1110, panelParam: '' };
    const name = `story ${taskChapter} ${index + 1}`;
    return { index: index + 1, ...goal, ...gift(world, name, nowValue >= maxValue, rewardFor(20)) };
  });
}

const bonuses = (chapter: number) => [101, 102, 103, 104].map((key) => ({ key, value: 120 * chapter + key }));
const names = ['云栈洞', '黄风岭', '流沙河', '五庄观', '白虎岭', '平顶山'];

export const bonusOf = (chapterID: number) => ({
  chapterID,
  name: names[chapterID - 1],
  attrs: bonuses(chapterID),
});

/** So many claimed tasks open the next chapter. */
const ENOUGH_TASKS = 2;

const claimedTasks = (world: World) =>
  Math.min(tasks(world).filter(({ state }) => state === CLAIMED).length, ENOUGH_TASKS);

/** Nothing leads on from the last chapter. */
const neededTasks = (world: World) => (journeyOf(world).taskChapter < names.length ? ENOUGH_TASKS : 0);

export const chapterRewards = () => {
  const [item1, item2] = rewardFor(300);
  return { item1, item2, kingType: 1 };
};

export function nextTasks(world: World) {
  const journey = journeyOf(world);
  if (claimedTasks(world) < ENOUGH_TASKS || journey.taskChapter >= names.length) return false;
  journey.taskChapter++;
  return true;
}

export const mainTask = (world: World) => {
  const list = tasks(world);
  const { content, nowValue, maxValue } = list.find(({ state }) => state !== 2) ?? list[0];
  const isRed = list.some(({ state }) => state === 1) ? 1 : 0;
  const { taskChapter } = journeyOf(world);
  return { mainType: 1, title: names[taskChapter - 1], content, nowValue, maxValue, isRed, chapterID: taskChapter };
};

export const journeyDetails = {
  GC_BATTLE_QUERY: (world: World, { panelParam }: Asked) => ({
    info: campaign(world),
    isUpdate: Number(panelParam) || 0,
  }),
  GC_BATTLE_HANG_FIGHT(world: World) {
    const { body, tuTengBody } = world.me;
    const figure = { width: 60, height: 110, tuTengBody: 0 };
    const blows = [skillConfig(skillID('slash')), skillConfig(skillID('flurry'))];
    const skills = blows.map((skill) => ({ ...skill, delayTime: 260, hardTime: 340 }));
    const { monsters } = chapters[journeyOf(world).chapter - 1];
    return {
      attackerList: [{ ...figure, body, tuTengBody, skills }],
      monsterList: monsters.map((monster) => ({ ...figure, body: monster, skills: [] })),
    };
  },
  GC_BATTLE_CHAPTER_QUERY(world: World) {
    const { chapter } = journeyOf(world);
    const goes = canGoOn(world);
    const shown = goes ? chapter + 1 : chapter;
    return { chapter: { chapterID: shown, name: chapters[shown - 1].name, canGo: goes ? 1 : 0 } };
  },
  GC_BATTLE_TONGGUAN_QUERY: (world: World) => ({ list: rewards(world) }),
  GC_TASK_DETAIL(world: World) {
    const { taskChapter } = journeyOf(world);
    return {
      detail: {
        ...{ chapterID: taskChapter, taskList: tasks(world), nowValue: claimedTasks(world) },
        ...{
          maxValue: neededTasks(world),
          attrs: bonuses(taskChapter),
          ...chapterRewards(),
          isLock2: 1,
          kingRed: 0,
        },
      },
    };
  },
  GC_TASK_ATTR_QUERY: (world: World) => ({
    list: names.map((_, index) => bonusOf(index + 1)),
    chapterID: journeyOf(world).taskChapter,
  }),
  GC_TASK_UPDATE: (world: World) => ({ task: mainTask(world) }),
};
