import { panels } from '../../../core/screen';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { RoleData } from '../../../data/RoleData';
import { routes } from '../../../net/routes';

export const VipDispatch = routes({
  GC_VIP_INFO(vipLv, maxLv, curExp, nextExp) {
    RoleData.vipLv = vipLv;
    RoleData.vip = { maxLv, curExp, nextExp };
  },
  GC_VIP_CHANGE: {
    shows: (...change) => PopupQueue.ins.push(() => panels.VipLvupPanel.GC_VIP_CHANGE(...change)),
    unasked: true,
  },
  GC_VIP_POWER_QUERY: { opens: 'Vip', answers: 1062 },
  GC_VIP_DAILY_GET: [{ fills: 'Vip' }, { close: 'VipGetExpDialog' }],
  GC_VIP_DAILY_GET_QUERY: { opens: 'VipGetExpDialog' },
});
