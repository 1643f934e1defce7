import { Global } from '../../core/Global';
import { panel, panels, register } from '../../core/screen';
import { Button, HtmlText } from '../../engine/ui';
import { fetchText } from './operatorText';

/** The operator wants the text to be read, but each player to tick the box by himself. */
const TICKS_HIMSELF = 4;

type Agreement = 'user' | 'private';

/** Asks for the player's consent to the terms, which can be read from here. */
export class ReadMePanel extends panel({
  scene: 'ui/panel/server/ReadMePanel.scene',
  res: ['ui/com/common.atlas'],
  layer: 'top',
  mask: 0.7,
  dialog: true,
  controls: { txt: HtmlText, btnAgree: Button, btnRefuse: Button },
}) {
  onAgreeCallbak: (() => void) | undefined;

  async getText(kind: Agreement) {
    const text = await fetchText(`${Global.getGlobalPriateQuery()}&type=${kind}`);
    if (text !== undefined) panels.ServerYinsiPanel.showText(text, kind);
  }

  protected override init() {
    const { txt, btnAgree, btnRefuse } = this.ui;
    txt.on('link', (kind) => this.getText(kind as Agreement));
    btnAgree.onClick = () => this.agree();
    btnRefuse.onClick = () => this.close();
  }

  private agree() {
    if (Global.GLOBAL_PRIVATE_POLICY !== TICKS_HIMSELF) this.onAgreeCallbak?.();
    this.close();
  }
}

register({ ReadMePanel });
