import { setBarWidth } from '../../../core/display/bar';
import { Image, Node } from '../../../engine/ui';

const TROUGH = 'client/com/common/cm_progressbg.png';
const FILL = 'client/com/common/cm_progress.png';

/** Where it fills to. */
export type RailWay = 'right' | 'down' | 'up';

/** A bar of any length in its trough, as long as the node is wide or, for those that stand, high. */
export class Rail extends Node {
  private readonly trough = this.addChild(new Image(TROUGH));
  private readonly fill = this.addChild(new Image(FILL));
  private way: RailWay = 'right';

  constructor() {
    super();
    this.mouseEnabled = false;
    this.trough.sizeGrid = '0,7,0,7';
    this.fill.sizeGrid = '0,7,0,7';
    this.on('resize', this.lay, this);
  }

  get length() {
    return this.way === 'right' ? this.width : this.height;
  }

  /** So many pixels of it are full. */
  show(length: number, way: RailWay = 'right') {
    this.way = way;
    this.fill.visible = length > 0;
    setBarWidth(this.fill, Math.min(length, this.length));
    this.lay();
  }

  /** The pictures are drawn lying. */
  private lay() {
    const { way, width, height, length } = this;
    for (const part of [this.trough, this.fill]) {
      part.setSize(length, way === 'right' ? height : width);
      part.rotation = { right: 0, down: 90, up: -90 }[way];
      part.setPos(way === 'down' ? width : 0, way === 'up' ? height : 0);
    }
  }
}
