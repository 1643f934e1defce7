import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const HeChengDispatch = routes({
  // Taking apart and making equipment
  GC_FENJIE_ITEM_QUERY: { shown: 'StoveFenjie2' },
  GC_FENJIE_ITEM_YJ_QUERY: 'StoveFenjie2',
  GC_FENJIE_ITEM_DO: { shown: 'StoveFenjie2' },
  GC_FENJIE_ITEMINDEX_QUERY: { shown: 'StoveFenjie2' },
  GC_FENJIE_ITEMINDEX_YJ_QUERY: 'StoveFenjie2',
  GC_FENJIE_ITEMINDEX_DO() {
    if (panels.StoveFenjie2.inStage()) panels.StoveFenjie2.refreshEquip();
  },
  GC_EQUIP_HECHENG_QUERY: { opens: 'ForgePanel' },
  GC_EQUIP_HECHENG_QUICK_QUERY: { opens: 'SEquipHeChengPanel', unasked: true },
  // The bag tells what has come of these.
  GC_EQUIP_HECHENG_DO: [],
  GC_EQUIP_HECHENG_QUICK_DO: [],

  // The furnace
  GC_YINYANGLU_TAB_QUERY: { opens: 'StovePanel', answers: PanelId.PANEL_ID_1103 },
  GC_HECHENG_HERO_QUERY: { fills: 'StovePanel', answers: PanelId.PANEL_ID_1103 },
  GC_HECHENG_HERO_ONEKEY_QUERY: { opens: 'StoveLianxingOnekeyPanel' },
  GC_HECHENG_HERO_ONEKEY_DO: {
    shows: (heroes, items) => heroes.length && panels.StoveHeroHuituiResult.show([...heroes, ...items]),
    unasked: true,
  },
  GC_PET_SUIPIAN_FENJIE_QUERY: 'StovePetPanel',
  GC_PET_SUIPIN_FENJIE_DO: 'StovePetPanel',
});
