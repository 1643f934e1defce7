import { getLang, panel, register } from '../../../core/screen';
import { Label } from '../../../engine/ui';

/** The servers whose clans take part. */
export class XmWarServerPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarServerPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { txtServers: Label },
}) {
  private range: readonly number[] = [];

  GC_XMWAR_HALL_SVR_INDEX_QUERY(first: number, last: number) {
    this.range = [first, last];
  }

  protected override draw() {
    this.ui.txtServers.text = getLang('{1}-{2}服', this.range);
  }
}

register({ XmWarServerPanel });
