import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { HtmlText } from '../../engine/text/HtmlText';
import { tween } from '../../engine/tweens';
import { Global } from '../Global';
import { esc } from '../text/font';

/** What of an item its line tells. */
export interface TipItem {
  name: string;
  cnt: number;
  /** The quality, which gives the text its colour. */
  color: number;
}

const RISE_MS = 500;
const FADE_MS = 500;
const FADE_RISE = 80;
/** A frame round a shorter text looks lost in the middle of the screen. */
const LEAST_TEXT_WIDTH = 300;
/** The frame reaches so far beyond the text: both sides together, above and below. */
const SIDES = 50;
const EDGES = 12;
/** Around a single line. */
const FRAME_HEIGHT = 42;

/**
 * One floating line: a text in markup or, without one, an item's name and count. The middle of its upper edge is its
 * position. What is wider than the screen has several lines.
 */
export class CenterItemTipSingle extends Node {
  /** Its place among the lines that show. */
  private stepY = 0;
  /** How much taller it is than a single line. */
  readonly surplus: number;

  constructor(text: string, color: string, item?: TipItem) {
    super();
    this.mouseEnabled = false;
    const bg = this.addChild(new Image('ui/com/common/cm_frame_titongtishi.png'));
    const txt = this.addChild(new HtmlText());
    txt.fontSize = 24;
    txt.color = text || !item ? color : Global.color[item.color];
    txt.html = text || !item ? text : `${esc(item.name)}x${item.cnt}`;
    const widest = Global.STAGE_WIDTH - 2 * SIDES;
    if (txt.contentWidth > widest) set(txt, { width: widest, align: 'center' });
    txt.setPos(-Math.ceil(txt.contentWidth / 2), 7);
    bg.sizeGrid = '0,50,0,50';
    const height = Math.max(FRAME_HEIGHT, txt.contentHeight + EDGES);
    bg.setSize(Math.max(txt.contentWidth, LEAST_TEXT_WIDTH) + SIDES, height);
    bg.x = -bg.width / 2;
    this.surplus = height - FRAME_HEIGHT;
  }

  /** Rises to its place, from wherever it is. */
  stepMove(y: number) {
    this.stepY = y;
    tween(this, { y, alpha: 1 }, RISE_MS, { replace: true });
  }

  /** Fades out on the way up, and is gone. */
  destroySelf(delay = 0) {
    const done = () => this.destroy();
    tween(this, { y: this.stepY - FADE_RISE, alpha: 0 }, FADE_MS, { delay, replace: true, done });
  }
}
