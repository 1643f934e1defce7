import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';

/** A picture on a slot or a head. Without a size it has its own. */
export interface Picture {
  skin: string;
  x: number;
  y: number;
  scale?: number;
  width?: number;
  height?: number;
}

/** One that tells something of whatever is shown; some have a text in them. */
export interface Mark extends Picture {
  text?: MarkText;
}

/** Marks a core hero, and what belongs to one. */
export const CORE_MARK: Mark = { skin: 'ui/cn/common/hero_color_he.png', x: 98, y: 32, scale: 0.8 };

/** Every field is always there, or has a usual value: a text of one mark may have been that of another. */
interface MarkText {
  text: string | number;
  /** Without a place the text lies in the middle of the picture. */
  x?: number;
  y?: number;
  width: number;
  height: number;
  color: string;
  strokeColor: string;
  font?: string;
  fontSize?: number;
  stroke?: number;
  wordWrap?: boolean;
}

const usualText = { font: '', fontSize: 20, stroke: 2, wordWrap: false };

/** Shows a picture in an image that has shown others. */
export function showPicture(image: Image, { skin, x, y, scale = 1, width, height }: Picture) {
  image.skin = skin;
  if (width && height) image.setSize(width, height);
  else image.clearSize();
  image.setPos(x, y).setScale(scale);
}

/** A picture with room for a text. */
class MarkImage extends Image {
  private label: Label | undefined;

  show(mark: Mark) {
    showPicture(this, mark);
    if (mark.text) this.showText(mark.text);
    if (this.label) this.label.visible = mark.text !== undefined;
  }

  private showText(text: MarkText) {
    this.label ??= this.addChild(set(new Label(), { align: 'center', valign: 'middle' } as const));
    const middle = text.x === undefined ? 0 : undefined;
    set(this.label, usualText, { centerX: middle, centerY: middle }, { ...text, text: String(text.text) });
  }
}

/** The marks on a slot or a head. Their pictures are made when first needed and serve whatever mark comes next. */
export class Marks extends Node {
  private readonly images: MarkImage[] = [];

  show(marks: readonly Mark[]) {
    while (this.images.length < marks.length) this.images.push(this.addChild(new MarkImage()));
    this.images.forEach((image, index) => {
      image.visible = index < marks.length;
      if (image.visible) image.show(marks[index]);
    });
  }
}
