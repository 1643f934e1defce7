import { onDrag } from '../../engine/drag';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Node } from '../../engine/ui';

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
    onDrag(this, { move: ({ stageX, stageY }) => this.moveTo(stageX - width / 2, stageY - height / 2) });
    stage.on('screen', () => this.moveTo(this.x, this.y));
  }

  /** It stays where it can be reached, also when a phone is folded. */
  private moveTo(x: number, y: number) {
    const within = (place: number, room: number) => Math.max(0, Math.min(place, room));
    this.setPos(within(x, stage.width - this.width), within(y, stage.height - this.height));
  }
}
