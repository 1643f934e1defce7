import { countDown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { Area, panel, panels, register } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { ShopId } from '../../core/tables/ShopId';
import { getStamp } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { timers } from '../../engine/timers';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, TianzunDrawInfo, TianzunSelectItem, YunyingIconInfo } from '../../net/wire/records';
import { DrawPage, type DrawRules, type DrawState } from '../comp/draw/DrawPage';
import { EventButton, type EventOffer, offerOf } from '../comp/draw/EventButton';
import { Grid } from '../comp/grid/Grid';
import { Grids } from '../comp/grid/Grids';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { showWish } from './wishSlot';

const KEEPER = 6201;
/** The keeper of the vault shows off that often. */
const REST_MS = 5000;
const BAR_WIDTH = 139;
const SCREEN_WIDTH = 720;

interface Vault extends DrawState {
  selectData: TianzunDrawInfo;
  luckyItems: readonly ItemData[];
  leftCnt: number;
}

/** The vault: treasures are drawn from it, and after so many draws the one that the player has wished for is certain. */
export class TianZunPanel extends panel(
  {
    scene: 'ui/panel/tianZun/TianZunPanel.scene',
    res: ['ui/com/tianZun.atlas'],
    name: 'tianZun',
    controls: {
      wish: Grid,
      btnChange: Button,
      txtProgress: Label,
      imgProgress: Image,
      items: Grids,
      txtLeft: Label,
      boxTime: Node,
      txtTime: Label,
      btnShop: Area,
      btnEvent: EventButton,
      figure: FigureView,
      boxTalk: Node,
    },
  },
  DrawPage,
) {
  /** When the time of these draws is over; -1 for never. */
  endTime = -1;

  protected override readonly rules: DrawRules = {
    help: HelpType.HELP_TYPE743,
    draws: [() => MsgSender.CG_TIANZUNDRAW_DO(1), () => MsgSender.CG_TIANZUNDRAW_DO(2)],
    answer: 'GC_TIANZUNDRAW_DO',
    packs: () => MsgSender.CG_TIANZUNDRAW_LIBAO_QUERY(),
  };
  private vault: Vault | undefined;
  /** What can be wished for, as it was told last. */
  private wishes: readonly TianzunSelectItem[] = [];
  private event: EventOffer | undefined;

  GC_TIANZUNDRAW_QUERY(
    isDot: number,
    selectData: TianzunDrawInfo,
    leftTime: number,
    luckyItems: readonly ItemData[],
    drawCnt1: number,
    drawCnt2: number,
    drawCost1: ItemData,
    drawCost2: ItemData,
    leftCnt: number,
  ) {
    this.endTime = getStamp(leftTime);
    this.vault = {
      cost: drawCost1,
      counts: [drawCnt1, drawCnt2],
      get redDraw() {
        return BagModel.enough(drawCost2);
      },
      redPacks: isDot > 0,
      selectData,
      luckyItems,
      leftCnt,
    };
    this.redraw();
  }

  GC_TIANZUNDRAW_DO(_kind: number, items: readonly ItemData[], extra: ItemData | null) {
    this.showRewards(extra ? [...items, extra] : items);
  }

  GC_TIANZUNDRAW_SELECT_QUERY(index: number, options: readonly TianzunSelectItem[], needCnt: number) {
    this.wishes = options;
    // The player may have turned away meanwhile.
    if (this.inStage()) panels.TianZunAutoPanel.open(index, options, needCnt);
  }

  GC_TIANZUNDRAW_SELECT_DO(index: number) {
    const wish = this.wishes[index - 1];
    if (!this.inStage() || !this.vault || !wish) return;
    this.vault.selectData.selectItem = wish;
    this.redraw();
  }

  GC_YUNYING_SHOWBTN(icon: YunyingIconInfo | null) {
    this.event = offerOf(icon);
    this.redraw();
  }

  protected override get state() {
    return this.vault;
  }

  protected override init() {
    super.init();
    PanelLinks.bind(this.ui, {
      btnChange: () => MsgSender.CG_TIANZUNDRAW_SELECT_QUERY(),
      btnShop: PanelLinks.toShop(ShopId.TIANZUN),
    });
  }

  protected override onShow() {
    const { figure, boxTalk } = this.ui;
    boxTalk.visible = false;
    figure.show({ body: KEEPER });
    figure.play('jump1', () => {
      boxTalk.visible = true;
      figure.play('idle');
      this.showOffLater();
    });
  }

  protected override draw() {
    super.draw();
    const { vault, event, endTime, ui } = this;
    ui.btnEvent.show(event);
    if (!vault) return;
    const { selectItem, nowCnt, needCnt } = vault.selectData;
    showWish(ui.wish, selectItem);
    ui.txtProgress.text = `${nowCnt}/${needCnt}`;
    setBarWidth(ui.imgProgress, nowCnt >= needCnt ? BAR_WIDTH : (BAR_WIDTH * nowCnt) / needCnt);
    ui.items.data = vault.luckyItems;
    ui.items.owner.x = (SCREEN_WIDTH - ui.items.displayWidth) / 2;
    ui.txtLeft.text = vault.leftCnt;
    ui.boxTime.visible = endTime > Date.now();
    const onEnd = () => {
      ui.boxTime.visible = false;
    };
    countDown(ui.txtTime, endTime, { onEnd });
  }

  /** What is offered beside the draw belongs to the message that opened it. */
  protected override onClose() {
    timers.clearAll(this);
    this.event = undefined;
  }

  private showOffLater() {
    timers.once(REST_MS, this, () => this.ui.figure.play('show1', () => this.showOffLater()), { key: 'show' });
  }
}

register({ TianZunPanel });
