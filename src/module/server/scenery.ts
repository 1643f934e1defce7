import { addEffLoop } from '../../core/actor/effects';
import { Global } from '../../core/Global';
import { Rect } from '../../engine/geometry';
import { loader } from '../../engine/loader';
import { tween, tweenChain, tweenFrom, tweens } from '../../engine/tweens';
import type { Image, Node } from '../../engine/ui';

/** The bodies that make up the moving background. */
const SCENERY = [509012, 509014, 509015, 509016];

const operatorsPicture = () =>
  Global.GLOBAL_LOGIN_BG ? `res/image/com/logo/bg${Global.GLOBAL_LOGIN_BG}.jpg` : undefined;

/** It is large: asked for together with the scene, it is there when that stands. */
export function fetchScenery() {
  const picture = operatorsPicture();
  if (picture) loader.load(picture, () => {});
}

/**
 * Shows the operator's own picture behind the login, or else the moving background; true for the latter. That is large:
 * it comes once what the player needs to enter is there, and only for who stays that long.
 */
export function showScenery(backdrop: Image, logo: Image, essentials: Promise<unknown>, isLeaving: () => boolean) {
  for (const child of backdrop.children.slice()) if (child !== logo) child.destroy();
  const picture = operatorsPicture();
  if (picture) {
    backdrop.skin = picture;
    return false;
  }
  const move = () => {
    if (backdrop.destroyed || !backdrop.onStage || isLeaving() || backdrop.children.length > 1) return;
    for (const body of SCENERY) addEffLoop(backdrop, body, 360, 1680).show(true);
    backdrop.addChild(logo);
  };
  essentials.then(move, move);
  backdrop.y = -80;
  return true;
}

interface Controls {
  imgBg: Node;
  boxEnter: Node;
  boxServer: Node;
  boxAgree: Node;
  boxSide: Node;
  txtTips: Node;
}

/** The background is uncovered from the right; then the controls come. */
export function slideIn({ imgBg, boxEnter, boxServer, boxAgree, boxSide, txtTips }: Controls) {
  const window = new Rect(imgBg.width, 0, imgBg.width, imgBg.height);
  imgBg.clip = window;
  tween(window, { x: 0 }, 700);
  const controls = [boxEnter, boxServer, boxAgree, boxSide, txtTips];
  for (const control of controls) tweens.finish(control);
  tweenFrom(boxEnter, { alpha: 0, x: boxEnter.x + 70 }, 400, { delay: 350 });
  tweenFrom(boxServer, { alpha: 0, y: boxServer.y + 40 }, 400, { delay: 500 });
  tweenFrom(boxAgree, { alpha: 0, y: boxAgree.y + 40 }, 400, { delay: 500 });
  tweenFrom(boxSide, { alpha: 0, x: boxSide.x - 80 }, 400, { delay: 500 });
  tweenFrom(txtTips, { alpha: 0 }, 400, { delay: 500 });
}

export function dropLogo(logo: Image) {
  logo.y = -logo.height;
  const steps = [
    { to: { y: 285 }, ms: 500, ease: 'backInOut' },
    { to: { y: 320 }, ms: 200 },
  ] as const;
  tweenChain(logo, steps, { replace: true });
}
