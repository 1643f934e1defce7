import { parseJson } from '../../core/json';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { host } from '../../engine/host';
import type { BuyItem } from '../../net/wire/records';
import { offered } from './offered';
import { PlatformData } from './PlatformData';
import { PlatformShell } from './PlatformShell';
import { appleRoleInfo } from './roleRecords';
import { productOf } from './StorePrices';

interface WebKit {
  messageHandlers?: Record<string, unknown>;
}

/** The app shell for iPhones and iPads. */
export class PlatformIosBwk extends PlatformShell {
  protected override readonly names = {
    statistics: 'dadian',
    prices: 'priceList',
    score: 'score',
    userCenter: 'userCenter',
    reports: {
      [ReportEvent.login]: 'login',
      [ReportEvent.server_select]: 'serverSelect',
      [ReportEvent.create_role]: 'createRole',
      [ReportEvent.change_name]: 'changeName',
      [ReportEvent.lv_up]: 'levelUp',
    },
  };

  override init() {
    host.global.PlatformIos = {
      setPriceList: (list: string) => this.prices.take(parseJson(list)),
      shareRes: () => this.shared(),
    };
    super.init();
  }

  override pay(buy: BuyItem, cnt = 1) {
    this.tell('pay', {
      ...this.roleInfo(),
      orderId: PlatformData.getOrderId(buy, cnt),
      price: String(buy.cost),
      goodsId: productOf(buy) ?? '',
      goodsName: buy.name,
      goodsDesc: buy.desc,
    });
  }

  /** Each name has a handler of its own in the shell, which takes one value. */
  protected override tell(name: string, body: unknown = '') {
    const { messageHandlers } = (host.global.webkit ?? {}) as WebKit;
    offered('postMessage', messageHandlers?.[name])?.(body);
  }

  protected override roleInfo() {
    return appleRoleInfo();
  }
}
