import { attach } from '../../../../core/Attach';
import { urlItem } from '../../../../core/Skins';
import { Area, all, controlsIn, once, panel, panels, register, seeFirst, several } from '../../../../core/screen';
import { toDayHour2, txtNum } from '../../../../core/text';
import { tween } from '../../../../engine/tweens';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { EggInfo, ItemData } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { Grid } from '../../../comp/grid/Grid';
import { ItemNum } from '../../../comp/item/ItemNum';
import { FigureView } from '../../../comp/role/FigureView';

const WATER = 603071;
const GUIDE = 7612;
const WALK = { from: 750, to: 639, ms: 1000 };
const SHELLS = 10;
const parts = { imgShell: Image, slot: Grid };

/** What it costs to open all shells that are still closed; a new board has all of them. */
export const priceOfAll = ({ eggs, useItem }: Pick<EggInfo, 'eggs' | 'useItem'>) =>
  useItem.cnt * (eggs.filter(({ item }) => !item).length || SHELLS);

/** Ten shells, and a treasure that is certain after some of them. */
export class LonggongRewardPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongRewardPanel.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtGood', 'txtAll'),
      btnBig: Area,
      ...all(Node, 'water', 'boxBig', 'redAll', 'bubble'),
      shells: several(SHELLS, Area, parts),
      ...all(Button, 'btnSwap', 'btnAll', 'btnFresh', 'btnRules', 'btnLog', 'btnPreview'),
      big: Grid,
      imgAll: Image,
      numCost: ItemNum,
      figure: FigureView,
    },
  },
  ActivityPage<EggInfo>,
) {
  GC_ABS_EGG_QUERY(info: EggInfo) {
    return this.take(info);
  }

  /** The board changes with the next query. */
  GC_ABS_EGG_OPEN() {}

  GC_ABS_EGG_SELECT_DO(absID: number, goodLeftCnt: number, selectItem: ItemData) {
    if (this.inStage() && this.info.absID === absID) this.info = { ...this.info, goodLeftCnt, selectItem };
  }

  /** What is paid with may come from elsewhere. */
  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    const absID = () => this.info.absID;
    const choose = () => panels.LonggongRewardSelectDialog.show(absID(), this.info.selectItem?.id ?? 0);
    for (const button of [ui.btnBig, ui.big, ui.btnSwap]) once(button, choose, 'GC_ABS_EGG_SELECT_QUERY');
    ui.shells.children.forEach((shell, index) => {
      once(shell, () => MsgSender.CG_ABS_EGG_OPEN(absID(), index + 1), 'GC_ABS_EGG_QUERY');
    });
    once(ui.btnAll, () => MsgSender.CG_ABS_EGG_OPEN(absID(), 0), 'GC_ABS_EGG_QUERY');
    once(ui.btnFresh, () => MsgSender.CG_ABS_EGG_REFRESH(absID()), 'GC_ABS_EGG_QUERY');
    once(ui.btnLog, () => MsgSender.CG_ABS_EGG_RECORD(absID(), 1));
    once(ui.btnPreview, () => MsgSender.CG_ABS_EGG_REWARD(absID()));
    ui.numCost.removeBtnAdd();
    ui.numCost.iconClickFun = () => Grid.onOpenTip(this.info.useItem);
    ui.big.showTip = false;
    attach(ui.water, 'water', { effect: WATER, x: 0, y: 0 });
  }

  protected override onShow() {
    const { figure, bubble } = this.ui;
    figure.show({ body: GUIDE, mirrored: true, action: 'move' });
    figure.x = WALK.from;
    bubble.visible = false;
    const arrive = () => {
      bubble.visible = true;
      figure.show({ body: GUIDE, mirrored: true, first: 'show' });
    };
    tween(figure, { x: WALK.to }, WALK.ms, { replace: true, done: arrive });
  }

  protected override draw() {
    const { ui, info } = this;
    const { useItem, nowCnt, eggs, goodLeftCnt, selectItem } = info;
    this.drawHeader({ time: ui.txtTime, rules: ui.btnRules }, { format: toDayHour2, stays: true });
    for (const button of [ui.btnAll, ui.btnFresh]) seeFirst(button, eggs);
    ui.boxBig.visible = selectItem !== null;
    ui.big.data = selectItem;
    ui.txtGood.text = goodLeftCnt;
    ui.shells.children.forEach((shell, index) => {
      const { imgShell, slot } = controlsIn(shell, parts);
      const item = eggs[index]?.item ?? null;
      imgShell.skin = `ui/com/longgong/Llgtbd_icon_beike${item ? 1 : 3}.png`;
      slot.visible = item !== null;
      slot.data = item;
    });
    ui.imgAll.skin = urlItem(useItem.icon);
    ui.txtAll.text = txtNum(priceOfAll(info));
    ui.redAll.visible = nowCnt >= SHELLS && selectItem !== null;
    ui.numCost.data = useItem;
    ui.numCost.setCount(nowCnt);
  }
}

register({ LonggongRewardPanel });
