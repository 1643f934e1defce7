import { setBarWidth } from '../../../core/display/bar';
import { getLang } from '../../../core/screen';
import { font, numberToChinese } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import type { HtmlText, Image, Label } from '../../../engine/ui';

interface VipBar {
  hint: HtmlText;
  count: Label;
  bar: Image;
  /** How long the bar gets on the way to a level. */
  width: number;
  /** How long it is at the last one; no longer unless set. */
  full?: number;
}

/** How far the player is on the way to the next VIP level. */
export function drawVipBar({ hint, count, bar, width, full = width }: VipBar) {
  const { vipLv, vip } = RoleData;
  const { maxLv, curExp, nextExp } = vip;
  // Until the server has told there is nothing to be said.
  const isKnown = maxLv > 0;
  const isLast = isKnown && vipLv >= maxLv;
  const next = font(getLang('【仙班{1}级】', [numberToChinese(vipLv + 1)]), '#e0a84c');
  hint.html = isLast || !isKnown ? '' : getLang('再获得{1}仙班经验<br/>可晋升到：{2}', [nextExp - curExp, next]);
  count.text = isLast ? '已满级' : isKnown ? `${curExp}/${nextExp}` : '';
  setBarWidth(bar, isLast ? full : Math.min(width, (width * curExp) / (nextExp || Number.POSITIVE_INFINITY)));
}
