import { panels } from '../../core/panel';
import { routes } from '../../net/routes';

export const DevilDispatch = routes({
  GC_DEVIL_QUERY: 'DevilMainPanel',
  GC_DEVIL_CD: 'DevilMainPanel',
  GC_DEVIL_BOSS_UPDATE: 'DevilMainPanel',
  GC_DEVIL_NOWCNT_UPDATE: (count) => panels.DevilMainPanel.setNowCnt(count),
  GC_DEVIL_BOSS_DETAIL: 'DevilFightPanel',
  GC_DEVIL_SET_QUICK: (isQuick) => panels.DevilFightPanel.setCheckSkip(isQuick),
  GC_DEVIL_LOG: { opens: 'ClanWishLogDialog' },
  GC_DEVIL_BOSS_BOARD: 'ClanBossRankDialog',
});
