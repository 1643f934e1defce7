import { Rect } from '../../../engine/geometry';
import { pool } from '../../../engine/pool';
import { set } from '../../../engine/set';
import { tween, tweens } from '../../../engine/tweens';
import { Image, Node } from '../../../engine/ui';
import type { FanpaiGameInfo } from '../../../net/wire/records';

const SIZE = 140;
const TURN_MS = 500;
const AWAY_MS = 1500;
/** Where the picture lies within its window. */
const [UP, DOWN] = [0, SIZE];
/** How much of a whirlpool is seen behind its picture. */
const DIM = 0.35;

/** A whirlpool, and what it hides. */
export class FanpaiBubble extends Node {
  private readonly whirl = this.addChild(new Image());
  private readonly window = this.addChild(new Node());
  private readonly item = this.window.addChild(new Image());

  constructor() {
    super();
    this.setSize(SIZE, SIZE);
    this.whirl.setSize(SIZE, SIZE);
    this.item.setSize(SIZE * 0.7, SIZE * 0.7);
    this.item.x = SIZE * 0.15;
  }

  static take({ cardID, bg, x, y, isShow }: FanpaiGameInfo) {
    const bubble = pool.take('FanpaiBubble', () => new FanpaiBubble());
    const { whirl, window, item } = bubble;
    whirl.skin = `res/image/com/copy/fanpai/bg/${bg}.png`;
    item.skin = `res/image/com/copy/fanpai/item/${cardID}.png`;
    set(whirl, { visible: true, alpha: isShow ? DIM : 1 });
    window.clip = new Rect(0, 0, SIZE, SIZE);
    set(item, { y: (isShow ? UP : DOWN) + SIZE * 0.15, alpha: 1 });
    return bubble.setPos(x, y);
  }

  turn(isUp: boolean) {
    tween(this.item, { y: (isUp ? UP : DOWN) + SIZE * 0.15 }, TURN_MS, { replace: true });
    tween(this.whirl, { alpha: isUp ? DIM : 1 }, TURN_MS, { replace: true });
  }

  /** The picture rises and fades, and the whirlpool is gone. */
  floatAway() {
    const { item } = this;
    this.whirl.visible = false;
    this.window.clip = null;
    tween(item, { y: item.y - 20, alpha: 0 }, AWAY_MS, { replace: true });
  }

  release() {
    tweens.stop(this.item);
    tweens.stop(this.whirl);
    this.onClick = undefined;
    pool.put('FanpaiBubble', this);
  }
}
