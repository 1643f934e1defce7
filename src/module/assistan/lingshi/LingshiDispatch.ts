import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import type { TutengDetail } from '../../../net/wire/records';
import { LingshiData } from './LingshiData';

export const LingshiDispatch = routes({
  // The main panel and its pages

  GC_TUTENG_LIST: [(list) => LingshiData.setList(list), { opens: 'LingshiMainPanel', answers: PanelId.PANEL_ID_1032 }],
  GC_TUTENG_ZHUZHAN_QUERY: [
    (rows) => LingshiData.setOwn(rows.map(({ base }) => base)),
    'LingshiAssistantPanel',
    { opens: 'LingshiMainPanel' },
  ],
  GC_TUTENG_TUJIAN_LIST: ['LingshiBookPanel', { opens: 'LingshiMainPanel' }],
  GC_TUTENG_TUJIAN_UP: 'LingshiBookPanel',
  GC_TUTENG_DOT: (redFlag) => LingshiData.setReds(redFlag),
  GC_TUTENG_SUMMON_ATTR: { shows: (attrs) => panels.AttrTip.open(attrs) },

  // What is told of one spirit

  GC_TUTENG_ACTIVE: { shows: (detail) => panels.LingshiGetPanel.open(detail) },
  GC_TUTENG_DETAIL_QUERY: {
    shows(_kind, detail) {
      panels.LingshiTip.open(detail);
      panels.ItemTip.GC_TUTENG_DETAIL_QUERY();
    },
  },
  GC_TUTENG_SKILL_LIST: { opens: 'PetSkillDetail' },
  GC_TUTENG_SHENGLING_SKILL_LIST: { opens: 'ShenweiSkillsPanel' },

  // How it grows

  GC_TUTENG_LV_QUERY: { opens: 'LingshiPanel' },
  GC_TUTENG_LV_DO: (id) => panels.LingshiPanel.GC_TUTENG_LV_DO(id),
  GC_TUTENG_STAR_QUERY: { opens: 'LingshiPanel' },
  GC_TUTENG_STAR_DO: {
    shows: (_id, starUp) => panels.CommonUpPanel.open(CommonUpType.LINGSHI_STAR, starUp),
    unasked: true,
  },
  GC_TUTENG_JIE_QUERY: { opens: 'LingshiPanel' },
  GC_TUTENG_JIE_DO: {
    shows: (_id, stage, desc) => panels.CommonUpPanel.open(CommonUpType.LINGSHI_FAXIANG, stage, desc),
    unasked: true,
  },
  GC_TUTENG_BASE_QUERY: { fills: 'LingshiPanel' },
  GC_TUTENG_RED_TAG: 'LingshiPanel',

  // Whom it assists, and what it wears

  GC_TUTENG_ZHUZHAN_PUT: 'LingshiAssistantPanel',
  GC_TUTENG_SHOUHUN_LIST: 'LingshiAssistantPanel',
  GC_TUTENG_SHOUHUN_PUTON_QUICK: (id, detail) => wearQuickly(id, detail),
  GC_TUTENG_SHOUHUN_PUTOFF_QUICK: (id, detail) => wearQuickly(id, detail),
  GC_TUTENG_SHOUHUN_QUERY: { opens: 'LingshiEquipPuton' },
  GC_TUTENG_SHOUHUN_PUTON: 'LingshiEquipPuton',
  GC_TUTENG_SHOUHUN_ON: 'LingshiEquipPuton',
  GC_TUTENG_HECHENG_QUERY: { opens: 'LingshiEquipTobeing', answers: PanelId.PANEL_ID_1100 },
  GC_TUTENG_HECHENG_DO: 'LingshiEquipTobeing',
  GC_TUTENG_HECHENG_QUICK_QUERY: { opens: 'LingshiEquipQuickDialog' },
  GC_TUTENG_HECHENG_QUICK_DO: [{ close: 'LingshiEquipQuickDialog' }, 'LingshiEquipTobeing'],

  // Only confirm, or belong to nothing that is shown
  GC_TUTENG_SHOUHUN_EXCHANGE: [],
  GC_TUTENG_SHOUHUN_PUTOFF: [],
  GC_TUTENG_PUT_ON: [],
  GC_TUTENG_PUT_OFF: [],
  GC_TUTENG_PUT_QUERY: [],
  GC_TUTENG_COMBO_QUERY: [],
  GC_TUTENG_COMBO_UP: [],
  GC_TUTENG_SOUL_QUERY: [],
  GC_TUTENG_SOUL_DO: [],
});

/** Both answers tell all that the spirit wears now. */
function wearQuickly(id: number, detail: TutengDetail) {
  panels.LingshiPanel.takeSeals(id, detail);
  panels.LingshiAssistantPanel.takeSeals(id, detail.shouhun);
}
