import type { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { ActionName } from './ActionName';
import { ActionState } from './ActionState';
import { LineTo } from './LineTo';
import { SpeechBubble } from './SpeechBubble';
import { type Action, type EndOfAction, SpineBody } from './SpineBody';

/** A spot must lie strictly inside: least x and y, greatest x and y. */
export type Bounds = readonly [number, number, number, number];

const powerColors: Record<number, string> = { 2: '#65b6b5', 3: '#bd4b50' };

/** A figure that stands, acts, walks and speaks. */
export class SpineActor extends SpineBody {
  /** An `ActionState`. */
  state = 0;
  /** What it does after an action that is played once. */
  defaultStandAction: Action = ActionName.STAND;
  isHorse = false;
  isBattle = false;
  collecting = false;
  /** Keeps it from turning as it walks. */
  isRotation = false;
  layer = 1;
  /** In pixels a second. */
  speed = 0;
  lineto: LineTo | undefined;
  onMoveEnd: ((actor: SpineActor) => void) | undefined;

  private depth = 0;
  private facing = 0;
  private bubble: SpeechBubble | undefined;
  private headText: Label | undefined;
  private powerText: Label | undefined;

  /** Figures with a greater one stand in front. Setting it adds to the figure's own place. */
  get sortY() {
    return this.y + this.depth;
  }
  set sortY(depth: number) {
    this.depth = depth;
  }

  override disable() {
    super.disable();
    this.onMoveEnd = undefined;
    this.bubble?.destroy();
    this.bubble = undefined;
  }

  override play(action: Action = 0, loop = true, onEnd?: EndOfAction, start = 0, rate = 1, end = 0) {
    if (this.body && action === ActionName.COLLECT) this.collecting = true;
    super.play(action, loop, onEnd, start, rate, end);
  }

  playState(state: number, action: Action, loop: boolean, onEnd?: EndOfAction, rate = 1) {
    if (state) this.state = state;
    this.play(action, loop, onEnd, 0, rate);
  }

  /** Stands again, and only then tells whoever waits, who may start the next action. */
  override onPlayEnd() {
    if (this.isLoop) return;
    const onEnd = this.actionEndFun;
    this.actionEndFun = undefined;
    this.standAfterAction();
    onEnd?.(this);
  }

  /** Walks to a point. Returns how long that takes, in ms. */
  moveTo(
    now: number,
    x: number,
    y: number,
    state: number = ActionState.MOVE,
    onEnd?: (actor: SpineActor) => void,
    type = 0,
    turn = true,
    action: Action = ActionName.MOVE,
  ) {
    const { time } = this.setOut(now, x, y, type);
    this.onMoveEnd = onEnd;
    if (turn && !this.isRotation) this.face(x);
    if (state !== this.state) this.playState(state, action, true);
    return time;
  }

  /** Moves to a point, whatever it is doing. */
  shiftTo(now: number, x: number, y: number, onEnd?: (actor: SpineActor) => void, type = 0) {
    this.state = ActionState.MOVE;
    this.onMoveEnd = onEnd;
    return this.setOut(now, x, y, type);
  }

  /** Follows someone who walks elsewhere: it neither turns nor steps for a small correction. */
  displaceTo(now: number, x: number, y: number) {
    this.state = ActionState.MOVE;
    if (this.setOut(now, x, y).time <= 100) return;
    this.face(x);
    if (this.action !== ActionName.MOVE) this.play(ActionName.MOVE);
  }

  /** Called by the owner with the present time, in ms, as long as the figure may be walking. */
  refresh(now: number, bounds?: Bounds) {
    if (this.state === ActionState.MOVE || this.state === ActionState.MOVE2) this.moveing(now, bounds);
  }

  /** One step of a walk, which ends at its target or at the bounds. */
  moveing(now: number, bounds?: Bounds) {
    if (!this.lineto) return;
    const share = this.lineto.run(now);
    const { x, y } = this.lineto;
    const isInside = !bounds || (x > bounds[0] && y > bounds[1] && x < bounds[2] && y < bounds[3]);
    if (isInside) this.setPos(x, y);
    if (isInside && share < 1) return;
    if (this.state === ActionState.MOVE) this.playState(ActionState.STAND, ActionName.STAND, true);
    else this.state = ActionState.STAND;
    const onEnd = this.onMoveEnd;
    this.onMoveEnd = undefined;
    onEnd?.(this);
  }

  /** Stands at a point at once. */
  moveEnd(x: number, y: number, way: number) {
    this.playState(ActionState.STAND, this.isBattle ? ActionName.FIGHT : ActionName.STAND, true);
    this.setWay(way === 1 ? 1 : -1);
    this.setPos(x, y);
  }

  /** 1 looks to the right, -1 to the left, as the bodies are drawn. */
  setWay(way: number) {
    this.facing = way;
    this.bodySp.scaleX = way === 1 ? -1 : 1;
  }

  getWay() {
    return this.facing;
  }

  /** Says something, for `duration` ms or until told to be quiet. `side` 1 is the right, 0 the left. */
  talk(html: string, duration = 0, side = -1): Node {
    this.bubble ??= new SpeechBubble();
    const isRight = (side === -1 ? this.facing : side) === 1;
    this.bubble.say(html, duration, isRight);
    const width = this.width * this.bodyScale;
    this.bubble.setPos(isRight ? width : -width, -this.height * this.bodyScale);
    return this.addChild(this.bubble);
  }

  hideTalk() {
    this.bubble?.hide();
  }

  /** The text above its head. */
  get topTxt(): Label {
    this.headText ??= this.addText(20, 2, 120);
    return this.headText;
  }

  showTopText(text: string, color = '#5782a5', strokeColor = '#f5f1d3') {
    this.headText ??= this.addText(20, 4, 120);
    this.headText.y = -120;
    set(this.headText, { text, color, strokeColor });
  }

  /** The power of a figure in a duel. On side 1 the figure itself is mirrored, and the number is turned back. */
  shenmoZhanliTxt(text: string | number, side: number, scale = 1) {
    if (!this.powerText) {
      this.powerText = this.addText(120, 2);
      this.powerText.setScale(side === 1 ? -scale : scale, scale);
      this.powerText.setPos(this.width + (side === 1 ? 120 : -120), -200);
    }
    this.powerText.text = text;
    this.powerText.color = powerColors[side] ?? '#d68e4c';
  }

  private standAfterAction() {
    const { state, action } = this;
    if (state === ActionState.DEAD || state === ActionState.LEAVE || state === ActionState.MOVE) return;
    this.collecting = false;
    this.playState(ActionState.STAND, this.standingAfter(state, action), true);
  }

  private standingAfter(state: number, action: Action) {
    if (state === ActionState.ATTACK) return this.isHorse ? ActionName.FIGHT_RIDE : ActionName.FIGHT;
    if (action === ActionName.HIT) return ActionName.FIGHT;
    return this.isHorse && action !== ActionName.COLLECT ? ActionName.STAND_RIDE : this.defaultStandAction;
  }

  private setOut(now: number, x: number, y: number, type = 0) {
    this.lineto ??= new LineTo();
    this.lineto.init(this.x, this.y, x, y, now, this.speed, type);
    return this.lineto;
  }

  private face(x: number) {
    this.setWay(x < this.x ? -1 : 1);
  }

  /** A text over the middle of the figure, which stands on its position. */
  private addText(fontSize: number, stroke: number, width?: number) {
    const label = this.addChild(new Label());
    set(label, { fontSize, stroke, align: 'center' });
    if (width) {
      label.width = width;
      label.x = -width / 2;
    }
    return label;
  }
}
