import { pool } from '../../../engine/pool';
import { tween } from '../../../engine/tweens';
import { Image, Node } from '../../../engine/ui';
import type { MarbleUnitInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { isMonster } from './field';

const POOL = 'Marble';
const BAR = { width: 107, height: 14 };
const SEPARATOR = 'ui/com/copy/marble/frame_fashecishuline.png';
/** In narrower pieces nobody could tell one from the next. */
const NARROWEST = 5;

const urlMarble = (icon: number) => `res/image/com/copy/marble/icon/${icon}.png`;

/** The health of a monster, a piece of the bar for each blow that it can take, if these aren't too many. */
class HealthBar extends Node {
  private readonly separators: Image[] = [];

  constructor() {
    super();
    this.setSize(BAR.width, BAR.height).setPos(-BAR.width / 2, 0);
  }

  show(hp: number, most: number) {
    const { width, height } = BAR;
    this.graphics
      .clear()
      .rect(-2, -2, width + 4, height + 4, '#2b2118')
      .rect(0, 0, (width * hp) / (most || 1), height, '#cf5a48');
    const count = most * NARROWEST <= width ? Math.max(0, most - 1) : 0;
    for (let index = 0; index < count; index++)
      this.separatorAt(index).setPos((width * (index + 1)) / most, 0).visible = true;
    for (const spare of this.separators.slice(count)) spare.visible = false;
  }

  private separatorAt(index: number) {
    this.separators[index] ??= this.addChild(new Image(SEPARATOR)).setSize(2, BAR.height);
    return this.separators[index];
  }
}

/** One of those on the field, or the ball that is shot at them. */
export class Marble extends Node {
  private readonly disc = this.addChild(new Node());
  private readonly image = this.addChild(new Image()).setAnchor(0.5, 0.5);
  private readonly figure = this.addChild(new FigureView());
  private readonly bar = this.addChild(new HealthBar());
  private data: MarbleUnitInfo | undefined;

  static take(unit: MarbleUnitInfo) {
    const marble = pool.take(POOL, () => new Marble());
    marble.show(unit);
    return marble;
  }

  get getData() {
    return this.data;
  }

  /** How far it reaches, shown to whoever aims at it. */
  set isAimedAt(value: boolean) {
    this.disc.visible = value;
  }

  drawHealth() {
    const { data, bar } = this;
    bar.visible = data !== undefined && isMonster(data);
    if (data && bar.visible) bar.show(data.curHp, data.maxHp);
  }

  /** Rises and fades. */
  fade() {
    tween(this, { y: this.y - 20, alpha: 0 }, 800, { done: () => this.release() });
  }

  release() {
    this.figure.show(null);
    pool.put(POOL, this);
  }

  private show(unit: MarbleUnitInfo) {
    const { x, y, icon, body, bodyHeight, bodyRadius, bodyPy, scale } = unit;
    this.data = unit;
    this.alpha = 1;
    this.setPos(x, y);
    this.disc.graphics.clear().circle(0, 0, bodyRadius, '#acacac', 0.3);
    this.isAimedAt = false;
    this.image.skin = icon ? urlMarble(icon) : '';
    this.image.setScale(scale / 100);
    this.figure.setScale(scale / 100).setPos(0, bodyPy);
    this.figure.show(icon ? null : { body });
    this.bar.y = -bodyHeight;
    this.drawHealth();
  }
}
