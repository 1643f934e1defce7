import { panel, register } from '../../../core/panel';
import { ScrollPanel } from '../../../engine/controls/ScrollPanel';
import type { PetSkillInfo } from '../../../net/wire/records';
import { SkillLine } from './SkillLine';

const GAP = 10;

/** What each star of a pet, or of a spirit, brings. */
export class PetSkillDetail extends panel({
  scene: 'ui/panel/assistan/pet/PetSkillDetail.scene',
  res: ['ui/com/assistan/pet.atlas'],
  name: 'petSkillDetail',
  mask: 0.5,
  dialog: true,
  controls: { panel: ScrollPanel },
}) {
  private star = 0;
  private lines: readonly PetSkillInfo[] = [];

  /** What comes while it is read changes it at the next opening. */
  GC_PET_SKILL_LIST(star: number, lines: readonly PetSkillInfo[]) {
    this.star = star;
    this.lines = lines;
  }

  GC_TUTENG_SKILL_LIST(_kind: number, star: number, lines: readonly PetSkillInfo[]) {
    this.GC_PET_SKILL_LIST(star, lines);
  }

  protected override onShow() {
    const { panel: area } = this.ui;
    for (const old of area.content.children.slice()) old.destroy();
    let y = 0;
    for (const line of this.lines) {
      const block = area.content.addChild(new SkillLine(line, line.star <= this.star));
      block.y = y;
      y += block.height + GAP;
    }
    area.scrollValue = 0;
  }
}

register({ PetSkillDetail });

declare module '../../../core/panel' {
  interface Panels {
    PetSkillDetail: PetSkillDetail;
  }
}
