import { countDown } from '../../core/Countdown';
import { all, once, panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp } from '../../core/text';
import { Button, Label } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Advert } from '../comp/activity/Advert';
import { Grids } from '../comp/grid/Grids';

/** Invites to the fierce war. */
export class FierceWarEnterPanel extends panel(
  {
    scene: 'ui/panel/fierceWar/FierceWarEnterPanel.scene',
    res: ['ui/com/fierceWar.atlas'],
    controls: { ...all(Label, 'txtTime', 'txtLeft'), rewards: Grids, btnGo: Button },
  },
  Advert,
) {
  private time = '';
  private endTime = -1;
  private items: readonly ItemData[] = [];

  GC_FIERCEWAR_ENTER(time: string, seconds: number, items: readonly ItemData[], adID: number) {
    this.time = time;
    this.endTime = getStamp(seconds);
    this.items = items;
    this.advertise({ adID, panelID: PanelId.PANEL_ID_1045 });
  }

  protected override init() {
    once(this.ui.btnGo, () => this.follow());
  }

  protected override draw() {
    const { ui } = this;
    ui.txtTime.text = this.time;
    ui.rewards.data = this.items;
    countDown(ui.txtLeft, this.endTime);
  }
}

register({ FierceWarEnterPanel });
