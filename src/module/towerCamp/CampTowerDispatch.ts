import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const CampTowerDispatch = routes({
  GC_CAMPTOWER_QUERY: { opens: 'TowerCampPanel', answers: PanelId.PANEL_ID_2247 },
  GC_CAMPTOWER_REDFLAG: 'TowerCampPanel',
  GC_CAMPTOWER_KUITAN_QUERY: { opens: 'TowerCampKuitanDialog' },
  GC_CAMPTOWER_REWARD_QUERY: { opens: 'TowerCampRewardDialog' },
  GC_CAMPTOWER_READY_LIMIT: 'CombatReady',
});
