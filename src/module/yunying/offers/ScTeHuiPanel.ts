import { controlsIn, getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { Button, HtmlText, Image, Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { BuyItem, type ItemData, type TehuidailyInfo } from '../../../net/wire/records';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import { HubPage } from '../../comp/tabs/HubPage';
import { bundleDiscount } from './offerRules';

const MOST_ITEMS = 4;
const GREEN = '#51d594';
const packControls = { imgBg: Image, txtName: Label, items: Grids, price: PriceButton, claim: ClaimButton };

/** What is behind a pack or a gift: quieter once the player has had it. */
const groundOf = (isDone: boolean) => `ui/com/common/cm_frame_rongqi${isDone ? 4 : 3}.png`;

/** Packs that can be bought once a day, each alone or all together, and a gift. */
export class ScTeHuiPanel extends panel(
  {
    scene: 'ui/panel/yunying/offers/ScTeHuiPanel.scene',
    controls: {
      txtRule: HtmlText,
      list: rows(packControls),
      btnAll: Button,
      txtDiscount: Label,
      imgGift: Image,
      gifts: Grids,
      claimGift: ClaimButton,
    },
  },
  HubPage,
) {
  /** What is written behind the price of all packs. */
  private allText = '';
  private packs: readonly TehuidailyInfo[] = [];
  private bundle = new BuyItem();
  private isGiftTaken = false;
  private gifts: readonly ItemData[] = [];

  GC_TEHUIDAILY_QUERY(
    texts: string,
    packs: readonly TehuidailyInfo[],
    _day: number,
    bundle: BuyItem,
    freeFlag: number,
    gifts: readonly ItemData[],
  ) {
    this.allText = texts.split('|')[3] ?? '';
    this.packs = packs;
    this.bundle = bundle;
    this.isGiftTaken = freeFlag === 1;
    this.gifts = gifts;
  }

  GC_TEHUIDAILY_LIBAO_GET(changed: TehuidailyInfo) {
    this.packs = this.packs.map((pack) => (pack.id === changed.id ? changed : pack));
  }

  GC_TEHUIDAILY_FREE_GET() {
    this.isGiftTaken = true;
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2700, PanelId.PANEL_ID_1055] as const;
  }

  protected override init() {
    const { ui } = this;
    const words = ['1', '24:00'].map((word) => font(word, GREEN));
    ui.txtRule.html = getLang('每个礼包限购{1}次，每日{2}后重置！', words);
    ui.list.renderHandler = (box, _index, pack: TehuidailyInfo) => this.drawPack(box, pack);
    once(ui.btnAll, () => panels.PayHelper.payItem(this.bundle), 'GC_BUY_CHECK');
  }

  protected override draw() {
    const { ui, packs, bundle, gifts } = this;
    const { PayHelper } = panels;
    ui.list.array = packs;
    ui.btnAll.label = `${PayHelper.getPrice(bundle)}${getLang(this.allText)}`;
    // Whoever has paid for one pack would pay for it again.
    ui.btnAll.disabled = packs.some(({ state }) => state !== OPEN);
    const costs = packs.map(({ buyItem }) => PayHelper.getPriceNumber(buyItem));
    const discount = bundleDiscount(costs, PayHelper.getPriceNumber(bundle));
    ui.txtDiscount.text = discount ? getLang('{1}折', [discount]) : '';
    ui.gifts.data = gifts.slice(0, MOST_ITEMS);
    ui.imgGift.skin = groundOf(this.isGiftTaken);
    ui.claimGift.visible = gifts.length > 0;
    ui.claimGift.show(this.isGiftTaken ? CLAIMED : READY, {
      claim: () => MsgSender.CG_TEHUIDAILY_FREE_GET(),
      answer: 'GC_TEHUIDAILY_FREE_GET',
    });
  }

  private drawPack(box: Node, { id, desc, state, item, buyItem }: TehuidailyInfo) {
    const ui = controlsIn(box, packControls);
    const [name] = desc.split('|');
    ui.imgBg.skin = groundOf(state === CLAIMED);
    ui.txtName.text = name;
    ui.items.data = item.slice(0, MOST_ITEMS);
    ui.price.visible = state === OPEN;
    ui.price.show({ buyItem });
    const claim = () => MsgSender.CG_TEHUIDAILY_LIBAO_GET(id);
    ui.claim.visible = state !== OPEN;
    ui.claim.show(state, { claim, answer: 'GC_TEHUIDAILY_LIBAO_GET' });
  }
}

register({ ScTeHuiPanel });
