import { all, once, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenInfo, LinggenPeidaiChangeLinggenInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { LinggenGrid } from './LinggenGrid';
import { LinggenPosition } from './LinggenPosition';
import { isWorn } from './linggenRules';

const OWN = 2;
const FIRST_SKILL = 1;
const NOTHING = 0;

/** A root that the player can wear. */
export class LinggenPutonRow extends widget({
  scene: 'client/assistan/linggen/LinggenPutonRow.scene',
  controls: {
    grid: LinggenGrid,
    position: LinggenPosition,
    skill: Skill,
    txtSkill: Label,
    ...all(Button, 'btnOff', 'btnChange'),
  },
}) {
  private choice: LinggenPeidaiChangeLinggenInfo | undefined;
  private slots: readonly LinggenInfo[] = [];
  /** The chosen slot, from 1 on. */
  private slot = 1;

  show(choice: LinggenPeidaiChangeLinggenInfo, slots: readonly LinggenInfo[], slot: number) {
    this.choice = choice;
    this.slots = slots;
    this.slot = slot;
    this.redraw();
  }

  protected override init() {
    const { grid, skill, btnOff, btnChange } = this.ui;
    skill.showTip = false;
    grid.onClick = () => this.withRoot(({ lingGenID, star }) => MsgSender.CG_LINGGEN_VIEW_QUERY(OWN, lingGenID, star));
    skill.onClick = () => this.withRoot(({ lingGenID }) => MsgSender.CG_LINGGEN_SKILL_QUERY(lingGenID, FIRST_SKILL));
    const wear = (id: number) => MsgSender.CG_LINGGEN_PEIDAI_CHANGE_LINGGEN_DO(this.slot, id);
    const answer = 'GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY';
    once(btnOff, () => wear(NOTHING), answer);
    once(btnChange, () => this.withRoot(({ lingGenID }) => wear(lingGenID)), answer);
  }

  protected override draw() {
    const { choice, slots, slot, ui } = this;
    if (!choice) return;
    const { lingGenItem, skill1, posList } = choice;
    const worn = slots[slot - 1]?.lingGenID ?? 0;
    const isOn = isWorn(slots, lingGenItem.lingGenID);
    ui.grid.setData(lingGenItem);
    ui.position.setData(posList);
    ui.skill.data = skill1;
    ui.txtSkill.text = skill1.name;
    // Only the root of this place can be taken off here.
    ui.btnOff.visible = isOn && worn === lingGenItem.lingGenID;
    const isNew = !worn && !isOn;
    const skin = `ui/com/common/cm_btn_${isNew ? 'cheng' : 'lv'}2.png`;
    set(ui.btnChange, { visible: !ui.btnOff.visible, label: isNew ? '佩戴' : '更换', skin });
  }

  private withRoot(act: (root: LinggenInfo) => void) {
    if (this.choice) act(this.choice.lingGenItem);
  }
}
