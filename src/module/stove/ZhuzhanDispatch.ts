import { panels } from '../../core/panel';
import { routes } from '../../net/routes';

export const ZhuzhanDispatch = routes({
  GC_ZHUZHAN_ENTER: 'AssistancePanel',
  GC_ZHUZHAN_EQUIP_MASTE_QUERY: 'StoveQHMaster',
  GC_ZHUZHAN_EQUIP_MASTE_UP: (stage) => panels.StoveQianghuaMaster.GC_STOVE_JINGDUAN_BIG_UP(stage, 'equip'),
  GC_ZHUZHAN_EQUIP(list, colorMaster) {
    panels.StoveQianghua2.reflush_equip(list, colorMaster);
    panels.ForgePanel.GC_ZHUZHAN_EQUIP();
  },
  GC_ZHUZHAN_EQUIP_PUTON: [{ close: 'EquipChangePanel' }, 'StoveQianghua2'],
  GC_ZHUZHAN_EQUIP_PUTON_QUICK: 'StoveQianghua2',
  GC_ZHUZHAN_EQUIP_PUTOFF: [{ close: 'EquipChangePanel' }, 'StoveQianghua2'],
});
