import { attach } from '../../core/Attach';
import type { EffectActor } from '../../core/actor/EffectActor';
import { addEffLoop } from '../../core/actor/effects';
import { urlCampLarge, urlCard, urlQualitySmall } from '../../core/Skins';
import { SoundManager } from '../../core/SoundManager';
import { Picture, widget } from '../../core/screen';
import { Rect } from '../../engine/geometry';
import { tween, tweenChain, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import type { HeroSimple } from '../../net/wire/records';

const ENTRANCE = 601048;
const GLOW = 601045;
const BURST = 601046;
const AFTERGLOW = 601047;

const BEST = 6;
const BEST_SOUND = 113;
const GOOD_SOUND = 112;

/** The burst has this long before the card turns. */
const BURST_MS = 400;

/** Ground, hero and frame of a card. */
export const cardPictures = ({ color, body }: HeroSimple) =>
  [`ui/com/drawCard/zs_frame_di${color}.png`, urlCard(body), `ui/com/drawCard/zs_frame_${color}.png`] as const;

/** A hero who has just been drawn, as a card that comes in face up or face down. */
export class DrawCardItem extends widget({
  scene: 'ui/panel/drawCard/DrawCardItem.scene',
  controls: {
    box: Node,
    imgBg: Image,
    imgBody: Picture,
    imgFrame: Picture,
    spFx: Node,
    txtName: Label,
    imgColor: Image,
    imgCamp: Image,
  },
}) {
  private hero: HeroSimple | null = null;
  private isCovered = false;
  private light: number | undefined;
  /** What plays once and goes. */
  private effect: EffectActor | undefined;

  /** Gets the next hero; the card can't be seen yet. */
  setData(hero: HeroSimple | null, isCovered: boolean) {
    this.rest();
    this.hero = hero;
    this.isCovered = isCovered;
    this.light = undefined;
    this.visible = false;
    this.redraw();
  }

  /** Comes in with a flash. */
  show(done: () => void) {
    const { box } = this.ui;
    box.clip = new Rect(0, 0, box.width, box.height);
    this.visible = true;
    this.flash(ENTRANCE, 1, () => this.isCovered && this.shine(GLOW));
    this.alpha = 0;
    const onSeen = () => {
      box.clip = null;
      done();
    };
    tween(this, { alpha: 1 }, 220, { ease: 'quadIn', done: onSeen });
  }

  /** Lies open at once; a good one glows. */
  showFace(isGood: boolean) {
    this.visible = true;
    this.shine(isGood ? GLOW : undefined);
  }

  /** Bursts into light and turns. `done` presents the hero and calls `open` when he has been seen. */
  boom(done: () => void) {
    SoundManager.playSound((this.hero?.color ?? 0) >= BEST ? BEST_SOUND : GOOD_SOUND);
    this.shine(undefined);
    this.flash(BURST, 1.5, () => this.shine(AFTERGLOW));
    tweenChain(this.ui.box, [{ to: { scaleX: 0 }, ms: 50, delay: BURST_MS, ease: 'sineIn', done }]);
  }

  open() {
    this.isCovered = false;
    this.redraw();
    tween(this.ui.box, { scaleX: 1 }, 120, { ease: 'backOut', replace: true });
  }

  /** Ends all that moves. */
  rest() {
    this.effect?.destroy();
    this.effect = undefined;
    tweens.stop(this);
    this.alpha = 1;
    if (!this.isReady) return;
    const { box } = this.ui;
    tweens.stop(box);
    box.scaleX = 1;
    box.clip = null;
  }

  protected override init() {
    this.ui.txtName.fit = true;
  }

  protected override draw() {
    const { hero, ui, isCovered } = this;
    if (!hero) return;
    const { color, name, camp } = hero;
    [ui.imgBg.skin, ui.imgBody.skin, ui.imgFrame.skin] = cardPictures(hero);
    ui.txtName.text = name;
    ui.imgColor.skin = urlQualitySmall(color);
    ui.imgCamp.skin = camp ? urlCampLarge(camp) : '';
    for (const part of [ui.imgBody, ui.txtName, ui.imgColor, ui.imgCamp]) part.visible = !isCovered;
    attach(ui.spFx, 'light', this.light !== undefined && { effect: this.light, x: 0, y: 0 });
  }

  private shine(light: number | undefined) {
    this.light = light;
    this.redraw();
  }

  private flash(body: number, rate: number, done: () => void) {
    this.effect?.destroy();
    const effect = addEffLoop(this.ui.spFx, body, 0, 0, false);
    const onEnd = () => {
      this.effect = undefined;
      effect.destroy();
      done();
    };
    effect.play(0, false, onEnd, 0, rate);
    this.effect = effect;
  }
}
