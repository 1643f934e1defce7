import { effect1List } from '../../../../core/display/list';
import { Area, getLang, once, panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { toDayHour } from '../../../../core/text';
import { Button, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsShopItem } from '../../../../net/wire/records';
import { showDailyGift } from '../../../comp/feature/dailyGift';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { isSoldOut, showPack } from '../../packs/packs';
import { HdShopItemA } from './HdShopItemA';
import { HdShopItemB } from './HdShopItemB';

/** The bubble's place over its pack. */
const ABOVE = -18;
const STEP = 348;
/** The free gift of the day, which is no pack of the list. */
const GIFT_LINE = 0;

const isBest = ({ isRecommend }: AbsShopItem) => isRecommend > 0;

/** The packs of each line, in their order; a line may be empty. */
export function linesOf(packs: readonly AbsShopItem[]) {
  const last = Math.max(0, ...packs.map(({ showLine }) => showLine));
  return Array.from({ length: last + 1 }, (_, line) =>
    packs.filter(({ showLine }) => showLine === line).sort((one, other) => one.order - other.order),
  );
}

/** The packs of an event in lines, wide ones and narrow ones. */
export class HdShopPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdShop/HdShopPanel.scene',
    res: ['ui/panel/yunying/fuli/hdShop/HdShopItemA.scene', 'ui/panel/yunying/fuli/hdShop/HdShopItemB.scene'],
    controls: { btnGift: Button, redGift: Node, boxBubble: Area },
  },
  AbsShopPage,
) {
  /** The player comes from the summoning: one pack is what he needs there. */
  private recommends = false;
  /** He hasn't seen that yet: a hub that shows the shop already lets go of it first. */
  private isComing = false;
  private bestLine = -1;

  openByDrawCard() {
    this.recommends = true;
    this.isComing = true;
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2398, String(PanelId.PANEL_ID_2303));
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { boxBubble, list } = this.ui;
    list.renderHandler = (line, index, packs: AbsShopItem[]) => {
      this.drawLine(line, packs);
      this.drawAdvice(line, index, packs);
    };
    boxBubble.onClick = () => {
      this.recommends = false;
      boxBubble.visible = false;
    };
  }

  protected override onShow() {
    super.onShow();
    this.isComing = false;
    this.redraw();
    this.ui.list.settle();
    effect1List(this.ui.list, false, 40, 50);
  }

  protected override draw() {
    const { ui, info } = this;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    ui.imgBg.skin = 'res/image/cn/fuli/hdShop/99.png';
    const [gifts, ...lines] = linesOf(info.list);
    this.drawGift(gifts[GIFT_LINE]);
    this.bestLine = this.recommends ? lines.map((packs) => packs.some(isBest)).lastIndexOf(true) : -1;
    ui.boxBubble.visible = this.bestLine >= 0;
    ui.list.array = lines;
  }

  protected override onClose() {
    this.recommends &&= this.isComing;
  }

  private drawGift(gift: AbsShopItem | undefined) {
    const { btnGift, redGift } = this.ui;
    const isReady = gift !== undefined && !isSoldOut(gift);
    btnGift.visible = gift !== undefined;
    showDailyGift(btnGift, redGift, 'ui/com/fuli/hdShop/', isReady);
    once(btnGift, () => isReady && this.buy(gift.id, 1), 'GC_ABS_SHOP_QUERY');
  }

  private drawLine(line: Node, packs: readonly AbsShopItem[]) {
    const kinds = packs.map(({ bigIcon }) => (bigIcon ? HdShopItemA : HdShopItemB));
    // A line keeps its packs as long as they are of the same kinds.
    const old = line.children.filter((part) => part !== this.ui.boxBubble);
    const fits = old.length === kinds.length && old.every((row, at) => row instanceof kinds[at]);
    if (!fits) for (const row of old) row.destroy();
    const rows = fits ? old : kinds.map((Kind) => line.addChild(new Kind()));
    packs.forEach((pack, place) => {
      const row = rows[place] as HdShopItemA | HdShopItemB;
      row.x = pack.bigIcon ? 0 : place * STEP;
      if (row instanceof HdShopItemA) row.bigIcon = pack.bigIcon;
      showPack(row, pack, {
        ...this.selling,
        tell: ({ curCnt, maxCnt }) => ({
          limit: getLang('限购：{1}/{2}', [curCnt, maxCnt]),
          isBest: isBest(pack),
        }),
      });
    });
  }

  /** The bubble lies above the right edge of its pack, and scrolls with it. */
  private drawAdvice(line: Node, index: number, packs: readonly AbsShopItem[]) {
    const { boxBubble } = this.ui;
    if (index === this.bestLine) {
      const place = packs.map(isBest).lastIndexOf(true);
      const right = packs[place].bigIcon ? 2 * STEP : (place + 1) * STEP;
      line.addChild(boxBubble).setPos(right - boxBubble.width - 16, ABOVE);
    } else if (boxBubble.parent === line) boxBubble.removeSelf();
  }
}

register({ HdShopPanel });
