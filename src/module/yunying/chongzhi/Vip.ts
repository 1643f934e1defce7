import { attach } from '../../../core/Attach';
import { countDown } from '../../../core/Countdown';
import { Area, all, controlsIn, getLang, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { getStamp, numberToChinese, txtNum } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { VipPowerInfo } from '../../../net/wire/records';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { HubPage } from '../../comp/tabs/HubPage';
import { HubStrip } from '../../comp/tabs/HubStrip';
import { drawVipBar } from './vipBar';
import { discountOf, jade, levelName } from './vipRules';

const BAR_WIDTH = 430;
const FULL_BAR = 489;
const BOX_EFFECT = { effect: 603041 };
const ANSWER = 'GC_VIP_POWER_QUERY';

/** How it stands with a level's pack; with any other number it has been bought. */
const FOR_SALE = 1;
const LOCKED = [0, 4];

const powerParts = { txtDesc: HtmlText, imgNew: Node };

/** What each VIP level brings: privileges, a pack at a discount, and a gift for each day. */
export class Vip extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/Vip.scene',
    res: ['ui/com/vip.atlas', 'ui/com/chongzhi.atlas'],
    controls: {
      ...all(Label, 'txtLv', 'txtCount', 'txtBox', 'txtPowers', 'txtPack', 'txtListPrice', 'txtDiscount'),
      txtHint: HtmlText,
      imgBar: Image,
      listLevels: rows({ txtName: Label }),
      listPowers: rows(powerParts),
      ...all(Node, 'redExp', 'boxListPrice', 'imgLock'),
      boxExp: Area,
      ...all(Grids, 'packItems', 'giftItems'),
      btnCharge: Button,
      num: ItemNum,
      price: PriceButton,
      claim: ClaimButton,
    },
  },
  HubPage,
) {
  private level = 0;
  private maxLevel = 0;
  private powers: readonly VipPowerInfo[] = [];
  private hasHint = false;
  private dots: readonly number[] = [];
  /** When the box of experience opens, in ms; -1 if it is open. */
  private boxEnd = -1;
  private levels!: HubStrip;

  GC_VIP_POWER_QUERY(
    level: number,
    maxLevel: number,
    powers: readonly VipPowerInfo[],
    _unused: number,
    showVipExp: number,
    dailyGetExp: number,
    dots: readonly number[],
  ) {
    if (level !== this.level && this.isReady) this.ui.listPowers.scrollValue = 0;
    this.level = level;
    this.maxLevel = maxLevel;
    this.powers = powers;
    this.hasHint = showVipExp === 1;
    this.boxEnd = getStamp(dailyGetExp);
    this.dots = dots;
  }

  GC_VIP_DAILY_GET(seconds: number) {
    this.boxEnd = getStamp(seconds);
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, PanelId.PANEL_ID_1062] as const;
  }

  protected override init() {
    const { ui } = this;
    this.levels = new HubStrip(ui.listLevels, { colors: ['#71716f', '#e6e0c3'] });
    // The mark moves with the page: nobody buys the pack of one level under the name of another.
    this.levels.onPick = (level) => MsgSender.CG_VIP_POWER_QUERY(level);
    ui.listPowers.renderHandler = (row, _index, power: VipPowerInfo) => this.drawPower(row, power);
    ui.num.data = ItemConst.ID_ZUANSHI;
    ui.num.iconTipShow = true;
    ui.btnCharge.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_2020);
    ui.boxExp.onClick = () => this.openBox();
    attach(ui.boxExp, 'effect', BOX_EFFECT);
    this.redrawOn(() => RoleData.vip);
  }

  protected override onShow() {
    this.ui.listPowers.scrollValue = 0;
    this.drawLevels();
    this.levels.bringIntoView(Math.max(0, this.level - 1));
  }

  protected override draw() {
    const { ui } = this;
    ui.txtLv.text = levelName(RoleData.vipLv);
    drawVipBar({ hint: ui.txtHint, count: ui.txtCount, bar: ui.imgBar, width: BAR_WIDTH, full: FULL_BAR });
    ui.txtHint.visible = this.hasHint;
    this.drawLevels();
    this.drawBox();
    this.drawLevel();
  }

  private drawLevels() {
    const { level, maxLevel, dots } = this;
    const tabs = Array.from({ length: maxLevel + 1 }, (_, lv) => ({
      ...{ id: lv, panelID: lv, name: levelName(lv), red: dots[lv] ?? 0 },
    }));
    this.levels.show(tabs, level);
  }

  private get isBoxOpen() {
    return this.boxEnd === -1 || Date.now() >= this.boxEnd;
  }

  private drawBox() {
    const { ui, isBoxOpen, boxEnd } = this;
    ui.redExp.visible = isBoxOpen;
    countDown(ui.txtBox, isBoxOpen ? -1 : boxEnd, { onEnd: () => this.redraw() });
  }

  private openBox() {
    panels.VipGetExpDialog.isGet = !this.isBoxOpen;
    MsgSender.CG_VIP_DAILY_GET_QUERY();
  }

  private drawLevel() {
    const { ui, level, powers } = this;
    const [pack, gift, ...privileges] = powers;
    ui.txtPowers.text = getLang('仙班{1}级特权', [numberToChinese(level)]);
    ui.txtPack.text = getLang('仙班{1}级专属礼包', [level]);
    ui.listPowers.array = privileges;
    ui.price.visible = pack !== undefined;
    ui.packItems.data = pack?.items ?? [];
    if (pack) this.drawPack(pack);
    ui.giftItems.data = gift?.items ?? [];
    ui.claim.show(gift?.state ?? -1, {
      claim: () => MsgSender.CG_VIP_GIFT_GET(pack.id),
      answer: ANSWER,
      go: PanelLinks.toPanel(PanelId.PANEL_ID_2000, String(PanelId.PANEL_ID_2004)),
      goLabel: '激活',
    });
  }

  private drawPack({ id, needZuanshi, fakeZuanshi, state }: VipPowerInfo) {
    const { ui } = this;
    const discount = discountOf(needZuanshi, fakeZuanshi);
    const isLocked = LOCKED.includes(state);
    const isBought = !isLocked && state !== FOR_SALE;
    ui.boxListPrice.visible = fakeZuanshi !== 0;
    ui.txtListPrice.text = txtNum(fakeZuanshi);
    ui.txtDiscount.text = discount ? getLang('{1}折', [discount]) : '';
    ui.imgLock.visible = isLocked;
    seeFirst(ui.price, id);
    ui.price.show(
      { cost: jade(needZuanshi), bought: Number(isBought), most: 1 },
      { buy: () => MsgSender.CG_VIP_GIFT_BUY(id), answer: ANSWER, isLocked, stamp: '已购买' },
    );
  }

  private drawPower(row: Node, { desc, needLv }: VipPowerInfo) {
    const { txtDesc, imgNew } = controlsIn(row, powerParts);
    txtDesc.html = desc;
    imgNew.visible = needLv > RoleData.vipLv;
  }
}

register({ Vip });
