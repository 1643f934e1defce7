import { addEff } from '../../../core/actor/effects';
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
  private readonly shown = new Map<Flying, Fruit>();

  constructor() {
    super();
    this.layer.mouseEnabled = false;
    this.on('move', (press: Press) => {
      const { x, y } = press.at(this);
      this.emit('blade', x, y);
    });
  }

  draw({ fruits, halves }: FruitRun) {
    const flying = new Set<Flying>([...fruits, ...halves]);
    for (const [one, fruit] of this.shown) if (!flying.has(one)) this.drop(one, fruit);
    for (const one of flying) {
      let fruit = this.shown.get(one);
      if (!fruit) {
        fruit = this.layer.addChild(Fruit.take(one.icon));
        this.shown.set(one, fruit);
      }
      fruit.follow(one);
    }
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

  clear() {
    for (const [one, fruit] of this.shown) this.drop(one, fruit);
  }

  private drop(one: Flying, fruit: Fruit) {
    this.shown.delete(one);
    fruit.release();
  }
}
