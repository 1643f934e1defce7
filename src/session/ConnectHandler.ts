import { Global } from '../core/Global';
import { panels } from '../core/panel';
import { ReportEvent } from '../core/tables/ReportEvent';
import { FloatTip } from '../core/ui/FloatTip';
import { frame } from '../engine/frame';
import { timers } from '../engine/timers';
import { holdBack } from '../net/dispatch';
import { unansweredOf } from '../net/requests';
import * as socket from '../net/socket';
import { CG_ASK_LOGIN, CG_HEART_BEAT } from '../net/wire/senders/core';
import { whenFeaturesReady } from './features';
import { outside } from './install';
import { ReconnectPanel } from './ReconnectPanel';
import { ServerClock } from './ServerClock';
import { beginSilence, forgetSilence, judgeSilence, noteBeat } from './silence';

/** The first heartbeats follow each other quickly, so that the server's clock is known soon. */
const QUICK_BEATS = 5;
const QUICK_BEAT_MS = 1000;
const BEAT_MS = 30_000;

/** These come in their turn, whether or not the login has been answered. */
const URGENT = ['GC_ZZ_HUMAN_INFO', 'GC_RECONNECT', 'GC_DISCONNECT', 'GC_HEART_BEAT', 'GC_BROADCAST'] as const;

let beatAt = Number.NEGATIVE_INFINITY;

/** Very long numbers are rounded to somebody else's, and all objects have the same name. */
const isName = (account: unknown) => (typeof account === 'string' ? account !== '' : Number.isSafeInteger(account));

/** Logs in whenever the socket opens, and keeps the connection alive. */
export class ConnectHandler {
  /** Heartbeats since the page was loaded. */
  static sendCount = 0;

  /** Connects to the chosen server, once everything that its messages need is there, if that is still wanted then. */
  static async connect(isWanted = () => true) {
    if (!Global.getAccount() || !isName(Global.ACCOUNT)) {
      console.warn('Nobody enters without the setting ACCOUNT, a text that the page hands over.');
      FloatTip.add('请先登录帐号');
      return;
    }
    try {
      await whenFeaturesReady();
    } catch {
      FloatTip.add('游戏加载失败，请重试');
      return;
    }
    if (isWanted()) socket.connect(Global.IP, Global.getAccount());
  }

  static onConnect(account: string) {
    if (Global.isFirst) {
      panels.SceneLoading.open('正在加载游戏...', true);
      panels.LoginPanel.close();
      ReconnectPanel.prepare();
      Global.isFirst = false;
    }
    ReconnectPanel.close();
    forgetSilence();
    holdBack(URGENT);
    CG_ASK_LOGIN(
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
    if (socket.isConnect) {
      beatAt = frame.now;
      ConnectHandler.send();
      beginSilence();
      timers.loop(1000, ConnectHandler, ConnectHandler.listen);
    }
    const pause = ConnectHandler.sendCount < QUICK_BEATS ? QUICK_BEAT_MS : BEAT_MS;
    timers.once(pause, ConnectHandler, ConnectHandler.HEART_BEAT);
  }

  /** Somebody waits for an answer: a heartbeat tells him whether it still comes. */
  static beat() {
    if (!socket.isConnect || unansweredOf(['CG_HEART_BEAT']).length || frame.now - beatAt < QUICK_BEAT_MS) return;
    ConnectHandler.HEART_BEAT();
  }

  private static send() {
    ServerClock.setSendStamp();
    noteBeat();
    CG_HEART_BEAT();
    ConnectHandler.sendCount++;
  }

  /** A connection may only seem to be there. */
  private static listen() {
    const silence = socket.isConnect ? judgeSilence() : 'over';
    if (silence === 'over') timers.clear(ConnectHandler, ConnectHandler.listen);
    if (silence === 'doubtful') ConnectHandler.send();
    if (silence !== 'dead') return;
    socket.giveUp();
    ConnectHandler.onClose();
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
