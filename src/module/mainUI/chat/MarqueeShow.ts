import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { frame } from '../../../engine/frame';
import { GuideManager } from '../../guide/GuideManager';

/** Up to this step of the tutorial nothing rolls over the screen. */
const LAST_QUIET_STEP = 2000;
/** Kinds of scenes that stay free of it, too. */
const QUIET_SCENES = [3, 5, 6];

const isQuiet = () =>
  (GuideManager.data !== null && GuideManager.data.id <= LAST_QUIET_STEP) || QUIET_SCENES.includes(Global.sceneType);

/** The broadcasts that roll over the screen. */
export const MarqueeShow = {
  /** Drops the text where it would disturb, or nobody looks: hours of old ones would roll when he is back. */
  show(text: string) {
    if (frame.visible && !isQuiet()) panels.MarqueeBanner.data = text;
  },

  clear() {
    panels.MarqueeBanner.clear();
  },
};
