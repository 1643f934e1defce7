import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const DevilDispatch = routes({
  GC_DEVIL_QUERY: { opens: 'DevilMainPanel', answers: PanelId.PANEL_ID_2201 },
  GC_DEVIL_CD: { fills: 'DevilMainPanel' },
  GC_DEVIL_BOSS_UPDATE: [{ fills: 'DevilMainPanel' }, 'DevilFightPanel'],
  GC_DEVIL_NOWCNT_UPDATE: { fills: 'DevilMainPanel' },
  GC_DEVIL_BOSS_DETAIL: { opens: 'DevilFightPanel' },
  GC_DEVIL_SET_QUICK: { fills: 'DevilFightPanel' },
  GC_DEVIL_LOG: { opens: 'ClanWishLogDialog' },
  GC_DEVIL_BOSS_BOARD: { opens: 'ClanBossRankDialog' },
});
