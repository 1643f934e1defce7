import { widget } from '../../../core/screen';
import { tweenChain, tweens } from '../../../engine/tweens';
import { Image, Node } from '../../../engine/ui';
import type { LiujinDrawSlot } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { cardMark } from './totemRules';

const HALF_TURN_MS = 100;

/** A card of the summon board, anchored at its middle. It lies face down until the server tells what is on it. */
export class TotemCard extends widget({
  scene: 'client/totemDraw/TotemCard.scene',
  controls: { boxFace: Node, grid: Grid, imgMark: Image },
}) {
  private slot: LiujinDrawSlot | undefined;

  get isFaceDown() {
    return !this.slot?.item;
  }

  show(slot: LiujinDrawSlot | undefined) {
    this.slot = slot;
    this.redraw();
  }

  /** Turns, and shows from the middle on what is on it. */
  turn(slot: LiujinDrawSlot, done: () => void) {
    this.rest();
    this.slot = slot;
    tweenChain(this, [
      { to: { scaleX: 0 }, ms: HALF_TURN_MS, done: () => this.redraw() },
      { to: { scaleX: 1 }, ms: HALF_TURN_MS, done },
    ]);
  }

  /** Turns no further. */
  rest() {
    tweens.stop(this);
    this.scaleX = 1;
  }

  protected override init() {
    this.ui.grid.showTip = false;
  }

  protected override draw() {
    const { slot, ui } = this;
    ui.boxFace.visible = !this.isFaceDown;
    ui.grid.data = slot?.item ?? null;
    ui.imgMark.skin = slot?.item ? cardMark(slot.isBig) : '';
  }
}
