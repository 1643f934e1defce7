import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import type { Point } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { tweenChain, tweens } from '../../../engine/tweens';
import type { Label, Node } from '../../../engine/ui';

/** Where the plate and the number of a level come to rest. */
const PLATE = { x: 376, y: 755 };
const NUMBER = { x: 363, y: 743 };

/** Announces a new level before its first fight. */
export class LevelIntro {
  static readonly MS = 900;

  constructor(
    private readonly plate: Node,
    private readonly number: Label,
  ) {}

  show(level: number) {
    this.number.text = getLang('第{1}关', [level]);
    comeIn(this.plate, { x: -600, y: 955 }, PLATE);
    comeIn(this.number, { x: Global.STAGE_WIDTH + 50, y: 643 }, NUMBER);
  }

  stop() {
    for (const part of [this.plate, this.number]) {
      tweens.stop(part);
      part.visible = false;
    }
  }
}

/** Flies in, waits, and grows out of sight. */
function comeIn(node: Node, from: Point, to: Point) {
  set(node, { ...from, scaleX: 1, scaleY: 1, alpha: 1, visible: true });
  tweenChain(
    node,
    [
      { to, ms: 300 },
      { to: { scaleX: 10, scaleY: 10, alpha: 0 }, ms: 300, delay: 400 },
    ],
    { replace: true },
  );
}
