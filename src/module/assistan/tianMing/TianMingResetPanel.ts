import { countDown } from '../../../core/Countdown';
import { Area, all, getLang, once, panel, register } from '../../../core/screen';
import { BR, getStamp } from '../../../core/text';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TianmingInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { fateAtlases, showSkill } from './fateViews';

/** All of the destiny; its skills follow. */
const DESTINY = 0;
const NO_END = -1;

const wholeText = [
  '重置后本天命激活的命格组合和天命技能都会重置，将返还所有养成材料，是否确认重置？',
  '(重置天命有3小时冷却时间)',
];
const skillText = ['重置后将返还本技能所有养成材料，是否确认重置?', '(重置技能无冷却时间)'];

/** Gives back what a destiny, or one of its skills, has taken. */
export class TianMingResetPanel extends panel({
  scene: 'ui/panel/assistan/tianMing/TianMingResetPanel.scene',
  res: fateAtlases,
  name: 'tianMingReset',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Area, 'choice0', 'choice1', 'choice2'),
    ...all(Node, 'select0', 'select1', 'select2'),
    ...all(Skill, 'skill1', 'skill2'),
    ...all(Label, 'txtName', 'txtSkill1', 'txtSkill2', 'txtTime'),
    imgIcon: Image,
    txtDesc: HtmlText,
    btnOK: Button,
  },
}) {
  private group: TianmingInfo | undefined;
  private levels: readonly number[] = [];
  private choice = DESTINY;
  /** When the destiny can be reset again, in ms. */
  private endTime = NO_END;

  show(group: TianmingInfo, skillLv1: number, skillLv2: number) {
    this.group = group;
    this.levels = [skillLv1, skillLv2];
    MsgSender.CG_TIANMING_RESET_QUERY(group.groupID);
  }

  GC_TIANMING_RESET_QUERY(groupID: number, leftTime: number) {
    if (groupID !== this.group?.groupID) return 'not yet';
    this.endTime = getStamp(leftTime);
  }

  protected override init() {
    const { choice0, choice1, choice2, btnOK } = this.ui;
    [choice0, choice1, choice2].forEach((box, choice) => {
      box.onClick = () => {
        this.choice = choice;
        this.redraw();
      };
    });
    const reset = () => this.group && MsgSender.CG_TIANMING_RESET_DO(this.group.groupID, this.choice);
    once(btnOK, reset, 'GC_TIANMING_RESET_DO');
  }

  protected override onShow() {
    this.choice = DESTINY;
  }

  protected override draw() {
    const { group, levels, choice, ui } = this;
    if (!group) return;
    ui.imgIcon.skin = `ui/com/assistan/tianMing/icon${group.groupID}.png`;
    ui.txtName.text = group.groupName;
    const names = [ui.txtSkill1, ui.txtSkill2];
    [ui.skill1, ui.skill2].forEach((slot, index) => {
      const skill = group.skills[index];
      slot.showTip = false;
      showSkill(slot, skill && { ...skill, lv: levels[index] }, levels[index] > 0);
      names[index].text = skill?.name ?? '';
    });
    [ui.select0, ui.select1, ui.select2].forEach((mark, index) => {
      mark.visible = index === choice;
    });
    ui.txtDesc.html = (choice === DESTINY ? wholeText : skillText).map((text) => getLang(text)).join(BR);
    countDown(ui.txtTime, choice === DESTINY ? this.endTime : NO_END);
  }
}

register({ TianMingResetPanel });
