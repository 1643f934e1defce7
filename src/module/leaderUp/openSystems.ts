import { getLang } from '../../core/screen';
import type { LeaderUpInfo } from '../../net/wire/records';

/** When a system opens: the first condition on a line of its own, the next one in place of the description. */
export function openingOf({ openLv, openDay, chapterID, desc }: LeaderUpInfo) {
  const [condition = '', second] = [
    ...(openLv > 0 ? [getLang('{1}级开启', [openLv])] : []),
    ...(openDay > 1 ? [getLang('开服第{1}天', [openDay])] : []),
    ...(chapterID > 0 ? [getLang('通关第{1}章', [chapterID])] : []),
  ];
  return { condition, desc: second ? `(${second})` : desc };
}
