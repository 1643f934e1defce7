import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BuyItem, GrowFundItem, ItemData, ZerobuyInfo } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { PassTrack } from '../../comp/feature/PassTrack';
import { HubPage } from '../../comp/tabs/HubPage';

type Row = ZerobuyInfo & Partial<Pick<GrowFundItem, 'desc'>>;

interface Fund {
  panelID: number;
  rows: readonly Row[];
  /** There as long as the paid rewards have not been bought. */
  buyItem: BuyItem | null;
  text: string;
  x: number;
  y: number;
  claim: (kind: number) => void;
}

/** Which rewards a claim is for. */
const [FREE, PAID] = [1, 2];
/** Parts the title of the list from what is told of the fund. */
const TITLE_END = '$$$';
/** Where the text stands for what is bought for nothing. */
const ZERO_PLACE = { x: 43, y: 482 };
const answer = ['GC_GROW_FUND_QUERY', 'GC_ZEROBUY_QUERY'] as const;

const slots = (items: readonly ItemData[], state: number, most: number) =>
  items.slice(0, most).map((item) => ({ item, state }));

/** The last row that stands like that; -1 for none. */
const lastWith = (rows: readonly Row[], wanted: number) =>
  rows.map(({ freeState, state }) => [freeState, state].includes(wanted)).lastIndexOf(true);

/** Free rewards as the player grows, and more of them once they are paid for. */
export class FundDay7 extends panel(
  {
    scene: 'ui/panel/fund/FundDay7.scene',
    controls: {
      imgAd: Image,
      ...all(Node, 'boxStage', 'imgBought', 'imgLock'),
      txtTitle: Label,
      txtStage: HtmlText,
      btnBuy: Button,
      track: PassTrack,
    },
  },
  HubPage,
) {
  private fund!: Fund;

  GC_GROW_FUND_QUERY(
    panelID: number,
    _unused: number,
    rows: readonly GrowFundItem[],
    buyItem: BuyItem | null,
    text: string,
    ...[, , , x, y]: [number, unknown, unknown, number, number]
  ) {
    const claim = (kind: number) => MsgSender.CG_GROW_FUND_GET(panelID, kind);
    return this.take({ panelID, rows, buyItem, text, x, y, claim });
  }

  GC_ZEROBUY_QUERY(
    rows: readonly ZerobuyInfo[],
    text: string,
    buyItem: BuyItem | null,
    ...[, , , panelID]: [number, number, number, number]
  ) {
    return this.take({ panelID, rows, buyItem, text, ...ZERO_PLACE, claim: () => MsgSender.CG_ZEROBUY_GET() });
  }

  protected override init() {
    once(this.ui.btnBuy, () => panels.PayHelper.payItem(this.fund.buyItem), 'GC_BUY_CHECK');
  }

  protected override onShow() {
    this.draw();
    this.ui.track.scrollTo(lastWith(this.fund.rows, CLAIMED));
  }

  protected override draw() {
    const { ui, fund } = this;
    const { panelID, buyItem, text, x, y } = fund;
    const titleEnd = text.indexOf(TITLE_END);
    ui.txtTitle.text = text.slice(0, Math.max(0, titleEnd));
    ui.txtStage.html = titleEnd < 0 ? text : text.slice(titleEnd + TITLE_END.length);
    ui.boxStage.setPos(x, y);
    ui.imgAd.skin = `res/image/cn/fund/ad${panelID}.png`;
    ui.btnBuy.visible = buyItem !== null;
    ui.btnBuy.label = buyItem ? panels.PayHelper.getPrice(buyItem) : '';
    ui.imgLock.visible = buyItem !== null;
    ui.imgBought.visible = buyItem === null;
    this.drawTrack();
  }

  /** What comes for another tab than the selected one is dropped. */
  private take(fund: Fund) {
    if (this.tab && this.tab.panelID !== fund.panelID) return 'not yet';
    this.fund = fund;
  }

  private drawTrack() {
    const { rows, buyItem, claim } = this.fund;
    const tiers = rows.map(({ id, desc, freeItems, items, freeState, state }, index) => ({
      value: index + 1,
      label: desc || getLang('第{1}天', [id]),
      free: slots(freeItems, freeState, 1),
      paid: slots(items, state, 2),
    }));
    // The server tells no progress: whatever can be claimed has been reached.
    const value = Math.max(lastWith(rows, READY), lastWith(rows, CLAIMED)) + 1;
    this.ui.track.show(
      { tiers, value, isLocked: buyItem !== null },
      {},
      { claim: (_tier, isPaid) => claim(isPaid ? PAID : FREE), answer, together: this.ui.track, unlock: true },
    );
  }
}

register({ FundDay7 });
