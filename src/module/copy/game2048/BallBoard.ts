import { addEff } from '../../../core/actor/effects';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { tween, tweenChain, tweens } from '../../../engine/tweens';
import { Label, Node } from '../../../engine/ui';
import { Ball2048 } from './Ball2048';
import { type Cell, type Merge, type Rise, SixRuyiGrid } from './SixRuyiGrid';
import { MOVE_MS } from './SixRuyiShot';

const ROOM = { width: 152, height: 130 };
const LEFT = 10;
const MERGE = 602091;
/** How far the effect of a merge is turned. */
const turns = { up: 90, right: 180, down: 270, left: 0 };
const GAIN = { fontSize: 34, font: 'MyFont', color: '#ffe9a8', stroke: 3, strokeColor: '#3a2a1c' };

const placeOf = ({ row, col }: Cell) => ({ x: LEFT + col * ROOM.width, y: row * ROOM.height });
const keyOf = ({ row, col }: Cell) => row * SixRuyiGrid.MAX_COL + col;

/** The balls of the board, and how they fly, merge and rise. */
export class BallBoard extends Node {
  private readonly balls = new Map<number, Ball2048>();
  private flying: Ball2048 | undefined;

  constructor() {
    super();
    this.on('click', (press: Press) => {
      const col = Math.floor((press.at(this).x - LEFT / 2) / ROOM.width);
      if (col >= 0 && col < SixRuyiGrid.MAX_COL) this.emit('column', col);
    });
  }

  show(balls: SixRuyiGrid['balls']) {
    this.flying?.destroy();
    this.flying = undefined;
    for (const ball of this.balls.values()) ball.destroy();
    this.balls.clear();
    for (const ball of balls) this.balls.set(keyOf(ball), this.add(ball, ball.level));
  }

  /** A ball is shot up to a cell. */
  fly(to: Cell, level: number) {
    this.flying = this.add({ row: SixRuyiGrid.SPARE_ROW, col: to.col }, level);
    tween(this.flying, placeOf(to), MOVE_MS);
  }

  land(cell: Cell, level: number) {
    const ball = this.flying ?? this.add(cell, level);
    this.flying = undefined;
    tweens.stop(ball);
    set(ball, placeOf(cell));
    this.balls.set(keyOf(cell), ball);
  }

  merge({ to, from, level, points, sides }: Merge) {
    for (const cell of from) {
      this.balls.get(keyOf(cell))?.destroy();
      this.balls.delete(keyOf(cell));
    }
    const ball = this.balls.get(keyOf(to));
    if (!ball) return;
    ball.level = level;
    const { x, y } = placeOf(to);
    const [middleX, middleY] = [x + ball.width / 2, y + ball.height / 2];
    for (const side of sides) addEff(this, MERGE, middleX, middleY).rotation = turns[side];
    this.showGain(points, middleX, middleY);
  }

  rise(moves: readonly Rise[]) {
    for (const { from, to } of moves) {
      const ball = this.balls.get(keyOf(from));
      if (!ball) continue;
      this.balls.delete(keyOf(from));
      this.balls.set(keyOf(to), ball);
      tween(ball, placeOf(to), MOVE_MS, { replace: true });
    }
  }

  private add(cell: Cell, level: number) {
    return set(this.addChild(new Ball2048(level)), placeOf(cell));
  }

  private showGain(points: number, x: number, y: number) {
    const gain = this.addChild(new Label()).setAnchor(0.5, 0.5).setPos(x, y).setScale(0.8);
    set(gain, GAIN, { text: `+${points}`, alpha: 0.8 });
    const done = () => gain.destroy();
    tweenChain(gain, [
      { to: { alpha: 1, scaleX: 1, scaleY: 1, y: y - 40 }, ms: 250 },
      { to: {}, ms: 100, done },
    ]);
  }
}
