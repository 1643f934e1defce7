import { panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { WishDialog, type WishRules } from '../../comp/draw/WishDialog';

/** Lets the player choose the spirit root that is certain after so many draws. */
export class LinggenDrawSelectDialog extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenDrawSelectDialog.scene',
    name: 'linggenDrawSelect',
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '请选择1个灵根',
    send: ([place], roots) => MsgSender.CG_LIUGEN_DRAW_SELECT_DO(roots[place].id),
    answer: 'GC_LIUGEN_DRAW_SELECT_DO',
  };

  GC_LIUGEN_DRAW_SELECT_QUERY(itemId: number, roots: readonly ItemData[]) {
    const place = roots.findIndex(({ id }) => id === itemId);
    this.offer(roots, place < 0 ? [] : [place]);
  }
}

register({ LinggenDrawSelectDialog });
