import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { stage } from '../../engine/stage';
import { HtmlText } from '../../engine/text/HtmlText';
import { tween } from '../../engine/tweens';
import { Global } from '../Global';
import { esc } from '../text/font';

/** What of an item its line tells. */
export interface TipItem {
  name: string;
  cnt: number;
  color: number;
}

const RISE_MS = 500;
const FADE_MS = 500;
const FADE_RISE = 80;
/** A frame shorter than this looks lost in the middle of the screen. */
const LEAST_TEXT_WIDTH = 300;

/** One floating line: a text, or an item's name and count. */
export class CenterItemTipSingle extends Node {
  /** Text colours by an item's quality. */
  static readonly color = Global.color;

  /** Where the line appears; 0 stands for the middle and a height above it. */
  starX = 0;
  starY = 0;
  /** The height of its place among the lines that show. */
  stepY = 0;
  str = '';
  color = '';
  item: TipItem | undefined;

  private readonly bg = this.addChild(new Image('ui/com/common/cm_frame_titongtishi.png'));
  private readonly txt = this.addChild(new HtmlText());

  constructor() {
    super();
    this.mouseEnabled = false;
    this.bg.sizeGrid = '0,50,0,50';
    this.bg.setSize(318, 42);
    this.txt.y = 7;
    this.txt.fontSize = 24;
    stage.on('screen', this.onResize, this);
  }

  /** Writes the line and puts it where it appears. */
  detail() {
    const { str, item, txt, bg } = this;
    txt.color = str || !item ? this.color : CenterItemTipSingle.color[item.color];
    txt.html = str || !item ? str : `${esc(item.name)}x${item.cnt}`;
    txt.x = -Math.ceil(txt.contentWidth / 2);
    bg.width = Math.max(txt.contentWidth, LEAST_TEXT_WIDTH) + 50;
    bg.x = -bg.width / 2;
    this.toStart();
  }

  /** Rises to its place, `offset` above where it appeared. */
  stepMove(offset: number) {
    this.stepY = this.startY - offset;
    tween(this, { y: this.stepY, alpha: 1 }, RISE_MS, { replace: true });
  }

  /** Fades out on the way up, and is gone. */
  destroySelf(delay = 0) {
    const done = () => this.destroy();
    tween(this, { y: this.stepY - FADE_RISE, alpha: 0 }, FADE_MS, { delay, replace: true, done });
  }

  onResize() {
    this.toStart();
  }

  protected override onDestroy() {
    stage.offAll(this);
  }

  private get startY() {
    return this.starY || 320;
  }

  private toStart() {
    this.setPos(this.starX || Global.STAGE_WIDTH / 2, this.startY);
  }
}
