import { widget } from '../../../core/screen';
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

  protected override draw() {
    this.ui.txtTitle.text = this.line.title;
    this.ui.txtDesc.html = this.line.desc;
  }
}
