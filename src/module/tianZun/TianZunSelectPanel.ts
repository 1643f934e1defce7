import { getLang, panel, register } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { WishDialog, type WishRules } from '../comp/draw/WishDialog';

const GREY = '#747372';

/** Lets the player choose the treasures of which one is certain after so many draws. */
export class TianZunSelectPanel extends panel(
  {
    scene: 'ui/panel/tianZun/TianZunSelectPanel.scene',
    name: 'tianZunSelect',
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '请选择{1}个法宝',
    full: '最多只能选择3个法宝',
    count: (chosen, most) =>
      getLang('已选择：{1}/{2}', [font(chosen, chosen === most ? greenColor : GREY), String(most)]),
    send: (places) => MsgSender.CG_TIANZUNDRAW_SELECT_2_DO(places.map((place) => place + 1)),
    answer: 'GC_TIANZUNDRAW_SELECT_2_DO',
  };

  /** As many can be chosen as are chosen already. */
  GC_TIANZUNDRAW_SELECT_2_QUERY(items: readonly ItemData[], itemsIndex: readonly number[]) {
    this.offer(
      items,
      itemsIndex.map((index) => index - 1),
      itemsIndex.length,
    );
  }
}

register({ TianZunSelectPanel });
