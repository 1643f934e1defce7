import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const ZhuTianDispatch = routes({
  GC_ZHUTIANKING_MAIN_QUERY: { opens: 'ZhuTianMainPanel', answers: PanelId.PANEL_ID_2240 },
  GC_ZHUTIANKING_MYMATCH_QUERY: { fills: 'ZhuTianTab1' },
  GC_ZHUTIANKING_SCHEDULE: { fills: 'ZhuTianTab3' },
  GC_ZHUTIANKING_TOP: { fills: 'ZhuTianTab5' },
  GC_ZHUTIANKING_TOP_DO: { fills: 'ZhuTianTab5' },
  GC_ZHUTIANKING_JINGCAI: { fills: 'ZhuTianTab4' },
  GC_ZHUTIANKING_JINGCAI_DO: { fills: 'ZhuTianTab4' },
  GC_ZHUTIANKING_SAIQIANCAI: { fills: 'ZhuTianTab2' },
  GC_ZHUTIANKING_SAIQIANCAI_VIEW: { opens: 'ZhuTianGuessDialog' },
  GC_ZHUTIANKING_SAIQIANCAI_DO: [{ fills: 'ZhuTianGuessDialog' }, () => panels.ZhuTianTab2.redraw()],

  GC_SZHUTIANKING_JINGCAI_RECORD: { opens: 'ZhuTianGuessRecordDialog', answers: 'CG_ZHUTIANKING_JINGCAI_RECORD' },
  GC_ZHUTIANKING_PAIWEI_CHECK: { opens: 'ZhuTianResultDetailDialog' },
  GC_ZHUTIANKING_RANK_REWARD: { opens: 'ZhuTianRewardDialog' },
  GC_ZHUTIANKING_REWARD_GROUP: { opens: 'ZhuTianRewardDialog' },

  // What the server tells without being asked
  GC_ZHUTIANKING_JINGCAI_TIP: { shows: 'ZhuTianTipDialog', unasked: true },
  GC_ZHUTIANKING_COMBAT_FINISH: { shows: 'ZhuTianResultDialog', unasked: true },
  GC_ZHUTIANKING_ADVISE(...advert) {
    panels.TiangongPanel.popPanel = ['zhutian', ...advert];
  },
  /** The player's matches are told in a list. */
  GC_ZHUTIANKING_MYRECORD: [],
});
