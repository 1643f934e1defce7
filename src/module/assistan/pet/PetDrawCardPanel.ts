import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { panel, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { endOfPhase, toDayHour } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData, YunyingIconInfo } from '../../../net/wire/records';
import { DrawPage, type DrawRules, type DrawState } from '../../comp/draw/DrawPage';
import { EventButton, type EventOffer, offerOf } from '../../comp/draw/EventButton';
import { PanelLinks } from '../../comp/PanelLinks';
import { PetGrid } from './PetGrid';

const PACKS = 1;
const TEN = 10;

interface Scroll extends DrawState {
  wish: ItemData;
  /** When another pet becomes the lucky one. */
  end: number;
  luck: number;
}

/** The painted scroll, out of which guardian pets step: most likely the one that the player has wished for. */
export class PetDrawCardPanel extends panel(
  {
    scene: 'ui/panel/assistan/pet/PetDrawCardPanel.scene',
    res: ['ui/com/assistan/pet.atlas', 'ui/cn/assistan/pet.atlas'],
    name: 'petDrawCard',
    controls: { wish: PetGrid, txtLuck: Label, txtTime: Label, btnEvent: EventButton },
  },
  DrawPage,
) {
  protected override readonly rules: DrawRules = {
    help: HelpType.HELP_TYPE744,
    draws: [() => MsgSender.CG_RUYIPAINT_DO(1), () => MsgSender.CG_RUYIPAINT_DO(2)],
    answer: 'GC_RUYIPAINT_DO',
    packs: () => MsgSender.CG_RUYIPAINT_LIBAO_QUERY(),
  };
  private scroll: Scroll | undefined;
  private event: EventOffer | undefined;

  GC_RUYIPAINT_QUERY(...state: Messages['GC_RUYIPAINT_QUERY']) {
    const [isDot, wish, leftTime, drawCnt1, drawCnt2, cost, , luck] = state;
    this.scroll = {
      ...{ wish, end: endOfPhase(leftTime, 1), luck, cost },
      counts: [drawCnt1, drawCnt2],
      get redDraw() {
        return BagModel.getCountByID(cost.id) >= TEN;
      },
      redPacks: getBitBool(isDot, PACKS),
    };
    this.redraw();
  }

  GC_RUYIPAINT_DO(_unused: number, items: readonly ItemData[], more: readonly ItemData[]) {
    this.showRewards([...items, ...more]);
  }

  GC_YUNYING_SHOWBTN(icon: YunyingIconInfo | null) {
    this.event = offerOf(icon);
    this.redraw();
  }

  /** Another pet is wished for. */
  setPetData(wish: ItemData) {
    if (this.scroll) this.scroll.wish = wish;
    this.redraw();
  }

  protected override get state() {
    return this.scroll;
  }

  protected override init() {
    super.init();
    this.ui.wish.onClick = () => MsgSender.CG_RUYIPAINT_SELECT_QUERY();
  }

  protected override draw() {
    super.draw();
    const { scroll, event, ui } = this;
    ui.btnEvent.show(event);
    if (!scroll) return;
    ui.wish.showItem(scroll.wish);
    ui.txtLuck.text = scroll.luck;
    const onEnd = PanelLinks.toPanel(PanelId.PANEL_ID_1107);
    countDown(ui.txtTime, scroll.end, { text: '倒计时：', format: toDayHour, onEnd });
  }

  /** What is offered beside the draw belongs to the message that opened it. */
  protected override onClose() {
    this.event = undefined;
  }
}

register({ PetDrawCardPanel });
