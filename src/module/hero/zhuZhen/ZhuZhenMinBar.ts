import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BackupSlot } from '../../../net/wire/records';
import { FoldStrip, showPart } from '../../comp/feature/FoldStrip';
import { HeroHead } from '../../comp/head/HeroHead';

/** The heroes who help from behind a line-up. */
export class ZhuZhenMinBar extends widget(
  { scene: 'ui/panel/hero/zhuZhen/ZhuZhenMinBar.scene' },
  FoldStrip<BackupSlot>,
) {
  protected readonly depth = 180;

  setData(slots: readonly BackupSlot[], red: number) {
    this.data = slots;
    this.red = red > 0;
  }

  protected ask() {
    MsgSender.CG_COMBAT_BACKUP_QUERY();
  }

  protected drawPlace(cell: Node, { isLock, heroSimple }: BackupSlot) {
    const hero = isLock ? null : heroSimple;
    const head = cell.childByName('head');
    if (head instanceof HeroHead) set(head, { data: hero, visible: hero !== null });
    showPart(cell, hero ? '' : isLock ? 'imgLock' : 'imgAdd');
  }

  protected override onLeave() {
    super.onLeave();
    if (this.isReady) this.fold();
  }
}
