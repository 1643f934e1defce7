import { host } from '../engine/host';
import { getLang } from './LangManager';
import { FloatTip } from './ui/FloatTip';

/** Set where a channel's runtime has a clipboard of its own, which also says how that went. */
export const clipboard: { copy?: (text: string) => void } = {};

/** Puts a text on the player's clipboard and says how that went. */
export function copy(text: string) {
  if (clipboard.copy) return clipboard.copy(text);
  FloatTip.add(getLang(host.copy(text) ? '复制成功' : '复制失败'));
}
