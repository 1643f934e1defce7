import type { XmwarJingcaiInfo } from '../../../net/wire/records';

type Answers = Pick<XmwarJingcaiInfo, 'selectIndex' | 'rightIndex'>;

const DEPLOYMENT = 2;

/** Answers are asked for as long as the teams are sent out. */
export const isOpen = ({ selectIndex }: Answers, state: number) => state === DEPLOYMENT && selectIndex === 0;

/** What is said of an answer, and the marks over the clans: the right one is ticked, a wrong one crossed out. */
export function verdictOf({ selectIndex: mine, rightIndex: right }: Answers) {
  const ticked = right || mine;
  const crossed = right && mine && mine !== right ? mine : 0;
  if (!right) return { ticked, crossed, text: '', isRight: false };
  if (!mine) return { ticked, crossed, text: '很遗憾，错过了竞猜时间', isRight: false };
  const isRight = mine === right;
  return { ticked, crossed, text: isRight ? '恭喜你，猜对了！' : '很遗憾，猜错了', isRight };
}
