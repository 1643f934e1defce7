import { getLang, panel, panels, register } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { WishDialog, type WishRules } from '../../comp/draw/WishDialog';

/** Lets the player choose the grand prize of the summon board. One is always chosen. */
export class TotemDrawSelectPanel extends panel(
  {
    scene: 'ui/panel/totemDraw/TotemDrawSelectPanel.scene',
    name: 'totemDrawSelect',
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '',
    keepsOne: true,
    count: () => getLang('已选择：{1}/1', [font(1, greenColor)]),
    send: ([place]) => MsgSender.CG_LIUJINDRAW_SELECT(place + 1),
    answer: 'GC_LIUJINDRAW_SELECT',
    explain: (item) => panels.ItemTip.open(item),
  };

  GC_LIUJINDRAW_SELECT_QUERY(nowIndex: number, items: readonly ItemData[]) {
    this.offer(items, [Math.max(nowIndex, 1) - 1]);
  }
}

register({ TotemDrawSelectPanel });
