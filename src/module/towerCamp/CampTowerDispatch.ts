import { routes } from '../../net/routes';

export const CampTowerDispatch = routes({
  GC_CAMPTOWER_QUERY: 'TowerCampPanel',
  GC_CAMPTOWER_REDFLAG: 'TowerCampPanel',
  GC_CAMPTOWER_KUITAN_QUERY: 'TowerCampKuitanDialog',
  GC_CAMPTOWER_REWARD_QUERY: 'TowerCampRewardDialog',
  GC_CAMPTOWER_READY_LIMIT: 'CombatReady',
});
