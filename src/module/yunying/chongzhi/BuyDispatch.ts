import { getLang, panels } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';
import { PlatformData } from '../../channel/PlatformData';
import { PlatformManager } from '../../channel/PlatformManager';

export const BuyDispatch = routes({
  GC_BUY_CHECK(_count, buyItem) {
    if (panels.PayHelper.check(buyItem)) PlatformManager.pay(buyItem, 1);
  },
  GC_BUY_OK: (buyItem, value) => PlatformData.cur.onPayOK(buyItem, value),
  GC_TOPUP_QUERY: { opens: 'ChongzhiPanel', answers: 2001 },
  GC_BUY_COUPON_QUERY: {
    shows(id, name, coupon) {
      const question = getLang('是否消耗{1}个【{2}】充值【{3}】？', [coupon.cnt, coupon.name, name]);
      panels.Alert.open(2, question, () => MsgSender.CG_BUY_COUPON_USE(id));
    },
    // It may come while the player is paying already.
    unasked: true,
  },
});
