import { frame } from '../frame';
import { Rect } from '../geometry';
import { ScrollArea } from './ScrollArea';
import { reachOf, spanOf } from './span';

/** A window onto free children: put them into `content`. The range follows them, whatever they do. */
export class ScrollPanel extends ScrollArea {
  /** Hides the children that lie wholly outside the window and shows the others, in every frame. For long content. */
  culling = false;
  private unfollow: (() => void) | undefined;

  protected override get contentLength() {
    const { children } = this.content;
    // Those hidden by the culling still take up their room.
    return reachOf(this.culling ? children : children.filter((child) => child.visible), this.axis);
  }

  protected override get window() {
    return new Rect(0, 0, this.width, this.height);
  }

  protected override onSized() {
    this.content.setSize(this.width, this.height);
    super.onSized();
  }

  protected override onEnter() {
    this.unfollow = frame.on('update', () => this.follow());
  }

  protected override onLeave() {
    this.unfollow?.();
    super.onLeave();
  }

  private get axis() {
    return this.horizontal ? 'x' : 'y';
  }

  private follow() {
    this.refit();
    if (this.culling) this.cull();
  }

  private cull() {
    const from = this.scrollValue;
    const to = from + this.viewLength;
    for (const child of this.content.children) {
      const span = spanOf(child, this.axis);
      child.visible = span.to > from && span.from < to;
    }
  }
}
