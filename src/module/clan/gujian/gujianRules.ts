import { getLang } from '../../../core/screen';
import { font } from '../../../core/text';
import type { UnionGujianIconInfo, UnionGujianInfo, UnionGujianLevel } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import type { TabRow } from '../../comp/tabs/TabHost';

/** So many objectives has the book. */
export const PLACES = [0, 1, 2, 3, 4];

const GOOD = '#608b29';
const POOR = '#a44a35';

/** The message counts the states of its tasks otherwise than others do. */
export const stateOf: Record<number, number> = { 1: READY, 2: OPEN, 3: CLAIMED };

/** What stands at the objective's tab: its name, and how far it is. */
export function captionOf({ name, lv }: UnionGujianIconInfo) {
  const level = lv > 0 ? getLang('{1}级', [font(lv, '#dca151')]) : font(getLang('未激活'), '#b46765');
  return `${name}<br/>${level}`;
}

/** What a level asks of the clan, and of the player himself. */
export function conditionOf({ lvCond, nowCnt, needCnt, myNowCnt, myNeedCnt }: UnionGujianLevel) {
  const count = (now: number, need: number) => font(`(${now}/${need})`, now >= need ? GOOD : POOR);
  const whole = needCnt ? count(nowCnt, needCnt) : '';
  const own = myNowCnt >= myNeedCnt ? '你已完成了该目标{1}' : '你还未完成该目标{1}';
  return lvCond + whole + (myNeedCnt ? `<br/>${getLang(own, [count(myNowCnt, myNeedCnt)])}` : '');
}

export function headingsOf({ lv }: UnionGujianInfo, level: UnionGujianLevel) {
  const isReached = lv >= level.lv;
  const effect = isReached ? font(getLang('（已生效）'), GOOD) : font(getLang('（未激活）'), POOR);
  return { condition: isReached ? '升级条件' : '激活条件', effect: getLang('功效') + effect };
}

/** The objectives as the tabs of a dialog. */
export function goalTabs(goals: () => readonly UnionGujianIconInfo[], hasReds = false): TabRow[] {
  return PLACES.map((place) => ({
    label: () => goals()[place]?.name ?? '',
    isShown: () => goals()[place] !== undefined,
    red: () => hasReds && Boolean(goals()[place]?.red),
  }));
}
