import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { DragonSoulBag } from './DragonSoulBag';

export const DragonSoulDispatch = routes({
  GC_LONGHUN_BAG_LIST: (souls) => DragonSoulBag.GC_LONGHUN_BAG_LIST(souls),
  GC_LONGHUN_BAG_CHANGE: (soul) => DragonSoulBag.GC_LONGHUN_BAG_CHANGE(soul),

  // The main panel and its pages

  GC_LONGHUN_TAB_DOT: 'DragonSoulMainPanel',
  GC_LONGHUN_QUERY: ['DragonSoulWearPanel', { opens: 'DragonSoulMainPanel', answers: PanelId.PANEL_ID_1118 }],
  GC_LONGHUN_QIANGHUA_QUERY: ['DragonSoulUpPanel', { opens: 'DragonSoulMainPanel', answers: PanelId.PANEL_ID_1118 }],
  GC_LONGHUN_STAR_QUERY: ['DragonSoulStarPanel', { opens: 'DragonSoulMainPanel', answers: PanelId.PANEL_ID_1118 }],
  GC_LONGHUN_XILIAN_QUERY: [
    'DragonSoulXilianPanel',
    'DragonSoulXilianAuto',
    { opens: 'DragonSoulMainPanel', answers: PanelId.PANEL_ID_1118 },
  ],
  GC_LONGHUN_POS_CHANGE: [
    { shown: 'DragonSoulWearPanel' },
    'DragonSoulUpPanel',
    'DragonSoulStarPanel',
    'DragonSoulXilianPanel',
  ],

  // Wearing and suits

  GC_LONGHUN_PUT_QUERY: { opens: 'DragonSoulChangePanel' },
  GC_LONGHUN_PUT: [{ close: 'DragonSoulChangePanel' }, { shown: 'DragonSoulWearPanel' }],
  GC_LONGHUN_SUIT: { opens: 'DragonSoulSuitPanel' },

  // Levels and stars

  GC_LONGHUN_QIANGHUA_DO: 'DragonSoulUpPanel',
  GC_LONGHUN_GONGMING: { opens: 'DragonSoulGMPanel' },
  GC_LONGHUN_GOGNMING_UPDATE: { opens: 'DragonSoulGMResult', unasked: true },
  GC_LONGHUN_EXTRA: { opens: 'DragonSoulExtraAttr' },
  GC_LONGHUN_STAR_UP: [
    () => panels.DragonSoulStarPanel.GC_LONGHUN_STAR_UP(),
    {
      shows: (_unused, ...result) => panels.CommonUpPanel.open(CommonUpType.DRAGONSOUL_STAR, ...result),
      unasked: true,
    },
  ],

  // Rerolling. What an operation has changed comes with the next query

  GC_LONGHUN_XILIAN_OP: [],
  GC_LONGHUN_XILIAN_UP: {
    shows: (...result) => panels.CommonUpPanel.open(CommonUpType.DRAGONSOUL_XILIAN, ...result),
    unasked: true,
  },
  GC_LONGHUN_XILIAN_WEIGHT: { opens: 'DragonSoulXilianTip' },
  GC_LONGHUN_XILIAN_ADD: { opens: 'DragonSoulXilianBuff' },
  GC_LONGHUN_XILIAN_AUTO_QUERY: { opens: 'DragonSoulXilianAuto' },
  GC_LONGHUN_XILIAN_AUTO_DO: ['DragonSoulXilianAuto', { opens: 'DragonSoulXilianAttrNew', unasked: true }],
  GC_LONGHUN_XILIAN_AUTO_CHOOSE: { close: 'DragonSoulXilianAttrNew' },

  // The draw

  GC_LONGTENGSEA_QUERY: ['DragonSoulDrawPanel', { opens: 'DragonSoulMainPanel', answers: PanelId.PANEL_ID_1115 }],
  GC_LONGTENGSEA_DO: 'DragonSoulDrawPanel',
  GC_LONGTENGSEA_LIBAO_QUERY: { opens: 'DragonSoulGiftPanel', answers: PanelId.PANEL_ID_1116 },
});
