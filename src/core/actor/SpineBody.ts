import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import { guarded } from '../../engine/guard';
import { Node } from '../../engine/node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import type { SkeletonTemplate } from '../../engine/skeleton/SkeletonTemplate';
import { tween, tweens } from '../../engine/tweens';
import { Global } from '../Global';
import { ResCache, ResType } from '../ResCache';

/** By name, or by its place in the skeleton file. */
export type Action = string | number;
export type EndOfAction = (actor: SpineBody) => void;

/** The figures that ask for their bodies in every frame, which also keeps the skeletons in use. */
const running = new Set<SpineBody>();

frame.on('update', () => {
  for (const actor of running) guarded(() => actor.update());
});

/**
 * Shows a body by its id and plays actions on it. What is asked of it before the skeleton has loaded happens when the
 * body comes.
 */
export class SpineBody extends Node {
  /** Holds the body; it is turned and moved apart from what hangs on the figure. */
  readonly bodySp = this.addChild(new Node());
  bodyID: number | string = 0;
  bodyType: number = ResType.SPINE;
  body: Skeleton | undefined;
  bodyScale = 1;
  isPause = false;
  /** That of its files, for the loader. */
  priority: number | undefined;
  /** False lets the figure run on off the stage, even when a panel closes. */
  autoClear = true;

  // The last play that was asked for.
  action: Action = 0;
  isLoop = true;
  actionEndFun: EndOfAction | undefined;
  startTime = 0;
  endTime = 0;
  scaleTime = 1;

  private skin: string | undefined;
  /** An action that is to be played once has not begun. */
  private isAwaited = false;
  private isAdd = false;
  private endAlpha = 1;

  /** Ends what runs off the stage: panels leave their figures behind. */
  static clearDetached() {
    for (const actor of running) if (!actor.onStage && actor.autoClear) actor.leaveBehind();
  }

  /** Whether any figure on the stage still waits for a body that can be had. */
  static areComing() {
    return [...running].some((actor) => actor.onStage && actor.isComing);
  }

  /** Its body is still on the way. */
  get isComing() {
    return this.bodyID !== 0 && !this.body && !this.file.isFailed;
  }

  get runing() {
    return running.has(this);
  }

  /** Brings the figure to life. With `isAdd` its body fades in when it comes. */
  show(isAdd = false, endAlpha = 1) {
    this.isAdd = isAdd;
    this.endAlpha = endAlpha;
    running.add(this);
  }

  /** Lets go of the body and of all that was to come; the figure can be shown again. */
  disable() {
    this.clearBody();
    tweens.stop(this);
    running.delete(this);
    this.filters = null;
    this.actionEndFun = undefined;
  }

  /** The panel that it was on has closed. */
  protected leaveBehind() {
    this.disable();
  }

  dispose() {
    this.disable();
    this.removeSelf();
    const companion = this.childByName('lingshi');
    if (companion instanceof SpineBody) companion.dispose();
  }

  /** Once a frame. */
  update() {
    if (!this.bodyID) return;
    const { data, isFailed } = this.file;
    if (this.body) return;
    if (data) this.build(data);
    else if (isFailed && this.isAwaited) this.playMissing();
  }

  loadBody(id: number | string, type: number = ResType.SPINE) {
    this.skin = undefined;
    if (id === this.bodyID) return;
    this.clearBody();
    if (!id) {
      console.log('>>loadBody 0');
      return;
    }
    this.bodyID = id;
    this.bodyType = type;
  }

  /** The small form of a body. */
  loadBodySmall(id: number | string) {
    this.loadBody(`${id}s`);
  }

  clearBody() {
    this.body?.destroy();
    this.body = undefined;
    this.bodyID = 0;
  }

  /**
   * Plays an action from its start, also the one that is playing. `onEnd` runs when an action that is played once is
   * over. Times are in ms; an end of 0 is the action's own.
   */
  play(action: Action = 0, loop = true, onEnd?: EndOfAction, start = 0, rate = 1, end = 0) {
    this.action = action;
    this.isLoop = loop;
    this.actionEndFun = onEnd;
    this.startTime = start;
    this.scaleTime = rate;
    this.endTime = end;
    this.isAwaited = !loop && !this.body;
    this.body?.play(action, { loop, start, end, rate });
  }

  showSkinByName(name: string) {
    this.skin = name;
    if (this.body) this.body.skin = name;
  }

  /** The size of the body alone; what hangs on the figure keeps its own. */
  override setScale(scale: number) {
    this.bodyScale = scale;
    this.body?.setScale(scale);
    return this;
  }

  setBodyPos(x: number, y: number) {
    this.bodySp.setPos(x, y);
  }

  setScaleTime(rate: number) {
    this.scaleTime = rate;
    if (this.body) this.body.rate = rate;
  }

  pause() {
    this.isPause = true;
    this.body?.pause();
  }

  resume() {
    this.isPause = false;
    this.body?.resume();
  }

  /** Takes the size of a body that has come: the figure stands on its position. */
  onChangeMode() {
    if (!this.body) return;
    const { width, height } = this.body.template;
    this.setSize(width, height);
    this.hitArea = new Rect(-width / 2, -height, width, height);
    if (Global.debugROLE) this.graphics.clear().rect(-width / 2, -height, width, height, '#FFF000', 0.5);
  }

  /** The end of each round of a loop. */
  onComplete() {}

  /** The end of an action that was played once. */
  onPlayEnd() {}

  /** The rate of the last play, as it was asked for. */
  protected get askedRate() {
    return this.scaleTime;
  }

  protected override onDestroy() {
    running.delete(this);
  }

  /** Nobody waits for a body that can't be had: the action counts as played. */
  private playMissing() {
    this.isAwaited = false;
    this.onPlayEnd();
  }

  private get file() {
    return ResCache.checkRes(Global.getSpineData(this.bodyID), this.bodyType, undefined, this.priority);
  }

  private build(template: SkeletonTemplate) {
    this.body = this.bodySp.addChildAt(new Skeleton(template), 0);
    this.body.on('loopEnd', this.onComplete, this).on('stopped', this.onPlayEnd, this);
    this.body.setScale(this.bodyScale);
    if (this.skin) this.body.skin = this.skin;
    this.play(this.action, this.isLoop, this.actionEndFun, this.startTime, this.askedRate, this.endTime);
    if (this.isPause) this.body.pause();
    if (this.isAdd) this.fadeIn(this.body);
    this.onChangeMode();
  }

  private fadeIn(body: Skeleton) {
    body.alpha = 0;
    tween(body, { alpha: this.endAlpha }, this.endAlpha < 1 ? 1000 : 400);
  }
}
