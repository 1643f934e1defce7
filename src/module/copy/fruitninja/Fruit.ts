import { ResCache } from '../../../core/ResCache';
import { pool } from '../../../engine/pool';
import { Image } from '../../../engine/ui';
import type { FruitNinjaGameInfo } from '../../../net/wire/records';
import type { Flying } from './FruitRun';

const SIZE = 220;

const urlFruit = (icon: number) => `res/image/com/copy/fruitninja/icon/${icon}.png`;

/** A fruit in the air, whole or halved. */
export class Fruit extends Image {
  /** Has them loaded before they fly: a half that comes late is never seen. */
  static fetch(kinds: readonly FruitNinjaGameInfo[]) {
    for (const { icon, icon1, icon2 } of kinds) for (const id of [icon, icon1, icon2]) ResCache.checkRes(urlFruit(id));
  }

  static take(icon: number) {
    const fruit = pool.take('Fruit', () => new Fruit());
    fruit.skin = urlFruit(icon);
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
