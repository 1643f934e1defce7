import { httpGet } from '../../core/http';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import type { HtmlText, ScrollPanel } from '../../engine/ui';

/** Fetches a text of the operator's. The player is told when it can't be had. */
export async function fetchText(address: string) {
  const text = await httpGet(address);
  if (text === undefined) FloatTip.add('加载失败，请检查网络');
  return text;
}

/** Shows markup from its beginning in an area that scrolls. */
export function showText(txt: HtmlText, area: ScrollPanel, markup: string) {
  set(txt.style, { fontSize: 22, color: '#53514b', leading: 8 });
  txt.html = markup;
  area.scrollValue = 0;
}
