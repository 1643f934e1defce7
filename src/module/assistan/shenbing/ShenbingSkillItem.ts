import { urlSkill } from '../../../core/Skins';
import { Area, all, panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, ShenbingSkillInfo } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { carriersOf, FOR_ALL } from './shenbingRules';

/** The skill of a group, with the heroes who carry it. */
export class ShenbingSkillItem extends widget({
  scene: 'ui/panel/assistan/shenbing/ShenbingSkillItem.scene',
  controls: {
    imgBg: Image,
    imgSkill: Button,
    ...all(Label, 'txtName', 'txtLv', 'txtNote'),
    btnGo: Button,
    boxAsleep: Node,
    ...all(Area, 'carrier1', 'carrier2'),
    ...all(HeroHead, 'head1', 'head2'),
  },
}) {
  private skill: ShenbingSkillInfo | undefined;
  private carriers: readonly HeroSimple[] = [];

  show(skill: ShenbingSkillInfo, carriers: readonly HeroSimple[]) {
    this.skill = skill;
    this.carriers = carriers;
    this.redraw();
  }

  protected override init() {
    const { imgSkill, btnGo, carrier1, carrier2, head1, head2 } = this.ui;
    for (const head of [head1, head2]) head.mouseEnabled = false;
    for (const carrier of [carrier1, carrier2]) {
      carrier.onClick = () => this.skill && panels.ShenbingHeroPanel.show(this.skill);
    }
    imgSkill.onClick = () => this.skill && MsgSender.CG_SHENBING_SKILL_DETAIL_QUERY(this.skill.skillGroupID);
    btnGo.onClick = () => {
      if (this.skill) panels.ShenbingListPanel.scrollToShenbing(this.skill.skillGroupID, this.skill.color);
    };
  }

  protected override draw() {
    const { skill, carriers, ui } = this;
    if (!skill) return;
    const { name, color, icon, lv, type } = skill;
    const isAwake = lv > 0;
    ui.imgBg.skin = `ui/com/assistan/shenbing/cm_frame_rongqi${color}.png`;
    set(ui.imgSkill, { skin: urlSkill(icon), gray: !isAwake });
    ui.txtName.text = name;
    ui.txtLv.text = lv;
    ui.btnGo.label = isAwake ? '前往提升' : '前往激活';
    ui.boxAsleep.visible = !isAwake;
    set(ui.txtNote, noteOf(skill));
    const places = isAwake && type !== FOR_ALL ? carriersOf(skill) : 0;
    ui.carrier1.visible = places > 0;
    ui.carrier2.visible = places > 1;
    [ui.head1, ui.head2].forEach((head, index) => {
      const hero = carriers[index] ?? null;
      set(head, { visible: hero !== null, data: hero });
    });
  }
}

function noteOf({ lv, type }: ShenbingSkillInfo) {
  if (lv === 0) return { text: '激活当前组合所有神兵可激活技能', color: '#66635e' };
  return { text: type === FOR_ALL ? '该技能对所有上阵英雄生效' : '', color: '#508769' };
}
