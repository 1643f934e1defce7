import { ResCache } from '../../../core/ResCache';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { SixRuyiGrid } from './SixRuyiGrid';

/** The room of a ball, and what it leaves free around it. */
const SIZE = 140;
const GAP = 6;

const urlBall = (icon: number) => `res/image/com/copy/2048/${icon}.png`;

/** A ball with its level. */
export class Ball2048 extends Node {
  /** Has those loaded that a merge can bring. */
  static fetch() {
    for (const { icon } of SixRuyiGrid.lv2conf.values()) ResCache.checkRes(urlBall(icon));
  }

  private readonly image = this.addChild(new Image());
  private readonly label = this.addChild(new Label());

  constructor(level = 0) {
    super();
    this.setSize(SIZE, SIZE);
    this.image.setSize(SIZE - 2 * GAP, SIZE - 2 * GAP).setPos(GAP, GAP);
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
    this.image.skin = urlBall(conf?.icon ?? 1);
    this.label.text = conf?.lv ?? 0;
  }
}
