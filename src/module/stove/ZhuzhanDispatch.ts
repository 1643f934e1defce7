import { panels } from '../../core/panel';
import { timers } from '../../engine/timers';
import { routes } from '../../net/routes';

/** The strengthening is celebrated first. */
const FRAMES_BEFORE_MASTER = 60;

export const ZhuzhanDispatch = routes({
  GC_ZHUZHAN_ENTER: 'AssistancePanel',
  GC_ZHUZHAN_EQUIP_MASTE_QUERY: 'StoveQHMaster',
  GC_ZHUZHAN_EQUIP_MASTE_UP(info) {
    const master = panels.StoveQianghuaMaster;
    master.GC_STOVE_JINGDUAN_BIG_UP(info, 'equip');
    timers.frames(FRAMES_BEFORE_MASTER, master, () => master.show(), { key: 'show' });
  },
  GC_ZHUZHAN_EQUIP(list, colorMaster) {
    if (panels.ForgePanel.inStage()) panels.StoveQianghua2.reflush_equip(list, colorMaster);
    else panels.ForgePanel.open();
  },
  GC_ZHUZHAN_EQUIP_PUTON: ['EquipChangePanel', 'StoveQianghua2'],
  GC_ZHUZHAN_EQUIP_PUTON_QUICK: 'StoveQianghua2',
  GC_ZHUZHAN_EQUIP_PUTOFF: ['EquipChangePanel', 'StoveQianghua2'],
});
