import { getLang } from '../../../core/LangManager';
import { panel, panels, register } from '../../../core/panel';
import { urlTip } from '../../../core/Skins';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { tween, tweens } from '../../../engine/tweens';
import type { PetDetailInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { PetGrid } from './PetGrid';
import { isDivine } from './petRules';

const ALONE_Y = 380;
/** Below the tip of the item that it belongs to. */
const LOWERED_Y = 660;

/** Tells what a pet will be worth, as its fragments do. */
export class PetDetailDialog extends panel({
  scene: 'ui/panel/assistan/pet/PetDetailDialog.scene',
  name: 'petDetailDialog',
  mask: 0.05,
  dialog: true,
  controls: {
    box: Node,
    bg: Image,
    txtName: Label,
    txtLv: Label,
    pet: PetGrid,
    skill: Skill,
    txtSkill: Label,
    txtDesc: HtmlText,
  },
}) {
  private detail: PetDetailInfo | undefined;

  override open(detail: PetDetailInfo) {
    this.detail = detail;
    super.open();
  }

  protected override init() {
    set(this.ui.txtDesc, { width: 300, fontSize: 22, color: '#868583', leading: 4 });
  }

  protected override onShow() {
    const { box } = this.ui;
    tweens.stop(box);
    box.y = ALONE_Y;
    if (panels.ItemTip.inStage()) tween(box, { y: LOWERED_Y }, 200);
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

  protected override onClose() {
    if (panels.ItemTip.inStage()) panels.ItemTip.close();
  }
}

register({ PetDetailDialog });

declare module '../../../core/panel' {
  interface Panels {
    PetDetailDialog: PetDetailDialog;
  }
}
