import { timers } from '../../engine/timers';
import { Image, Node } from '../../engine/ui';

const PICTURE = 'res/map/bg/123/500504.jpg';
const WIDTH = 376;
/** In pixels a frame. */
const SPEED = 0.2;

/** The clouds behind the open side of the tower, which pass by without an end as long as they can be seen. */
export class TowerStrip extends Node {
  private readonly first = this.addChild(new Image(PICTURE));
  private readonly second = this.addChild(new Image(PICTURE));

  constructor() {
    super();
    this.setSize(600, 1117).setPos(61, 0);
    this.second.x = WIDTH;
    this.second.addChild(new Image(PICTURE)).x = WIDTH;
  }

  protected override onEnter() {
    timers.everyFrames(1, this, this.roll);
  }

  protected override onLeave() {
    timers.clear(this, this.roll);
  }

  private roll() {
    this.first.x = this.first.x < -WIDTH ? 0 : this.first.x - SPEED;
    this.second.x = this.second.x < 0 ? WIDTH : this.second.x - SPEED;
  }
}
