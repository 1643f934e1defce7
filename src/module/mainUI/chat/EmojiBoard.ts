import { LangManager } from '../../../core/screen';
import { addZero } from '../../../core/text';
import { Image, Node } from '../../../engine/ui';

const COUNT = 68;
const SIZE = 46;
const STEP = 55;
const COLUMNS = 10;

/** The faces that can be put into a text. */
export class EmojiBoard extends Node {
  constructor(choose: (token: string) => void) {
    super();
    this.setSize(COLUMNS * STEP, Math.ceil(COUNT / COLUMNS) * STEP);
    for (let index = 0; index < COUNT; index++) {
      const code = addZero(index);
      const face = this.addChild(new Image(LangManager.getUIPath(`emoji/${code}.png`))).setSize(SIZE, SIZE);
      face.setPos((index % COLUMNS) * STEP + 5, Math.floor(index / COLUMNS) * STEP);
      face.onClick = () => choose(`#${code}#`);
    }
  }
}
