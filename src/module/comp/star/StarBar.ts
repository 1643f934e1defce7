import type { Direction } from '../../../engine/controls/ScrollArea';
import { Image, Node } from '../../../engine/ui';

/** Any number of equal pictures in a line, over places for as many as there can be. */
export class StarBar extends Node {
  private space = 3;
  /** What is too long for this overlaps. */
  private longest = Number.POSITIVE_INFINITY;
  private direction: Direction = 'horizontal';
  private star = 'ui/com/common/image_xingxing0.png';
  private ground = 'ui/com/common/image_xingxing1.png';
  private count = 0;
  /** 0 shows no places. */
  private most = 0;
  private grayPlaces = 0;
  private hasGrayStars = false;
  private readonly places = this.addChild(new Node());
  private readonly stars = this.addChild(new Node());

  setSpace(space: number) {
    this.space = space;
    this.draw();
  }

  /** The bar gets no longer than this, however many stars there are. */
  setLongest(longest: number) {
    this.longest = longest;
    this.draw();
  }

  setDirection(direction: Direction) {
    this.direction = direction;
    this.draw();
  }

  /** Keeps the middle of the bar at `x`, however long it is. */
  setCenterX(x: number) {
    this.setAnchor(0.5, 0).x = x;
  }

  setSkins(star: string, ground: string) {
    this.star = star;
    this.ground = ground;
    this.draw();
  }

  setMaxCount(most: number) {
    this.most = most;
    this.draw();
  }

  /** More than there are places for are not taken. */
  setCount(count: number) {
    if (this.most && count > this.most) return;
    this.count = count;
    this.draw();
  }

  setGrayStar2(isGray: boolean) {
    this.hasGrayStars = isGray;
    this.draw();
  }

  /** Greys the first places. */
  setGrayStar3(count: number) {
    this.grayPlaces = count;
    this.draw();
  }

  clear() {
    this.setCount(0);
  }

  private draw() {
    this.fill(this.places, this.most, this.ground);
    this.fill(this.stars, this.count, this.star);
    this.stars.gray = this.hasGrayStars;
    this.places.children.forEach((place, index) => {
      place.gray = index < this.grayPlaces;
    });
    this.layOut();
  }

  /** Pictures that are not needed now are kept for later. */
  private fill(holder: Node, count: number, skin: string) {
    while (holder.children.length < count) holder.addChild(new Image()).on('resize', this.layOut, this);
    holder.children.forEach((child, index) => {
      child.visible = index < count;
      if (child.visible) (child as Image).skin = skin;
    });
  }

  /** The pictures have their size when they are loaded. */
  private layOut() {
    const isRow = this.direction === 'horizontal';
    const { most, count, places, stars, space } = this;
    const shown = most || count;
    const [first] = (most ? places : stars).children;
    if (!first) return;
    const size = isRow ? first.width : first.height;
    const step = Math.min(size + space, (this.longest - size) / Math.max(1, shown - 1));
    const inset = most ? 1 : 0;
    for (const [holder, offset] of [
      [places, 0],
      [stars, inset],
    ] as const) {
      holder.children.forEach((child, index) => {
        child.setPos(offset + (isRow ? index * step : 0), offset + (isRow ? 0 : index * step));
      });
    }
    const length = shown && (shown - 1) * step + size;
    if (isRow) this.setSize(length, first.height);
    else this.setSize(first.width, length);
  }
}
