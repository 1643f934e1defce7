import { host } from '../engine/host';
import { getLang } from './LangManager';
import { FloatTip } from './ui/FloatTip';

/** Puts a text on the player's clipboard and says how that went. */
export function copy(text: string) {
  FloatTip.add(getLang(host.copy(text) ? '复制成功' : '复制失败'));
}
