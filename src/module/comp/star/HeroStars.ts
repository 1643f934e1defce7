import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { getStarID, getStarNum, urlStar } from '../../../core/Skins';
import { set } from '../../../engine/set';
import { type Image, Label } from '../../../engine/ui';
import { StarRow } from './StarRow';

interface Look {
  width: number;
  height: number;
  /** Where the first star has its middle. */
  x: number;
  effect?: string;
  /** Where the effect lies, if that isn't the middle of the picture. */
  effectX?: number;
}

const PLATE = 6;
/** A column begins so far before its own corner. */
const OUTSIDE = 18;

const small: Look = { width: 26, height: 29, x: 13 };

/** The tiers above the third. The highest has one plate for all its stars, with their number on it. */
const looks: Record<number, Look> = {
  4: { ...small, effect: '600131' },
  5: { width: 38, height: 37, x: 32, effect: '600132' },
  [PLATE]: { width: 141, height: 40, x: 70, effect: '600132', effectX: 82 },
};

/** The level of the first plate, which has no number yet. */
const BEFORE_PLATES = 21;

/** A hero's stars, whose colour tells the tier. */
export class HeroStars extends StarRow {
  /** Where the row lies in its room; "v" makes it a column. */
  align: 'center' | 'left' | 'v' = 'center';
  override spaceX = -15;
  /** No lights about the stars of the high tiers. */
  noFx = false;

  private hasLights = true;
  private number: Label | undefined;

  /** The room that the stars take, at scale 1. */
  get sumWidth() {
    return getStarID(this.data) === PLATE ? looks[PLATE].width : this.lengthOf(getStarNum(this.data));
  }

  /** Counts from the next `data` on. */
  setOpenStarEffect(isOpen: boolean) {
    this.hasLights = isOpen;
  }

  grey(isGray: boolean) {
    this.gray = isGray;
  }

  tweenShow() {
    const shown = this.stars.filter((star) => star.visible);
    const newest = shown.pop();
    if (!newest) return;
    this.growIn(shown);
    this.burstIn(newest, shown.length * 150 + 200);
  }

  protected override draw() {
    const tier = getStarID(this.data);
    const count = getStarNum(this.data);
    const look = looks[tier] ?? small;
    const { width, height } = look;
    const isStanding = tier === PLATE && this.isColumn;
    for (const star of this.lineUp(count, ...this.firstPlace(count, look, isStanding))) {
      star.skin = urlStar(tier);
      star.setSize(width, height).rotation = isStanding ? -90 : 0;
    }
    for (const star of this.stars) this.light(star, look);
    this.drawNumber(tier === PLATE ? String(this.data - BEFORE_PLATES) : '');
  }

  protected override get isColumn() {
    return this.align === 'v';
  }

  /** The middle of the first star, along the row and across it. */
  private firstPlace(count: number, { x, width, height }: Look, isStanding: boolean): [number, number] {
    if (isStanding) return [OUTSIDE - width / 2, height / 2 - OUTSIDE];
    if (this.isColumn) return [height / 2 - OUTSIDE, width / 2 - OUTSIDE];
    const middle = (this.width - (count - 1) * (this.starWidth + this.spaceX)) / 2;
    return [this.align === 'center' ? middle : x, height / 2];
  }

  private light(star: Image, { effect, effectX, height }: Look) {
    const place = effectX === undefined ? {} : { x: effectX, y: height / 2 };
    attach(star, 'starEff', star.visible && this.hasLights && !this.noFx && effect && { effect, ...place });
  }

  private drawNumber(number: string) {
    if (number) this.number ??= this.addNumber();
    if (!this.number) return;
    this.number.text = number;
    // On a plate that stands upright the number lies as it always does.
    this.number.rotation = -this.stars[0].rotation;
  }

  private addNumber() {
    const number = this.stars[0].addChild(new Label()).setSize(40, 30).setAnchor(0.5).setPos(40, 20);
    const look = { fontSize: 46, color: '#fff251', stroke: 6, strokeColor: '#2f3234', font: Global.font2 };
    return set(number, look, { align: 'right', valign: 'middle' } as const);
  }
}
