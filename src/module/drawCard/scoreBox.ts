import { setBarHeight } from '../../core/display/bar';
import { tweenChain, tweens } from '../../engine/tweens';
import type { Image, Label, Node } from '../../engine/ui';
import type { DrawCardInfo } from '../../net/wire/records';

const BAR_HEIGHT = 143;

interface ScoreBox {
  boxScore: Node;
  txtScore: Label;
  imgScore: Image;
  redScore: Node;
  /** The sign that there are points enough. */
  boxFull: Node;
}

/** Shows the points that draws bring. Without a goal there is nothing to see. */
export function showScore(ui: ScoreBox, { jifen, maxJifen }: DrawCardInfo) {
  const isFull = maxJifen > 0 && jifen >= maxJifen;
  ui.boxScore.visible = maxJifen > 0;
  ui.txtScore.text = `${jifen}/${maxJifen}`;
  ui.redScore.visible = isFull;
  ui.boxFull.visible = isFull;
  setBarHeight(ui.imgScore, BAR_HEIGHT * Math.min(jifen / Math.max(maxJifen, 1), 1));
}

/** Lets a sign call the player now and then, until its tweens are stopped. */
export function shakeOnAndOff(sign: Node, delay = 1000) {
  tweens.stop(sign);
  sign.rotation = 0;
  const turn = (rotation: number) => ({ to: { rotation }, ms: 100 });
  const again = () => shakeOnAndOff(sign, 5000);
  tweenChain(sign, [{ ...turn(10), delay }, turn(-10), { ...turn(0), done: again }]);
}
