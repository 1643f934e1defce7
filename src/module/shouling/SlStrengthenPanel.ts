import { addEff } from '../../core/actor/effects';
import { getLang, panel, register, rows } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { set } from '../../engine/set';
import { Button, Label } from '../../engine/ui';
import type { AttrPair, ItemData } from '../../net/wire/records';
import { AttrUp } from '../comp/attrUp/AttrUp';
import { Grid } from '../comp/grid/Grid';
import { Grids } from '../comp/grid/Grids';
import { ZhanliUpBox } from '../hero/prefab/ZhanliUpBox';
import { type RandomAttr, ShoulingBag, type StrengthenDetail } from './gear';
import { ShoulingAttr } from './ShoulingAttr';

const RISE = '$xiuxing2';

interface State {
  detail: StrengthenDetail;
  level: number;
  top: number;
  costs: readonly ItemData[];
  next: readonly AttrPair[];
}

/** Strengthens a piece of gear. */
export class SlStrengthenPanel extends panel(
  {
    scene: 'ui/panel/shouling/SlStrengthenPanel.scene',
    name: 'slStrengthen',
    controls: {
      grid: Grid,
      txtName: Label,
      txtLv: Label,
      txtNext: Label,
      attrs: AttrUp,
      list: rows(ShoulingAttr),
      costs: Grids,
      btnUp: Button,
      power: ZhanliUpBox,
    },
  },
  SubPanel,
) {
  private item: ItemData | undefined;
  private state: State | undefined;

  /** The page shows with the answer about this item. */
  override open(item?: ItemData) {
    this.item = item;
  }

  /** An answer that comes later shows nothing. */
  override close() {
    this.item = undefined;
    super.close();
  }

  GC_SHOULING_STRENGTHEN_QUERY(
    detail: StrengthenDetail,
    level: number,
    top: number,
    costs: readonly ItemData[],
    next: readonly AttrPair[],
  ) {
    if (detail.bagIndex !== this.item?.index) return;
    this.item = ShoulingBag.getShoulingByIndex(detail.bagIndex) ?? this.item;
    this.state = { detail, level, top, costs, next };
    super.open();
  }

  GC_SHOULING_STRENGTHEN_DO(id: number, _unused: number) {
    const { item, ui } = this;
    if (this.inStage() && item?.id === id) addEff(ui.grid, RISE, Grid.WIDTH / 2, Grid.HEIGHT / 2, 0, 1, 1.5);
  }

  GC_SHOULING_CHANGE_ATTR(
    _unused: number,
    oldPower: number,
    before: readonly AttrPair[],
    newPower: number,
    after: readonly AttrPair[],
  ) {
    if (this.inStage()) this.ui.power.setData('', oldPower, newPower, before, after);
  }

  protected override init() {
    const { list, costs, attrs } = this.ui;
    attrs.onDark = true;
    set(costs, { showBagNum: true, bagNum2Color: '#d5ccaa', bagNumStrokeColor: '#2f2d2b' });
    list.renderHandler = (row, _index, entry) => (row as ShoulingAttr).setData(entry as RandomAttr);
  }

  protected override draw() {
    const { item, state, ui } = this;
    if (!item || !state) return;
    const { detail, level, top, costs, next } = state;
    const isTop = level === top;
    ui.grid.data = item;
    ui.txtName.text = item.name;
    ui.txtLv.text = isTop ? getLang('{1}级（满级）', [top]) : level;
    ui.txtNext.text = isTop ? '' : level + 1;
    ui.attrs.data = [detail.attrBase, next];
    ui.list.array = detail.attrRand;
    ui.costs.data = costs;
  }
}

register({ SlStrengthenPanel });
