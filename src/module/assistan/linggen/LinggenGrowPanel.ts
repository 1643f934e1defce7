import { Area, all, getLang, once, panel, panels, register, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LinggenLingshiInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { Grid } from '../../comp/grid/Grid';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { LinggenGrowItem } from './LinggenGrowItem';
import { stepAttrs } from './linggenRules';

interface Stage {
  lamps: readonly LinggenLingshiInfo[];
  stage: number;
  isMax: boolean;
  /** What one lamp costs, and the next stage. */
  lampCost: ItemData;
  stageCost: ItemData;
  attrs: ReturnType<typeof stepAttrs>;
}

const isDark = ({ isActive }: LinggenLingshiInfo) => isActive !== 1;

/** Where the attributes stand: beside what the next stage costs, or alone. */
const BESIDE_X = 148;
const ALONE_X = 265;

/** The lotus lamps. When all of them are lit, the roots can rise to their next stage. */
export class LinggenGrowPanel extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenGrowPanel.scene',
    res: ['ui/com/assistan/linggen.atlas', 'ui/cn/assistan/linggen.atlas'],
    name: 'linggenGrow',
    controls: {
      boxLamps: several(6, Area, LinggenGrowItem),
      ...all(Node, 'boxCost', 'boxMax'),
      ...all(ItemNum, 'numLamp', 'numStage'),
      ...all(Label, 'txtCaption', 'txtStage'),
      attrs: AttrUp,
      grid: Grid,
      ...all(Button, 'btnAdvance', 'btnLight', 'btnPreview', 'btnRule'),
      imgRed: Image,
    },
  },
  SubPanel,
) {
  private state: Stage | undefined;
  private lamps: readonly LinggenGrowItem[] = [];
  private endFloating: (() => void) | undefined;

  GC_LINGGEN_LINGSHI_QUERY(
    lamps: readonly LinggenLingshiInfo[],
    stage: number,
    most: number,
    lampCost: ItemData,
    stageCost: ItemData,
    now: readonly AttrPair[],
    next: readonly AttrPair[],
  ) {
    this.state = { lamps, stage, isMax: stage >= most, lampCost, stageCost, attrs: stepAttrs(now, next) };
    this.redraw();
  }

  /** 0 is all that are dark; the list with those that are lit comes after it. */
  GC_LINGGEN_LINGSHI_ACTIVE(id: number) {
    if (!this.inStage()) return;
    this.state?.lamps.forEach((lamp, index) => {
      if (id === 0 ? isDark(lamp) : lamp.id === id) this.lamps[index]?.flash();
    });
  }

  protected override init() {
    const { ui } = this;
    this.lamps = ui.boxLamps.children;
    this.lamps.forEach((item, index) => {
      item.onClick = () => this.tapLamp(index);
    });
    ui.attrs.hideNoAdd = false;
    ui.grid.showBagNum = true;
    this.redrawOn(() => BagModel.version);
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE241),
      btnPreview: () => MsgSender.CG_LINGGEN_LINGSHI_JINJIE_PREVIEW(),
      btnLight: () => this.lightAll(),
    });
    once(ui.btnAdvance, MsgSender.CG_LINGGEN_LINGSHI_JINJIE_DO, 'GC_LINGGEN_LINGSHI_QUERY');
  }

  protected override onShow() {
    const { now } = frame;
    this.endFloating?.();
    this.endFloating = frame.on('update', () => {
      for (const lamp of this.lamps) lamp.float(frame.now - now);
    });
  }

  protected override draw() {
    const { state, ui } = this;
    if (!state) return;
    const { lamps, stage, isMax, lampCost, stageCost, attrs } = state;
    const owned = BagModel.getCountByID(lampCost.id);
    const dark = lamps.filter(isDark).length;
    this.lamps.forEach((item, index) => {
      const lamp: LinggenLingshiInfo | undefined = lamps[index];
      item.show(lamp, lamp !== undefined && isDark(lamp) && owned >= lampCost.cnt);
    });
    set(ui.numLamp, { data: lampCost, iconTipShow: true });
    set(ui.numStage, { data: stageCost, iconTipShow: true });
    ui.txtStage.text = getLang('{1}阶', [stage]);
    ui.txtCaption.text = isMax && !dark ? '道友六根已净' : '点燃莲花灯';
    ui.imgRed.visible = dark > 0 && owned >= dark * lampCost.cnt;
    ui.attrs.data = attrs;
    ui.attrs.x = isMax ? ALONE_X : BESIDE_X;
    ui.boxCost.visible = !isMax;
    ui.boxMax.visible = isMax;
    ui.grid.data = stageCost;
  }

  protected override onClose() {
    this.endFloating?.();
    this.endFloating = undefined;
  }

  private tapLamp(index: number) {
    const { state } = this;
    const lamp = state?.lamps[index];
    if (!lamp) return;
    if (isDark(lamp)) panels.LinggenGrowDialog.show([lamp], state.lampCost, lamp.id);
    else FloatTip.add('该莲花灯已点燃');
  }

  private lightAll() {
    const { state } = this;
    const dark = state?.lamps.filter(isDark) ?? [];
    if (state && dark.length) panels.LinggenGrowDialog.show(dark, state.lampCost);
    else if (state) FloatTip.add('莲花灯已全部点燃，可尝试进阶~');
  }
}

register({ LinggenGrowPanel });
