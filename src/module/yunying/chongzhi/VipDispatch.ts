import { panels } from '../../../core/panel';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { RoleData } from '../../../data/RoleData';
import { routes } from '../../../net/routes';

export const VipDispatch = routes({
  GC_VIP_INFO(vipLv, ...progress) {
    RoleData.vipLv = vipLv;
    panels.HeadBar.changeRole();
    panels.ChongzhiMainPanel.refreshVip(...progress);
    panels.ChongzhiPanel.GC_VIP_INFO(...progress);
  },
  GC_VIP_CHANGE: (...change) => PopupQueue.ins.push(() => panels.VipLvupPanel.GC_VIP_CHANGE(...change)),
  GC_VIP_POWER_QUERY: 'ChongzhiMainPanel',
  GC_VIP_DAILY_GET: ['Vip', 'VipGetExpDialog'],
  GC_VIP_DAILY_GET_QUERY: 'VipGetExpDialog',
});
