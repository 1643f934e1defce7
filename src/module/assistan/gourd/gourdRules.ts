import { getLang } from '../../../core/screen';
import type { AttrPair, BaoyuDetail, BaoyuInfo } from '../../../net/wire/records';

/** What can be done with a gourd, by the server's code. Every other code is a raise in quality. */
const [LEVEL_UP, ACTIVATE] = [0, 1];

/** By kind, and within a kind in their order. */
export const sortGourds = (gourds: readonly BaoyuInfo[]) =>
  [...gourds].sort((a, b) => a.type - b.type || a.baoYuID - b.baoYuID);

/** How far a gourd is. Without a colour of its own the text has that of its place. */
export function statusLine({ needOpenDay, lv, lvMax }: BaoyuInfo, openDay: number) {
  if (needOpenDay > openDay) return { text: getLang('开服第{1}天解锁', [needOpenDay]), look: 'locked' } as const;
  const text = lv > 0 ? getLang('{1}级', [lv]) : getLang('未激活');
  return { text, look: lv < lvMax ? 'plain' : 'full' } as const;
}

/** An action with a button, or a line that tells why there is none. */
type Step = { label: string; hasToggle: boolean; tip?: never } | { tip: string; size: number };

/** What the player can do next with a gourd. */
export function nextStep(detail: BaoyuDetail): Step {
  const { status, lvLimit, lv, lvMax, lvNext, upMore } = detail;
  if (status === ACTIVATE) return { label: '激活', hasToggle: false };
  if (lvLimit > 0) return { tip: getLang('同类葫芦提升至{1}级后才可升级', [lvLimit]), size: 24 };
  if (lv >= lvMax) return { tip: '满级', size: 30 };
  if (status !== LEVEL_UP) return { label: '点化', hasToggle: false };
  const steps = lvNext - lv;
  return { label: upMore === 1 && steps > 1 ? getLang('连升{1}级', [steps]) : '升级', hasToggle: true };
}

/** Several levels at once only where there are levels to raise. */
export const raisesMany = ({ status, upMore }: BaoyuDetail) => Number(status === LEVEL_UP && upMore === 1);

/** What the quality brings: attributes, or a skill in words. What comes next stands in where there is nothing yet. */
export function qualityOf(detail: BaoyuDetail): readonly AttrPair[] | string {
  const { qualityAttrs, qualityAttrsNext, qualitySkillTip, qualitySkillTipNext } = detail;
  const attrs = [qualityAttrs, qualityAttrsNext].find(({ length }) => length > 0);
  return attrs ?? (qualitySkillTip || qualitySkillTipNext);
}
