import { routes } from '../../../../net/routes';

export const HeroWarDispatch = routes({
  GC_HEROWAR_WINS_QUERY: { opens: 'DragonPkPanel', answers: 2213 },
  GC_HEROWAR_REDS: { fills: 'DragonPkPanel' },
  GC_HEROWAR_BUZHEN: [
    { fills: 'DragonPkPanel', answers: [2213, 'CG_HEROWAR_CHOOSE_HERO_DO'] },
    { close: 'DragonPkSelectPanel' },
  ],
  GC_HEROWAR_SET_QUICK: { fills: 'DragonPkPanel' },
  GC_HEROWAR_MATCH_DO: { opens: 'DragonPkMatchPanel' },
  GC_HEROWAR_CHOOSE_HERO_QUERY: { opens: 'DragonPkSelectPanel' },
  GC_HEROWAR_BOX_QUERY: { opens: 'DragonPkRewardPanel' },
  GC_HEROWAR_RECORD_QUERY: { opens: 'DragonPkRecordPanel' },
});
