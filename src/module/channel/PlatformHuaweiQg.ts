import { Global } from '../../core/Global';
import { host } from '../../engine/host';
import { miniGameSdk } from './MiniGameSdkHelper';
import { offered } from './offered';
import { PlatformMini } from './PlatformMini';

/** What texts are looked through for. */
const SCENE = 3;
const ANSWERED = 200;

interface FilterAnswer {
  code?: number;
  data?: { pass?: boolean };
}

const ofKit = (name: string) => offered(name, host.global.huaweiQgSdk);

/** Huawei. */
export class PlatformHuaweiQg extends PlatformMini {
  constructor() {
    super('qg');
  }
}

export class PlatformHuaweiQgBwk extends PlatformHuaweiQg {
  protected override readonly sdk = miniGameSdk({
    report: () => ofKit('submitRoleInfo'),
    pay: () => ofKit('pay'),
    order: ({ cost }) => ({
      goods_name: `${cost}元`,
      goods_id: Global.GLOBAL_HUAWEI_GOODS + String(cost).padStart(4, '0'),
    }),
    filter() {
      const checkContent = ofKit('checkContent');
      return (
        checkContent &&
        ((content, _scene, answer) =>
          checkContent({ content, scene: SCENE }, ({ code, data }: FilterAnswer = {}) =>
            answer(code !== ANSWERED ? 'unknown' : data?.pass ? 'clean' : 'refused'),
          ))
      );
    },
  });

  override logout() {
    this.offered('exitApplication')?.({});
  }

  /** The shop for things to wear, which the store has for the game. */
  override clickYunyingIcon() {
    if (Global.GLOBAL_HUAWEI_MALL) this.offered('openDeeplink')?.({ uri: Global.GLOBAL_HUAWEI_MALL });
  }
}
