import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { HtmlText } from '../../engine/text/HtmlText';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';

const HIDE_MS = 200;
/** Beside the text, above and below it, and the height of the tip. */
const EDGE = 12;
const RIM = 6;
const TIP = 20;

/** What a figure says. The tip of the bubble is the node's position. */
export class SpeechBubble extends Node {
  private readonly box = this.addChild(new Node()).setAnchor(0.5, 1);
  private readonly frame = this.box.addChild(new Image('ui/com/common/frame_qipao.png')).setAnchor(0.5, 0);
  private readonly txt = this.box.addChild(new HtmlText());

  constructor() {
    super();
    set(this.txt, { fontSize: 20, color: '#4c4b47', align: 'center', valign: 'middle', leading: 4, fit: true });
    this.frame.on('resize', this.fit, this);
    this.fit();
  }

  /** Without a duration the bubble stays until it is hidden. */
  say(html: string, duration: number, isRight: boolean) {
    this.stop();
    this.box.alpha = 1;
    this.box.setScale(1);
    this.frame.scaleX = isRight ? 1 : -1;
    this.txt.html = html;
    if (duration) timers.once(duration, this, this.hide);
  }

  hide() {
    this.stop();
    tween(this.box, { alpha: 0, scaleX: 0.0001, scaleY: 0.001 }, HIDE_MS, { done: () => this.removeSelf() });
  }

  private stop() {
    timers.clearAll(this);
    tweens.stop(this.box);
  }

  /** The picture gives the bubble its size when it has loaded. */
  private fit() {
    const { width, height } = this.frame;
    this.box.setSize(width, height);
    this.txt.setPos(EDGE, RIM).setSize(width - 2 * EDGE, height - TIP - 2 * RIM);
    this.frame.x = width / 2;
  }
}
