import { urlTip } from '../../../core/Skins';
import { getLang, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { PetDetailInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { CompanionTip } from '../../popup/CompanionTip';
import { PetGrid } from './PetGrid';
import { isDivine } from './petRules';

/** Tells what a pet will be worth, as its fragments do. */
export class PetDetailDialog extends panel(
  {
    scene: 'ui/panel/assistan/pet/PetDetailDialog.scene',
    name: 'petDetailDialog',
    controls: {
      bg: Image,
      txtName: Label,
      txtLv: Label,
      pet: PetGrid,
      skill: Skill,
      txtSkill: Label,
      txtDesc: HtmlText,
    },
  },
  CompanionTip,
) {
  private detail: PetDetailInfo | undefined;

  override open(detail: PetDetailInfo) {
    this.detail = detail;
    super.open();
  }

  protected override init() {
    set(this.ui.txtDesc, { width: 300, fontSize: 22, color: '#868583', leading: 4 });
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { petBase: pet, skill, skillDesc } = detail;
    ui.bg.skin = urlTip(pet.color);
    ui.txtName.text = pet.name;
    ui.txtLv.text = isDivine(pet) ? '' : getLang('等级：{1}', [pet.lv]);
    ui.pet.data = pet;
    ui.skill.data = skill;
    ui.txtSkill.text = skill.name;
    ui.txtDesc.html = skillDesc;
  }
}

register({ PetDetailDialog });
