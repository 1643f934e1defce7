import { Global } from '../core/Global';
import { panels } from '../core/panel';
import { ReportEvent } from '../core/tables/ReportEvent';
import { FloatTip } from '../core/ui/FloatTip';
import { timers } from '../engine/timers';
import { MsgSender } from '../net/MsgSender';
import { whenFeaturesReady } from './features';
import { outside } from './install';
import { ReconnectPanel } from './ReconnectPanel';
import { ServerClock } from './ServerClock';

/** The first heartbeats follow each other quickly, so that the server's clock is known soon. */
const QUICK_BEATS = 5;
const QUICK_BEAT_MS = 1000;
const BEAT_MS = 30_000;

/** Logs in whenever the socket opens, and keeps the connection alive. */
export class ConnectHandler {
  /** Heartbeats since the page was loaded. */
  static sendCount = 0;

  /** Connects to the chosen server, once everything that its messages need is there. */
  static async connect() {
    if (!Global.getAccount()) {
      FloatTip.add('请先登录帐号');
      return;
    }
    try {
      await whenFeaturesReady();
    } catch {
      FloatTip.add('游戏加载失败，请重试');
      return;
    }
    MsgSender.connect(Global.IP, Global.getAccount());
  }

  static onConnect(account: string) {
    if (Global.isFirst) {
      panels.SceneLoading.open('正在加载游戏...', true);
      panels.LoginPanel.close();
      ReconnectPanel.prepare();
      Global.isFirst = false;
    }
    ReconnectPanel.close();
    MsgSender.CG_ASK_LOGIN(
      account,
      Global.GLOBAL_TIMESTAMP,
      Global.GLOBAL_AUTHKEY,
      Global.GLOBAL_LANG,
      Global.GLOBAL_REGION,
      Global.GLOBAL_USER_IP,
      ConnectHandler.getJsonDatas(),
      Global.LOGIN_TOKEN,
    );
    ConnectHandler.HEART_BEAT();
    outside.platform.cur.report(ReportEvent.connect_end);
    outside.platform.cur.report(ReportEvent.login);
  }

  static onFailed() {
    ReconnectPanel.open(0);
  }

  static onError() {
    ReconnectPanel.open(0);
  }

  static onClose() {
    ReconnectPanel.open(0);
    timers.clearAll(ConnectHandler);
  }

  static HEART_BEAT() {
    if (MsgSender.isConnect) {
      ServerClock.setSendStamp();
      MsgSender.CG_HEART_BEAT();
      ConnectHandler.sendCount++;
    }
    const pause = ConnectHandler.sendCount < QUICK_BEATS ? QUICK_BEAT_MS : BEAT_MS;
    timers.once(pause, ConnectHandler, ConnectHandler.HEART_BEAT);
  }

  /** What the login tells the server of the channel. The channel's own parameters count before ours. */
  static getJsonDatas() {
    return JSON.stringify({
      gamePlatform: Global.GAME_PLATFORM,
      appid: Global.GLOBAL_APPID,
      pf: Global.GLOBAL_PF,
      phoneSystem: Global.getOS(),
      ...outside.platform.cur.param,
    });
  }
}
