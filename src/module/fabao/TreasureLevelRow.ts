import { getLang, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { HtmlText, Image, Label } from '../../engine/ui';
import type { FabaoLvShow } from '../../net/wire/records';
import { levelMark } from './treasureRules';

const LIGHT = '#f0e6cc';
const GREY = '#747372';

/** What a treasure gives at one level. */
export class TreasureLevelRow extends widget({
  scene: 'client/fabao/TreasureLevelRow.scene',
  controls: { imgBg: Image, txtLv: Label, txtGain: Label, txtSkill: HtmlText },
}) {
  private level: FabaoLvShow | undefined;
  private color = 0;

  /** A row with a quality is the one that the treasure has reached. */
  show(level: FabaoLvShow, color = 0) {
    this.level = level;
    this.color = color;
    this.redraw();
  }

  protected override init() {
    this.ui.txtSkill.leading = 4;
  }

  protected override draw() {
    const { level, color: quality, ui } = this;
    if (!level) return;
    const color = quality ? LIGHT : GREY;
    ui.imgBg.skin = quality ? `ui/com/fabao/frame_dengjixinxidi${quality}.png` : 'ui/com/fabao/frame_jihuodi.png';
    set(ui.txtLv, level.lv ? { text: levelMark(level.lv), fontSize: 38 } : { text: '激活', fontSize: 34 }, { color });
    const gain = getLang('图鉴值+{1}，法宝穿戴人数上限：{2}', [level.addJiFen, level.putOnMax]);
    set(ui.txtGain, { text: gain, color });
    ui.txtSkill.color = color;
    ui.txtSkill.html = level.skillDesc;
  }
}
