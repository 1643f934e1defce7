import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label } from '../../../engine/ui';

/** One thing that a privilege brings. */
export class JulingItem extends widget({
  scene: 'ui/panel/yunying/chongzhi/JulingItem.scene',
  controls: { txtTitle: Label, txtDesc: HtmlText },
}) {
  private line = { title: '', desc: '' };

  show(title: string, desc: string) {
    this.line = { title, desc };
    this.redraw();
  }

  protected override init() {
    const { txtTitle, txtDesc } = this.ui;
    txtTitle.font = Global.font2;
    // It ends as far from the edge as the title begins.
    set(txtDesc, { width: this.width - txtTitle.x - txtDesc.x, fontSize: 22, color: '#ededd5' });
  }

  protected override draw() {
    this.ui.txtTitle.text = this.line.title;
    this.ui.txtDesc.html = this.line.desc;
  }
}
