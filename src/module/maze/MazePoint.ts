import { ActionName } from '../../core/actor/ActionName';
import { addEff } from '../../core/actor/effects';
import { SpineActor } from '../../core/actor/SpineActor';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import type { TjMazePoint } from '../../net/wire/records';
import { bodyOf, hasMonster, hasPad, isNext, isShown, nameColorOf, padOf, signOf } from './mazeLook';

const FADE_MS = 500;
/** The pad sinks out of its window. */
const PAD = { width: 200, height: 40, depth: 45, delay: 300 };
const BURST = 500202;
const FOG = { body: 602041, y: 20 };
const ARROW = { skin: 'ui/com/maze/icon_jiantou.png', x: -36, bottom: -100 };

/** A place of the maze: its pad, and what lies there unless the fog hides it. */
export class MazePoint extends Node {
  private readonly slot = this.addChild(new Node());
  private readonly pad = this.slot.addChild(new Image());
  private readonly figure = this.addChild(new Node());
  private readonly sign = this.figure.addChild(new Image());
  private readonly title = this.figure.addChild(new Label());
  private readonly arrow = this.addChild(new Image());
  private body: SpineActor | undefined;
  private data!: TjMazePoint;
  /** Brings what is going on to its end. */
  private end: (() => void) | undefined;

  constructor(private readonly ground: number) {
    super();
    this.hitArea = new Rect(-50, -80, 100, 120);
    this.slot.setPos(-PAD.width / 2, -PAD.height / 2).clip = new Rect(0, 0, PAD.width, PAD.height);
    this.pad.setAnchor(0.5, 0).x = PAD.width / 2;
    this.sign.setAnchor(0.5).y = -25;
    set(this.title, { x: -91, y: 15, width: 182, align: 'center', fontSize: 22, stroke: 3, strokeColor: '#d8d2c8' });
    this.arrow.setAnchor(0, 1).setPos(ARROW.x, ARROW.bottom);
  }

  /** Shows the place as it is. */
  show(data: TjMazePoint, isHere: boolean) {
    this.rest();
    this.data = data;
    this.setPos(data.x, data.y);
    this.pad.skin = padOf(data, this.ground);
    this.drawSign();
    this.drawBody();
    this.settle(hasPad(data, isHere, true));
  }

  /** Lets what has changed be seen. `waitForFog` is asked for a wait in ms before the fog closes over a place. */
  change(data: TjMazePoint, isHere: boolean, waitForFog: () => number) {
    if (data.pointState === this.data.pointState) return;
    const wasShown = isShown(this.data);
    this.rest();
    this.data = data;
    this.arrow.visible = isNext(data);
    if (isShown(data)) {
      this.drawSign();
      if (this.sign.skin || !this.body) this.drawBody();
    }
    if (isShown(data) === wasShown) return;
    const sinks = wasShown && !isHere;
    this.end = () => this.settle(!sinks && hasPad(data, isHere, false));
    if (sinks) timers.once(waitForFog(), this, () => this.vanish());
    else this.appear();
  }

  /** Lets the arrow bob, above the head of whoever stands there. */
  lift(offset: number) {
    const { arrow, body } = this;
    if (arrow.visible) arrow.y = Math.min(ARROW.bottom, body ? -body.height * body.bodyScale : 0) + offset;
  }

  private drawSign() {
    const { data } = this;
    this.sign.skin = signOf(data);
    this.arrow.skin = ARROW.skin;
    this.title.text = data.name;
    this.title.color = nameColorOf(data);
  }

  private drawBody(enters = false) {
    this.body?.destroy();
    this.body = undefined;
    const body = bodyOf(this.data);
    if (!body) return;
    const figure = new SpineActor();
    figure.loadBodySmall(body.id);
    figure.setScale(body.scale);
    if (enters && body.entrance) figure.play(body.entrance, false);
    else figure.play(ActionName.STAND);
    figure.show();
    this.body = this.figure.addChildAt(figure, 0);
  }

  /** Comes into sight; where the player stands it can also go without the fog. */
  private appear() {
    const { figure, data } = this;
    const shows = isShown(data);
    if (shows) this.drawBody(true);
    figure.visible = true;
    figure.alpha = shows && !bodyOf(data)?.entrance ? 0 : 1;
    tween(figure, { alpha: shows ? 1 : 0 }, FADE_MS, { done: () => this.rest() });
  }

  private vanish() {
    const { figure, data, pad } = this;
    if (hasMonster(data)) addEff(this, BURST, 0, 0, ActionName.ANIMATION, 1, 0.3);
    addEff(this, FOG.body, 0, FOG.y);
    tween(figure, { alpha: 0 }, FADE_MS);
    tween(pad, { y: PAD.depth }, FADE_MS, { delay: PAD.delay, done: () => this.rest() });
  }

  private settle(showsPad: boolean) {
    const { data, figure, slot, arrow, pad } = this;
    figure.visible = isShown(data);
    figure.alpha = 1;
    pad.y = 0;
    arrow.visible = isNext(data);
    slot.visible = showsPad;
  }

  /** Whatever still moves has come to its end. */
  private rest() {
    timers.clearAll(this);
    tweens.stop(this.figure);
    tweens.stop(this.pad);
    this.end?.();
    this.end = undefined;
  }
}
