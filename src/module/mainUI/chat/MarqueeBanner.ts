import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { register } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { HtmlText, Image, Node } from '../../../engine/ui';
import { RollingText } from './RollingText';

const WIDTH = 634;
const HEIGHT = 70;
const TOP = Global.STAGE_MAX_HEIGHT / 17;

/** Stands between a text and the number of its style. */
const STYLE = /^(.*)\$\$\$(\d*)$/s;
const WITH_EFFECTS = '1';
const SLIDE = 3000;
const ROLL_AFTER = 1500;

/** The broadcasts that roll over the screen, one at a time. Those of a style slide in on a cloud. */
export class MarqueeBanner extends Node {
  private static single: MarqueeBanner | undefined;

  readonly txt: HtmlText;
  private readonly frame = this.addChild(new Image());
  private readonly cloud = this.frame.addChild(new Image('ui/com/common/cm_frame_zoumadeng22.png'));
  private readonly roll: RollingText;

  static getInstance() {
    MarqueeBanner.single ??= new MarqueeBanner();
    return MarqueeBanner.single;
  }

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT).mouseEnabled = false;
    this.frame.width = WIDTH;
    this.cloud.setSize(202, 38).setPos(20, 40);
    const view = this.addChild(new Node()).setSize(429, HEIGHT).setPos(102, 20);
    view.clip = new Rect(0, 0, 429, HEIGHT);
    this.txt = view.addChild(new HtmlText()).setPos(34, 8);
    set(this.txt, { raw: true, wordWrap: false, fontSize: 22, color: '#beb8a6' });
    const parts = { owner: this, ground: this.frame, text: this.txt, height: HEIGHT, alpha: 0.85, end: -400 };
    this.roll = new RollingText(
      parts,
      (text) => this.begin(text),
      () => this.removeSelf(),
    );
  }

  /** Markup to roll after what waits already; without any, the banner leaves the screen. */
  set data(text: string) {
    if (text) this.roll.add(text);
    else this.removeSelf();
  }

  clear() {
    this.roll.clear();
  }

  private begin(text: string) {
    const [, line = text, style] = STYLE.exec(text) ?? [];
    const isStyled = style !== undefined;
    const { frame, cloud, txt } = this;
    const centre = (Global.STAGE_WIDTH - WIDTH) / 2;
    txt.html = line;
    cloud.visible = isStyled;
    frame.skin = `ui/com/common/cm_frame_zoumadeng${isStyled ? 2 : ''}.png`;
    const hasEffects = style === WITH_EFFECTS;
    attach(frame, 'glow', hasEffects && { effect: 600008, x: WIDTH / 2, y: HEIGHT / 2 - 6 });
    attach(frame, 'sparks', hasEffects && { effect: 600023, x: 65, y: 50 });
    Global.topLayer.addChild(this).setPos(centre, TOP);
    if (!isStyled) return undefined;
    set(frame, { y: 16, height: HEIGHT, alpha: 1 });
    this.setPos(Global.STAGE_WIDTH + 10, TOP - 10);
    tween(this, { x: centre }, SLIDE);
    return ROLL_AFTER;
  }
}

register({ MarqueeBanner });
