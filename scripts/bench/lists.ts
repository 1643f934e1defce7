import { List } from '../../src/engine/controls/List';
import { frame } from '../../src/engine/frame';
import { Node } from '../../src/engine/node';
import { Label } from '../../src/engine/text/Label';

/** In pixels a frame: the pace of a hard throw. */
const SPEED = 40;

class Row extends Node {
  private readonly rank = this.addChild(new Label());
  private readonly power = this.addChild(new Label()).setPos(400, 20);

  constructor() {
    super();
    this.setSize(720, 90).graphics.rect(0, 0, 720, 86, '#3b4a45');
    this.rank.setPos(20, 20);
  }

  show(index: number) {
    this.rank.text = `第${index + 1}名`;
    this.power.text = `战力 ${(2000 - index) * 7919}`;
  }
}

/** A list that scrolls up and down without end. The returned function ends it. */
export function benchList(parent: Node, rows: number) {
  const list = parent.addChild(new List().setSize(720, 1280));
  list.template = () => new Row();
  list.renderHandler = (row: Row, index) => row.show(index);
  list.array = Array.from({ length: rows });
  let speed = SPEED;
  const stop = frame.on('update', () => {
    const before = list.scrollValue;
    list.scrollValue += speed;
    if (list.scrollValue === before) speed = -speed;
  });
  return () => {
    stop();
    list.destroy();
  };
}
