import { attach } from '../../../core/Attach';
import { getStarNum, urlStar } from '../../../core/Skins';
import type { Node } from '../../../engine/ui';
import { StarRow } from './StarRow';

/** The stars of pets and all the other things that have some. */
export class Stars extends StarRow {
  /** In the words of the scene files: "v" for a row, "h" for a column. */
  direction: 'v' | 'h' = 'v';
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
    const room = this.isColumn ? this.height : this.width;
    for (const star of this.stars) attach(star, 'starEff', null);
    const first = (room - this.lengthOf(count) + this.starWidth) / 2;
    for (const star of this.lineUp(count, first, this.starWidth / 2)) {
      star.skin = urlStar(this.tier);
      star.setSize(this.starWidth, this.starWidth);
    }
  }

  protected override get isColumn() {
    return this.direction === 'h';
  }

  private get tier() {
    return Math.ceil(this.data / 5);
  }
}
