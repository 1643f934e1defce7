import { addEff } from '../../../core/actor/effects';
import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { once, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, TutengDetail, TutengStarInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { LingshiData } from './LingshiData';
import { lingshiControls } from './lingshiControls';
import { isSaint, neighbour } from './lingshiRules';
import { CLOSED, drawLevel, drawSeals, drawStage, drawStar, hideViews, red, type Shown } from './lingshiViews';
import { slotNames } from './SealSlot';

const LEVEL = 0;
/** The stars of an ordinary spirit, the stages of a saint. */
const STAR = 1;
const SEALS = 2;

const ESSENCE = 321;
const RISE_SOUND = 150;
const RISE_EFFECT = 601001;

/** One spirit: its level, its stars or stages, and its seals. Each view is drawn from an answer of the server. */
export class LingshiPanel extends panel({
  scene: 'ui/panel/assistan/lingshi/LingshiPanel.scene',
  res: ['ui/com/assistan/lingshi.atlas'],
  name: 'lingshi',
  full: true,
  controls: lingshiControls,
}) {
  tuTengID = 0;
  private tuTeng: TutengDetail | undefined;
  private openType = LEVEL;
  private maxLV = 0;
  private isRed = 0;
  private drawView: (shown: Shown) => void = () => {};
  private tabs!: TabHost;

  GC_TUTENG_LV_QUERY(
    tuTengID: number,
    tuTeng: TutengDetail,
    _lv: number,
    maxLV: number,
    leftAttrs: readonly AttrPair[],
    rightAttrs: readonly AttrPair[],
    upNeedItems: readonly ItemData[],
    state: number,
  ) {
    const view = { leftAttrs, rightAttrs, upNeedItems, state };
    this.take(LEVEL, tuTengID, tuTeng, maxLV, (shown) => drawLevel(this.ui, shown, view));
  }

  GC_TUTENG_STAR_QUERY(tuTengID: number, tuTeng: TutengDetail, starUp: TutengStarInfo, cost: readonly ItemData[]) {
    this.take(STAR, tuTengID, tuTeng, starUp.leftMaxLv, (shown) => drawStar(this.ui, shown, { starUp, cost }));
  }

  GC_TUTENG_JIE_QUERY(
    tuTeng: TutengDetail,
    jihuoLv: number,
    maxLV: number,
    skillDesc: string,
    jieCost: ItemData | null,
  ) {
    const view = { jihuoLv, skillDesc, jieCost };
    this.take(STAR, tuTeng.base.id, tuTeng, maxLV, (shown) => drawStage(this.ui, shown, view));
  }

  /** Its seals, which open no screen. */
  GC_TUTENG_BASE_QUERY(tuTeng: TutengDetail) {
    if (!this.inStage()) return 'settled';
    const { id } = tuTeng.base;
    // The answer doesn't tell the highest level, which another spirit has of its own.
    this.take(SEALS, id, tuTeng, id === this.tuTengID ? this.maxLV : 0, (shown) => drawSeals(this.ui, shown));
  }

  GC_TUTENG_LV_DO(tuTengID: number) {
    if (!this.isAbout(tuTengID)) return;
    SoundManager.playSound(RISE_SOUND);
    addEff(this.ui.figure, RISE_EFFECT, 0, 0);
  }

  GC_TUTENG_RED_TAG(_tuTengID: number, isRed: number) {
    this.isRed = isRed;
    this.redraw();
  }

  /** It has got its seals, or lost them, with one press. */
  takeSeals(tuTengID: number, detail: TutengDetail) {
    if (!this.isAbout(tuTengID)) return;
    this.tuTeng = detail;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    set(ui.txtNext, { fontSize: 20, color: '#5f5c57', leading: 4 });
    set(ui.txtStageSkill, { fontSize: 22, color: '#66635e', leading: 4 });
    const hasRed = (bit: number) => () => getBitBool(this.isRed, bit);
    this.tabs = new TabHost(ui.tab, {
      rows: [
        { label: '详情', ask: () => this.ask(LEVEL), red: hasRed(red.level) },
        { label: () => (this.isSaint ? '御命' : '升星'), ask: () => this.ask(STAR), red: hasRed(red.star) },
        { label: '灵印', ask: () => this.ask(SEALS), red: hasRed(red.seals) },
      ],
      look: 'row',
    });
    const preview = () => this.tuTeng && panels.ShenweiSkillsPanel.showLingshi(this.tuTengID, this.tuTeng.base.lv);
    PanelLinks.bind(ui, {
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
      btnPrev: () => this.step(-1),
      btnNext: () => this.step(1),
      btnGoStar: () => this.ask(STAR),
      btnAttr: () => this.tuTeng && panels.AttrTip.open(this.tuTeng.attrs),
      btnSkillList: () => MsgSender.CG_TUTENG_SKILL_LIST(this.tuTengID),
      btnPreview: preview,
      stageNow: preview,
      stageNext: preview,
      btnCompose: () => this.compose(),
    });
    slotNames.forEach((name, place) => {
      ui[name].onClick = () => this.chooseSeal(place + 1);
    });
    once(ui.btnAction, () => this.rise(), ['GC_TUTENG_LV_DO', 'GC_TUTENG_STAR_DO']);
    once(ui.btnRaise, () => MsgSender.CG_TUTENG_JIE_DO(this.tuTengID), 'GC_TUTENG_JIE_DO');
    once(ui.btnPutOn, () => MsgSender.CG_TUTENG_SHOUHUN_PUTON_QUICK(this.tuTengID), 'GC_TUTENG_SHOUHUN_PUTON_QUICK');
    once(ui.btnPutOff, () => MsgSender.CG_TUTENG_SHOUHUN_PUTOFF_QUICK(this.tuTengID), 'GC_TUTENG_SHOUHUN_PUTOFF_QUICK');
    this.redrawOn(() => this.openType === SEALS && BagModel.version);
  }

  protected override draw() {
    const { tuTeng, maxLV, isRed, openType, ui } = this;
    if (!tuTeng) return hideViews(ui);
    set(ui.numEssence, { data: ESSENCE, iconTipShow: !(openType === STAR && this.isSaint) });
    ui.figure.show({ body: tuTeng.base.body, first: 'show' });
    this.tabs.show(openType);
    this.drawView({ tuTeng, maxLV, isRed });
  }

  private take(
    openType: number,
    tuTengID: number,
    tuTeng: TutengDetail,
    maxLV: number,
    drawView: (shown: Shown) => void,
  ) {
    this.openType = openType;
    this.tuTengID = tuTengID;
    this.tuTeng = tuTeng;
    this.maxLV = maxLV;
    this.drawView = drawView;
  }

  private ask(openType: number, id = this.tuTengID) {
    const saint = id === this.tuTengID ? this.isSaint : LingshiData.isShengLingshi(id);
    if (openType === LEVEL) MsgSender.CG_TUTENG_LV_QUERY(id);
    else if (openType === SEALS) MsgSender.CG_TUTENG_BASE_QUERY(id);
    else if (saint) MsgSender.CG_TUTENG_JIE_QUERY(id);
    else MsgSender.CG_TUTENG_STAR_QUERY(id);
  }

  /** To the next spirit that the player has, on the same view. */
  private step(way: 1 | -1) {
    const id = neighbour(LingshiData.getActLingshiIDs(), this.tuTengID, way);
    if (id !== undefined) this.ask(this.openType, id);
  }

  private rise() {
    if (this.openType === LEVEL) MsgSender.CG_TUTENG_LV_DO(this.tuTengID);
    else MsgSender.CG_TUTENG_STAR_DO(this.tuTengID);
  }

  private chooseSeal(subType: number) {
    if (!this.isSaint) MsgSender.CG_TUTENG_SHOUHUN_QUERY(this.tuTengID, subType);
    else FloatTip.add(this.tuTeng?.canUseShouhun ? '灵印自动同步' : CLOSED);
  }

  private compose() {
    panels.LingshiEquipTobeing.tuTengID = this.tuTengID;
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1100, '');
  }

  private get isSaint() {
    return this.tuTeng !== undefined && isSaint(this.tuTeng.base);
  }

  private isAbout(tuTengID: number) {
    return this.inStage() && this.tuTengID === tuTengID;
  }
}

register({ LingshiPanel });
