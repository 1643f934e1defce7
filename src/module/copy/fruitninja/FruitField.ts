import { addEff } from '../../../core/actor/effects';
import { Cast } from '../../../core/games/Cast';
import type { Point } from '../../../engine/geometry';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Label, Node } from '../../../engine/ui';
import { Fruit } from './Fruit';
import type { Flying, FruitRun, Fruit as WholeFruit } from './FruitRun';

const CUT = 602111;
const POINTS = { font: 'MyFont', fontSize: 44, stroke: 4, strokeColor: '#2b2118' };
const [GAIN, LOSS] = ['#4fba84', '#cd4841'];

/** No fruit is so small that it slips through between two places of a blade, however quick that is. */
const STRIDE = 40;

/** Where fruits fly, and a blade meets them. */
export class FruitField extends Node {
  private readonly layer = this.addChild(new Node());
  /** Where the blade was seen last. */
  private blade: Point | undefined;
  private readonly cast = new Cast<Flying, Fruit>({
    enter: ({ icon }) => this.layer.addChild(Fruit.take(icon)),
    follow: (fruit, flying) => fruit.follow(flying),
    leave: (fruit) => fruit.release(),
  });

  constructor() {
    super();
    this.layer.mouseEnabled = false;
    this.on('down', (press: Press) => {
      this.blade = press.at(this);
    });
    this.on('out', () => {
      this.blade = undefined;
    });
    this.on('move', (press: Press) => this.cutTo(press.at(this)));
  }

  /** Tells the places along the way that the blade has come. */
  private cutTo(to: Point) {
    const from = this.blade ?? to;
    const strides = Math.max(1, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STRIDE));
    this.blade = to;
    for (let stride = 1; stride <= strides; stride++) {
      const share = stride / strides;
      this.emit('blade', from.x + share * (to.x - from.x), from.y + share * (to.y - from.y));
    }
  }

  draw({ fruits, halves }: FruitRun) {
    this.cast.show([...halves, ...fruits]);
  }

  clear() {
    this.cast.show([]);
  }

  showCut({ x, y, kind }: WholeFruit, points: number) {
    addEff(this, CUT, x, y);
    const label = set(this.addChild(new Label()), POINTS, {
      text: points > 0 ? `+${points}` : String(points),
      color: points > 0 ? GAIN : LOSS,
    });
    const room = this.width - label.width;
    label.setPos(Math.max(0, Math.min(x - kind.radius / 2, room)), y - kind.radius);
    timers.once(500, label, () => label.destroy());
  }
}
