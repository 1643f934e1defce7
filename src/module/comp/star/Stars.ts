import { attach } from '../../../core/Attach';
import { getStarNum, urlStar } from '../../../core/Skins';
import type { Node } from '../../../engine/node';
import { StarRow } from './StarRow';

/** The stars of pets and all the other things that have some. */
export class Stars extends StarRow {
  /** Without a star there is one empty one to see. Set it before `data`. */
  showsEmpty = false;

  /** The length of the stars along the row. */
  get starsWidth() {
    return this.lengthOf(getStarNum(this.data));
  }

  /** Gives all stars another picture, until the next `data`. */
  setStarIcon(name: string) {
    for (const star of this.stars) star.skin = `ui/com/common/${name}.png`;
  }

  /** Lights a star up, until the next `data`. */
  starEff(star: Node, effect: number | string) {
    attach(star, 'starEff', { effect });
  }

  /** The newest star is first seen as it was: empty, or of the tier below. */
  tweenShow() {
    const shown = this.stars.filter((star) => star.visible);
    const newest = shown.at(-1);
    if (!newest) return;
    const { skin } = newest;
    newest.skin = urlStar(this.tier - 1);
    this.growIn(shown);
    this.burstIn(newest, 950, () => {
      newest.skin = skin;
    });
  }

  protected override draw() {
    const count = getStarNum(this.data) || Number(this.showsEmpty);
    const room = this.direction === 'horizontal' ? this.width : this.height;
    for (const star of this.stars) attach(star, 'starEff', null);
    const first = (room - this.lengthOf(count) + this.starWidth) / 2;
    for (const star of this.lineUp(count, first)) {
      star.skin = urlStar(this.tier);
      star.setSize(this.starWidth, this.starWidth);
    }
  }

  private get tier() {
    return Math.ceil(this.data / 5);
  }
}
