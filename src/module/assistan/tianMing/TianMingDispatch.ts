import { getLang, panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font, greenColor } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';

const BUY = 1;

export const TianMingDispatch = routes({
  GC_TIANMING_MAIN_QUERY: ['TianMingInfoPanel', { opens: 'TianMingMainPanel', answers: PanelId.PANEL_ID_1123 }],
  GC_TIANMING_ATTR_ALL_QUERY: { shows: (attrs) => panels.AttrTip.open(attrs) },

  // Combinations

  GC_TIANMING_INFO_QUERY: { opens: 'TianMingInfoPanel' },
  GC_TIANMING_MINGE_COMB_LIST: 'TianMingInfoPanel',
  GC_TIANMING_COMB_STAR_UP: { shown: 'TianMingInfoPanel' },
  GC_TIANMING_COMB_FAV: { shown: 'TianMingInfoPanel' },
  GC_TIANMING_COMB_DETAIL_QUERY: { opens: 'TianMingStarPanel' },
  GC_TIANMING_COMB_STAR_UP_BUY: {
    shows(combID, text, price) {
      const cost = font(`${price}[${text}]`, greenColor, 22);
      const question = getLang('是否消耗{1}，购买对应命格 并升星该命格组合？', [cost]);
      panels.Alert.open(2, question, () => MsgSender.CG_TIANMING_COMB_STAR_UP(combID, BUY));
    },
    answers: 'CG_TIANMING_COMB_STAR_UP',
  },

  // Skills, and starting anew

  GC_TIANMING_SKILL_QUERY: { opens: 'TianMingSkillPanel' },
  /** The next query tells what has changed. */
  GC_TIANMING_SKILL_UP: [],
  GC_TIANMING_RESET_QUERY: { opens: 'TianMingResetPanel' },
  GC_TIANMING_RESET_DO: { close: 'TianMingResetPanel' },

  GC_TIANMING_MINGGE_TIP: { opens: 'MingGeTip' },
});
