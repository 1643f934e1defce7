import { frame } from '../../engine/frame';
import { type Figure, FigureView } from '../comp/role/FigureView';

/** A tap so soon after the last one does nothing. */
const REST_MS = 3000;

/**
 * The figure of a detail panel. What it does `first` it does again when it is tapped:
 *
 *     this.ui.figure.show({ body, first: 'attack' });
 */
export class DetailFigure extends FigureView {
  private greeting: Figure['first'];
  private tappedAt = Number.NEGATIVE_INFINITY;

  constructor() {
    super();
    this.onClick = () => {
      if (this.greeting === undefined || frame.now - this.tappedAt < REST_MS) return;
      this.tappedAt = frame.now;
      this.play(this.greeting);
    };
  }

  override show(figure: Figure | null) {
    this.greeting = figure?.first;
    super.show(figure);
  }
}
