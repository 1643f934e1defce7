import { setBarWidth } from '../../core/display/bar';
import { Area, controlsIn, getLang, once, panel, panels, register, rows } from '../../core/screen';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { HelpType } from '../../core/tables/HelpType';
import { font, greenColor } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AttrPair, FabaoLianxinCost, FabaoLianxinInfo, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { Cost } from '../comp/item/Cost';
import { PanelLinks } from '../comp/PanelLinks';
import { barWidths, litWays, raised } from './refining';
import { LOWEST_COLOR } from './treasureRules';
import { pairParts } from './treasureView';

const SHORT = '#9b4e41';
const MOST_ATTRS = 8;
/** How wide the costs of a stage are, by their number. */
const COST_WIDTHS = [104, 104, 233];

const levelButton = { label: '升级', skin: 'ui/com/common/cm_btn_lv1.png', labelColors: '#d5dac1,#d5dac1' };
const stageButton = { label: '升阶', skin: 'ui/com/common/cm_btn_cheng1.png', labelColors: '#e9e1c3,#e9e1c3' };

interface Refining {
  jie: number;
  lv: number;
  attr: readonly AttrPair[];
  jieData: FabaoLianxinCost | null;
  lvData: FabaoLianxinInfo | null;
}

/** Treasures are refined for the good of all heroes: level by level, ten of which make a stage. */
export class FaBaoJiePanel extends panel(
  {
    scene: 'ui/panel/fabao/FaBaoJiePanel.scene',
    res: ['ui/com/fabao.atlas', 'ui/cn/fabao.atlas'],
    name: 'fabaoJie',
    controls: {
      txtHead: Label,
      boxPoints: Area,
      boxWays: Area,
      boxBar: Node,
      imgBar: Image,
      txtFrom: Label,
      txtTo: Label,
      attrs: rows(pairParts),
      boxAction: Node,
      boxLevels: Area,
      txtCnt4: HtmlText,
      txtCnt5: HtmlText,
      txtCnt6: HtmlText,
      txtCnt7: HtmlText,
      boxCosts: Node,
      cost1: Grid,
      cost2: Grid,
      txtCost1: HtmlText,
      txtCost2: HtmlText,
      btnDo: Button,
      btnPreview: Area,
      btnRule: Button,
      imgTop: Node,
    },
  },
  SubPanel,
) {
  private state: Refining | undefined;

  GC_FABAO_LIANXIN_QUERY(
    jie: number,
    lv: number,
    attr: readonly AttrPair[],
    _zhandouli: number,
    jieData: FabaoLianxinCost | null,
    lvData: FabaoLianxinInfo | null,
  ) {
    this.state = { jie, lv, attr, jieData, lvData };
    this.redraw();
  }

  /** What has changed is told right after this. */
  GC_FABAO_LIANXIN_JIE_UP(oldJie: number, newJie: number, gains: readonly AttrPair[]) {
    if (!this.inStage() || !this.state) return;
    const { attr } = this.state;
    panels.CommonUpPanel.open(CommonUpType.FABAOLIANHUA, oldJie, newJie, attr, raised(attr, gains));
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnDo, () => this.rise(), 'GC_FABAO_LIANXIN_QUERY');
    ui.attrs.renderHandler = (cell, _index, pair) => this.drawAttr(cell, pair as AttrPair);
    ui.boxLevels.children.forEach((slot, index) => {
      slot.onClick = () => MsgSender.CG_FABAO_LIANXIN_INPUT_QUERY(LOWEST_COLOR + index);
    });
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE767),
      btnPreview: () => this.state && MsgSender.CG_FABAO_LIANXIN_PREVIEW_QUERY(this.state.jie || 1),
    });
  }

  protected override draw() {
    const { state, ui } = this;
    if (!state) return;
    const { jie, lv, attr, lvData, jieData } = state;
    const isTop = !lvData && !jieData;
    ui.txtHead.text = getLang('炼星阶数:') + getLang('{1}阶{2}级', [jie, lv]);
    ui.attrs.array = attr.slice(0, MOST_ATTRS);
    ui.attrs.refresh();
    ui.imgTop.visible = isTop;
    ui.boxAction.visible = !isTop;
    ui.boxBar.visible = lvData !== null;
    ui.boxLevels.visible = lvData !== null;
    ui.boxCosts.visible = !lvData && jieData !== null;
    this.drawTrack(jie, lv);
    set(ui.btnDo, lvData ? levelButton : stageButton);
    if (lvData) this.drawLevel(jie, lv, lvData);
    else if (jieData) this.drawCosts(jieData.costItems);
  }

  private drawTrack(stage: number, level: number) {
    const { boxPoints, boxWays } = this.ui;
    boxPoints.children.forEach((point, index) => {
      point.visible = index < stage;
    });
    const lit = litWays(stage, level);
    boxWays.children.forEach((way, index) => {
      way.visible = index < stage;
      if (way.visible) setBarWidth(way, lit[index]);
    });
  }

  private drawLevel(stage: number, level: number, { curCntList, maxCntList }: FabaoLianxinInfo) {
    const { ui } = this;
    setBarWidth(ui.imgBar, barWidths[level] ?? barWidths[0]);
    ui.txtFrom.text = getLang('{1}阶', [stage]);
    ui.txtTo.text = getLang('{1}阶', [stage + 1]);
    ui.boxLevels.children.forEach((slot, index) => {
      slot.visible = maxCntList[index] > 0;
    });
    [ui.txtCnt4, ui.txtCnt5, ui.txtCnt6, ui.txtCnt7].forEach((text, index) => {
      const [count, need] = [curCntList[index] ?? 0, maxCntList[index] ?? 0];
      text.html = count < need ? `${font(count, SHORT)}/${need}` : font(`${count}/${need}`, greenColor);
    });
  }

  private drawCosts(costs: readonly ItemData[]) {
    const { ui } = this;
    const texts = [ui.txtCost1, ui.txtCost2];
    ui.boxCosts.width = COST_WIDTHS[costs.length] ?? COST_WIDTHS[0];
    [ui.cost1, ui.cost2].forEach((slot, index) => {
      const [cost, text] = [costs[index], texts[index]];
      slot.visible = cost !== undefined;
      text.visible = slot.visible;
      if (!cost) return;
      slot.data = cost;
      slot.marks = { text: '' };
      Cost.follow(text, cost, {}, (count, isShort) => {
        text.html = isShort ? `${font(count, SHORT)}/${cost.cnt}` : font(`${count}/${cost.cnt}`, greenColor);
      });
    });
  }

  private drawAttr(cell: Node, { key, value }: AttrPair) {
    const { lvData, jieData } = this.state!;
    const gain = (lvData ?? jieData)?.attrAdd.find((added) => added.key === key);
    const { txtKey, txtValue } = controlsIn(cell, pairParts);
    txtKey.text = (AttrSet.getKey(key) ?? '') + AttrSet.getValue(key, value);
    txtValue.text = gain ? `(+${AttrSet.getValue(key, gain.value)})` : '';
  }

  private rise() {
    if (this.state?.lvData) MsgSender.CG_FABAO_LIANXIN_LV_UP();
    else if (this.state?.jieData) MsgSender.CG_FABAO_LIANXIN_JIE_UP();
  }
}

register({ FaBaoJiePanel });
