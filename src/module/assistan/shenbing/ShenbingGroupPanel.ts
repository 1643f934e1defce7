import { urlSkill } from '../../../core/Skins';
import { all, panel, register, rows } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import type { ShenbingInfo, ShenbingSkillInfo, SkillInfo } from '../../../net/wire/records';
import { drawGroup, groupControls } from './groupView';
import { ShenbingGoupItem } from './ShenbingGoupItem';

/** Who carries the skill, by its kind. */
const carrierTexts: Record<number, string> = { 1: '该技能对所有上阵英雄生效', 2: '该技能可被1名英雄携带' };

/** A group of weapons, and what its skill does at every level. */
export class ShenbingGroupPanel extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingGroupPanel.scene',
  res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
  name: 'shenbingGroup',
  mask: 0.5,
  dialog: true,
  controls: {
    ...groupControls,
    imgSkill: Image,
    ...all(Label, 'txtLv', 'txtName', 'txtCarriers'),
    list: rows(ShenbingGoupItem),
  },
}) {
  private skill: ShenbingSkillInfo | undefined;
  private group: readonly ShenbingInfo[] = [];
  private levels: readonly SkillInfo[] = [];

  /** What comes while it is read changes it at the next opening. */
  GC_SHENBING_SKILL_DETAIL_QUERY(
    skill: ShenbingSkillInfo,
    group: readonly ShenbingInfo[],
    levels: readonly SkillInfo[],
  ) {
    this.skill = skill;
    this.group = group;
    this.levels = levels;
    if (this.inStage()) return 'settled';
  }

  protected override init() {
    this.ui.list.renderHandler = (row: ShenbingGoupItem, _index, level: SkillInfo) => {
      if (this.skill) row.show(level, this.skill);
    };
  }

  protected override draw() {
    const { skill, group, levels, ui } = this;
    if (!skill) return;
    drawGroup(ui, group);
    ui.imgSkill.skin = urlSkill(skill.icon);
    ui.txtLv.text = skill.lv;
    ui.txtName.text = skill.name;
    ui.txtCarriers.text = carrierTexts[skill.type] ?? '该技能可被2名英雄携带';
    ui.list.array = levels;
    const now = levels.findIndex(({ lv }) => lv === skill.lv);
    ui.list.scrollTo(Math.max(0, now));
  }
}

register({ ShenbingGroupPanel });
