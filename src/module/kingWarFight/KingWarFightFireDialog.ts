import { all, once, panel, register } from '../../core/screen';
import { Button, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';

const ALLOWED = 1;

/** Fireworks for the best: what they bring to him who lights them, and to all. */
export class KingWarFightFireDialog extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightFireDialog.scene',
  res: ['ui/com/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { ...all(Grids, 'grids1', 'grids2'), txtCnt: Label, btnFire: Button },
}) {
  private isAllowed = false;
  private own: readonly ItemData[] = [];
  private others: readonly ItemData[] = [];
  private leftCnt = 0;

  GC_KINGWAR_MINGREN_LIHUA_QUERY(
    checkType: number,
    own: readonly ItemData[],
    others: readonly ItemData[],
    left: number,
  ) {
    this.isAllowed = checkType === ALLOWED;
    this.own = own;
    this.others = others;
    this.leftCnt = left;
  }

  protected override init() {
    once(this.ui.btnFire, () => {
      MsgSender.CG_KINGWAR_MINGREN_LIHUA_DO();
      this.close();
    });
  }

  protected override draw() {
    const { grids1, grids2, txtCnt, btnFire } = this.ui;
    grids1.data = this.own;
    grids2.data = this.others;
    txtCnt.text = `${this.leftCnt}/1`;
    btnFire.disabled = !this.isAllowed;
  }
}

register({ KingWarFightFireDialog });
