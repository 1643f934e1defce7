import { all, widget } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { Image, Label, Node } from '../../../engine/ui';
import type { MailInfo } from '../../../net/wire/records';

const DAY = 3;

/** A mail in the list. */
export class MailRow extends widget({
  scene: 'client/mail/MailRow.scene',
  controls: { imgBg: Image, ...all(Label, 'txtTitle', 'txtDate'), ...all(Node, 'imgGifts', 'imgClaimed') },
}) {
  private mail: MailInfo | undefined;

  show(mail: MailInfo) {
    this.mail = mail;
    this.redraw();
  }

  protected override init() {
    this.ui.txtTitle.fit = true;
  }

  protected override draw() {
    const { ui, mail } = this;
    if (!mail) return;
    ui.imgBg.skin = mail.read ? 'ui/cn/mail/y_frame_yiidu.png' : 'ui/cn/mail/y_frame_weidu.png';
    ui.txtTitle.text = mail.title;
    ui.txtDate.text = toClockDate(mail.sendTime, DAY);
    ui.imgGifts.visible = mail.flag === 1;
    ui.imgClaimed.visible = mail.get === 1;
  }
}
