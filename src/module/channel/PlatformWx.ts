import { clipboard } from '../../core/clipboard';
import { Global } from '../../core/Global';
import { host } from '../../engine/host';
import { checkShare } from './checkShare';
import { miniGameSdk } from './MiniGameSdkHelper';
import { offered } from './offered';
import { PlatformData } from './PlatformData';
import { PlatformMini } from './PlatformMini';

const RUNTIME = 'wx';
const pictures = ['01', '04', '06'];

/** WeChat. */
export class PlatformWx extends PlatformMini {
  /** The runtime itself tells the player that it is done. */
  static setClipboardData(data: string) {
    offered('setClipboardData', host.global[RUNTIME])?.({ data });
  }

  constructor() {
    super(RUNTIME);
    this.playByRuntime({ useWebAudioImplement: true });
    if (this.runtime && PlatformData.isAllWxgame()) clipboard.copy = PlatformWx.setClipboardData;
  }

  override share() {
    this.offered('shareAppMessage')?.(this.onShareAppMessage());
  }

  override onShareAppMessage() {
    const picture = pictures[Math.floor(Math.random() * pictures.length)];
    return { title: '与好友结伴，踏上仙途！', imageUrl: `image/${picture}.jpg`, query: Global.getShareQuery() };
  }

  override onShareTimeline() {
    return this.onShareAppMessage();
  }

  override sendShare2Php() {
    checkShare(this.runtime, Global.GAME_PLATFORM);
  }
}

/** The publisher's mini games on WeChat and Meituan. */
export class PlatformWxBwk extends PlatformWx {
  protected override readonly sdk = miniGameSdk({
    order: ({ buyID }) => ({ goods_id: String(buyID) }),
    onReported: () => this.sendShare2Php(),
  });
}
