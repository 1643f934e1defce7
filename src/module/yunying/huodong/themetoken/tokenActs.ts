import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';

/** The pass of an event, and the one of the war for the cities. */
export const [ACT_TYPE1, ACT_TYPE2] = [1, 2];
export type Act = typeof ACT_TYPE1 | typeof ACT_TYPE2;

/** What the server is asked for, and how the pass is told of. */
export interface TokenAct {
  ask: (tabType: number) => void;
  claim: () => void;
  claimTask: (tabType: number, id: number) => void;
  /** What answers a claimed task. */
  taskAnswer: keyof Messages;
  askPoints: () => void;
  buyPoints: (count: number, tabType: number) => void;
  /** What the page that unlocks it is asked for with. */
  unlockType: number;
  tabs: (ad: number) => readonly string[];
  title: (ad: number) => string;
  unlock: string;
  paid: string;
  /** Over what unlocking brings at once, and what it will bring. */
  now: string;
  later: string;
  /** The row of a task, by its tab. */
  taskGround: (tabType: number) => string;
  taskBack: (tabType: number) => number;
}

const FOLDER = 'ui/com/huodong/themetoken/';
/** The art number of the greater of the two passes that events have. */
const GREATER = 1;
/** Its tasks may be told before its track, which says what it is called. */
export const UNNAMED = -1;
const DAILY = 2;

export const tokenActs: Record<number, TokenAct> = {
  [ACT_TYPE1]: {
    ask: (tabType) => MsgSender.CG_THEMETOKEN_QUERY(tabType),
    claim: () => MsgSender.CG_THEMETOKEN_REWARD_GET(),
    claimTask: (tabType, id) => MsgSender.CG_THEMETOKEN_TASK_GET(tabType, id),
    taskAnswer: 'GC_THEMETOKEN_TASK_GET',
    askPoints: () => MsgSender.CG_THEMETOKEN_BUY_PROCESS_QUERY(),
    buyPoints: (count, tabType) => MsgSender.CG_THEMETOKEN_BUY_PROCESS_DO(count, tabType),
    unlockType: 4,
    tabs: (ad) => [ad === UNNAMED ? '' : ad === GREATER ? '大罗仙令' : '太乙仙令', '日任务', '周任务'],
    title: (ad) =>
      ad === UNNAMED ? '' : `ui/cn/text/${ad === GREATER ? 'dlxl_font_daluoxianling' : 'tyxll_font_taiyixianling'}.png`,
    ...{ unlock: '解锁仙令', paid: '仙令奖励', now: '解锁仙令即可获得', later: '解锁仙令后，累计积分共获得' },
    taskGround: (tabType) => `${FOLDER}${tabType === DAILY ? 'tyxl' : 'qxhc'}_frame_dik.png`,
    taskBack: (tabType) => tabType,
  },
  [ACT_TYPE2]: {
    ask: (tabType) => MsgSender.CG_GCLD_FLAG_QUERY(tabType),
    claim: () => MsgSender.CG_GCLD_FLAG_REWARD_GET(),
    claimTask: (tabType, id) => MsgSender.CG_GCLD_FLAG_TASK_GET(tabType, id),
    taskAnswer: 'GC_GCLD_FLAG_TASK_GET',
    askPoints: () => MsgSender.CG_GCLD_FLAG_BUY_PROCESS_QUERY(),
    buyPoints: (count) => MsgSender.CG_GCLD_FLAG_BUY_PROCESS_DO(count),
    unlockType: 5,
    tabs: () => ['涿鹿战令', '每日任务', '五日任务', '终极任务'],
    title: () => 'ui/cn/text/font_zhuoluzhanling.png',
    ...{ unlock: '解锁战令', paid: '战令奖励', now: '解锁战令即可获得', later: '解锁战令后，累计点数共获得' },
    taskGround: () => `${FOLDER}qxhc_frame_dik.png`,
    taskBack: () => 4,
  },
};
