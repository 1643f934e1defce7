import { getLang, once, panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Advert } from '../comp/activity/Advert';
import { Grids } from '../comp/grid/Grids';

const [OPEN, SIGNED, BEGUN] = [1, 2, 3];
const labels: Record<number, string> = { [OPEN]: '报名', [BEGUN]: '前往' };

/** Enrols for the war for the cities; the main screen shows it, too, to whoever has not. */
export class GcldEnrollPanel extends panel(
  {
    scene: 'ui/panel/gcld/GcldEnrollPanel.scene',
    res: ['ui/com/gcld.atlas', 'ui/cn/gcld.atlas'],
    name: 'GcldEnrollPanel',
    controls: { rewards: Grids, txtDays: Label, btnGo: Button },
  },
  Advert,
) {
  private state = 0;
  private days: readonly number[] = [];
  private items: readonly ItemData[] = [];

  GC_GCLD_SIGN_QUERY(state: number, _seconds: number, startDay: number, endDay: number, item: ItemData) {
    this.forgetAdvert();
    this.state = state;
    this.days = [startDay, endDay];
    this.items = [item];
  }

  GC_GCLD_TIP(
    adID: number,
    state: number,
    _seconds: number,
    startDay: number,
    endDay: number,
    items: readonly ItemData[],
  ) {
    this.state = state;
    this.days = [startDay, endDay];
    this.items = items;
    this.advertise({ adID, panelID: PanelId.PANEL_ID_2226 });
  }

  GC_GCLD_SIGN() {
    FloatTip.add('报名成功');
    this.state = SIGNED;
  }

  protected override init() {
    once(this.ui.btnGo, () => this.go(), ['GC_GCLD_SIGN', 'GC_GCLD_ENTER']);
  }

  protected override draw() {
    const { ui, state } = this;
    ui.btnGo.label = labels[state] ?? '已报名';
    ui.btnGo.disabled = !(state in labels);
    ui.rewards.data = this.items;
    ui.txtDays.text = getLang('{1}号-{2}号', this.days);
  }

  private go() {
    if (this.state !== BEGUN) return MsgSender.CG_GCLD_SIGN();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2226, '');
    this.close();
  }
}

register({ GcldEnrollPanel });
