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
    set(txtDesc, { fontSize: 22, color: '#ededd5' });
  }

  protected override draw() {
    const { txtTitle, txtDesc } = this.ui;
    txtTitle.text = this.line.title;
    // It ends as far from the edge as the line begins, whose width may come only with its place.
    if (this.width) txtDesc.width = this.width - txtDesc.x - Math.min(txtTitle.x, txtDesc.x);
    txtDesc.html = this.line.desc;
  }
}
