import { panel, register } from '../../core/screen';
import { Image, Label } from '../../engine/ui';

const urlCode = (id: number) => (id ? `res/image/com/qr/${id}.png` : '');

/** How the player reaches the people who help him: pictures to be read with another app, and what they lead to. */
export class KefuPanel extends panel({
  scene: 'ui/panel/channel/KefuPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, imgCode1: Image, imgCode2: Image, txtDetail1: Label, txtDetail2: Label },
}) {
  private service: [code1: number, code2: number, title: string, detail1: string, detail2: string] = [0, 0, '', '', ''];

  override open(...service: typeof this.service) {
    this.service = service;
    super.open();
    this.redraw();
  }

  protected override draw() {
    const { txtTitle, imgCode1, imgCode2, txtDetail1, txtDetail2 } = this.ui;
    const [code1, code2, title, detail1, detail2] = this.service;
    txtTitle.text = title;
    imgCode1.skin = urlCode(code1);
    imgCode2.skin = urlCode(code2);
    txtDetail1.text = detail1;
    txtDetail2.text = detail2;
  }
}

register({ KefuPanel });
