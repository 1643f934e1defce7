import { getLang } from '../../../core/screen';
import { BR, font } from '../../../core/text';
import type { UnionWarTargetInfo, UnionWarTargetRole } from '../../../net/wire/records';

/** How far the war is. */
export const [QUALIFYING, WAITING, PREPARING, FIGHTING, OVER] = [1, 2, 3, 4, 5];

/** How the own clan stands in it. */
const [MATCHED, UNQUALIFIED, BYE] = [1, 2, 4];

export interface WarState {
  state: number;
  subState: number;
  /** Active members, and how many it takes. */
  members: number;
  needed: number;
}

export interface WarView {
  /** What is to be said, as markup, and below it what there is to do. */
  text?: string;
  note?: string;
  /** Both clans, and after the war who has won. */
  hasClans?: boolean;
  hasMatches?: boolean;
  canFight?: boolean;
}

const good = (text: string) => font(getLang(text), '#508769', 22);
const poor = (text: string) => font(getLang(text), '#9b4e41', 22);

const requirement = () =>
  [
    font(getLang('门派争锋周二、四、六开启'), '#53514b', 24),
    '',
    getLang('门派活跃成员达到数量，<br/>可获得参赛资格'),
  ].join(BR);

function outside(subState: number): WarView {
  const line = (first: string, second: string) => ({
    text: `${getLang(first)}${BR}${font(getLang(second), '#de6464', 22)}`,
  });
  if (subState === UNQUALIFIED) return line('很遗憾本轮门派争锋', '未获得资格');
  return subState === BYE ? line('本轮门派争锋未匹配到其他门派', '轮空') : {};
}

/** What the war's page shows. */
export function viewOf({ state, subState, members, needed }: WarState): WarView {
  if (state === QUALIFYING) {
    const progress = members >= needed ? good('（已获得）') : poor(`（${members}/${needed}）`);
    return { text: requirement() + progress };
  }
  if (state === FIGHTING) {
    if (subState !== BYE) return { hasClans: true, hasMatches: true, canFight: true };
    return { text: getLang('本轮门派争锋未匹配到其他门派{1}', [font(getLang('轮空'), '#9b4e41')]) };
  }
  // Nobody is matched yet.
  if (state === WAITING) return { text: requirement() + good('（已获得）'), ...outside(subState) };
  if (subState !== MATCHED) return outside(subState);
  const [first, second] =
    state === OVER
      ? ['本轮门派争锋已结束', '参与活动的门派成员别忘了领取战果宝箱']
      : ['门派战斗准备中', '请在12:00-21:00准时参加'];
  const note = `${getLang(first)}${BR}${good(second)}`;
  return { note, hasClans: true, hasMatches: state === PREPARING };
}

export const byPower = (members: readonly UnionWarTargetRole[]) =>
  [...members].sort((one, other) => other.roleBase.zhandouli - one.roleBase.zhandouli);

/** The strongest of those whom the player can beat and who still have points; -1 for nobody. */
export const recommended = (members: readonly UnionWarTargetRole[], power: number, attempts: number) =>
  attempts > 0 ? members.findIndex(({ roleBase, star }) => roleBase.zhandouli < power && star > 0) : -1;

export const scoreOf = ({ list }: UnionWarTargetInfo) => list.reduce((sum, { star }) => sum + star, 0);

/** What a line of the player's fights says, by its kind; what it was worth, and whether it was won. */
export const fightLines: Record<number, { text: string; takes?: boolean; brings?: boolean; hasWon: boolean }> = {
  1: { text: '挑战成功：{1}挑战敌对门派成员', takes: true, brings: true, hasWon: true },
  2: { text: '挑战成功：{1}挑战废墟', brings: true, hasWon: true },
  3: { text: '防守成功：{1}防御住敌方人员进攻', hasWon: true },
  4: { text: '防守失败：{1}防守敌方进攻人员失败', takes: true, hasWon: false },
};
export const lostLine = { text: '挑战失败：{1}挑战敌对门派失败', hasWon: false };
