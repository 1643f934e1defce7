import { panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { WishDialog, type WishRules } from '../../comp/draw/WishDialog';

/** Lets the player choose the legendary weapon that is certain after so many draws. */
export class TianGongSelectPanel extends panel(
  {
    scene: 'ui/panel/tianGongDraw/TianGongSelectPanel.scene',
    name: 'tianGongSelect',
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '请选择1个神兵',
    send: ([place], weapons) => MsgSender.CG_TIANGONG_DRAW_SELECT_DO(weapons[place].id),
    answer: 'GC_TIANGONG_DRAW_SELECT_DO',
    explain: ({ id }) => MsgSender.CG_SHENBING_DETAIL_QUERY(id),
  };

  GC_TIANGONG_DRAW_SELECT_QUERY(itemId: number, weapons: readonly ItemData[]) {
    const place = weapons.findIndex(({ id }) => id === itemId);
    this.offer(weapons, place < 0 ? [] : [place]);
  }
}

register({ TianGongSelectPanel });
