import { panels } from '../../core/screen';
import { routes } from '../../net/routes';

export const TowerKingDispatch = routes({
  GC_TOWER_KING_LIST(tiers) {
    panels.TowerKingPanel.datas = tiers;
  },
  GC_TOWER_KING_QUERY: [{ opens: 'TowerKingPanel' }, { close: 'TowerKingRewardPanel' }],
});
