import { getBitBool } from '../../../core/bits';
import { setBarWidth } from '../../../core/display/bar';
import { Area, all, controlsIn, getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { ShopId } from '../../../core/tables/ShopId';
import { greenColor } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData, SkillInfo, type TianmingCombInfo, type TianmingInfo } from '../../../net/wire/records';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { Skill } from '../../comp/skill/Skill';
import { showMoney } from '../showMoney';
import { filterCombinations, filterNames, sortCombinations } from './fateRules';
import { fateAtlases } from './fateViews';
import { TianMingItem } from './TianMingItem';

const BAR = 240;
const DARK = '#5f5c56';

const tabParts = { txtName: Label, imgIcon: Image, imgSelect: Node, red: Node };

interface SkillState {
  icon: number;
  lv: number;
  /** The fate value of the next level; 0 after the last one. */
  need: number;
  /** Above 0 it can be raised. */
  state: number;
}

const filterParts = { txtName: Label };

/** One destiny: its combinations and its two skills. */
export class TianMingInfoPanel extends panel({
  scene: 'ui/panel/assistan/tianMing/tianMingInfoPanel.scene',
  res: fateAtlases,
  name: 'tianMingInfo',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    boxFilter: Node,
    boxCatch: Area,
    ...all(tabParts, 'tab1', 'tab2', 'tab3', 'tab4'),
    ...all(Skill, 'skill1', 'skill2'),
    ...all(Label, 'txtValue', 'txtSkill1', 'txtSkill2'),
    ...all(Button, 'btnFilter', 'btnRule', 'btnShop', 'btnAttr', 'btnReset', 'btnBack', 'btnHome'),
    list: rows(TianMingItem),
    listFilter: rows(filterParts),
    imgBar: Image,
    num: ItemNum,
  },
}) {
  private groups: readonly TianmingInfo[] = [];
  private groupID = 0;
  private value = 0;
  private most = 0;
  private skills: readonly SkillState[] = [];
  private money = new ItemData();
  /** From the second bit on one for each destiny. */
  private redFlag = 0;
  private combinations: readonly TianmingCombInfo[] = [];
  private filter = 0;
  /** The combination that the player wants to see. */
  private target = 0;

  show(groupID: number, combID: number) {
    this.target = combID;
    this.filter = 0;
    MsgSender.CG_TIANMING_INFO_QUERY(groupID);
  }

  GC_TIANMING_MAIN_QUERY(groups: readonly TianmingInfo[]) {
    this.groups = groups;
  }

  GC_TIANMING_INFO_QUERY(
    ...[groupID, value, most, icon1, lv1, need1, state1, icon2, lv2, need2, state2, moneyID, icon, redFlag]: number[]
  ) {
    const skills = [
      { icon: icon1, lv: lv1, need: need1, state: state1 },
      { icon: icon2, lv: lv2, need: need2, state: state2 },
    ];
    if (groupID !== this.groupID && this.isReady) this.ui.list.scrollValue = 0;
    this.groupID = groupID;
    this.value = value;
    this.most = most;
    this.skills = skills;
    this.redFlag = redFlag;
    this.money = set(new ItemData(), { id: moneyID, icon });
  }

  /** Shown with the query that follows. */
  GC_TIANMING_MINGE_COMB_LIST(combinations: readonly TianmingCombInfo[]) {
    this.combinations = sortCombinations(combinations);
  }

  GC_TIANMING_COMB_STAR_UP(info: TianmingCombInfo) {
    this.change(info.combID, () => info);
  }

  GC_TIANMING_COMB_FAV(_groupID: number, combID: number, isFav: number) {
    this.change(combID, (info) => ({ ...info, isFav }));
  }

  protected override init() {
    const { ui } = this;
    this.tabs.forEach((tab, index) => {
      tab.onClick = () => {
        const groupID = this.groups[index]?.groupID;
        if (groupID !== undefined && groupID !== this.groupID) MsgSender.CG_TIANMING_INFO_QUERY(groupID);
      };
    });
    [ui.skill1, ui.skill2].forEach((slot, index) => {
      slot.showTip = false;
      once(slot, () => MsgSender.CG_TIANMING_SKILL_QUERY(this.groupID, index + 1), 'GC_TIANMING_SKILL_QUERY');
    });
    ui.list.renderHandler = (cell, _index, info: TianmingCombInfo) => (cell as TianMingItem).show(this.groupID, info);
    this.initFilter();
    once(ui.btnAttr, () => MsgSender.CG_TIANMING_ATTR_ALL_QUERY(), 'GC_TIANMING_ATTR_ALL_QUERY');
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE239),
      btnShop: PanelLinks.toShop(ShopId.TIANMING),
      btnReset: () => this.reset(),
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    this.ui.boxFilter.visible = false;
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, value, most, filter } = this;
    this.drawTabs();
    showMoney([ui.num], [this.money]);
    ui.txtValue.text = `${value}/${most}`;
    setBarWidth(ui.imgBar, (BAR * value) / most);
    this.drawSkills();
    ui.btnFilter.label = filterNames()[filter];
    ui.list.array = filterCombinations(this.combinations, filter);
    if (this.target) timers.once(0, this, this.scrollToTarget);
  }

  protected override onClose() {
    this.filter = 0;
    this.target = 0;
    this.ui.boxFilter.visible = false;
  }

  private initFilter() {
    const { btnFilter, boxFilter, boxCatch, listFilter } = this.ui;
    const open = (isOpen: boolean) => () => {
      boxFilter.visible = isOpen;
      if (isOpen) listFilter.array = filterNames();
    };
    btnFilter.onClick = open(true);
    boxCatch.onClick = open(false);
    listFilter.renderHandler = (cell, _index, name: string) => {
      controlsIn(cell, filterParts).txtName.text = name;
    };
    listFilter.mouseHandler = (kind, index) => {
      if (kind !== 'click') return;
      this.filter = index;
      boxFilter.visible = false;
      this.ui.list.scrollValue = 0;
      this.redraw();
    };
  }

  private change(combID: number, next: (info: TianmingCombInfo) => TianmingCombInfo) {
    this.combinations = sortCombinations(this.combinations.map((info) => (info.combID === combID ? next(info) : info)));
    this.redraw();
  }

  private scrollToTarget() {
    const { list } = this.ui;
    const index = list.array.findIndex((info) => (info as TianmingCombInfo).combID === this.target);
    this.target = 0;
    if (index >= 0) list.scrollTo(index);
  }

  private drawTabs() {
    this.tabs.forEach((tab, index) => {
      const group = this.groups[index];
      tab.visible = group !== undefined;
      if (!group) return;
      const { txtName, imgIcon, imgSelect, red } = controlsIn(tab, tabParts);
      txtName.text = group.groupName;
      imgIcon.skin = `ui/com/assistan/tianMing/icon_tab${group.groupID}.png`;
      imgSelect.visible = group.groupID === this.groupID;
      red.visible = getBitBool(this.redFlag, index + 1);
    });
  }

  private drawSkills() {
    const { skill1, skill2, txtSkill1, txtSkill2 } = this.ui;
    const slots = [skill1, skill2];
    const texts = [txtSkill1, txtSkill2];
    this.skills.forEach(({ icon, lv, need, state }, index) => {
      const slot = slots[index];
      const isAsleep = need !== 0 && lv === 0;
      slot.data = set(new SkillInfo(), { icon, lv });
      slot.gray = isAsleep;
      slot.skillRed = state > 0;
      const text = need === 0 ? '已满级' : isAsleep ? '未激活' : getLang('所需命格值:{1}', [need]);
      set(texts[index], { text, color: need === 0 || state ? greenColor : DARK });
    });
  }

  private reset() {
    const group = this.groups.find(({ groupID }) => groupID === this.groupID);
    const [first, second] = this.skills;
    if (group) panels.TianMingResetPanel.show(group, first.lv, second.lv);
  }

  private get tabs() {
    const { tab1, tab2, tab3, tab4 } = this.ui;
    return [tab1, tab2, tab3, tab4];
  }
}

register({ TianMingInfoPanel });
