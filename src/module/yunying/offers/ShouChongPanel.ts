import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { jobName, urlJobLarge } from '../../../core/Skins';
import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { PanelManager } from '../../../core/ui/PanelManager';
import { RoleData } from '../../../data/RoleData';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FirstChargeHeroInfo, FirstChargeInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { CLAIMED, claimMarks } from '../../comp/feature/claims';
import { PriceButton } from '../../comp/feature/PriceButton';
import { RolePosition } from '../../comp/feature/RolePosition';
import { Grids } from '../../comp/grid/Grids';
import { FigureView } from '../../comp/role/FigureView';
import { GuideManager } from '../../guide/GuideManager';
import { StoryScript } from '../../guide/StoryScript';
import { dueDay, firstShown, isFinished, nextDay } from './offerRules';
import { showHero } from './showHero';

const FOLDER = 'ui/com/shouchong/';
const TURN_MS = 10_000;
/** Below it the tutorial leads back to the tasks. */
const BEGINNER = 10;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 40, y: -4 };

interface TierText {
  desc: string;
  yuan: number;
  jade: number;
}
const first: TierText = { desc: '', yuan: 168, jade: 1680 };
const second: TierText = { desc: '提升仙班+直升7星人参果+大量登仙散', yuan: 988, jade: 9880 };
const third: TierText = { desc: '提升仙班+直升9星人参果+海量登仙散', yuan: 3888, jade: 38880 };
const textOf = (id: number) => [first, second][id - 1] ?? third;

/** What a player's first payments bring, at once and on the next two days. */
export class ShouChongPanel extends panel({
  scene: 'ui/panel/yunying/offers/ShouChongPanel.scene',
  res: ['ui/com/shouchong.atlas'],
  name: 'shouChong',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBack', 'imgFront', 'imgCamp', 'imgJob'),
    figure: FigureView,
    position: RolePosition,
    ...all(Label, 'txtHero', 'txtCamp', 'txtJob', 'txtDesc', 'txtDay1', 'txtDay2', 'txtDay3', 'txtBadge'),
    txtValue: HtmlText,
    ...all(Grids, 'items', 'items1', 'items2', 'items3'),
    ...all(Button, 'btnVideo', 'btnHero', 'btnGet', 'btnLeft', 'btnRight', 'btnPage1', 'btnPage2'),
    boxPages: Node,
    price: PriceButton,
  },
}) {
  /** Goes back to the server if the player closes what was advertised to him. */
  adID = 0;

  private tiers: readonly FirstChargeInfo[] = [];
  private index = 0;
  private heroIndex = 0;

  GC_FIRST_CHARGE_QUERY(tiers: readonly FirstChargeInfo[]) {
    this.tiers = tiers;
    if (!isFinished(tiers)) return;
    if (this.isOpen) this.close();
    else this.adID = 0;
    return 'settled';
  }

  /** Where the player has gone on before it came, it is advertised when he is back in the city. */
  override arrive(...answer: Parameters<BasePanel['arrive']>) {
    super.arrive(...answer);
    if (!this.isOpen && this.adID > 0) panels.TiangongPanel.popPanel = ['shouchong', this.adID];
  }

  override askAgain() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2020, '');
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnGet, () => this.claim(), 'GC_FIRST_CHARGE_QUERY');
    ui.btnVideo.onClick = () => this.showVideo();
    ui.btnHero.onClick = () => this.hero && MsgSender.CG_HERO_VIEW(this.hero.hero.id, 0, this.hero.hero.lv);
    ui.btnLeft.onClick = () => this.turnTo(this.index - 1);
    ui.btnRight.onClick = () => this.turnTo(this.index + 1);
    ui.btnPage1.onClick = () => this.turnTo(0);
    ui.btnPage2.onClick = () => this.turnTo(1);
    [ui.txtDay1, ui.txtDay2, ui.txtDay3].forEach((label, index) => {
      label.text = index ? getLang('登录{1}天', [index + 1]) : '购买立得';
    });
  }

  protected override onShow() {
    GuideManager.check(GuideEvent.SHOUCHONG_OPEN);
    this.turnTo(firstShown(this.tiers));
  }

  protected override draw() {
    if (!this.tiers[this.index]) this.index = 0;
    const tier = this.tiers[this.index];
    if (!tier) return;
    this.drawLook(tier);
    this.drawHero();
    this.drawRewards(tier);
    this.drawAction(tier);
    this.drawPages(tier);
    timers.loop(TURN_MS, this, this.nextHero);
  }

  protected override onClose() {
    timers.clearAll(this);
    const { adID } = this;
    this.adID = 0;
    // A new login closes it, too.
    if (PanelManager.isClear) return;
    if (adID > 0) MsgSender.CG_COMMON_AD_CLOSE(adID);
    StoryScript.leave();
    if ((RoleData.data?.lv ?? 0) < BEGINNER) GuideManager.guideTask();
  }

  private get hero(): FirstChargeHeroInfo | undefined {
    const heroes = this.tiers[this.index]?.firstChargeHero ?? [];
    return heroes[this.heroIndex % (heroes.length || 1)];
  }

  private turnTo(index: number) {
    this.index = Math.max(0, Math.min(index, this.tiers.length - 1));
    this.heroIndex = Math.floor(Math.random() * (this.tiers[this.index]?.firstChargeHero.length ?? 0));
    this.redraw();
  }

  private readonly nextHero = () => {
    this.heroIndex++;
    this.drawHero();
  };

  private drawHero() {
    const { ui, hero } = this;
    const job = hero?.hero.job ?? 0;
    showHero(ui, hero);
    ui.imgJob.skin = job ? urlJobLarge(job) : '';
    ui.txtJob.text = jobName(job);
  }

  private drawLook({ id, buyItem }: FirstChargeInfo) {
    const { ui } = this;
    const { desc, yuan, jade } = textOf(id);
    const value = Global.isCN ? `${yuan}${getLang('元')}` : `${jade}${getLang('仙玉')}`;
    const line = Global.isCN ? '购买即可获得价值{1}的礼包' : '购买可获得价值{1}的礼包';
    ui.imgBack.skin = `${FOLDER}s_framg_diceng${id}.png`;
    ui.imgFront.skin = `${FOLDER}s_framg_sceng${id}.png`;
    ui.txtDesc.text = desc;
    ui.txtValue.html = getLang(line, [font(value, '#f7dc80')]);
    ui.txtBadge.text = Global.isCN
      ? ''
      : `${panels.PayHelper.getPriceHead(buyItem.region)}${panels.PayHelper.getPriceNumber(buyItem)}`;
    ui.btnVideo.visible = id < 3;
    ui.btnHero.visible = id < 3;
  }

  private drawRewards({ item1s, item2s, item3s, states, isBuy }: FirstChargeInfo) {
    const { items, items1, items2, items3 } = this.ui;
    items.data = item1s;
    [item1s, item2s, item3s].forEach((rewards, day) => {
      const row = [items1, items2, items3][day];
      // That of the purchase comes by itself.
      const state = day === 0 && isBuy === 1 ? CLAIMED : states[day];
      row.marksOf = () => claimMarks(state);
      row.data = rewards.slice(0, 4);
    });
  }

  /** The button claims what the first tier brings, whichever is shown: it is lit for nothing else. */
  private drawAction(tier: FirstChargeInfo) {
    const { ui, tiers } = this;
    const isBought = tier.isBuy === 1;
    const isDue = dueDay(tiers[0]) > 0;
    ui.price.visible = !isBought;
    ui.price.show({ buyItem: tier.buyItem });
    ui.btnGet.visible = isBought;
    ui.btnGet.disabled = !isDue;
    const day = nextDay(tier);
    if (isBought && !isDue && day) ui.txtValue.html = getLang("<font color='#51d594'>第{1}天</font>登录可领取", [day]);
  }

  private drawPages({ id }: FirstChargeInfo) {
    const { ui, tiers, index } = this;
    const hasPages = tiers.length > 1;
    ui.boxPages.visible = hasPages;
    ui.btnLeft.visible = hasPages && index > 0;
    ui.btnRight.visible = hasPages && index < tiers.length - 1;
    attach(ui.btnLeft, 'red', index > 0 && dueDay(tiers[0]) > 0 && RED);
    [ui.btnPage1, ui.btnPage2].forEach((button, page) => {
      const isLit = (id === 1) === (page === 0);
      button.skin = `ui/com/common/cm_tab_yeqian1_${isLit ? 1 : 2}.png`;
      button.label = tiers[page] ? panels.PayHelper.getPrice(tiers[page].buyItem) : '';
    });
  }

  private claim() {
    const [tier] = this.tiers;
    const day = dueDay(tier);
    if (day) MsgSender.CG_FIRST_CHARGE_GET(tier.id, day);
  }

  private showVideo() {
    if (CombatManager.hasCombat(CombatType.COMBAT_TYPE11)) CombatManager.resume();
    else if (this.hero) CombatManager.CG_HERO_COMBAT_VIDEO(this.hero.hero.id);
  }
}

register({ ShouChongPanel });
