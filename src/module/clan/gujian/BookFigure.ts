import { EffectActor } from '../../../core/actor/EffectActor';
import type { Area } from '../../../core/screen';
import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import type { Node } from '../../../engine/ui';

/** In ms: how long the book takes to close, to open and to turn a leaf, and when its text comes. */
const AWAY = 600;
const ENTRANCE = 800;
const TURN = 600;
const FADE = 300;
const TEXT_AFTER_ENTRANCE = 500;
const TEXT_AFTER_TURN = 300;

/** The living book: it jumps away and in, and turns its leaves, while its text fades in. */
export class BookFigure {
  private figure: EffectActor | undefined;

  constructor(
    private readonly room: Area,
    private readonly text: Node,
  ) {}

  enter(body: number) {
    this.hideText();
    if (!this.figure) return this.bring(body);
    this.figure.play('jump2', false);
    timers.once(AWAY, this, () => this.bring(body), { key: 'step' });
  }

  /** Back or on. */
  turn(isBack: boolean) {
    this.hideText();
    this.figure?.play(isBack ? 'show' : 'show1', false);
    this.showText(TEXT_AFTER_TURN);
    timers.once(TURN, this, () => this.figure?.play('idle'), { key: 'step' });
  }

  leave() {
    this.hideText();
    this.figure?.destroy();
    this.figure = undefined;
  }

  private bring(body: number) {
    this.figure?.destroy();
    const figure = this.room.addChild(new EffectActor()).setPos(this.room.width / 2, this.room.height / 2);
    this.figure = figure;
    figure.loadBody(body);
    figure.play('jump1', false);
    this.showText(TEXT_AFTER_ENTRANCE);
    timers.once(ENTRANCE, this, () => this.figure?.play('idle'), { key: 'step' });
  }

  /** Until the book enters with another one. */
  hideText() {
    timers.clearAll(this);
    tweens.stop(this.text);
    this.text.alpha = 0;
  }

  private showText(delay: number) {
    tween(this.text, { alpha: 1 }, FADE, { delay, replace: true });
  }
}
