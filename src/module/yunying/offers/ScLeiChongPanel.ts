import { Global } from '../../../core/Global';
import { all, getLang, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { DailyTopupInfo } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { Grids } from '../../comp/grid/Grids';
import { nextTier } from './offerRules';

const STRETCHES = [42, 155.5, 155.5];
const TIERS = 3;
const CHEST = 'client/com/shouchong/box1.png';
const OPEN_CHEST = 'client/com/shouchong/box2.png';

/** Rewards for what the player has paid in a day. */
export class ScLeiChongPanel extends panel({
  scene: 'ui/panel/yunying/offers/ScLeiChongPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    bar: ChestBar,
    imgMarker: Node,
    ...all(Label, 'txtTotal', 'txtTier'),
    items: Grids,
    claim: ClaimButton,
    ...all(Button, 'btnLeft', 'btnRight'),
  },
}) {
  private tiers: readonly DailyTopupInfo[] = [];
  private today = 0;
  private prefix = '';
  private leadsToOffers = false;
  private index = 0;

  GC_DAILY_TOPUP_QUERY(tiers: readonly DailyTopupInfo[], today: number, prefix: string, _unused: number, go: number) {
    this.tiers = tiers.slice(0, TIERS);
    this.today = today;
    this.prefix = prefix;
    this.leadsToOffers = go !== 0;
    if (!this.isToldAgain) this.index = nextTier(this.tiers);
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2007, '');
  }

  protected override init() {
    this.ui.btnLeft.onClick = () => this.turnTo(this.index - 1);
    this.ui.btnRight.onClick = () => this.turnTo(this.index + 1);
  }

  protected override draw() {
    const { ui, tiers, today, index } = this;
    const tier = tiers[index];
    const chests = tiers.map(({ max, state, reward }) => ({ need: max, state, items: reward }));
    const choose = (place: number) => this.turnTo(place);
    const picture = (isOpen: boolean) => (isOpen ? OPEN_CHEST : CHEST);
    ui.bar.show(today, chests, { stretches: STRETCHES, picture }, { claim: choose, preview: choose });
    ui.txtTotal.text = `${getLang(this.prefix)}${today}${Global.isCN ? '' : getLang('仙玉')}`;
    ui.imgMarker.visible = tier !== undefined;
    ui.imgMarker.x = ui.bar.x + STRETCHES.slice(0, index + 1).reduce((sum, part) => sum + part, 0);
    ui.btnLeft.visible = index > 0;
    ui.btnRight.visible = index < tiers.length - 1;
    ui.items.data = tier?.reward ?? [];
    ui.txtTier.text = tier ? getLang('今日累充{1}', [tier.max]) : '';
    ui.claim.show(tier?.state ?? -1, {
      claim: () => MsgSender.CG_DAILY_TOPUP_GET(tier.id),
      answer: 'GC_DAILY_TOPUP_QUERY',
      go: () => this.goToPay(),
      goLabel: '前往充值',
    });
  }

  private turnTo(index: number) {
    this.index = Math.max(0, Math.min(index, this.tiers.length - 1));
    this.redraw();
  }

  private goToPay() {
    if (this.leadsToOffers) {
      // A hub that is seen behind it only turns to another tab there.
      if (panels.FuliPanel.inSight) this.close();
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2700, String(PanelId.PANEL_ID_1055));
    } else MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2020, '');
  }
}

register({ ScLeiChongPanel });
