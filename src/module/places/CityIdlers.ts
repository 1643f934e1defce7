import { ActionName } from '../../core/actor/ActionName';
import type { SpineActor } from '../../core/actor/SpineActor';
import { timers } from '../../engine/timers';

/** One who never stands still, and one who only acts when it speaks. */
const RESTLESS = '6005';
const SPEAKER = '8006';
/** Those who act begin one after the other. */
const GAP = 200;

const anyOf = <Item>(list: readonly Item[]) => list[Math.floor(Math.random() * list.length)];

/** So many entries by chance, none of them twice. */
function draw<Item>(list: readonly Item[], count: number) {
  const left = list.slice();
  return Array.from({ length: Math.min(count, left.length) }, () => {
    const at = Math.floor(Math.random() * left.length);
    return left.splice(at, 1)[0];
  });
}

/** The people who stay where they are. Every few seconds some of them do something. */
export class CityIdlers {
  private nextAct = 0;

  constructor(private readonly figures: readonly SpineActor[]) {}

  /** Once a frame. */
  update(now: number) {
    if (now <= this.nextAct) return;
    this.nextAct = now + anyOf([3000, 4000, 5000]);
    this.choose().forEach((figure, turn) => {
      timers.once(turn * GAP, figure, act);
    });
  }

  private choose() {
    const drawn = draw(this.figures, anyOf([3, 4]));
    const restless = this.figures.find(({ name }) => name === RESTLESS);
    if (restless && !drawn.includes(restless)) drawn.push(restless);
    return drawn.filter(({ name }) => name !== SPEAKER);
  }
}

function act(this: SpineActor) {
  this.play(Math.random() < 0.8 ? ActionName.SHOW : ActionName.SHOW1, false);
}
