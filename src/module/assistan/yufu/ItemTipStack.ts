import { Global } from '../../../core/Global';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import type { ItemData } from '../../../net/wire/records';
import { BroadcastItem } from './BroadcastItem';

const STEP = BroadcastItem.HEIGHT - 5;
const CHECK_FRAMES = 8;

/** What moves each line at the moment; its fading goes on beside it. */
const moves = new WeakMap<BroadcastItem, ReturnType<typeof tween>>();

/** Lines about what the player gains, one above the other, the newest at the bottom. Each fades by itself. */
export class ItemTipStack {
  static readonly ALPHA_WAIT_TIME = 800;
  /** The lines that show, oldest first. */
  static readonly lines: BroadcastItem[] = [];

  static show(content: ItemData | string, html = '', wait = ItemTipStack.ALPHA_WAIT_TIME) {
    const { lines } = ItemTipStack;
    const start = Global.STAGE_HEIGHT / 2 - BroadcastItem.HEIGHT;
    const line = BroadcastItem.getInstance().setPos((Global.STAGE_WIDTH - BroadcastItem.WIDTH) / 2, start);
    line.wait = wait;
    line.show(content, html);
    Global.topLayer.addChild(line);
    if (!lines.length) timers.everyFrames(CHECK_FRAMES, ItemTipStack, ItemTipStack.check);
    lines.push(line);
    lines.forEach((shown, place) => {
      const y = start - (lines.length - place) * STEP;
      moves.get(shown)?.stop();
      moves.set(shown, tween(shown, { y }, 250));
    });
  }

  static showItem(items: readonly ItemData[]) {
    for (const item of items) ItemTipStack.show(item);
  }

  private static check() {
    for (const line of [...ItemTipStack.lines].reverse()) {
      if (line.isFading || frame.now - line.bornAt < line.wait) continue;
      line.isFading = true;
      tween(line, { alpha: 0.2 }, 500, { done: () => ItemTipStack.remove(line) });
    }
  }

  private static remove(line: BroadcastItem) {
    const { lines } = ItemTipStack;
    lines.splice(lines.indexOf(line), 1);
    line.dispose();
    if (!lines.length) timers.clearAll(ItemTipStack);
  }
}
