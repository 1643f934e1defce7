import { widget } from '../../../core/screen';
import { HtmlText, Label } from '../../../engine/ui';

const GAP = 10;

/** What has happened in the clan on one day. */
export class ClanLogItem extends widget({
  scene: 'ui/panel/clan/clanHall/ClanLogItem.scene',
  controls: { txtDate: Label, txtLog: HtmlText },
}) {
  private date = '';
  private html = '';

  setData(date: string, html: string) {
    this.date = date;
    this.html = html;
    this.redraw();
  }

  protected override draw() {
    const { txtDate, txtLog } = this.ui;
    txtDate.text = this.date;
    txtLog.html = this.html;
    this.height = txtLog.y + txtLog.contentHeight + GAP;
  }
}
