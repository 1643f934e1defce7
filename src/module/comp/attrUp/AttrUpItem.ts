import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { Label } from '../../../engine/text/Label';
import type { AttrChange } from './compareAttrs';

export const ROW_HEIGHT = 30;

const onPaper = { text: '#5f5c56', rise: '#2d5f45', next: '#6b4a2b' };
const onDark = { text: '#d8d0bd', rise: '#75e1a5', next: '#f0d9a0' };

/** A line that tells how an attribute changes: name, value, increase, new value. */
export class AttrUpItem extends Node {
  private readonly attrDi = this.addChild(new Image('ui/com/common/frame_shuxing_zengjia.png'));
  private readonly attrName = this.addText('left');
  private readonly attrNow = this.addText('left');
  private readonly attrUp = this.addText('center');
  private readonly attrNew = this.addText('right');

  /** Without the increase the new value alone tells the change. */
  hidesRise = false;
  /** The increase stands right behind the value. */
  isClose = false;

  show({ name, now, rise, next }: AttrChange, isDark: boolean) {
    const { attrDi, attrName, attrNow, attrUp, attrNew, width } = this;
    const colors = isDark ? onDark : onPaper;
    const hasRise = rise !== '' && !this.hidesRise;
    Object.assign(attrName, { text: name, color: colors.text });
    Object.assign(attrNow, { text: now, color: colors.text, x: width * 0.28 });
    Object.assign(attrUp, { text: rise, color: colors.rise, visible: hasRise });
    Object.assign(attrNew, { text: next, color: colors.next, x: width - attrNew.width });
    attrUp.x = this.isClose ? attrNow.x + attrNow.textWidth + 22 : width * 0.52;
    attrDi.setPos(attrUp.x - 12, 2).setSize(attrUp.textWidth + 24, ROW_HEIGHT - 4).visible = hasRise;
  }

  private addText(align: Label['align']) {
    const text = this.addChild(new Label());
    return Object.assign(text, { fontSize: 22, height: ROW_HEIGHT, valign: 'middle', align } as const);
  }
}
