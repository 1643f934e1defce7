import { setBarWidth } from '../../../core/display/bar';
import { all, controlsIn, once, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { ShopId } from '../../../core/tables/ShopId';
import { tween } from '../../../engine/tweens';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TianmingInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { Skill } from '../../comp/skill/Skill';
import { fateAtlases, showSkill } from './fateViews';

const ask = PanelLinks.toPanel(PanelId.PANEL_ID_1123);
const BAR = 151;

const parts = { txtName: Label, txtValue: Label, imgBar: Image, skill1: Skill, skill2: Skill, red: Node };

/** The four destinies, and how far the player has come with each. */
export class TianMingMainPanel extends panel({
  scene: 'ui/panel/assistan/tianMing/TianMingMainPanel.scene',
  res: fateAtlases,
  name: 'tianMingMain',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(parts, 'group1', 'group2', 'group3', 'group4'),
    ...all(Button, 'btnShop', 'btnAttr', 'btnBack', 'btnHome'),
  },
}) {
  private groups: readonly TianmingInfo[] = [];
  /** The combination that the player wants to see. */
  private target: readonly [groupID: number, combID: number] | undefined;

  /** Leads to a combination, by way of the overview unless the player has come past it already. */
  show(groupID: number, combID: number) {
    if (panels.TianMingInfoPanel.isOpen) return panels.TianMingInfoPanel.show(groupID, combID);
    this.target = [groupID, combID];
    ask();
  }

  GC_TIANMING_MAIN_QUERY(groups: readonly TianmingInfo[]) {
    this.groups = groups;
    if (this.inStage()) this.goOn();
  }

  override onRefresh() {
    ask();
  }

  protected override init() {
    const { ui } = this;
    this.boxes.forEach((box, index) => {
      const query = () => MsgSender.CG_TIANMING_INFO_QUERY(this.groups[index].groupID);
      once(box, query, 'GC_TIANMING_INFO_QUERY');
    });
    once(ui.btnAttr, () => MsgSender.CG_TIANMING_ATTR_ALL_QUERY(), 'GC_TIANMING_ATTR_ALL_QUERY');
    PanelLinks.bind(ui, {
      btnShop: PanelLinks.toShop(ShopId.TIANMING),
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
    });
  }

  protected override onShow() {
    const isOnTheWay = this.goOn();
    this.boxes.forEach((box, index) => {
      box.scaleY = isOnTheWay ? 1 : 0;
      if (!isOnTheWay) tween(box, { scaleY: 1 }, 150, { ease: 'quadOut', delay: 120 * index, replace: true });
    });
  }

  protected override draw() {
    this.boxes.forEach((box, index) => {
      const group = this.groups[index];
      box.visible = group !== undefined;
      if (group) drawGroup(box, group);
    });
  }

  protected override onClose() {
    this.target = undefined;
  }

  private goOn() {
    const { target } = this;
    this.target = undefined;
    if (target) panels.TianMingInfoPanel.show(...target);
    return target !== undefined;
  }

  private get boxes() {
    const { group1, group2, group3, group4 } = this.ui;
    return [group1, group2, group3, group4];
  }
}

function drawGroup(box: Node, { groupName, groupValCnt, groupValMax, skills, skillActives, isDot }: TianmingInfo) {
  const { txtName, txtValue, imgBar, skill1, skill2, red } = controlsIn(box, parts);
  txtName.text = groupName;
  txtValue.text = `${groupValCnt}/${groupValMax}`;
  setBarWidth(imgBar, (BAR * groupValCnt) / groupValMax);
  [skill1, skill2].forEach((slot, index) => {
    showSkill(slot, skills[index], Boolean(skillActives[index]));
  });
  red.visible = isDot > 0;
}

register({ TianMingMainPanel });
