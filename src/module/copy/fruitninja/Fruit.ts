import { Image } from '../../../engine/Image';
import { pool } from '../../../engine/pool';
import type { Flying } from './FruitRun';

const SIZE = 220;

/** A fruit in the air, whole or halved. */
export class Fruit extends Image {
  static take(icon: number) {
    const fruit = pool.take('Fruit', () => new Fruit());
    fruit.skin = `res/image/com/copy/fruitninja/icon/${icon}.png`;
    return fruit.setSize(SIZE, SIZE).setAnchor(0.5, 0.5);
  }

  follow({ x, y, rotation }: Flying) {
    this.setPos(x, y);
    this.rotation = rotation;
  }

  release() {
    this.rotation = 0;
    pool.put('Fruit', this);
  }
}
