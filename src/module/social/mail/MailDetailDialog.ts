import { all, once, panel, register } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, MailInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { GridList } from '../../comp/grid/GridList';

const DAY = 3;

interface Letter {
  title: string;
  content: string;
  items: readonly ItemData[];
}

/** A mail to read, with what it brings. */
export class MailDetailDialog extends panel({
  scene: 'ui/panel/mail/MailDetailDialog.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtDate'),
    scroll: ScrollPanel,
    txtContent: HtmlText,
    boxItems: Node,
    items: GridList,
    ...all(Button, 'btnGet', 'btnDelete'),
  },
}) {
  private mail: MailInfo | undefined;
  private letter: Letter = { title: '', content: '', items: [] };

  show(mail: MailInfo, letter: Letter) {
    const isOther = mail.uuid !== this.mail?.uuid;
    this.mail = mail;
    this.letter = letter;
    if (!this.isOpen) return this.open();
    this.redraw();
    if (isOther && this.isReady) this.ui.scroll.scrollValue = 0;
  }

  GC_MAIL_GET(uuid: string) {
    if (this.mail?.uuid !== uuid) return;
    this.mail.get = 1;
    this.redraw();
  }

  GC_MAIL_DEL() {
    this.closeWithAnswer();
  }

  protected override init() {
    const { ui } = this;
    ui.txtTitle.fit = true;
    set(ui.txtContent, { width: 525, fontSize: 22, color: '#747372', leading: 14, wordWrap: true });
    ui.txtContent.on('link', (address) => PlatformData.cur.openWindow(address as string));
    ui.items.marksOf = () => ({ select: this.mail?.get === 1 });
    once(ui.btnGet, () => this.mail && MsgSender.CG_MAIL_GET(this.mail.uuid), 'GC_MAIL_GET');
    once(ui.btnDelete, () => this.mail && MsgSender.CG_MAIL_DEL(this.mail.uuid), 'GC_MAIL_DEL');
  }

  protected override onShow() {
    this.ui.scroll.scrollValue = 0;
  }

  protected override draw() {
    const { ui, mail, letter } = this;
    if (!mail) return;
    const hasItems = letter.items.length > 0;
    const canClaim = hasItems && mail.get !== 1;
    ui.txtTitle.text = letter.title;
    ui.txtDate.text = toClockDate(mail.sendTime, DAY);
    ui.txtContent.html = letter.content;
    ui.boxItems.visible = hasItems;
    ui.items.data = letter.items;
    ui.btnGet.visible = canClaim;
    ui.btnDelete.visible = !canClaim;
  }
}

register({ MailDetailDialog });
