import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { EffectActor } from '../../core/actor/EffectActor';
import { Global } from '../../core/Global';
import { set } from '../../engine/set';
import { tween, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';

const HEIGHT = 1680;
/** The looping lights rise from below the picture. */
const FOOT = 1685;
const SLIDE_MS = 400;
const FADE_MS = 500;

const WIPE = 601003;
const WIPE_MS = 733;
const LARGEST_HOLE = 900;

const MIDDLE = 1;

/** The pictures by their kind. */
const grounds: Record<number, { skin: string; width: number }> = {
  [MIDDLE]: { skin: 'ui/com/hero/yxpy_image_bg2.jpg', width: 1129 },
  2: { skin: 'ui/com/hero/hero_star/jx_image_bg.jpg', width: 1129 },
  3: { skin: 'ui/com/hero/faxiang/jx_image_bg.jpg', width: 720 },
};

interface HeroBgState {
  /** Where the first picture stands. */
  bg1X: number;
  /** Where the hero's layer stands, and that of the nearer lights. */
  baseX: number;
  moveX: number;
  /** The kind of picture that is seen. */
  bg2Vis: number;
}

/** What each tab of the hero screen looks at. */
const states: readonly HeroBgState[] = [
  { bg1X: 0, baseX: 0, moveX: 0, bg2Vis: 1 },
  { bg1X: -149, baseX: -135, moveX: -900, bg2Vis: 1 },
  { bg1X: -149, baseX: -200, moveX: -900, bg2Vis: 2 },
  { bg1X: -149, baseX: -200, moveX: -900, bg2Vis: 3 },
];

const wordPlaces = [
  { x: 210, y: 130 },
  { x: 382, y: 130 },
];

/** The ground on which a hero stands. It slides from tab to tab, and wipes or fades where the picture is another. */
export class HeroBgObj extends Node {
  private readonly bg1 = this.addChild(new Image());
  private readonly bg2 = this.addChild(new Image());
  private readonly text = this.addChild(new Node());
  private readonly halo = this.addChild(new Node());
  /** Carries the hero. */
  readonly base = this.addChild(new Node());
  private readonly move = new Node();
  private readonly words: readonly Label[];
  private readonly hole = new Node();
  private cloud: EffectActor | undefined;
  /** How far the wipe has come, 0 to 1. */
  private readonly wiping = { progress: 0 };

  constructor() {
    super();
    this.words = wordPlaces.map(({ x, y }) => {
      const look = {
        font: Global.font2,
        fontSize: 170,
        color: '#f3ead2',
        stroke: 6,
        strokeColor: '#6d5a44',
        alpha: 0.5,
      };
      return set(this.text.addChild(new Label()).setPos(x, y), look);
    });
  }

  /** The lights begin to play, before the first tab's picture. */
  start() {
    attach(this.base, 'mist', { effect: 500113, action: ActionName.ANIMATION, x: 500, y: FOOT });
    this.base.addChildAt(this.move, 1);
    attach(this.move, 'glints', { effect: 500114, action: ActionName.ANIMATION, x: 355, y: FOOT });
    attach(this.base, 'petals', { effect: 500115, action: ActionName.ANIMATION, x: 500, y: FOOT, above: 2 });
    this.convert(0, 0);
  }

  clear() {
    this.reset();
    this.showWords('');
    for (const name of ['mist', 'petals']) attach(this.base, name, null);
    attach(this.move, 'glints', null);
  }

  /** Two characters behind the hero; other ones fade in. */
  showWords(text: string) {
    if (text === this.words.map((word) => word.text).join('')) return;
    this.words.forEach((word, index) => {
      word.text = text[index] ?? '';
    });
    this.text.alpha = 0;
    tween(this.text, { alpha: 1 }, FADE_MS, { replace: true });
  }

  /** Goes from what one tab looks at to what another one does. */
  convert(from: number, to: number) {
    const [before, after] = [states[from], states[to]];
    this.reset();
    this.base.x = before.baseX;
    this.move.x = before.moveX;
    tween(this.base, { x: after.baseX }, SLIDE_MS, { ease: 'cubicOut' });
    tween(this.move, { x: after.moveX }, SLIDE_MS, { ease: 'cubicOut' });
    this.changeGround(before, after);
    if (this.bg1.visible && before.bg1X !== after.bg1X) {
      tween(this.bg1, { x: after.bg1X }, SLIDE_MS, { ease: 'cubicOut' });
    }
  }

  protected override onLeave() {
    this.reset();
  }

  protected override onDestroy() {
    this.hole.destroy();
  }

  private changeGround(before: HeroBgState, after: HeroBgState) {
    const [from, to] = [before.bg2Vis, after.bg2Vis];
    if (from === to) {
      if (from === MIDDLE) this.showGround(this.bg1, from, before.bg1X);
      else this.showGround(this.bg2, from);
    } else if (from === MIDDLE || to === MIDDLE) {
      this.showGround(this.bg1, MIDDLE, before.bg1X);
      this.showGround(this.bg2, from === MIDDLE ? to : from);
      this.wipe(from === MIDDLE ? 1 : -1);
    } else {
      this.showGround(this.bg1, from);
      this.showGround(this.bg2, to);
      this.bg2.alpha = 0;
      tween(this.bg1, { alpha: 0 }, FADE_MS);
      tween(this.bg2, { alpha: 1 }, FADE_MS);
    }
  }

  private showGround(ground: Image, kind: number, x = 0) {
    const { skin, width } = grounds[kind];
    set(ground, { skin, x, visible: true }).setSize(width, HEIGHT);
  }

  /** Uncovers the second picture from the middle on, or with -1 covers it up again. */
  private wipe(speed: 1 | -1) {
    this.cloud ??= new EffectActor();
    this.cloud.loadBody(WIPE);
    this.halo.addChild(this.cloud).setPos(360, 800);
    this.cloud.play(ActionName.ANIMATION, false, undefined, speed > 0 ? 0 : WIPE_MS, speed);
    this.wiping.progress = 0;
    this.cutHole(speed);
    this.bg2.mask = this.hole;
    const update = () => this.cutHole(speed);
    tween(this.wiping, { progress: 1 }, WIPE_MS, { update, done: () => this.endWipe(speed) });
  }

  private cutHole(speed: 1 | -1) {
    const { progress } = this.wiping;
    const radius = speed > 0 ? 1200 * progress ** 3 : 840 * (1 - progress) ** 2;
    this.hole.graphics.clear().circle(390, 770, Math.min(radius, LARGEST_HOLE), '#ffffff');
  }

  private endWipe(speed: 1 | -1) {
    this.bg2.mask = null;
    (speed > 0 ? this.bg1 : this.bg2).visible = false;
  }

  private reset() {
    for (const moved of [this.bg1, this.bg2, this.base, this.move, this.wiping]) tweens.stop(moved);
    for (const ground of [this.bg1, this.bg2]) set(ground, { visible: false, alpha: 1 });
    this.bg2.mask = null;
    this.cloud?.disable();
  }
}
