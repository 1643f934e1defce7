import { widget } from '../../../core/screen';
import { stage } from '../../../engine/stage';
import { timers } from '../../../engine/timers';
import { Image } from '../../../engine/ui';

const CENTRE = 115;
/** How far the knob goes from the middle. */
const REACH = 55;
/** A finger further away has left the stick. */
const FARTHEST = 350;

/** A stick under the thumb, to walk with. It shows while it is pressed. */
export class Joystick extends widget({
  scene: 'ui/panel/joystick/Joystick.scene',
  controls: { spBall: Image },
}) {
  /** Gets the direction in every frame, in radians from the right on clockwise. */
  onJoystick: ((angle: number) => void) | undefined;

  /** Lets go of the stick. */
  end() {
    timers.clearAll(this);
    stage.offAll(this);
    this.alpha = 0;
  }

  protected override init() {
    this.alpha = 0;
    this.on('down', this.begin, this);
  }

  protected override onLeave() {
    this.end();
  }

  private begin() {
    this.alpha = 1;
    timers.everyFrames(1, this, this.follow);
    stage.on('capture:up', this.end, this);
  }

  private follow() {
    const finger = this.fromStage(stage.input.pointer);
    const [x, y] = [finger.x - CENTRE, finger.y - CENTRE];
    const distance = Math.hypot(x, y);
    // In the very middle there is no direction.
    if (!distance || distance > FARTHEST) return;
    const reach = Math.min(distance, REACH) / distance;
    this.ui.spBall.setPos(CENTRE + x * reach, CENTRE + y * reach);
    this.onJoystick?.(Math.atan2(y, x));
  }
}
