import { Global } from '../../core/Global';
import { panel, register } from '../../core/screen';
import { HtmlText, Label, ScrollPanel } from '../../engine/ui';
import { PlatformData } from '../channel/PlatformData';
import { fetchText, showText } from './operatorText';

const titles = { user: '用户协议', private: '隐私政策', age: '适龄提示' };

/** The texts that the law wants the player to be able to read. */
export class ServerYinsiPanel extends panel({
  scene: 'ui/panel/server/ServerYinsiPanel.scene',
  res: ['ui/com/common.atlas'],
  layer: 'top',
  mask: 0.7,
  dialog: true,
  controls: { txtTitle: Label, area: ScrollPanel, txt: HtmlText },
}) {
  private text = '';
  private kind: keyof typeof titles = 'user';

  showText(text: string, kind: keyof typeof titles) {
    this.text = text;
    this.kind = kind;
    this.open();
  }

  async showAge() {
    const text = await fetchText(Global.getGlobalAgeQuery());
    if (text !== undefined) this.showText(text, 'age');
  }

  protected override init() {
    this.ui.txt.on('link', (address) => PlatformData.cur.openWindow(address as string));
  }

  protected override onShow() {
    this.ui.txtTitle.text = titles[this.kind];
    showText(this.ui.txt, this.ui.area, this.text);
  }
}

register({ ServerYinsiPanel });
