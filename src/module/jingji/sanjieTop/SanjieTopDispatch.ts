import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const SanjieTopDispatch = routes({
  GC_SANJIETOP_STATE: { opens: 'SanjieTopMainPanel', answers: PanelId.PANEL_ID_2239 },
  GC_SANJIETOP_KING_QUERY: { fills: 'SanjieTopTab1_1', answers: 'CG_SANJIETOP_TAB1_QUERY' },
  GC_SANJIETOP_BAOMING_QUERY: {
    fills: 'SanjieTopTab1_2',
    answers: ['CG_SANJIETOP_TAB1_QUERY', 'CG_SANJIETOP_BAOMING_DO'],
  },
  GC_SANJIETOP_MYMATCH_QUERY: { fills: 'SanjieTopTab1_3', answers: 'CG_SANJIETOP_TAB1_QUERY' },
  GC_SANJIETOP_SCHEDULE_QUERY: { fills: 'SanjieTopTab2' },
  GC_SANJIETOP_JINGCAI_QUERY: { fills: 'SanjieTopTab3' },
  GC_SANJIETOP_JINGCAI_DO: { fills: 'SanjieTopTab3' },

  GC_SANJIETOP_JINGCAI_RECORD: { opens: 'SanjieGuessRecordDialog' },
  GC_SANJIETOP_RECORD: { opens: 'SanjieTopFightRecordDialog' },
  GC_SANJIETOP_HERO_QUERY: { opens: 'SanjieHeroRankDialog' },
  GC_SANJIETOP_RANK_REWARD: { opens: 'SanjieRewardDialog' },

  // What the server tells without being asked
  GC_SANJIETOP_JINGCAI_TIP: { shows: 'SanjieTopTipDialog', unasked: true },
  GC_SANJIETOP_COMBAT_FINISH: { shows: 'SanjieResultDialog', unasked: true },
  GC_SANJIETOP_ADVISE(...advert) {
    panels.TiangongPanel.popPanel = ['sanjie', ...advert];
  },
  /** The record of bets tells it. */
  GC_SANJIETOP_JINGCAI_WIN: [],
});
