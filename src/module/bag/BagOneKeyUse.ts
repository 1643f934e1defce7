import { isWaived, waive } from '../../core/askOnce';
import { isWaiting, onceAtATime, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, CheckBox, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { boxesToOpen, piecesToUse } from './bagRules';

/** Uses many items with one press. */
export interface OneKeyUse {
  title: string;
  text: string;
  /** Says that there is nothing to use. */
  none: string;
  choose(items: readonly ItemData[]): ItemData[];
  send(ids: number[]): void;
}

export const openBoxes: OneKeyUse = {
  title: '一键开启',
  text: '将一键开启所有随机宝箱',
  none: '暂无可开启的宝箱',
  choose: boxesToOpen,
  send: (ids) => MsgSender.CG_BAG_BOX_ONEKEY_DO(ids),
};

export const makeHeroes: OneKeyUse = {
  title: '一键合成',
  text: '将合成所有英雄碎片',
  none: '暂无可合成的碎片',
  choose: piecesToUse,
  send: (ids) => MsgSender.CG_SUIPIAN_SUMMON_ONEKEY(ids),
};

const ROOM = 538;
/** How wide the list is for one item, for two, and for more. */
const WIDTHS = [100, 230, 374];
/** There is room for two rows; one alone stands in the middle. */
const ONE_ROW_LOWER = 36;

/** Shows what one press is about to use. */
export class BagOneKeyUse extends panel({
  scene: 'ui/panel/bag/BagOneKeyUse.scene',
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, txtTip: Label, list: GridList, ckbNone: CheckBox, btnYes: Button, btnNo: Button },
}) {
  private use: OneKeyUse | undefined;
  private items: readonly ItemData[] = [];
  private listTop = 0;
  private readonly send = onceAtATime(this, () => this.use?.send(this.items.map(({ id }) => id)));

  /** Uses what it can of these, unless others are still being used. */
  show(use: OneKeyUse, items: readonly ItemData[]) {
    if (isWaiting(this)) return;
    this.use = use;
    this.items = use.choose(items);
    if (!this.items.length) FloatTip.add(use.none);
    else if (isWaived(use.title)) this.send();
    else this.open();
  }

  protected override init() {
    const { list, btnYes, btnNo } = this.ui;
    list.showName = true;
    this.listTop = list.list.y;
    btnNo.onClick = () => this.close();
    btnYes.onClick = () => {
      if (this.use && this.ui.ckbNone.selected) waive(this.use.title);
      this.close();
      this.send();
    };
  }

  protected override onShow() {
    const { use, items, ui } = this;
    if (!use) return;
    ui.txtTitle.text = use.title;
    ui.txtTip.text = use.text;
    ui.ckbNone.selected = false;
    ui.list.data = items;
    const width = WIDTHS[Math.min(items.length, WIDTHS.length) - 1];
    ui.list.list.width = width;
    ui.list.list.setPos((ROOM - width) / 2, this.listTop + (items.length > WIDTHS.length ? 0 : ONE_ROW_LOWER));
  }
}

register({ BagOneKeyUse });
