import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { Label } from '../../../engine/text/Label';
import type { Mark } from './slotLook';

const plainText = { font: '', fontSize: 20, stroke: 2 };

/** A picture with room for a text. */
class MarkPicture extends Image {
  private label: Label | undefined;

  show({ skin, x, y, scale = 1, width, height, text }: Mark) {
    this.skin = skin;
    if (width && height) this.setSize(width, height);
    else this.clearSize();
    this.setPos(x, y).setScale(scale);
    this.visible = true;
    if (text) Object.assign(this.textLabel, { ...plainText, ...text });
    if (this.label) this.label.visible = text !== undefined;
  }

  private get textLabel() {
    this.label ??= this.addChild(Object.assign(new Label(), { align: 'center', valign: 'middle' } as const));
    return this.label;
  }
}

/** The pictures that lie on a slot. They are made when they are first needed and shown for whatever mark comes next. */
export class SlotMarks extends Node {
  private readonly pictures: MarkPicture[] = [];

  show(marks: readonly Mark[]) {
    while (this.pictures.length < marks.length) this.pictures.push(this.addChild(new MarkPicture()));
    this.pictures.forEach((picture, index) => {
      if (marks[index]) picture.show(marks[index]);
      else picture.visible = false;
    });
  }
}
