import { panels } from '../../core/screen';
import { onFreshLogin } from '../../data/freshLogin';
import { set } from '../../engine/set';
import { MsgSender } from '../../net/MsgSender';
import { GuideStep } from '../../net/wire/records';
import { GuideView } from './GuideView';
import { StepType } from './stepRules';

/** Points at the speed button of the fight. */
const speedOnly = set(new GuideStep(), {
  type: StepType.AREA,
  panelName: 'combat',
  targetPath: 'spButton/btnSpeed',
  args: [0, 0, 80, 80],
});

/** The tutorial. The server sends it step by step, and hears from here when a step is done. */
export class GuideManager {
  /** The present step; null when there is no tutorial. */
  static data: GuideStep | null = null;
  /** What shows the steps, from the first one on. */
  static guide: GuideView | undefined;

  static show(step: GuideStep | null) {
    GuideManager.data = step;
    if (!step) return GuideManager.guide?.close();
    GuideManager.guide ??= new GuideView();
    GuideManager.guide.open(step);
  }

  /** A fight begins. As long as it plays, a tutorial that is shown lets only the speed be changed. */
  static hide() {
    if (GuideManager.data) GuideManager.guide?.open(speedOnly, GuideManager.data);
  }

  /** Whether the tutorial holds the player. */
  static isLock(): boolean {
    return GuideManager.guide?.isOpen ?? false;
  }

  /** Whether the player can press nothing but what the tutorial wants. */
  static holdsPlayer(): boolean {
    return GuideManager.isLock() && GuideManager.guide?.mouseEnabled !== false;
  }

  /** Screens call it at the moments of `GuideEvent`. True if the tutorial has waited for this one. */
  static check(code: number) {
    const { data, guide } = GuideManager;
    if (data?.code !== code) return false;
    // The overlay may have seen for itself that the step is done.
    if (guide?.last?.code !== code) {
      MsgSender.CG_GUIDE_STEP_FINISH(data.id);
      guide?.end(data);
    }
    return true;
  }

  /** Points at the task of the main story. */
  static guideTask() {
    if (panels.TiangongPanel.inStage()) panels.TiangongPanel.guideTask();
  }
}

onFreshLogin(() => GuideManager.show(null));
