import { getLang, widget } from '../../../core/screen';
import { font, greenColor, toDateTwo2 } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import { LookCell, lookMarks } from './LookCell';
import { type Look, NEVER } from './looks';

export const urlBubble = (id: number) => `res/image/com/chat/${id}.png`;

/** A bubble for the player's words to choose. */
export class LookBubble extends widget(
  {
    scene: 'client/roleInfo/LookBubble.scene',
    controls: { ...lookMarks, imgBubble: Image, txtName: Label, txtTime: HtmlText },
  },
  LookCell,
) {
  protected override init() {
    set(this.ui.txtTime, { width: 308, fontSize: 22, color: '#5f5c56', align: 'center', fit: true });
    this.ui.txtName.fit = true;
  }

  protected override drawLook(bubble: Look) {
    const { imgBubble, txtName, txtTime, imgWorn } = this.ui;
    imgBubble.skin = urlBubble(bubble.id);
    imgBubble.gray = !bubble.isOwned;
    txtName.text = bubble.name;
    txtTime.html = timeOf(bubble);
    if (!bubble.isOwned || !bubble.end) imgWorn.visible = false;
  }
}

function timeOf({ isOwned, end, condition }: Look) {
  if (isOwned && end === NEVER) return font(getLang('永久'), greenColor);
  const left = Math.ceil((end - Date.now()) / 1000);
  return isOwned && left > 0 ? getLang('剩余：') + font(toDateTwo2(left), greenColor) : condition;
}
