import { addEff } from '../../../core/actor/effects';
import { Cast } from '../../../core/games/Cast';
import type { Press } from '../../../engine/input';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import { timers } from '../../../engine/timers';
import { Fruit } from './Fruit';
import type { Flying, FruitRun, Fruit as WholeFruit } from './FruitRun';

const CUT = 602111;
const POINTS = { font: 'MyFont', fontSize: 44, stroke: 4, strokeColor: '#2b2118' };
const [GAIN, LOSS] = ['#4fba84', '#cd4841'];

/** Where fruits fly, and a blade meets them. */
export class FruitField extends Node {
  private readonly layer = this.addChild(new Node());
  private readonly cast = new Cast<Flying, Fruit>({
    enter: ({ icon }) => this.layer.addChild(Fruit.take(icon)),
    follow: (fruit, flying) => fruit.follow(flying),
    leave: (fruit) => fruit.release(),
  });

  constructor() {
    super();
    this.layer.mouseEnabled = false;
    this.on('move', (press: Press) => {
      const { x, y } = press.at(this);
      this.emit('blade', x, y);
    });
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
