import { set } from '../../engine/set';
import { HtmlText, Image, Node } from '../../engine/ui';
import type { GuideTalk } from '../../net/wire/records';

const FOLDER = 'res/image/com/guide/';
const LEFT = -50;
/** Who speaks when nobody is named. */
const SPEAKER = 3013;
const MIRRORED = 1;

/** What somebody says beside the finger of the tutorial. */
export class GuideTip extends Node {
  private readonly bubble = this.addChild(new Image(`${FOLDER}miniTip.png`)).setPos(LEFT, -20);
  private readonly head = this.bubble.addChild(new Image()).setPos(-100, -60);
  private readonly words = this.addChild(new HtmlText()).setPos(30, 2);
  private isMirrored = false;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.visible = false;
    set(this.words, { fontSize: 24, color: '#362c29', leading: 8, width: 270 });
    this.bubble.on('resize', this.turn, this);
  }

  show({ body, content, pos }: GuideTalk) {
    this.head.skin = `${FOLDER}${body || SPEAKER}.png`;
    this.words.html = content;
    this.isMirrored = pos === MIRRORED;
    this.turn();
    this.visible = true;
  }

  /** The bubble looks the other way, and stays behind the words. */
  private turn() {
    const { bubble, isMirrored } = this;
    bubble.scaleX = isMirrored ? -1 : 1;
    bubble.x = isMirrored ? LEFT + bubble.width : LEFT;
  }
}
