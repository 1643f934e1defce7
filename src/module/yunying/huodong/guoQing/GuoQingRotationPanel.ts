import { attach } from '../../../../core/Attach';
import { ActionName } from '../../../../core/actor/ActionName';
import type { EffectActor } from '../../../../core/actor/EffectActor';
import { addEffLoop } from '../../../../core/actor/effects';
import { setBarWidth } from '../../../../core/display/bar';
import { urlIcon } from '../../../../core/Skins';
import { Area, all, controlsIn, getLang, once, panel, panels, register, several } from '../../../../core/screen';
import { HelpType } from '../../../../core/tables/HelpType';
import { txtNum } from '../../../../core/text';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { BagModel } from '../../../../data/BagModel';
import { frame } from '../../../../engine/frame';
import { set } from '../../../../engine/set';
import { timers } from '../../../../engine/timers';
import { tween, tweens } from '../../../../engine/tweens';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { ItemData, SelectData, ZhuanpanInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { DrawButton } from '../../../comp/draw/DrawButton';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { inOrder } from '../../../comp/draw/PrizeCell';
import { Grid } from '../../../comp/grid/Grid';
import { ItemNum } from '../../../comp/item/ItemNum';
import { PanelLinks } from '../../../comp/PanelLinks';

const BAR = 220;
const GLINTS = 603052;
const FLARE = 603053;
const SECTORS = 8;
/** How well a prize is seen that isn't lit. */
const DIM = 0.5;
const FADE_MS = 400;
const LIT_AT = 500;
const DARK_AT = 1500;
const ROUND_MS = DARK_AT + FADE_MS * SECTORS;
const bubblesAt = [800, 1600];

/** The effects stand on the lower edge of the wheel. */
const footOf = ({ width, height }: Node) => ({ x: width / 2, y: height });

const sectorParts = { imgIcon: Image, txtCnt: Label };

/** The wheel of a feast. It never turns: its prizes light up in turn. */
export class GuoQingRotationPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/guoQing/GuoQingRotationPanel.scene',
    controls: {
      ...all(Button, 'btnLog', 'btnPreview', 'btnRules', 'btnChange'),
      ...all(DrawButton, 'btnOne', 'btnTen'),
      ...all(ItemNum, 'numOne', 'numTen'),
      ...all(Label, 'txtTime', 'txtGood', 'txtBig'),
      wheel: Area,
      ...all(Node, 'boxBig', 'boxBar', 'bubble1', 'bubble2'),
      sectors: several(1, Area, sectorParts),
      big: Grid,
      imgBar: Image,
    },
  },
  ActivityPage<ZhuanpanInfo>,
) {
  private flare: EffectActor | undefined;
  private readonly run = new DrawRun<readonly ItemData[]>(this, {
    show: (items) => {
      if (items.length) panels.CommonRewardPanel.show(items);
      this.askAgain();
    },
    answer: 'GC_ABS_ZHUANPAN_DRAW',
  });

  GC_ABS_ZHUANPAN_QUERY(info: ZhuanpanInfo) {
    const { showItem } = info;
    // What lies in the bag is counted there.
    if (showItem && !BagModel.getItemByID(showItem.id)) BagModel.attrItemChange(showItem.id, showItem.cnt);
    return this.take(info);
  }

  GC_ABS_ZHUANPAN_DRAW(...[, , , , items]: Messages['GC_ABS_ZHUANPAN_DRAW']) {
    this.run.take(items);
  }

  protected override init() {
    const { ui } = this;
    const ask = (count: number) => this.run.ask(() => MsgSender.CG_ABS_ZHUANPAN_DRAW(this.info.absID, count));
    ui.btnOne.onClick = () => ask(1);
    ui.btnTen.onClick = () => ask(10);
    once(ui.btnChange, () => MsgSender.CG_ABS_ZHUANPAN_SELECT_QUERY(this.info.absID), 'GC_ABS_ZHUANPAN_SELECT_QUERY');
    PanelLinks.bind(ui, {
      btnRules: PanelLinks.toRules(HelpType.HELP_TYPE749),
      btnPreview: () => panels.ProbabilityPreviewPanel.show2(inOrder(this.info.list)),
      btnLog: () => panels.GQRotationRecordPanel.show([this.info.recordList2, this.info.recordList1]),
    });
    ui.numOne.removeBtnAdd();
    ui.numTen.removeBtnAdd();
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    const { wheel } = this.ui;
    attach(wheel, 'glints', { effect: GLINTS, ...footOf(wheel) });
    this.flash();
  }

  protected override draw() {
    const { ui, info } = this;
    const { list, costItem1, costItem2, showItem, goodLeftCnt, selectData } = info;
    const owned = showItem?.cnt;
    this.drawHeader({ time: ui.txtTime }, { over: '活动已结束' });
    ui.txtGood.text = goodLeftCnt;
    ui.btnOne.show(getLang('抽1次'), costItem1, { owned });
    const isRed = BagModel.getCountByID(costItem2.id) >= costItem2.cnt;
    ui.btnTen.show(getLang('抽10次'), costItem2, { owned, isRed });
    ui.numOne.data = costItem1;
    ui.numTen.data = costItem2;
    ui.numTen.visible = costItem2.id !== costItem1.id;
    ui.sectors.children.forEach((sector, place) => {
      const item = list.find(({ index }) => index === place + 1)?.item;
      const { imgIcon, txtCnt } = controlsIn(sector, sectorParts);
      imgIcon.skin = item ? urlIcon(item.icon) : '';
      txtCnt.text = item ? txtNum(item.cnt) : '';
      sector.onClick = () => (item ? Grid.onOpenTip(item) : FloatTip.add('没有物品'));
    });
    ui.boxBig.visible = selectData !== null;
    if (selectData) this.drawBig(selectData);
  }

  protected override onClose() {
    const { ui } = this;
    this.flare?.dispose();
    for (const node of [...ui.sectors.children, ui.bubble1, ui.bubble2]) tweens.stop(node);
  }

  private drawBig({ selectItem, nowCnt, needCnt }: SelectData) {
    const { ui, info } = this;
    const isGot = nowCnt >= needCnt;
    ui.big.showTip = false;
    ui.big.data = selectItem;
    ui.big.onClick = () => MsgSender.CG_HERO_SKIN_VIEW_QUERY(1, selectItem.id, 0);
    ui.boxBar.visible = !isGot;
    ui.imgBar.visible = nowCnt > 0;
    setBarWidth(ui.imgBar, isGot ? BAR : (BAR * nowCnt) / needCnt);
    ui.btnChange.visible = !isGot && info.selectCnt > 1;
    set(ui.txtBig, isGot ? { text: '已领取', color: '#4e8566' } : { text: `${nowCnt}/${needCnt}`, color: '#f2df8e' });
  }

  /** One round of lights. The next one comes when its flare has played, and its last light is out. */
  private flash() {
    const { wheel, sectors, bubble1, bubble2 } = this.ui;
    const nextAt = frame.now + ROUND_MS;
    const { x, y } = footOf(wheel);
    this.flare?.dispose();
    this.flare = addEffLoop(null, FLARE, x, y, false);
    wheel.addChildAt(this.flare, 0);
    this.flare.play(ActionName.ANIMATION, false, () => {
      timers.once(Math.max(0, nextAt - frame.now), this, this.flash);
    });
    sectors.children.forEach((sector, index) => {
      const later = FADE_MS * index;
      tweens.stop(sector);
      sector.alpha = DIM;
      tween(sector, { alpha: 1 }, FADE_MS, { delay: LIT_AT + later });
      tween(sector, { alpha: DIM }, FADE_MS, { delay: DARK_AT + later });
    });
    [bubble1, bubble2].forEach((bubble, index) => {
      tweens.stop(bubble);
      bubble.setScale(0).rotation = -90;
      const shown = { scaleX: 1, scaleY: 1, rotation: 0 };
      tween(bubble, shown, FADE_MS, { delay: bubblesAt[index], ease: 'bounceInOut' });
    });
  }
}

register({ GuoQingRotationPanel });
