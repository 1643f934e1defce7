import { float } from '../../../core/display/float';
import { Global } from '../../../core/Global';
import { urlIcon } from '../../../core/Skins';
import { all, Coming, getLang, once, onceAtATime, panel, register, rows } from '../../../core/screen';
import { BR } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, CheckBox, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, BaoyuDetail, BaoyuInfo } from '../../../net/wire/records';
import { Cost } from '../../comp/item/Cost';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { AssistantHelper } from '../AssistantHelper';
import { showMoney } from '../showMoney';
import { GourdUpItem } from './GourdUpItem';
import { gourdAtlases, showGourd, urlGourd } from './gourdPictures';
import { nextStep, qualityOf, raisesMany } from './gourdRules';

const HELP = 158;
const STEP = 114;
const GAP = 11;
/** Attributes that have no next value stand in the middle. */
const LINE = { start: 30, width: 600 };

/** One gourd: activates it, raises its level and its quality. */
export class GourdUpPanel extends panel({
  scene: 'ui/panel/assistan/gourd/GourdUpPanel.scene',
  res: gourdAtlases,
  name: 'gourdUp',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgTitle', 'imgPhase', 'imgLv', 'imgIcon', 'imgCost', 'imgNext1', 'imgNext2'),
    ...all(Label, 'txtName', 'txtPhase', 'txtLv', 'txtTip', 'txtPrice'),
    ...all(Label, 'txtNow1', 'txtNow2', 'txtNext1', 'txtNext2'),
    ...all(Button, 'btnBack', 'btnHome', 'btnRule', 'btnQuality', 'btnUp'),
    ...all(Node, 'boxCost', 'redUp'),
    txtQuality: HtmlText,
    ckbMore: CheckBox,
    num: ItemNum,
    list: rows(GourdUpItem),
  },
}) {
  private detail: BaoyuDetail | undefined;
  /** Another gourd, or what ten levels of this one cost instead of one. */
  private readonly coming = new Coming<{ id: number; isMulti: number }>();

  GC_BAOYU_DETAIL_QUERY(detail: BaoyuDetail) {
    this.detail = detail;
  }

  /** The collection has changed. */
  refreshTypeList() {
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    AssistantHelper.register(this);
    ui.ckbMore.on('change', (isTicked: boolean) => this.ask(this.detail?.baoYuID ?? 0, Number(isTicked)));
    const raise = () => {
      const { detail, coming } = this;
      if (detail && !coming.what) MsgSender.CG_BAOYU_UP(detail.baoYuID, raisesMany(detail));
    };
    ui.btnUp.onClick = onceAtATime(this, raise, 'GC_BAOYU_UP');
    const preview = () => MsgSender.CG_BAOYU_QUALITY_QUERY(this.detail?.baoYuID ?? 0);
    once(ui.btnQuality, preview, 'GC_BAOYU_QUALITY_QUERY');
    PanelLinks.bind(ui, {
      btnBack: () => this.close(),
      btnHome: () => AssistantHelper.toHome(),
      btnRule: () => MsgSender.CG_HELP_MISC_QUERY(HELP),
    });
    ui.list.renderHandler = (cell, _index, gourd: BaoyuInfo) => (cell as GourdUpItem).setData(gourd);
    ui.list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.ask((ui.list.array[index] as BaoyuInfo).baoYuID, 0);
    };
    this.redrawOn(() => this.coming.what);
  }

  protected override draw() {
    const { detail, base } = this;
    if (!detail) return;
    this.drawLook(detail, base);
    this.drawAttrs(detail);
    this.drawStep(detail, base);
    this.drawOthers(detail);
  }

  protected override onClose() {
    GourdUpItem.selectId = 0;
  }

  private ask(id: number, isMulti: number) {
    this.coming.ask({ id, isMulti }, () => MsgSender.CG_BAOYU_DETAIL_QUERY(id, isMulti));
  }

  private drawLook(detail: BaoyuDetail, base: BaoyuInfo | undefined) {
    const { ui } = this;
    const { color, lv } = detail;
    ui.imgBg.skin = urlGourd('h_bg_', color, 'jpg');
    ui.imgTitle.skin = urlGourd('h_title', color);
    ui.imgPhase.skin = urlGourd('h_phase', color);
    ui.imgLv.skin = urlGourd('h_lv', color);
    ui.txtName.text = base?.name ?? '';
    AssistantHelper.setPhase(ui.txtPhase, detail);
    set(ui.txtPhase, { color: AssistantHelper.textColor[color] ?? '#ffffff', stroke: 2 });
    ui.txtPhase.strokeColor = AssistantHelper.strokeColor[color] ?? '#000000';
    set(ui.txtLv, { text: getLang('{1}级', [Math.max(1, lv)]), color: Global.color[color] });
    if (!base) return;
    showGourd(ui.imgIcon, { ...base, icon: detail.icon }, 358, 527);
    float(ui.imgIcon, { y: ui.imgIcon.y, by: 10 });
  }

  private drawAttrs(detail: BaoyuDetail) {
    const { ui } = this;
    const lines = [
      [ui.txtNow1, ui.imgNext1, ui.txtNext1],
      [ui.txtNow2, ui.imgNext2, ui.txtNext2],
    ] as const;
    lines.forEach(([txtNow, arrow, txtNext], index) => {
      const [now, next] = [detail.lvAttrs[index], detail.lvAttrsNext[index]];
      const isStep = now !== undefined && next !== undefined;
      txtNow.text = now || next ? AttrSet.toString(now ?? next) : '';
      txtNow.x = isStep ? LINE.start : (LINE.width - txtNow.textWidth) / 2;
      txtNext.text = isStep ? AttrSet.toString(next) : '';
      arrow.visible = isStep;
    });
    const quality = qualityOf(detail);
    const isText = typeof quality === 'string';
    ui.txtQuality.html = isText ? quality : quality.map((attr: AttrPair) => AttrSet.toString(attr)).join(BR);
  }

  private drawStep(detail: BaoyuDetail, base: BaoyuInfo | undefined) {
    const { ui } = this;
    const step = nextStep(detail);
    const canAct = step.tip === undefined;
    const [cost] = detail.upCost;
    ui.btnUp.visible = canAct;
    ui.redUp.visible = canAct && base?.isDot === 1;
    ui.ckbMore.visible = canAct && step.hasToggle;
    ui.ckbMore.selected = (this.coming.what?.isMulti ?? detail.upMore) === 1;
    ui.boxCost.visible = canAct && cost !== undefined;
    ui.txtTip.visible = !canAct;
    if (canAct) ui.btnUp.label = step.label;
    else set(ui.txtTip, { text: step.tip, fontSize: step.size });
    if (cost) {
      ui.imgCost.skin = urlIcon(cost.icon);
      Cost.price(ui.txtPrice, cost);
    }
    const money = AssistantHelper.costItems[detail.type - 1];
    showMoney([ui.num], money ? [money] : []);
  }

  /** Those of its kind, at the right edge. */
  private drawOthers({ type, baoYuID }: BaoyuDetail) {
    const { list } = this.ui;
    GourdUpItem.selectId = this.coming.what?.id ?? baoYuID;
    const others = AssistantHelper.bases.filter((gourd) => gourd.type === type);
    const right = list.x + list.width;
    list.width = STEP * others.length - GAP;
    list.x = right - list.width;
    list.array = others;
  }

  private get base() {
    return AssistantHelper.bases.find(({ baoYuID }) => baoYuID === this.detail?.baoYuID);
  }
}

register({ GourdUpPanel });
