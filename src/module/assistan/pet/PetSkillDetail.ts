import { getLang, panel, register } from '../../../core/screen';
import { ScrollPanel } from '../../../engine/ui';
import type { PetSkillInfo } from '../../../net/wire/records';
import { StepBlock, stackBlocks } from '../StepBlock';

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
    const blocks = this.lines.map((line) => blockOf(line, line.star <= this.star));
    stackBlocks(this.ui.panel, blocks);
  }
}

/** Stars that are yet to come are grey. */
function blockOf({ star, desc, attrs, isSkill }: PetSkillInfo, isReached: boolean) {
  const block = new StepBlock(getLang('{1}星激活', [star]), isReached);
  block.gray = !isReached;
  if (!isSkill) block.addAttrs(attrs);
  else {
    block.addTag('技能', 'ui/com/assistan/pet/lt_frame_wzdi.png', 60);
    block.addDesc(desc, '#685031');
  }
  return block;
}

register({ PetSkillDetail });
