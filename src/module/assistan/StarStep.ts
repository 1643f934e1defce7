import { Image, Node } from '../../engine/ui';
import { Stars } from '../comp/star/Stars';

const STAR_SPACE = -6;
const ARROW_GAP = 14;

/** The stars that something has and, with an arrow between, those of the next step, in the middle of the node's width. */
export class StarStep extends Node {
  private readonly now = this.addStars();
  private readonly arrow = this.addChild(new Image('client/com/common/cm_btn_jiantou_you.png'));
  private readonly next = this.addStars();

  constructor() {
    super();
    this.setSize(420, 36);
    this.arrow.setAnchor(0, 0.5).setSize(30, 26);
  }

  /** Without a next step only the stars of now are shown. 0 shows an empty one. */
  show(now: number, next?: number) {
    const { arrow } = this;
    this.now.data = now;
    this.next.data = next ?? 0;
    this.next.visible = next !== undefined;
    arrow.visible = next !== undefined;
    const [left, right] = [this.now, this.next].map((stars) => stars.starsWidth || stars.starWidth);
    const length = left + (next === undefined ? 0 : right + arrow.width + 2 * ARROW_GAP);
    const start = (this.width - length) / 2;
    place(this.now, start, left);
    arrow.setPos(start + left + ARROW_GAP, this.now.height / 2);
    place(this.next, arrow.x + arrow.width + ARROW_GAP, right);
  }

  private addStars() {
    const stars = this.addChild(new Stars());
    stars.spaceX = STAR_SPACE;
    stars.showsEmpty = true;
    return stars;
  }
}

/** Rows have their stars in the middle. */
function place(stars: Stars, x: number, length: number) {
  stars.x = x - (stars.width - length) / 2;
}
