import { pool } from '../../engine/pool';
import { set } from '../../engine/set';
import { HtmlText, Image, Node } from '../../engine/ui';
import { asWritten } from '../mainUI/chat/chatMarkup';
import { withEmoji } from '../mainUI/chat/emoji';

const POOL = 'TalkBubble';
const WIDTH = 300;
const EMOJI = 22;

/** What a player says in the chat, beside its figure. */
export class TalkBubble extends Node {
  private readonly frame = this.addChild(new Image('ui/com/common/xyzh_frame_qiehuandi.png'));
  private readonly txt = this.addChild(new HtmlText());

  /** A bubble that nobody uses. */
  static pop() {
    return pool.take(POOL, () => new TalkBubble());
  }

  /** Takes a bubble away, for its next use. */
  static push(bubble: TalkBubble) {
    pool.put(POOL, bubble);
  }

  constructor() {
    super();
    this.frame.sizeGrid = '30,50,40,50';
    set(this.txt, {
      x: 20,
      y: 20,
      fontSize: 22,
      color: '#3d3944',
      leading: 2,
      raw: true,
      mouseEnabled: false,
    });
  }

  /** Stands above the point that it hangs on: to the left of it, or `flipped` to the right. */
  show(text: string, flipped: boolean, dy = 0) {
    const { txt, frame } = this;
    txt.width = WIDTH;
    txt.html = withEmoji(asWritten(text), EMOJI);
    if (txt.contentWidth < WIDTH - 5) txt.width = txt.contentWidth;
    const width = txt.width + 40;
    const height = txt.contentHeight + 60;
    frame.setSize(width, height);
    frame.scaleX = flipped ? -1 : 1;
    frame.x = flipped ? width : 0;
    this.setPos(flipped ? -10 : 10 - width, dy - height);
  }
}
