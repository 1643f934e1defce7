import { attach } from '../../../core/Attach';
import { setBarWidth } from '../../../core/display/bar';
import { all, controlsIn, getLang, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { esc, font, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData, type MonthCardInfo } from '../../../net/wire/records';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { HubPage } from '../../comp/tabs/HubPage';

const BAR_WIDTH = 276;
const DAYS = 30;
const SHINE = { effect: 603021 };

const cardControls = {
  grid: Grid,
  ...all(Label, 'txtTotal', 'txtDays', 'txtProgress'),
  txtCost: HtmlText,
  boxProgress: Node,
  imgBar: Image,
  claim: ClaimButton,
};

/** Two cards that pay something every day, for whoever has paid enough himself. */
export class MonthCard extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/MonthCard.scene',
    controls: {
      boxBonus: Node,
      ...all(cardControls, 'card1', 'card2'),
      txtBonus: HtmlText,
      bonus: Grid,
      num: ItemNum,
      ...all(Button, 'btnBonus', 'btnVip'),
    },
  },
  HubPage,
) {
  private cards: readonly MonthCardInfo[] = [];
  private absPanelID = 0;
  private bonus = new ItemData();

  GC_YUEKA_TEQUAN_QUERY(cards: readonly MonthCardInfo[], absPanelID: number, _subPanelID: number, bonus: ItemData) {
    this.cards = cards;
    this.absPanelID = absPanelID;
    this.bonus = bonus;
  }

  /** He may have paid elsewhere, which activates cards. */
  override onRefresh() {
    this.askAgain();
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, PanelId.PANEL_ID_2004] as const;
  }

  protected override init() {
    const { ui } = this;
    ui.num.data = ItemConst.ID_ZUANSHI;
    ui.num.iconTipShow = true;
    ui.btnBonus.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_2014);
    ui.btnVip.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_2000, String(PanelId.PANEL_ID_1062));
    attach(ui.card2, 'effect', SHINE);
  }

  protected override draw() {
    const { ui, cards, bonus } = this;
    [ui.card1, ui.card2].forEach((box, index) => {
      box.visible = cards.length > 1;
      if (box.visible) this.drawCard(box, cards[index], index + 1);
    });
    ui.boxBonus.visible = this.absPanelID !== 0;
    ui.txtBonus.html = getLang('激活珍玩月卡，可领{1}', [font(esc(bonus.name), '#f0b861')]);
    ui.bonus.data = bonus;
  }

  private drawCard(box: Node, card: MonthCardInfo, number: number) {
    const ui = controlsIn(box, cardControls);
    const { isBuy, leftDay, needCnt, nowCnt, itemsDaily, dailyGet, desc } = card;
    const [item] = itemsDaily;
    const [before, after = ''] = desc.split('|');
    const isActive = isBuy === 1;
    ui.grid.data = item ?? null;
    ui.txtTotal.text = txtNum((item?.cnt ?? 0) * DAYS);
    set(ui.txtCost, { align: 'center', html: `${before}${font(needCnt, '#b5651d')}${after}` });
    ui.txtDays.text = leftDay > 0 ? getLang('剩余：{1}天', [leftDay]) : '';
    ui.boxProgress.visible = dailyGet === 0 && !isActive;
    ui.txtProgress.text = `${nowCnt}/${needCnt}`;
    setBarWidth(ui.imgBar, needCnt > 0 ? BAR_WIDTH * Math.min(1, nowCnt / needCnt) : BAR_WIDTH);
    const state = dailyGet === 0 ? (isActive ? READY : OPEN) : CLAIMED;
    const claim = () => MsgSender.CG_YUEKA_TEQUAN_GET(number);
    ui.claim.show(state, { claim, answer: 'GC_YUEKA_TEQUAN_QUERY' });
  }
}

register({ MonthCard });
