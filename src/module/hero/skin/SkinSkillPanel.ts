import { panel, register, rows } from '../../../core/screen';
import type { HeroSkinDetail, SkillInfo } from '../../../net/wire/records';
import { SkinSkillItem } from './SkinSkillItem';

/** What a skin gives at each of its stars. */
export class SkinSkillPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinSkillPanel.scene',
  res: ['ui/com/hero/skin.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(SkinSkillItem) },
}) {
  private detail: HeroSkinDetail | undefined;
  private star = 0;

  /** Lit up to that star; 0 is the skin's own. */
  show(detail: HeroSkinDetail, star = 0) {
    this.detail = detail;
    this.star = star || detail.baseInfo.star;
    this.open();
  }

  protected override init() {
    this.ui.list.renderHandler = (row, index, skill) =>
      (row as SkinSkillItem).setData(this.star, index, skill as SkillInfo);
  }

  protected override onShow() {
    this.ui.list.scrollTo(0);
  }

  protected override draw() {
    this.ui.list.array = this.detail?.skillList ?? [];
  }
}

register({ SkinSkillPanel });
