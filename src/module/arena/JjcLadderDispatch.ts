import { routes } from '../../net/routes';

export const JjcLadderDispatch = routes({
  GC_JJC_LADDER_QUERY: 'ArenaPanel',
  GC_JJC_LADDER_MOBAI: 'ArenaPanel',
  GC_JJC_LADDER_BUYCNT: 'ArenaPanel',
  GC_JJC_LADDER_SET_QUICK: 'ArenaPanel',
  GC_JJC_LADDER_LOGS: 'ArenaRecordPanel',
  GC_JJC_LADDER_REWARD_QUERY: [],
});
