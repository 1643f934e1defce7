import { onDrag } from '../../engine/drag';
import { frame } from '../../engine/frame';
import type { Press } from '../../engine/input';
import { Node } from '../../engine/node';
import { stage } from '../../engine/stage';

/** A longer press, in ms, is no tap: the finger was about to move the button. */
const LONGEST_TAP = 500;

/** A button over all screens that the player can push aside. */
export class DragButton extends Node {
  private pressedAt = 0;

  constructor(width: number, height: number, onTap: () => void) {
    super();
    this.setSize(width, height);
    this.on('down', () => {
      this.pressedAt = frame.now;
    });
    this.on('click', () => frame.now - this.pressedAt < LONGEST_TAP && onTap());
    onDrag(this, { move: (press) => this.follow(press) });
  }

  /** It stays where it can be reached. */
  private follow({ stageX, stageY }: Press) {
    const { width, height } = this;
    const within = (place: number, room: number) => Math.max(0, Math.min(place, room));
    this.setPos(within(stageX - width / 2, stage.width - width), within(stageY - height / 2, stage.height - height));
  }
}
