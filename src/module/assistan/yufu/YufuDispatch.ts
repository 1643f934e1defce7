import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { YufuModel } from './YufuModel';

/** The strengthening was the last one of a level. */
const LEVEL_UP = 2;

export const YufuDispatch = routes({
  // What camps wear, and how strong it is

  GC_YUFU_QIANGHUA_QUERY: [
    (data) => YufuModel.GC_YUFU_QIANGHUA_QUERY(data),
    { opens: 'YufuMainPanel', answers: PanelId.PANEL_ID_1108 },
  ],
  GC_YUFU_TAB_RED: 'YufuMainPanel',
  GC_YUFU_CAMP_CHANGE: [(_kind, camp) => YufuModel.GC_YUFU_CAMP_CHANGE(camp), { shown: 'YufuQianghuaPanel' }],
  GC_YUFU_QIANGHUA_DO: [
    (_kind, _camp, entries) => YufuModel.GC_YUFU_QIANGHUA_DO(entries),
    {
      shows(kind, camp, entries, _oldAttrs, _newAttrs, oldTianfu, newTianfu) {
        const raised = entries.find(({ yufuCamp }) => yufuCamp.camp === camp);
        if (kind === LEVEL_UP && raised) panels.CommonUpPanel.open(CommonUpType.YUFU_UP, raised, oldTianfu, newTianfu);
      },
      unasked: true,
    },
  ],
  GC_YUFU_TIANFU_LIST: { opens: 'YufuAttrsPanel' },
  /** The camps come one by one. */
  GC_YUFU_PUT_QUERY: [],

  // The bag, and what becomes of a yufu

  GC_YUFU_BAG_LIST: (items) => YufuModel.GC_YUFU_BAG_LIST(items),
  GC_YUFU_BAG_CHANGE: (item) => YufuModel.GC_YUFU_BAG_CHANGE(item),
  GC_YUFU_XILIAN_DO: 'YufuXilianPanel',
  GC_YUFU_FENJIE_CHOOSE: { opens: 'YufuFenjiePanel' },
  GC_YUFU_FENJIE_QUERY: { shows: 'YufuFenjiePanel' },
  /** What was taken apart leaves the bag by itself. */
  GC_YUFU_FENJIE: [],

  // Refining

  GC_YUFU_LIANZHI_QUERY: { opens: 'YufuLianzhiPanel' },
  GC_YUFU_LIANZHI_DO: { shown: 'YufuLianzhiPanel' },
});
