import { once, Picture, widget } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BattleTongguanInfo } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { Grids } from '../../comp/grid/Grids';
import { GuideManager } from '../../guide/GuideManager';

/** The tutorial waits for the first row. */
const FIRST = 'item0';
/** The slots lie so large in the row, and have so much room beside the button. */
const SCALE = 0.8;
const ROOM = 350;

/** What a number of passed stages brings. */
export class PassRewardItem extends widget({
  scene: 'ui/panel/mainUI/youli/PassRewardItem.scene',
  controls: { txtName: Label, grids: Grids, btnGet: Button, imgGet: Picture },
}) {
  private row: BattleTongguanInfo | undefined;

  setData(row: BattleTongguanInfo) {
    this.row = row;
    this.redraw();
  }

  onGet() {
    if (!this.row) return;
    MsgSender.CG_BATTLE_TONGGUAN_GET(this.row.id);
    GuideManager.check(GuideEvent.PASS_GET);
  }

  protected override init() {
    once(this.ui.btnGet, () => this.onGet(), 'GC_BATTLE_TONGGUAN_QUERY');
  }

  protected override draw() {
    const { txtName, grids, btnGet, imgGet } = this.ui;
    const { desc, items, status } = this.row!;
    txtName.text = desc;
    grids.data = items;
    grids.owner.setScale(Math.min(SCALE, ROOM / (grids.owner.width || 1)));
    btnGet.visible = status === READY;
    imgGet.visible = status === CLAIMED;
    if (this.name === FIRST) GuideManager.check(GuideEvent.PASS_OPEN);
  }
}
