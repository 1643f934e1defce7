import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { BartaskInfo } from '../../../src/net/wire/records';
import { at } from './names';
import type { World } from './World';

export const INTEL = 821;
export const INTEL_NEED = 4;
const INTEL_MAX = 40;
const HOUR = 3600;

interface Bounty {
  taskID: number;
  kind: number;
  heroUuids: string;
  /** When the hero is back, in ms; 0 as long as nobody is out. */
  endAt: number;
}

interface Board {
  tasks: Bounty[];
  lastID: number;
  freeCnt: number;
  isQuick: number;
}

/** Name, grade, duration in seconds, the reward and how many of it. */
const kinds: [string, number, number, number, number][] = [
  ['护送药商过黑松林', 1, HOUR / 2, 101, 20_000],
  ['寻回走失的灵鹿', 2, HOUR, 202, 8000],
  ['清剿山道上的狼妖', 3, 2 * HOUR, 122, 6],
  ['看守月下昙花', 4, 4 * HOUR, 501, 1],
  ['追查失窃的玉如意', 5, 6 * HOUR, 102, 120],
  ['为渡口老翁送信', 1, 60, 203, 12],
  ['潜入幽冥古井', 4, 8 * HOUR, 127, 3],
  ['护法长老渡雷劫', 3, 3 * HOUR, 125, 30],
];

const boards = new WeakMap<World, Board>();

export function boardOf(world: World): Board {
  const known = boards.get(world);
  if (known) return known;
  const board: Board = { tasks: [], lastID: 0, freeCnt: 1, isQuick: 0 };
  boards.set(world, board);
  fillBoard(board, 8);
  const [first, , third] = board.tasks;
  const [one, other] = world.heroes.slice(6);
  Object.assign(first, { heroUuids: one.heroUuid, endAt: Date.now() - 1 });
  Object.assign(third, { heroUuids: other.heroUuid, endAt: Date.now() + 1500_000 });
  return board;
}

/** New tasks take the places of those that nobody has gone out on. */
export function fillBoard(board: Board, count: number) {
  board.tasks = board.tasks.filter(({ endAt }) => endAt);
  while (board.tasks.length < count) {
    const taskID = ++board.lastID;
    board.tasks.push({ taskID, kind: taskID - 1, heroUuids: '', endAt: 0 });
  }
}

export function taskInfo(world: World, { taskID, kind, heroUuids, endAt }: Bounty): Given<BartaskInfo> {
  const [name, star, needTime, id, cnt] = at(kinds, kind);
  const leftTime = endAt ? Math.max(0, Math.ceil((endAt - Date.now()) / 1000) - 1) : needTime;
  return {
    taskID,
    name,
    star,
    needTime,
    leftTime,
    item: { ...world.item(id), cnt },
    zuanshiNeed: 20 * star,
    heroUuids,
  };
}

export const needTimeOf = ({ kind }: Bounty) => at(kinds, kind)[2];
export const gradeOf = ({ kind }: Bounty) => at(kinds, kind)[1];

export const bountyDetails = {
  GC_BARTASK_QUERY(world: World) {
    const board = boardOf(world);
    return {
      leftTime: 5400,
      refreshNeed: 50,
      qingbaoNeed: INTEL_NEED,
      nowQingBao: world.item(INTEL),
      refreshItem: world.item(537),
      qingBaoMax: INTEL_MAX,
      freeCnt: board.freeCnt,
      list: board.tasks.map((task) => taskInfo(world, task)),
      mode: 3,
      isBuyTequan: 0,
      isTiShen: 0,
      desc: '',
      qingBaoLeftTime: (world.item(INTEL)?.cnt ?? 0) > INTEL_MAX ? 3000 : 0,
    };
  },
} satisfies { [Name in keyof ServerFields]?: (world: World) => Given<ServerFields[Name]> };
