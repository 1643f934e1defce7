import { panel, panels, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { onLongPress } from '../../../engine/input';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWishItem } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';

const HOLD_MS = 1000;

type OnChosen = (...items: UnionWishItem[]) => void;

/** Lets the player choose what he wishes for: one item of each list. */
export class ClanWishSelectPanel extends panel({
  scene: 'ui/panel/clan/clanWish/ClanWishSelectPanel.scene',
  res: ['ui/com/clanWish.atlas'],
  name: 'clanWishSelectPanel',
  mask: 0.6,
  dialog: true,
  controls: { list1: rows(Grid), list2: rows(Grid), btnOK: Button },
}) {
  private offers: readonly (readonly UnionWishItem[])[] = [[], []];
  private readonly chosen: (UnionWishItem | undefined)[] = [];
  private onChosen: OnChosen | undefined;

  override open(onChosen?: OnChosen) {
    this.onChosen = onChosen;
    super.open();
  }

  GC_UNION_WISH_ITEMS_QUERY(first: readonly UnionWishItem[], second: readonly UnionWishItem[]) {
    if (this.isToldAgain) return 'settled';
    this.offers = [first, second];
    this.chosen.length = 0;
  }

  protected override init() {
    const { list1, list2, btnOK } = this.ui;
    [list1, list2].forEach((list, kind) => {
      list.renderHandler = (slot: Grid, _index, offer: UnionWishItem) => {
        slot.showTip = false;
        slot.data = offer.item;
        slot.select = this.chosen[kind] === offer;
        onLongPress(slot, HOLD_MS, () => panels.ItemTip.open(offer.item));
      };
      list.mouseHandler = (type, index) => {
        if (type !== 'click') return;
        this.chosen[kind] = this.offers[kind][index];
        this.redraw();
      };
    });
    btnOK.onClick = () => this.confirm();
  }

  protected override onShow() {
    this.offers = [[], []];
    this.chosen.length = 0;
    MsgSender.CG_UNION_WISH_ITEMS_QUERY();
  }

  protected override draw() {
    [this.ui.list1, this.ui.list2].forEach((list, kind) => {
      list.array = this.offers[kind];
    });
  }

  private confirm() {
    const [first, second] = this.chosen;
    if (!first || !second) return FloatTip.add('请选择道具');
    this.onChosen?.(first, second);
    this.close();
  }
}

register({ ClanWishSelectPanel });
