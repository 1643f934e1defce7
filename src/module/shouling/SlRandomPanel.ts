import { askOnce } from '../../core/askOnce';
import { Area, getLang, panel, panels, register, rows } from '../../core/screen';
import { font } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Label, Node } from '../../engine/ui';
import type { AttrPair, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { Grids } from '../comp/grid/Grids';
import { PanelLinks } from '../comp/PanelLinks';
import { ZhanliUpBox } from '../hero/prefab/ZhanliUpBox';
import { type RandomAttr, ShoulingBag, type WashDetail } from './gear';
import { ShoulingRandItem } from './ShoulingRandItem';
import { hasFreePerfect, priced, toggleLock, washHint } from './washRules';

interface State {
  detail: WashDetail;
  costs: readonly ItemData[];
  mustPerfect: readonly number[];
  topPerfect: number;
  /** What the last wash has brought, until the player takes it or not. */
  pending: readonly RandomAttr[];
}

/** Washes the attributes that chance has given a piece of gear; some can be kept. */
export class SlRandomPanel extends panel(
  {
    scene: 'ui/panel/shouling/SlRandomPanel.scene',
    name: 'slRandom',
    controls: {
      grid: Grid,
      txtName: Label,
      listOne: rows(ShoulingRandItem),
      boxBoth: Node,
      listNow: rows(ShoulingRandItem),
      listNew: rows(ShoulingRandItem),
      costs: Grids,
      imgPreview: Area,
      txtHint: HtmlText,
      btnWash: Button,
      btnWashAgain: Button,
      btnCancel: Button,
      btnSave: Button,
      power: ZhanliUpBox,
    },
  },
  SubPanel,
) {
  private item: ItemData | undefined;
  private state: State | undefined;
  /** The places of what is kept. */
  private locks: readonly number[] = [];

  /** The page shows with the answer about this item. */
  override open(item?: ItemData) {
    this.item = item;
  }

  /** An answer that comes later shows nothing. */
  override close() {
    this.item = undefined;
    super.close();
  }

  GC_SHOULING_WASH_QUERY(
    detail: WashDetail,
    costs: readonly ItemData[],
    mustPerfect: readonly number[],
    topPerfect: number,
    pending: readonly RandomAttr[] | null,
    lock1: number,
    lock2: number,
  ) {
    if (detail.bagIndex !== this.item?.index) return;
    this.item = ShoulingBag.getShoulingByIndex(detail.bagIndex) ?? this.item;
    this.state = { detail, costs, mustPerfect, topPerfect, pending: pending ?? [] };
    this.locks = [lock1, lock2].filter((lock) => lock > 0).map((lock) => lock - 1);
    super.open();
  }

  GC_SHOULING_CHANGE_ATTR(
    _unused: number,
    _unused2: number,
    before: readonly AttrPair[],
    oldPower: number,
    after: readonly AttrPair[],
  ) {
    if (this.inStage()) this.ui.power.setData('', oldPower, 0, before, after);
  }

  protected override init() {
    const { ui } = this;
    set(ui.costs, {
      showBagNum: true,
      bagNum2Color: '#d5ccaa',
      bagNumStrokeColor: '#2f2d2b',
      bagNumFontSize: 32,
    });
    set(ui.txtHint, { fontSize: 24, color: '#948475' });
    for (const list of [ui.listOne, ui.listNow]) {
      list.renderHandler = (row, place, entry) =>
        (row as ShoulingRandItem).setData(entry as RandomAttr, this.locks.includes(place));
    }
    ui.listOne.mouseHandler = (kind, place) => kind === 'click' && this.tap(place);
    ui.listNew.renderHandler = (row, _place, entry) => (row as ShoulingRandItem).setData(entry as RandomAttr);
    PanelLinks.bind(ui, {
      btnWash: () => this.warn(true, true),
      btnWashAgain: () => this.warn(true, true),
      btnCancel: () => this.warn(false, true),
      btnSave: () => this.warn(true, false),
      imgPreview: () =>
        this.state && this.item && panels.ShoulingAttrsPanel.show(this.state.detail.shouLingID, this.item.color),
    });
  }

  protected override draw() {
    const { item, state, locks, ui } = this;
    if (!item || !state) return;
    const { detail, costs, mustPerfect, topPerfect, pending } = state;
    const isPending = pending.length > 0;
    ui.grid.data = item;
    ui.txtName.text = item.name;
    ui.listOne.visible = !isPending;
    ui.boxBoth.visible = isPending;
    ui.btnWash.visible = !isPending;
    for (const list of [ui.listOne, ui.listNow]) {
      list.array = detail.attrRand;
      list.refresh();
    }
    ui.listNew.array = pending;
    ui.costs.data = priced(costs, locks.length);
    ui.costs.owner.centerX = 0;
    ui.txtHint.html = washHint(detail.attrRand, locks, mustPerfect, topPerfect);
    timers.frames(1, this, this.placeHint);
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  private placeHint() {
    const { txtHint, imgPreview } = this.ui;
    txtHint.x = imgPreview.x + (imgPreview.width - txtHint.width) / 2;
  }

  private tap(place: number) {
    const change = toggleLock(this.state?.detail.attrRand ?? [], this.locks, place);
    if (!change) return;
    this.locks = change.locks;
    FloatTip.add(change.tip);
    this.redraw();
  }

  /** Asks before something perfect is lost: of what the gear has, or of what the wash has brought. */
  private warn(losesPresent: boolean, losesPending: boolean) {
    const { state, locks } = this;
    if (!state) return;
    const atRisk =
      (losesPresent && hasFreePerfect(state.detail.attrRand, locks)) ||
      (losesPending && hasFreePerfect(state.pending, locks));
    if (!atRisk) return;
    const text = getLang('随机属性中存在{1}属性，是否继续操作？', [font(getLang('【完美】'), '#c45459')]);
    askOnce('lose a perfect attribute', text, () => {}, { countsNo: true });
  }
}

register({ SlRandomPanel });
