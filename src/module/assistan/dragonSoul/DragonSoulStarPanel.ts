import { setBarWidth } from '../../../core/display/bar';
import { Area, all, getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { staySilent } from '../../../core/ui/emptyLists';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LonghunPosInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { AttrSteps } from '../AttrSteps';
import { StarStep } from '../StarStep';
import { DragonSoulBag } from './DragonSoulBag';
import { SoulPage } from './SoulPage';
import { fromTheLeast, gainOf, MOST_FED, pickFood } from './soulRules';

const BAR = 423;

/** Raises the stars of a worn dragon soul, which devours others for it. */
export class DragonSoulStarPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulStarPanel.scene',
    controls: {
      ...all(Node, 'boxStar', 'boxUp', 'boxMax', 'txtNotWorn', 'redUp'),
      btnDraw: Area,
      ...all(Image, 'imgExp', 'imgGain'),
      ...all(Button, 'btnPick', 'btnUp'),
      stars: StarStep,
      attrs: AttrSteps,
      txtExp: Label,
      list: rows(Grid),
    },
  },
  SoulPage,
) {
  private star = 0;
  private exp = 0;
  /** 0 at the top. */
  private needExp = 0;
  private attr: AttrPair | undefined;
  private nextAttr: AttrPair | undefined;
  /** What is to be devoured, by its index in the bag, in the order of choice. */
  private delList: readonly number[] = [];

  GC_LONGHUN_STAR_QUERY(
    curPos: number,
    slots: readonly LonghunPosInfo[],
    star: number,
    exp: number,
    needExp: number,
    attr: AttrPair,
    nextAttr: AttrPair,
  ) {
    if (!panels.DragonSoulMainPanel.takes(curPos)) return;
    this.curPos = curPos;
    this.slots = slots;
    this.star = star;
    this.exp = exp;
    this.needExp = needExp;
    this.attr = attr;
    this.nextAttr = nextAttr;
    if (!this.isToldAgain) this.delList = [];
    this.redraw();
  }

  GC_LONGHUN_STAR_UP() {
    this.delList = [];
    this.redraw();
  }

  protected override choose(slot: number) {
    panels.DragonSoulMainPanel.askFor(slot, MsgSender.CG_LONGHUN_STAR_QUERY);
  }

  protected override init() {
    super.init();
    const { btnUp, list } = this.ui;
    staySilent(list);
    once(btnUp, () => this.rise(), ['GC_LONGHUN_STAR_UP', 'GC_LONGHUN_STAR_QUERY']);
    PanelLinks.bind(this.ui, {
      btnPick: () => this.pick(),
      btnDraw: PanelLinks.toPanel(PanelId.PANEL_ID_1115),
    });
    list.renderHandler = (cell, _index, soul: ItemData) => {
      const slot = cell as Grid;
      slot.showTip = false;
      slot.data = soul;
      slot.marks = { select: this.delList.includes(soul.index) };
      slot.setName(`+${soul.longhun?.exp ?? 0}`);
    };
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.toggle(list.array[index] as ItemData);
    };
    this.redrawOn(() => DragonSoulBag.version);
  }

  protected override draw() {
    super.draw();
    const { star, needExp, attr, nextAttr, soul, offers, ui } = this;
    const isMax = needExp === 0;
    ui.list.array = offers;
    ui.btnDraw.visible = !offers.length;
    ui.boxStar.visible = soul !== null;
    ui.txtNotWorn.visible = soul === null;
    ui.boxUp.visible = !isMax;
    ui.boxMax.visible = isMax;
    ui.redUp.visible = offers.length > 0;
    ui.stars.show(star, isMax ? undefined : star + 1);
    ui.attrs.show(attr ? [attr] : [], nextAttr ? [nextAttr] : [], isMax);
    this.drawExp();
  }

  protected override onClose() {
    this.delList = [];
  }

  private drawExp() {
    const { exp, needExp, ui } = this;
    const gain = gainOf(this.chosen);
    const lengthOf = (value: number) => (needExp ? Math.min(BAR, Math.floor((BAR * value) / needExp)) : BAR);
    const total = gain ? `${exp}(+${gain})` : `${exp}`;
    ui.txtExp.text = needExp ? `${total}/${needExp}` : `${exp}`;
    setBarWidth(ui.imgExp, lengthOf(exp));
    setBarWidth(ui.imgGain, lengthOf(exp + gain));
    ui.imgGain.visible = gain > 0;
  }

  private toggle({ index }: ItemData) {
    const { food } = this;
    if (food.includes(index)) this.delList = food.filter((other) => other !== index);
    else if (food.length < MOST_FED) this.delList = [...food, index];
    else FloatTip.add(getLang('一次最多吞噬{1}个龙魂', [MOST_FED]));
    this.redraw();
  }

  private pick() {
    const picked = pickFood(this.offers, this.needExp - this.exp);
    if (picked.length) this.delList = picked.map(({ index }) => index);
    this.redraw();
  }

  private rise() {
    const { food } = this;
    if (!food.length) FloatTip.add('请选择需要被吞噬的龙魂');
    else if (this.isCurrent) MsgSender.CG_LONGHUN_STAR_UP(this.curPos, food);
  }

  private get offers() {
    return DragonSoulBag.getDatasByPos(this.curPos).sort(fromTheLeast);
  }

  /** What is chosen, without those that have left the bag since. */
  private get chosen(): ItemData[] {
    const offers = new Map(this.offers.map((soul) => [soul.index, soul]));
    return this.delList.flatMap((index) => offers.get(index) ?? []);
  }

  private get food() {
    return this.chosen.map(({ index }) => index);
  }
}

register({ DragonSoulStarPanel });
