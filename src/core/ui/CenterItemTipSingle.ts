import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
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

/** One floating line: a text in markup or, without one, an item's name and count. Its middle is its position. */
export class CenterItemTipSingle extends Node {
  /** Its place among the lines that show. */
  private stepY = 0;

  constructor(text: string, color: string, item?: TipItem) {
    super();
    this.mouseEnabled = false;
    const bg = this.addChild(new Image('ui/com/common/cm_frame_titongtishi.png'));
    const txt = this.addChild(new HtmlText());
    txt.fontSize = 24;
    txt.color = text || !item ? color : Global.color[item.color];
    txt.html = text || !item ? text : `${esc(item.name)}x${item.cnt}`;
    txt.setPos(-Math.ceil(txt.contentWidth / 2), 7);
    bg.sizeGrid = '0,50,0,50';
    bg.setSize(Math.max(txt.contentWidth, LEAST_TEXT_WIDTH) + 50, 42);
    bg.x = -bg.width / 2;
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
