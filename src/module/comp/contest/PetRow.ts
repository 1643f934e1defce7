import { Node } from '../../../engine/ui';
import type { PetIcon } from '../../../net/wire/records';
import { CPetHead } from '../../combat/CPetHead';

const PLACES = 4;
const SIZE = 80;
const SCALE = 0.58;
const STEP = SIZE * SCALE + 4;
const NOBODY = { petIcon: 0 };

/** The four places of a line-up for guardian pets. Without any pet there is nothing to see. */
export class PetRow extends Node {
  private readonly heads = Array.from({ length: PLACES }, (_, index) =>
    this.addChild(new CPetHead())
      .setSize(SIZE, SIZE)
      .setScale(SCALE)
      .setPos(index * STEP, 0),
  );

  constructor() {
    super();
    this.setSize(PLACES * STEP - 4, SIZE * SCALE);
  }

  show(pets: readonly PetIcon[]) {
    this.visible = pets.length > 0;
    for (const [index, head] of this.heads.entries()) head.setData(pets[index] ?? NOBODY);
  }
}
