import { Global } from '../../../core/Global';
import { urlSkill } from '../../../core/Skins';
import { all, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShenbingInfo, ShenbingStarInfo } from '../../../net/wire/records';
import { markedLine } from '../../comp/feature/markedLines';
import { drawGroup, groupControls } from './groupView';
import { urlWeapon } from './ShenbingItem';
import { showStars } from './starSteps';

/** What the stars of a weapon bring, and the group that it belongs to. */
export class ShenbingDetailPanel extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingDetailPanel.scene',
  res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
  name: 'shenbingDetail',
  mask: 0.5,
  dialog: true,
  controls: {
    imgIcon: Image,
    imgSkill: Button,
    ...all(Label, 'txtName', 'txtSkillLv'),
    list: rows(markedLine),
    ...groupControls,
  },
}) {
  private id = 0;
  private group: readonly ShenbingInfo[] = [];
  private steps: readonly ShenbingStarInfo[] = [];
  private skill = { id: 0, icon: 0, lv: 0 };

  GC_SHENBING_DETAIL_QUERY(
    id: number,
    group: readonly ShenbingInfo[],
    steps: readonly ShenbingStarInfo[],
    skillID: number,
    icon: number,
    lv: number,
  ) {
    this.id = id;
    this.group = group;
    this.steps = steps;
    this.skill = { id: skillID, icon, lv };
  }

  protected override init() {
    this.ui.imgSkill.onClick = () => MsgSender.CG_SHENBING_SKILL_DETAIL_QUERY(this.skill.id);
  }

  protected override draw() {
    const { id, group, steps, skill, ui } = this;
    const weapon = group.find(({ shenBingID }) => shenBingID === id);
    ui.imgIcon.skin = weapon ? urlWeapon(weapon.icon) : '';
    set(ui.txtName, { text: weapon?.name ?? '', color: Global.color[weapon?.color ?? 0] });
    showStars(ui.list, steps, weapon?.star ?? -1);
    drawGroup(ui, group);
    ui.imgSkill.skin = skill.icon ? urlSkill(skill.icon) : '';
    ui.txtSkillLv.text = skill.lv;
  }
}

register({ ShenbingDetailPanel });
