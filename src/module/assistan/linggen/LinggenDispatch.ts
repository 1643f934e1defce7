import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { LinggenData } from './LinggenData';

export const LinggenDispatch = routes({
  // The main panel and its pages

  GC_LINGGEN_LIST: [(list) => LinggenData.setList(list), { opens: 'LinggenMainPanel', answers: PanelId.PANEL_ID_1126 }],
  GC_LINGGEN_LINGSHI_QUERY: ['LinggenGrowPanel', { opens: 'LinggenMainPanel' }],
  GC_LINGGEN_PEIDAI_QUERY: ['LinggenPutonPanel', { opens: 'LinggenMainPanel' }],
  GC_LINGGEN_REDFLAG: (...reds) => LinggenData.setReds(...reds),
  GC_LINGGEN_ATTR_ALL_QUERY: { shows: (attrs) => panels.AttrTip.open(attrs) },

  // One of them

  GC_LINGGEN_DETAIL_QUERY: { opens: 'LinggenPanel', answers: 'CG_LINGGEN_STAR_UP' },
  GC_LINGGEN_STAR_UP: [(_op, root) => LinggenData.put(root), 'LinggenPanel'],
  GC_LINGGEN_SKILL_QUERY: { opens: 'LinggenSkillDesPanel' },
  GC_LINGGEN_VIEW_QUERY: [{ shows: (_kind, ...shown) => panels.LinggenGridTip.open(...shown) }, 'ItemTip'],

  // Resonances. What has been done shows when they are told anew

  GC_LINGGEN_GONGMING_QUERY: { opens: 'LinggenGongmingDialog' },
  GC_LINGGEN_GONGMING_VIEW: { opens: 'LinggenGongmingAttrDialog' },
  GC_LINGGEN_GONGMING_DO: [],

  // Lamps and stages

  GC_LINGGEN_LINGSHI_ACTIVE: 'LinggenGrowPanel',
  GC_LINGGEN_LINGSHI_JINJIE_PREVIEW: { opens: 'LinggenJinjieAttrDialog' },
  GC_LINGGEN_LINGSHI_JINJIE_DO: {
    shows: (...result) => panels.CommonUpPanel.open(CommonUpType.LINGGEN, ...result),
    unasked: true,
  },

  // Wearing

  GC_LINGGEN_PEIDAI_CHANGE_HERO: 'LinggenPutonPanel',
  GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY: { opens: 'LinggenPutonDialog' },
});
