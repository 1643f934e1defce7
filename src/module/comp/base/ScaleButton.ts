import type { Point } from '../../../engine/geometry';
import { Script } from '../../../engine/script';
import { stage } from '../../../engine/stage';
import { type Tween, tween, tweens } from '../../../engine/tweens';
import type { Node } from '../../../engine/ui';

const GROWTH = 0.03;
const PRESS_MS = 80;

/** A mirrored button grows, too. */
const grown = (scale: number) => scale + Math.sign(scale) * GROWTH;

/** What a press changes, in the order in which it is set: a new scale may lay the button out anew. */
const changed = ['scaleX', 'scaleY', 'x', 'y'] as const;
type Pose = Pick<Node, (typeof changed)[number]>;

const poseOf = ({ scaleX, scaleY, x, y }: Node): Pose => ({ scaleX, scaleY, x, y });

/** A button that grows a little about its middle while it is pressed. */
export class ScaleButton extends Script {
  /** Scenes write it; every button grows all the same. */
  play = true;

  private rest: Point = { x: 0, y: 0 };
  private srcScaleX = 1;
  private srcScaleY = 1;
  /** How the press has left the button; unset while it rests. */
  private pressed: Pose | undefined;
  private motion: Tween | undefined;

  /** Also called by owners that have moved the button: this is where it rests from now on. */
  override onEnable() {
    this.undoPress();
    const { x, y, scaleX, scaleY } = this.owner;
    this.rest = { x, y };
    this.srcScaleX = scaleX;
    this.srcScaleY = scaleY;
  }

  override onDisable() {
    stage.offAll(this);
    // At rest it may have been laid out anew, and stays where it is.
    if (this.isAway) this.reset();
  }

  override onMouseDown() {
    // At rest it may have been laid out anew; on its way back from the last press it must not drift.
    if (tweens.has(this.owner)) this.reset();
    else this.onEnable();
    const { owner, rest, srcScaleX, srcScaleY } = this;
    const scaleX = grown(srcScaleX);
    const scaleY = grown(srcScaleY);
    const x = rest.x + (owner.width / 2 - owner.pivotX) * (srcScaleX - scaleX);
    const y = rest.y + (owner.height / 2 - owner.pivotY) * (srcScaleY - scaleY);
    this.move({ scaleX, scaleY, x, y });
    stage.on('capture:up', this.mouseUp, this);
  }

  override onMouseOut() {
    this.mouseUp();
  }

  mouseUp() {
    stage.offAll(this);
    const { owner, rest, srcScaleX, srcScaleY } = this;
    // After a quick tap it has not begun to grow yet.
    if (!this.isAway) return;
    tweens.stop(owner);
    this.move({ scaleX: srcScaleX, scaleY: srcScaleY, ...rest }, () => {
      this.pressed = undefined;
    });
  }

  private move(pose: Pose, done?: () => void) {
    const update = () => {
      this.pressed = poseOf(this.owner);
    };
    update();
    this.motion = tween(this.owner, pose, PRESS_MS, { update, done });
  }

  /** Takes back what the press has changed; what somebody else has set since stays. */
  private undoPress() {
    const { owner, pressed, rest, srcScaleX, srcScaleY } = this;
    if (!pressed) return;
    this.pressed = undefined;
    this.motion?.stop();
    const now = poseOf(owner);
    const before: Pose = { scaleX: srcScaleX, scaleY: srcScaleY, ...rest };
    for (const field of changed) owner[field] = now[field] === pressed[field] ? before[field] : now[field];
  }

  /** Grown, or on its way there or back. */
  private get isAway() {
    return this.owner.scaleX !== this.srcScaleX || tweens.has(this.owner);
  }

  /** Puts the button back at once, or to another resting place. */
  reset(x = 0, y = 0) {
    this.rest = { x: x || this.rest.x, y: y || this.rest.y };
    this.pressed = undefined;
    tweens.stop(this.owner);
    this.owner.setScale(this.srcScaleX, this.srcScaleY).setPos(this.rest.x, this.rest.y);
  }

  setOriginX() {
    this.rest.x = this.owner.x;
    this.reset();
  }
}
