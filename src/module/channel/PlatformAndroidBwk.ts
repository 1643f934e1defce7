import { Global } from '../../core/Global';
import { parseJson } from '../../core/json';
import { panels } from '../../core/screen';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { host } from '../../engine/host';
import { timers } from '../../engine/timers';
import type { BuyItem } from '../../net/wire/records';
import { ReconnectPanel } from '../../session/ReconnectPanel';
import { checkLogin, takeSettings } from './checkLogin';
import { offered } from './offered';
import { PlatformData } from './PlatformData';
import { PlatformShell } from './PlatformShell';
import { shellRoleInfo } from './roleRecords';
import { productOf } from './StorePrices';

/** The shell may still be starting: it is told so often, a second apart, that the client is ready. */
const READY_CALLS = 4;
const READY_EVERY = 1000;

type Login = [token: string, gid: string, pid: string, service?: string];

interface StoreEntry {
  productId?: string;
  price?: unknown;
}

const ofShell = (name: string) => offered(name, host.global.PlatformScript);

/** The app shells for Android: at home, at TapTap and overseas. */
export class PlatformAndroidBwk extends PlatformShell {
  protected override readonly names = {
    statistics: 'onReport',
    prices: 'getPriceList',
    score: 'openGoogleScore',
    userCenter: 'openUserCenter',
    reports: {
      [ReportEvent.create_role]: 'onCreateRole',
      [ReportEvent.enter_game]: 'onEnterGame',
      [ReportEvent.lv_up]: 'onLevelUp',
    },
  };
  private hasEntered = false;
  private readyCalls = 0;
  private isChecking = false;
  /** The login that is still to be confirmed. */
  private nextLogin: Login | undefined;

  override init() {
    host.global.PlatformJava = {
      login: (...login: Login) => this.loginJava(...login),
      googleScore() {},
      shareRes: () => this.shared(),
      setPriceList: (status: string, list: unknown) => this.takePrices(status, list),
    };
    if (ofShell('jsReady')) timers.loop(READY_EVERY, this, this.sayReady, { now: true });
    panels.LoginPanel.sdkLogin = () => this.tell('relogin');
    // Whom only the shell knows can ask it again where his first login has failed.
    if (!Global.ACCOUNT && !Global.isLocal && ofShell('relogin')) Global.GLOBAL_SDK_LOGIN = 1;
    super.init();
  }

  override onLoginShow() {
    this.tell('login');
  }

  override logout() {
    this.tell('logout');
  }

  override reload() {
    const isOffered = ofShell('reloadWindow') !== undefined;
    if (isOffered) this.tell('reloadWindow');
    return isOffered || super.reload();
  }

  override report(event: ReportEvent) {
    const isEntry = event === ReportEvent.enter_game;
    if (!isEntry || !this.hasEntered) super.report(event);
    this.hasEntered ||= isEntry;
  }

  override pay(buy: BuyItem, cnt = 1) {
    this.tell('pay', {
      ...this.roleInfo(),
      orderId: PlatformData.getOrderId(buy, cnt),
      productId: productOf(buy),
      price: buy.cost,
      goodsName: buy.name,
      goodsDesc: buy.desc,
    });
  }

  /** It takes texts only. */
  protected override tell(name: string, ...values: unknown[]) {
    ofShell(name)?.(...values.map((value) => (typeof value === 'object' ? JSON.stringify(value) : value)));
  }

  protected override roleInfo() {
    return shellRoleInfo();
  }

  private sayReady() {
    this.readyCalls++;
    if (this.readyCalls > READY_CALLS) timers.clear(this, this.sayReady);
    else this.tell('jsReady');
  }

  /**
   * The shell knows the player: he goes on as soon as the login service has confirmed it. Shells call often; a slow
   * service gets one question at a time, and whomever it accepts is let in.
   */
  async loginJava(...login: Login) {
    this.nextLogin = login;
    if (this.isChecking) return;
    this.isChecking = true;
    try {
      let last = '';
      for (let next = this.takeLogin(); next; next = this.takeLogin()) {
        if (next.join() !== last && (await this.confirm(...next))) last = next.join();
      }
    } finally {
      this.isChecking = false;
    }
  }

  private takeLogin() {
    const login = this.nextLogin;
    this.nextLogin = undefined;
    return login;
  }

  /** Lets the player in, unless nobody knows him. */
  private async confirm(token: string, gid: string, pid: string, service?: string) {
    Global.bwk_gid = gid;
    Global.bwk_pid = pid;
    panels.LoginPanel.showCheck(true);
    const answer = await checkLogin(service || Global.GLOBAL_LOGIN_SERVICE, gid, pid, token);
    panels.LoginPanel.showCheck(false);
    if (!answer) return false;
    timers.clear(this, this.sayReady);
    const isSame = String(answer.openid) === Global.ACCOUNT;
    if (ReconnectPanel.isIn && isSame) return true;
    takeSettings(answer);
    if (ReconnectPanel.isIn) {
      // The game that is played belongs to somebody else.
      ReconnectPanel.showLogin();
      return true;
    }
    panels.LoginPanel.playAudio();
    panels.LoginPanel.showServerInfo();
    return true;
  }

  private takePrices(status: string, list: unknown) {
    const entries = typeof list === 'string' ? parseJson(list) : list;
    if (status !== 'ok' || !Array.isArray(entries)) return;
    this.prices.take(Object.fromEntries(entries.map((entry?: StoreEntry) => [entry?.productId, entry?.price])));
  }
}
