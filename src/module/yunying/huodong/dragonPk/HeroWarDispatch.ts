import { panels } from '../../../../core/panel';
import { routes } from '../../../../net/routes';

export const HeroWarDispatch = routes({
  GC_HEROWAR_WINS_QUERY: (role, wins, losses, state, ...revival) =>
    panels.DragonPkPanel.GC_HEROWAR_WINS_QUERY(wins, losses, state, role, ...revival),
  GC_HEROWAR_REDS: 'DragonPkPanel',
  GC_HEROWAR_BUZHEN: 'DragonPkPanel',
  GC_HEROWAR_SET_QUICK: 'DragonPkPanel',
  GC_HEROWAR_MATCH_DO: 'DragonPkMatchPanel',
  GC_HEROWAR_CHOOSE_HERO_QUERY: 'DragonPkSelectPanel',
  GC_HEROWAR_BOX_QUERY: 'DragonPkRewardPanel',
  GC_HEROWAR_RECORD_QUERY: 'DragonPkRecordPanel',
});
