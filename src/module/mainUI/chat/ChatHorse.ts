import { widget } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { HtmlText, Image } from '../../../engine/ui';
import { RollingText } from './RollingText';

const WIDTH = 500;
const HEIGHT = 30;

/** A strip of the main screen for lines that roll through it. It hides while there are none. */
export class ChatHorse extends widget({
  scene: 'ui/panel/mainUI/chat/ChatHorse.prefab',
  controls: { imgBg: Image, txt: HtmlText },
}) {
  private roll!: RollingText;

  /** Markup; without any the strip hides. */
  set data(text: string) {
    if (!text) this.visible = false;
    else if (this.isReady) this.roll.add(text);
  }

  protected override init() {
    const { imgBg, txt } = this.ui;
    this.visible = false;
    this.clip = new Rect(0, 0, WIDTH, HEIGHT);
    set(txt, { raw: true, wordWrap: false, y: 4, fontSize: 24, color: '#ffffff' });
    const parts = { owner: this, ground: imgBg, text: txt, height: HEIGHT, alpha: 1, end: -500 };
    const show = (text: string) => {
      txt.html = text;
      this.visible = true;
      return undefined;
    };
    this.roll = new RollingText(parts, show, () => {
      this.visible = false;
    });
  }
}
