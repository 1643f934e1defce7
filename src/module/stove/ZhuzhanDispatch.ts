import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const ZhuzhanDispatch = routes({
  GC_ZHUZHAN_ENTER: { opens: 'AssistancePanel', answers: PanelId.PANEL_ID_1075 },
  GC_ZHUZHAN_EQUIP_MASTE_QUERY: { opens: 'StoveQHMaster', answers: 'CG_ZHUZHAN_EQUIP_MASTER_QUERY' },
  GC_ZHUZHAN_EQUIP_MASTE_UP: (stage) => panels.StoveQianghuaMaster.GC_STOVE_JINGDUAN_BIG_UP(stage, 'equip'),
  GC_ZHUZHAN_EQUIP: [
    (list, colorMaster) => panels.StoveQianghua2.reflush_equip(list, colorMaster),
    { opens: 'ForgePanel', answers: [PanelId.PANEL_ID_1098, PanelId.PANEL_ID_1039] },
  ],
  GC_ZHUZHAN_EQUIP_PUTON: [{ close: 'EquipChangePanel' }, 'StoveQianghua2'],
  GC_ZHUZHAN_EQUIP_PUTON_QUICK: 'StoveQianghua2',
  GC_ZHUZHAN_EQUIP_PUTOFF: [{ close: 'EquipChangePanel' }, 'StoveQianghua2'],
});
