import { frame } from '../frame';

/** The finger's speed is that of its last moves. */
const SPEED_MS = 100;
const SHORTEST_MS = 16;
/** A finger that has not moved for so many frames rests; counted in frames, since on slow phones these are long. */
const REST_FRAMES = 5;

/** How fast a finger moves. */
export class Pace {
  private moves: { time: number; tick: number; place: number }[] = [];

  start() {
    this.moves = [];
    this.add(0);
  }

  /** `place`: in pixels from where the finger came down. */
  add(place: number) {
    this.moves.push({ time: frame.now, tick: frame.count, place });
  }

  /** In pixels a ms. */
  get speed() {
    const last = this.moves[this.moves.length - 1];
    if (frame.count - last.tick > REST_FRAMES) return 0;
    const since = Math.min(frame.now - SPEED_MS, last.time - 1);
    const from = this.moves.filter((move) => move.time <= since).pop() ?? this.moves[0];
    return (last.place - from.place) / Math.max(frame.now - from.time, SHORTEST_MS);
  }
}
