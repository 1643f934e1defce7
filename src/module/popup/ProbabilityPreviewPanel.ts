import { attach } from '../../core/Attach';
import { Global } from '../../core/Global';
import { controlsIn, panel, register, rows } from '../../core/screen';
import { Label, type Node } from '../../engine/ui';
import type { ItemData, PrizeEntry } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

interface Prize {
  item: ItemData;
  /** How often it is won; "" where nobody tells. */
  rate: string;
  /** A `showFlag` of a prize. */
  flag: number;
}

/** Gives a slot the event's own `imgFlag`, which the next showing takes away. */
type OnRender = (slot: Grid, index: number) => void;

/** Marks for the greatest prizes. */
const flags = ['', 'ui/cn/common/font_dajiang.png', 'ui/cn/common/font_xiyou.png'];

const prizeParts = { reward: Grid, txt: Label };

/** What can be won in a draw. */
export class ProbabilityPreviewPanel extends panel({
  scene: 'ui/panel/popup/ProbabilityPreviewPanel.scene',
  res: ['ui/cn/common.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, list: rows(prizeParts) },
}) {
  private prizes: readonly Prize[] = [];
  private onRender: OnRender | undefined;
  private spaceY = 0;

  /** Items, and how often each is won, in percent. */
  show1(items: readonly ItemData[], rates: readonly number[]) {
    this.show4(items, rates);
  }

  show2(entries: readonly PrizeEntry[]) {
    this.show(entries.map(({ item, rate, showFlag }) => ({ item, rate: `${rate / 100}%`, flag: showFlag })));
  }

  show3(items: readonly ItemData[], onRender: OnRender) {
    this.show4(items, [], onRender);
  }

  show4(items: readonly ItemData[], rates: readonly number[], onRender?: OnRender) {
    const prizes = items.map((item, index) => {
      return { item, rate: rates[index] === undefined ? '' : `${rates[index]}%`, flag: 0 };
    });
    this.show(prizes, onRender);
  }

  /** For this showing, or else for the next one. */
  setListSpaceY(space: number) {
    this.spaceY = space;
    if (this.inStage()) this.ui.list.spaceY = space;
  }

  protected override init() {
    this.ui.txtTitle.font = Global.font2;
    this.ui.list.renderHandler = (cell, index) => this.drawPrize(cell, index);
  }

  protected override onShow() {
    const { list } = this.ui;
    list.spaceY = this.spaceY;
    list.array = this.prizes;
    list.scrollValue = 0;
  }

  protected override onClose() {
    this.spaceY = 0;
  }

  private show(prizes: readonly Prize[], onRender?: OnRender) {
    if (this.inStage() && !this.isCovered) return;
    this.prizes = prizes;
    this.onRender = onRender;
    this.open();
  }

  private drawPrize(cell: Node, index: number) {
    const { item, rate, flag } = this.prizes[index];
    const { reward, txt } = controlsIn(cell, prizeParts);
    reward.data = item;
    txt.text = rate;
    attach(reward, 'imgFlag', flags[flag] && { skin: flags[flag], x: 0, y: -10 });
    this.onRender?.(reward, index);
  }
}

register({ ProbabilityPreviewPanel });
