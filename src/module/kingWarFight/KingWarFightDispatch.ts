import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { answering } from '../../net/answers';
import { routes } from '../../net/routes';

const NOW = 0;

/** The server never shows it by itself. */
const isAsked = () => answering() !== undefined;

export const KingWarFightDispatch = routes({
  GC_KINGWAR_GOD_DOOR_QUERY: { opens: 'KingWarFightPanel', answers: PanelId.PANEL_ID_2215 },
  GC_KINGWAR_GOD_RED: [{ fills: 'KingWarFightPanel' }, { fills: 'KingWarFightDetailPanel' }],
  GC_KINGWAR_SAICHENG_QUERY: { opens: 'KingWarFightStateDialog' },

  // The stage that goes on
  GC_KINGWAR_GOD_MYMATCH_QUERY: { fills: 'MyMatchPage' },
  GC_KINGWAR_ZHUWEI_QUERY: { fills: 'KingWarFightDetailPanel' },
  GC_KINGWAR_ZHUWEI_DO_QUERY: { opens: 'KingWarFightZhuweiDialog' },
  GC_KINGWAR_ZHUWEI_RECORD: { opens: 'ClanWishLogDialog' },
  GC_KINGWAR_GOD_JINGCAI: { fills: 'PeakBetPage' },
  GC_KINGWAR_GOD_JINGCAI_CHECK: { fills: 'PeakBetPage' },
  GC_KINGWAR_GOD_JINGCAI_DO: { fills: 'PeakBetPage' },
  GC_KINGWAR_GOD_JINGCAI_RECORD: { opens: 'KingWarFightMyGuessDialog' },
  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY: {
    by: (checkType) => checkType,
    to: { [NOW]: { fills: 'PeakSchedulePage' } },
    other: { fills: 'HonorSeasonPage' },
  },

  // Ranks and fame
  GC_KINGWAR_GOD_BOARD_QUERY: { opens: 'KingGodReward', when: isAsked },
  GC_KINGWAR_GOD_RANK_REWARD: { opens: 'KingGodReward', when: isAsked },
  GC_KINGWAR_MINGREN_LOGIC: { opens: 'KingWarFightHonorPanel', answers: 'CG_KINGWAR_MINGREN_QUERY' },
  GC_KINGWAR_MINGREN_MIDDLE: { fills: 'KingWarFightHonorPanel', answers: 'CG_KINGWAR_MINGREN_QUERY' },
  GC_KINGWAR_GOD_MOBAI_DO: [{ fills: 'HonorServerPage' }, drawHall],
  GC_KINGWAR_MINGREN_LIHUA_GET: [{ fills: 'HonorServerPage' }, drawHall],
  GC_KINGWAR_MINGREN_LIHUA_DO: [{ fills: 'HonorServerPage' }, drawHall],
  GC_KINGWAR_MINGREN_LIHUA_QUERY: { opens: 'KingWarFightFireDialog' },

  // What the server tells without being asked
  GC_KINGWAR_GOD_ADVISE: { shows: 'KWFTopDialog', unasked: true },
  GC_KINGWAR_JINGCAI_TIP: { shows: 'KWFTipDialog', unasked: true },
  GC_KINGWAR_GOD_RANK_TIP: { shows: 'KWFEndDialog', unasked: true },
  GC_KINGWAR_GOD_JINGCAI_WIN: { shows: 'KingWarFightGuessResultPanel', unasked: true },
  GC_KINGWAR_GOD_LOGIN(...advert) {
    panels.TiangongPanel.popPanel = ['kingwarFight', ...advert];
  },

  // No screen shows these
  GC_KINGWAR_GOD_COMBATVIDEO_QUERY: [],
  GC_KINGWAR_GOD_RECORD: [],
  GC_KINGWAR_GOD_JINGCAI_BOARD: [],
});

/** Its tab may have lost its red dot. */
function drawHall() {
  if (panels.KingWarFightHonorPanel.isOpen) panels.KingWarFightHonorPanel.redraw();
}
