import { PanelId } from '../../core/tables/PanelId';
import type { DailyTask, DailyTaskInfo } from '../../net/wire/records';
import { claimableFirst, OPEN, READY } from '../comp/feature/claims';

interface TaskLook {
  /** The tab that shows them. */
  panelID: number;
  name: string;
  done: string;
  row: string;
  /** Closed and open. */
  chest: readonly [string, string];
}

const DAY = 1;

/** By type: those of the day and of the week. */
const taskLooks: Record<number, TaskLook> = {
  [DAY]: {
    panelID: PanelId.PANEL_ID_2106,
    name: '日常',
    done: '日常任务已完成',
    row: 'client/com/dailyTask/frame_ri.png',
    chest: ['client/com/dailyTask/img_baoxiang_ri.png', 'client/com/dailyTask/img_baoxiang_ri_kai.png'],
  },
  2: {
    panelID: PanelId.PANEL_ID_2107,
    name: '周常',
    done: '周常任务已完成',
    row: 'client/com/dailyTask/frame_zhou.png',
    chest: ['client/com/dailyTask/img_baoxiang_zhou.png', 'client/com/dailyTask/img_baoxiang_zhou_kai.png'],
  },
};

/** A type that the client doesn't know yet looks like those of the day. */
export const taskLook = (type: number) => taskLooks[type] ?? taskLooks[DAY];

/** The last chest is the big one. */
const BIG = 4;
const bigChest = ['client/com/dailyTask/img_baoxiang_da.png', 'client/com/dailyTask/img_baoxiang_da_kai.png'];

export const chestPicture = (type: number) => (isOpen: boolean, index: number) =>
  (index === BIG ? bigChest : taskLook(type).chest)[Number(isOpen)];

const stateOf = ({ status }: DailyTaskInfo) => ({ state: status });

export const tasksInOrder = (tasks: readonly DailyTaskInfo[]) =>
  [...tasks].sort((one, other) => claimableFirst(stateOf(one), stateOf(other)) || one.taskID - other.taskID);

/** Chests that the liveness has reached can be opened from now on. */
export function unlock(chests: readonly DailyTask[], liveness: number) {
  for (const chest of chests) if (chest.status === OPEN && chest.liveness <= liveness) chest.status = READY;
}
