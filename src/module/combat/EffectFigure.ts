import { EffectActor } from '../../core/actor/EffectActor';
import type { Action, EndOfAction } from '../../core/actor/SpineBody';
import { lightFilter } from '../../core/display/filters';
import type { PosList } from '../../net/wire/records';
import { CombatTimer } from './CombatTimer';
import { hangEffect } from './effectPlaces';
import { RoleActorBase } from './RoleActorBase';

const FLASH_MS = 200;

/** A figure with effects that hang on it, and a speed that is made of several. */
export class EffectFigure extends RoleActorBase {
  readonly fxList: EffectActor[] = [];

  globalScaleTime = 1;
  /** Next to nothing while somebody else has the stage. */
  roleScaleTime = 1;
  /** 0 while a buff holds it fast. */
  bodyScaleTime = 1;
  actionScaleTime = 1;

  override disable() {
    super.disable();
    for (const effect of this.fxList.slice()) this.delFx(effect);
  }

  // Speed

  override play(action: Action = 0, loop = true, onEnd?: EndOfAction, start = 0, actionScale = 1, end = 0) {
    this.actionScaleTime = actionScale;
    super.play(action, loop, onEnd, start, this.getSelfScaleTime(), end);
  }

  protected override get askedRate() {
    return this.actionScaleTime;
  }

  setGlobalScaleTime(global: number) {
    this.globalScaleTime = global;
    this.applyInheritScaleTime();
  }

  setInheritScaleTime(role: number, global: number) {
    this.roleScaleTime = role;
    this.globalScaleTime = global;
    this.applyInheritScaleTime();
  }

  /** Of the body alone; its effects go on. */
  setBodyScaleTime(body: number) {
    this.bodyScaleTime = body;
    this.setScaleTime(this.getSelfScaleTime());
  }

  applyInheritScaleTime() {
    this.setScaleTime(this.getSelfScaleTime());
    const rate = this.getInheritScaleTime();
    for (const effect of this.fxList) effect.setScaleTime(rate);
  }

  getInheritScaleTime() {
    return this.globalScaleTime * this.roleScaleTime;
  }

  getSelfScaleTime() {
    return this.getInheritScaleTime() * this.bodyScaleTime * this.actionScaleTime;
  }

  override pause() {
    super.pause();
    for (const effect of this.fxList) effect.pause();
  }

  override resume() {
    super.resume();
    for (const effect of this.fxList) effect.resume();
  }

  // Effects

  /** Hangs an effect on the figure. One that plays once is gone when it has ended. */
  addFx(body: number | string, loop = false, anchor?: PosList, action: Action = 0, onEnd?: EndOfAction) {
    return this.hang(body, loop, anchor, 0, action, onEnd);
  }

  addFxDy(body: number | string, loop: boolean, anchor: PosList | undefined, dy: number) {
    return this.hang(body, loop, anchor, dy);
  }

  setFxPos(effect: EffectActor, anchor?: PosList, dy = 0) {
    hangEffect(effect, this, anchor, dy);
  }

  delFx(effect: EffectActor) {
    const index = this.fxList.indexOf(effect);
    if (index >= 0) this.fxList.splice(index, 1);
    effect.dispose();
  }

  /** Lights the figure up for a moment, unless it has a look of its own. */
  flash() {
    if (!this.body || this.filters) return;
    this.body.filters = lightFilter;
    CombatTimer.once(FLASH_MS / this.globalScaleTime, this, this.flashEnd);
  }

  flashEnd() {
    if (this.body) this.body.filters = null;
  }

  private hang(
    body: number | string,
    loop: boolean,
    anchor: PosList | undefined,
    dy: number,
    action: Action = 0,
    onEnd?: EndOfAction,
  ) {
    if (!body) return undefined;
    const effect = new EffectActor();
    effect.link = this;
    // A fight that nobody sees keeps its effects, as it keeps its figures.
    effect.autoClear = this.autoClear;
    effect.loadBody(body);
    effect.setScale(this.bodyScale);
    const end: EndOfAction = () => {
      onEnd?.(effect);
      this.delFx(effect);
    };
    effect.play(action, loop, loop ? onEnd : end, 0, this.getInheritScaleTime());
    this.setFxPos(effect, anchor, dy);
    this.fxList.push(effect);
    return effect;
  }
}
