import { panel, register, rows } from '../../../../core/screen';
import { Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { SkillInfo } from '../../../../net/wire/records';
import { LINGSHI, PET, ShenweiSkillItem } from './ShenweiSkillItem';

/** What each stage of a divine pet, or of a saint spirit, brings. */
export class ShenweiSkillsPanel extends panel({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiSkillsPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/faxiang.atlas', 'ui/cn/assistan/pet.atlas', 'ui/cn/hero.atlas'],
  name: 'shenweiSkills',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, list: rows(ShenweiSkillItem) },
}) {
  private openType = PET;
  /** What was asked for last. */
  private id = 0;
  private stage = 0;
  private skills: readonly SkillInfo[] = [];

  show(petID: number, stage: number) {
    this.openType = PET;
    this.id = petID;
    this.stage = stage;
    MsgSender.CG_PET_FAXIANG_SKILL_QUERY(petID, stage);
  }

  showLingshi(id: number, level: number) {
    this.openType = LINGSHI;
    this.id = id;
    this.stage = level;
    MsgSender.CG_TUTENG_SHENGLING_SKILL_LIST(id, level);
  }

  GC_PET_FAXIANG_SKILL_QUERY(petID: number, stage: number, skills: readonly SkillInfo[]) {
    return this.take(PET, petID, stage, skills);
  }

  GC_TUTENG_SHENGLING_SKILL_LIST(id: number, level: number, skills: readonly SkillInfo[]) {
    return this.take(LINGSHI, id, level, skills);
  }

  protected override init() {
    this.ui.list.renderHandler = (cell: ShenweiSkillItem, index, skill: SkillInfo) => {
      const isYetToCome = this.stage < (this.openType === PET ? index + 1 : index);
      cell.setData(isYetToCome, skill, this.openType, index);
    };
  }

  protected override onShow() {
    const { txtTitle, list } = this.ui;
    txtTitle.text = this.openType === PET ? '司命预览' : '御命预览';
    list.array = this.skills;
    list.scrollTo(
      Math.max(
        0,
        this.skills.findIndex(({ lv }) => lv === this.stage),
      ),
    );
  }

  private take(openType: number, id: number, stage: number, skills: readonly SkillInfo[]) {
    if (openType !== this.openType || id !== this.id || stage !== this.stage) return 'not yet';
    this.skills = skills;
  }
}

register({ ShenweiSkillsPanel });
