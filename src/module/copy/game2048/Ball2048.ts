import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import { SixRuyiGrid } from './SixRuyiGrid';

const SIZE = 140;

/** A ball with its level. */
export class Ball2048 extends Node {
  private readonly image = this.addChild(new Image());
  private readonly label = this.addChild(new Label());

  constructor(level = 0) {
    super();
    this.setSize(SIZE, SIZE);
    this.image.setSize(SIZE, SIZE);
    const look = {
      width: SIZE,
      height: SIZE,
      align: 'center',
      valign: 'middle',
      font: 'MyFont',
      fontSize: 52,
    } as const;
    set(this.label, look, { color: '#fff6dc', stroke: 4, strokeColor: '#3a2a1c' });
    this.level = level;
  }

  set level(level: number) {
    const conf = SixRuyiGrid.lv2conf.get(level);
    this.image.skin = `res/image/com/copy/2048/${conf?.icon ?? 1}.png`;
    this.label.text = conf?.lv ?? 0;
  }
}
