import { panel, register } from '../../../core/screen';
import type { BuyItem, ItemData } from '../../../net/wire/records';
import { ScoreResetPanel } from '../score/ScoreResetPanel';

export class FanpaiResetPanel extends panel({ scene: 'ui/panel/copy/fanpai/FanpaiResetPanel.scene' }, ScoreResetPanel) {
  GC_FANPAI_DAILY_REWARD_RESET_QUERY(items: readonly ItemData[], buyItem: BuyItem | null) {
    this.take(items, buyItem);
  }
}

register({ FanpaiResetPanel });
