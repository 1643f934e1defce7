import { getLang, panel, register } from '../../core/screen';
import { font } from '../../core/text';
import { Button, HtmlText, Image } from '../../engine/ui';
import { campIcon, GcldData } from './GcldData';

/** Tells which camp the player fights for. */
export class GcldCampPanel extends panel({
  scene: 'ui/panel/gcld/GcldCampPanel.scene',
  res: ['ui/com/gcld.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { imgCamp: Image, txtCamp: HtmlText, btnOK: Button },
}) {
  private camp = 0;

  GC_GCLD_CAMP_CONFIRM(camp: number) {
    this.camp = camp;
  }

  protected override init() {
    this.ui.btnOK.onClick = () => this.close();
  }

  protected override draw() {
    const name = font(getLang(GcldData.camps[this.camp] ?? ''), '#64ccad', 24);
    this.ui.imgCamp.skin = campIcon(this.camp);
    this.ui.txtCamp.html = getLang('本期分配到了{1}阵营', [name]);
  }
}

register({ GcldCampPanel });
