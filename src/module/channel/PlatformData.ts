import { Global } from '../../core/Global';
import { isHuaweiQg } from '../../core/huaweiQg';
import { getLang } from '../../core/screen';
import { ChannelId } from '../../core/tables/ChannelId';
import { ChatFilterScene } from '../../core/tables/ChatFilterScene';
import type { ReportEvent } from '../../core/tables/ReportEvent';
import { FloatTip } from '../../core/ui/FloatTip';
import { host } from '../../engine/host';
import type { BuyItem } from '../../net/wire/records';

/** What the host tells when it shows the app. */
export interface ShowOptions {
  scene?: string;
  query?: Record<string, unknown>;
  /** The background of the Douyin gift panels. */
  douyinBg?: string;
}

/** What a publisher's kit takes over from the plain page. */
export interface ChannelSdk {
  report?(event: ReportEvent): void;
  chatFilter?(text: string, pass: (text: string) => void, scene: ChatFilterScene, place: string): void;
  pay?(buy: BuyItem, cnt: number): void;
}

/** Channels whose hosts let music play before the first touch. */
const withLoginMusic = new Set<string>([
  ChannelId.WX_BWK,
  ChannelId.HUAWEI_BWK_QG,
  ChannelId.DOUYIN_BWK,
  ChannelId.ALI_BWK,
  ChannelId.OPPO_BWK,
  ChannelId.VIVO_BWK,
  ChannelId.XIAOMI_BWK,
  ChannelId.HONOR_BWK,
  ChannelId.H5,
  ChannelId.MEITUAN_BWK,
]);

/**
 * The host that the client runs in, with all that differs from one to the next. This one is the plain web page; the
 * channels build on it and change what their hosts offer.
 */
export class PlatformData {
  /** The one in use, from the start-up on. */
  static cur: PlatformData;
  static showRes: ShowOptions | undefined;
  /** When the role was made, in seconds since 1970. */
  static stampCreateRole = 0;
  /** The server's at the first login since the page was loaded; -1 before it. */
  static protocolVersion = -1;

  /** Further parameters of the login, which the host may fill. */
  readonly param: Record<string, unknown> = {};
  protected readonly sdk: ChannelSdk = {};

  static isWxgame() {
    return Global.GLOBAL_PF === ChannelId.WX;
  }

  static isWxBwkgame() {
    return Global.GLOBAL_PF === ChannelId.WX_BWK;
  }

  static isAllWxgame() {
    return PlatformData.isWxgame() || PlatformData.isWxBwkgame();
  }

  static isHuaweiQg = isHuaweiQg;

  /** Whether the login panel may start its music by itself. */
  static checkMusic() {
    return withLoginMusic.has(Global.GLOBAL_PF);
  }

  static getOrderId({ buyID }: BuyItem, cnt: number) {
    return [Global.getAccount(), Date.now(), buyID, Global.GLOBAL_REGION, cnt].join('.');
  }

  // The app

  init() {}

  onShow(res?: ShowOptions) {
    PlatformData.showRes = res;
  }

  onHide(_res?: unknown) {}

  /** Starts the client anew; false where nothing can do that. */
  reload() {
    return host.reload();
  }

  /** Shows a page of the web. Addresses of any other kind are refused: some come from texts of players. */
  openWindow(url: string) {
    host.openLink(url);
  }

  addToDesktop() {}

  // The account

  onLoginShow() {}
  logout() {}
  openUserCenter() {
    FloatTip.add('暂未开启');
  }

  // Payment

  pay(buy: BuyItem, cnt = 1) {
    if (this.sdk.pay) this.sdk.pay(buy, cnt);
    else FloatTip.add(`${getLang('请使用gm指令充值 buy ')}${buy.buyID}`);
  }

  onPayOK(_buy: BuyItem, _value: number) {}

  /** The price in the player's own money; null shows the game's. */
  getPrice(_buy: BuyItem): string | null | undefined {
    return null;
  }

  // Statistics

  report(event: ReportEvent, ..._details: unknown[]) {
    this.sdk.report?.(event);
  }

  GC_REPORT(_report: unknown) {}

  // Texts of players

  /** Hands the text on to `pass` unless the channel forbids it. What is sent twice to the same place goes out once. */
  chatFilter(text: string, pass: (text: string) => void, scene: ChatFilterScene = ChatFilterScene.rename, place = '') {
    if (this.sdk.chatFilter) this.sdk.chatFilter(text, pass, scene, place);
    else pass(text);
  }

  // Sharing and the channel's own pages

  share() {}
  fbShare(_url: string, _text: string, _done: () => void) {}
  onShareAppMessage(): unknown {
    return undefined;
  }
  onShareTimeline(): unknown {
    return undefined;
  }
  sendShare2Php() {}
  clickYunyingIcon(_param = '') {}
  onYunyingList() {}
  jumpHomePage() {}
  jumpLine() {}
  jumpScore() {}
  openForum() {}
}
