import { frame } from '../frame';
import { ScrollArea } from './ScrollArea';

/** Lists on the stage that have changed since they were last drawn. */
const changed = new Set<ListArea>();

frame.on('settle', () => {
  for (const list of changed) list.settle(true);
});

/**
 * An area whose cells are drawn once for all that is set: before the next frame, or as soon as somebody asks for them.
 * Only those in view exist.
 */
export abstract class ListArea extends ScrollArea {
  /** Something has changed since it was last drawn. */
  protected isDue = false;

  /** Draws what has changed. Runs by itself before every frame, and then leaves new cells to the next if time is short. */
  abstract settle(mayWait?: boolean): void;

  protected markDue() {
    this.isDue = true;
    if (this.onStage) changed.add(this);
  }

  /** Nothing waits for the next frame. */
  protected settled() {
    changed.delete(this);
  }

  protected override onMoved() {
    this.markDue();
  }

  protected override onEnter() {
    if (this.isDue) changed.add(this);
  }

  protected override onLeave() {
    super.onLeave();
    changed.delete(this);
  }

  protected override onDestroy() {
    super.onDestroy();
    changed.delete(this);
  }
}
