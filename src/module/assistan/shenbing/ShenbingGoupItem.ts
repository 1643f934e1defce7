import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { ShenbingSkillInfo, SkillInfo } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';

/** What a group's skill does at one of its levels, and the star that this takes of all its weapons. */
export class ShenbingGoupItem extends widget({
  scene: 'ui/panel/assistan/shenbing/ShenbingGroupItem.scene',
  controls: { imgBg: Image, txtLv: Label, txtDesc: HtmlText, stars: Stars },
}) {
  private level: SkillInfo | undefined;
  private now = 0;

  show(level: SkillInfo, { lv }: ShenbingSkillInfo) {
    this.level = level;
    this.now = lv;
    this.redraw();
  }

  protected override init() {
    const { txtLv, txtDesc, stars } = this.ui;
    txtLv.font = Global.font2;
    stars.showsEmpty = true;
    set(txtDesc, { x: 156, y: 12, width: 481, fontSize: 24, wordWrap: true, leading: 4 });
  }

  protected override draw() {
    const { level, now, ui } = this;
    if (!level) return;
    const isAhead = level.lv > now;
    const ground = isAhead ? 'common/cm_frame_rongqi4' : 'assistan/shenbing/frame_hengtiao2';
    ui.imgBg.skin = `ui/com/${ground}.png`;
    ui.txtLv.text = `Lv.${level.lv}`;
    set(ui.txtDesc, { html: level.desc, color: level.lv === now ? '#508769' : '#685031', gray: isAhead });
    ui.stars.data = Math.max(0, level.lv - 1);
  }
}
