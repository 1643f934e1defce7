import type { NineSliceSprite, Sprite } from 'pixi.js';
import type { Size } from '../node';
import type { Edges } from '../PictureNode';
import { set } from '../set';
import type { Label } from '../text/Label';
import { Button } from './Button';

/** Between the box and its text. */
const GAP = 8;

/**
 * A box to tick, with its text beside it; the second of its picture's states is the ticked one. A tap ticks or clears it
 * and emits 'change' with the new state; setting `selected` emits nothing.
 */
export class CheckBox extends Button {
  /** A tap changes nothing, though it is still heard. */
  displayOnly = false;

  constructor(skin = '') {
    super(skin);
    this.stateNum = 2;
    this.on('click', () => this.toggle());
  }

  protected override get state() {
    return this.selected ? this.stateNum - 1 : 0;
  }

  protected override placeLabel(label: Label, { top, bottom, left }: Edges) {
    label.align = 'left';
    // Its letters may prove wider when their face comes.
    label.on('resize', this.contentChanged, this);
    set(label, { top, bottom, left: (this.pictureSize?.width ?? 0) + GAP + left });
  }

  protected override fitPicture(sprite: Sprite | NineSliceSprite) {
    // Only a box without a text is stretched.
    const { width, height } = (this.label && this.pictureSize) || this;
    sprite.setSize(width, height);
    sprite.y = (this.height - height) / 2;
  }

  protected override measure(): Size | undefined {
    const picture = this.pictureSize ?? { width: 0, height: 0 };
    if (!this.label) return picture;
    const text = this.labelRoom;
    return { width: picture.width + GAP + text.width, height: Math.max(picture.height, text.height) };
  }

  private toggle() {
    if (this.displayOnly) return;
    this.selected = !this.selected;
    this.emit('change', this.selected);
  }
}
