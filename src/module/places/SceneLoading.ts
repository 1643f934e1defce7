import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { register } from '../../core/screen';
import { Rect } from '../../engine/geometry';
import { loader } from '../../engine/loader';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { DigitClip } from '../../engine/text/DigitClip';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';

const PICTURES = 4;
const BAR = { width: 471, height: 68 };
const folder = 'res/image/com/loading/';

/** After whatever the player sees now. */
const LATER = 4;

/** On hiding, the rest of the bar fills within so many frames and ms; then the screen fades. */
const FILL_FRAMES = 6;
const FILL_MS = 100;
const FADE_MS = 200;

/** A picture by its number, from the set that this build uses. */
function pictureAt(number: number) {
  const { GLOBAL_LOADING_BG: set } = Global;
  return set ? `${folder}subBg${set}/loading${number}.jpg` : `res/image/cn/loading/loading${number}.jpg`;
}
const anyPicture = () => 1 + Math.floor(Math.random() * PICTURES);

/**
 * Covers everything while a scene loads. Nobody knows how long that takes, so the bar fills by chance, until whoever
 * has the scene ready calls `hide`.
 */
export class SceneLoading extends Node {
  private static single: SceneLoading | undefined;

  static getInstance() {
    SceneLoading.single ??= new SceneLoading();
    return SceneLoading.single;
  }

  /** The part of the screen that the game uses. */
  private readonly box = this.addChild(new Node());
  private readonly backdrop = this.box.addChild(new Image()).setSize(720, 1680);
  private readonly trough = this.box.addChild(new Image(`${folder}jz_progressbg_jiazai.png`));
  private readonly bar = this.trough.addChild(new Image(`${folder}jz_progress_jiazai.png`));
  private readonly percent = this.trough.addChild(new DigitClip());
  private readonly tip = this.trough.addChild(new Label());

  /** Chosen before it is needed, so that it can be fetched before. */
  private nextPicture = anyPicture();
  private filled = 0;
  /** How much of the bar comes with each frame once the scene is ready; 0 before that. */
  private hideSpeed = 0;

  private constructor() {
    super();
    // Graphics cards take long to learn the gray look. Under the backdrop they do so while the player waits anyway.
    set(this.box.addChildAt(new Image(`${folder}jz_progress_jiazai.png`), 0), { width: 2, height: 2, gray: true });
    set(this.backdrop, { centerX: 0, centerY: 0 });
    this.backdrop.on('loaded', () => tween(this.backdrop, { alpha: 1 }, 500));
    set(this.trough, { ...BAR, centerX: 0, bottom: 180 });
    this.bar.setSize(BAR.width, BAR.height);
    set(this.percent, { skin: `${folder}jz_txt_baifenbi.png`, sheet: '0123456789%', centerX: 0, y: 100 });
    set(this.tip, { font: Global.font2, fontSize: 30, color: '#321f1d', align: 'center', width: 720 });
    // The rim makes it readable on dark pictures, too.
    set(this.tip, { centerX: 0, y: 175, stroke: 4, strokeColor: '#f3e7cc' });
    // Nothing beneath takes a press.
    this.mouseEnabled = true;
  }

  /** Fetches what the next loading screen shows, lest it begins bare. */
  prepare(priority = 0) {
    loader.load(pictureAt(this.nextPicture), () => {}, { priority });
  }

  /** Shows a text with one of several pictures, or always with the first. A screen that waits for its scene stays as it is. */
  open(text: string, isRandom = false) {
    if (this.parent && !this.hideSpeed) return;
    // The former one still fades.
    this.close();
    this.alpha = 1;
    this.hideSpeed = 0;
    this.filled = 0;
    this.tip.text = text;
    this.backdrop.skin = '';
    this.backdrop.alpha = 0;
    this.backdrop.skin = pictureAt(isRandom ? this.nextPicture : 1);
    if (isRandom) this.nextPicture = anyPicture();
    this.onResize();
    stage.on('screen', this.onResize, this);
    stage.addChild(this);
    timers.everyFrames(1, this, this.fill, { now: true });
  }

  hide() {
    if (!this.parent) return;
    const rest = BAR.width - this.filled;
    const done = () => {
      this.close();
      this.prepare(LATER);
    };
    this.hideSpeed = Math.max(1, rest / FILL_FRAMES);
    tween(this, { alpha: 0 }, FADE_MS, { delay: rest ? FILL_MS : 0, replace: true, done });
  }

  private close() {
    timers.clearAll(this);
    tweens.stop(this);
    tweens.stop(this.backdrop);
    stage.off('screen', this.onResize, this);
    this.removeSelf();
  }

  private fill() {
    const growth = this.hideSpeed || Math.floor(Math.random() * 5 + 0.1);
    this.filled = Math.min(BAR.width, this.filled + growth);
    setBarWidth(this.bar, this.filled);
    this.percent.value = `${Math.floor((this.filled / BAR.width) * 100)}%`;
  }

  private onResize() {
    this.hitArea = new Rect(0, 0, stage.width, stage.height);
    const { STAGE_WIDTH: width, STAGE_HEIGHT: height, STAGE_PX: x, STAGE_PY: y } = Global;
    // Beside the game the screen stays black.
    this.graphics.clear().rect(0, 0, stage.width, stage.height, '#000000').rect(x, y, width, height, '#d8ccb2');
    this.box.setSize(width, height).setPos(x, y);
  }
}

register({ SceneLoading });
