import { hasPanel, panels } from '../../core/panel';
import { onFreshLogin } from '../../data/freshLogin';
import { MsgSender } from '../../net/MsgSender';
import type { GuideStep } from '../../net/wire/records';

/** A step that points at the speed button of the fight. */
const SPEED_ONLY = { type: 96, panelName: 'combat', targetPath: 'spButton/btnSpeed', args: [0, 0, 80, 80], sound: 0 };

/** What points at things and keeps the player from all others. */
const overlay = () => (hasPanel('GuideView') ? panels.GuideView : undefined);

/** The tutorial. The server sends it step by step, and hears from here when a step is done. */
export class GuideManager {
  /** The present step; null when there is no tutorial. */
  static data: GuideStep | null = null;

  static show(step: GuideStep | null) {
    if (step) overlay()?.open(step);
    else overlay()?.close();
    GuideManager.data = step;
  }

  /** A fight begins. As long as it plays, a tutorial that is shown lets only the speed be changed. */
  static hide() {
    if (GuideManager.data && GuideManager.isLock()) overlay()?.open({ ...GuideManager.data, ...SPEED_ONLY });
  }

  /** Whether the tutorial holds the player. */
  static isLock(): boolean {
    return overlay()?.isOpen ?? false;
  }

  /** Screens call it at the moments of `GuideEvent`. True if the tutorial has waited for this one. */
  static check(code: number) {
    const { data } = GuideManager;
    if (data?.code !== code) return false;
    // The overlay may have seen for itself that the step is done.
    if (overlay()?.last?.code !== code) {
      MsgSender.CG_GUIDE_STEP_FINISH(data.id);
      overlay()?.block();
    }
    return true;
  }
}

onFreshLogin(() => GuideManager.show(null));
