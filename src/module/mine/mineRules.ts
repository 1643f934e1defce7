import { getLang, hold, isWaiting, panels } from '../../core/screen';
import { font } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { timers } from '../../engine/timers';
import type { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { MineInfo, RobInfo } from '../../net/wire/records';

/** What a list of players is for. */
export const ListType = { REFINERS: 1, TO_ROB: 2, TO_CHALLENGE: 3 } as const;

type Places = Pick<MineInfo, 'maxNum' | 'nowNum'>;

const isFree = ({ maxNum, nowNum }: Places) => !maxNum || nowNum < maxNum;

/** "3/10", or that there is no end to the places. */
export function placesText({ maxNum, nowNum }: Places, [free, full, endless]: readonly string[]) {
  if (!maxNum) return font(getLang('无限'), endless);
  const text = `${nowNum}/${maxNum}`;
  const color = nowNum < maxNum ? free : full;
  return color ? font(text, color) : text;
}

/** The furnace that suits the player best: the last one that he can enter and win. Whoever refines needs none. */
export function recommended(list: readonly MineInfo[], level: number, power: number) {
  if (list.some(({ ownerInfo }) => ownerInfo)) return undefined;
  return list.filter((mine) => isFree(mine) && mine.openLv <= level && mine.zhandouli <= power).at(-1);
}

/** When something began that has gone on for so many seconds. */
export const beganAt = (seconds: number) => Date.now() - seconds * 1000;

/** Tells every second how long something has gone on, in seconds, until it has lasted `most`. */
export function countUp(owner: object, since: number, most: number, show: (seconds: number) => void) {
  const tick = () => {
    const seconds = Math.floor((Date.now() - since) / 1000);
    if (seconds >= most) timers.clear(owner, 'countUp');
    show(Math.min(seconds, most));
  };
  timers.loop(1000, owner, tick, { key: 'countUp' });
  tick();
}

/** Another robbery, for jade. */
export function buyRob({ leftRobBuyCnt, robBuyPrice }: RobInfo, button: Node) {
  if (!leftRobBuyCnt) return FloatTip.add('购买次数不足');
  if (isWaiting(button)) return;
  panels.Alert.open(2, getLang('是否花费{1}仙玉购买1夺取次数', [robBuyPrice]), () => {
    MsgSender.CG_MINE_ROBCNCT_BUY();
    hold(button, 'GC_MINE_ROBCNCT_BUY');
  });
}
