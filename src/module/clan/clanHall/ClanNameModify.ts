import { onceAtATime, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { ClanFlagDialog } from '../ClanFlagDialog';

const ANSWER = 'GC_UNION_CHANGE_NAME';

/** Gives the clan another name or banner. */
export class ClanNameModify extends panel(
  { scene: 'ui/panel/clan/clanHall/ClanNameModify.scene', name: 'clanNameModify', mask: 0.4, controls: {} },
  ClanFlagDialog,
) {
  private present = { name: '', bannerID: 0 };

  show() {
    MsgSender.CG_UNION_CHANGE_NAME_QUERY();
  }

  GC_UNION_CHANGE_NAME_QUERY(cost: ItemData, banners: readonly number[], name: string, bannerID: number) {
    this.cost = cost;
    this.banners = banners;
    this.present = { name, bannerID };
  }

  GC_UNION_CHANGE_NAME() {
    if (!this.isOpen) return;
    FloatTip.add('门派名称修改成功');
    this.close();
  }

  protected override onShow() {
    super.onShow();
    const { name, bannerID } = this.present;
    this.ui.input.text = name;
    this.bannerID = this.banners.includes(bannerID) ? bannerID : (this.banners[0] ?? bannerID);
    this.ui.list.scrollValue = 0;
  }

  protected override send(name: string) {
    onceAtATime(this.ui.btnOK, () => MsgSender.CG_UNION_CHANGE_NAME(name, this.bannerID), ANSWER)();
  }
}

register({ ClanNameModify });
