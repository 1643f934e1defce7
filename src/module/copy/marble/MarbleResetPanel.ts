import { panel, register } from '../../../core/screen';
import type { BuyItem, ItemData } from '../../../net/wire/records';
import { ScoreResetPanel } from '../score/ScoreResetPanel';

export class MarbleResetPanel extends panel({ scene: 'ui/panel/copy/marble/MarbleResetPanel.scene' }, ScoreResetPanel) {
  GC_MARBLE_DAILY_REWARD_RESET_QUERY(items: readonly ItemData[], buyItem: BuyItem | null) {
    this.take(items, buyItem);
  }
}

register({ MarbleResetPanel });
