import { Global } from '../core/Global';
import { panels } from '../core/panel';
import { FloatTip } from '../core/ui/FloatTip';
import { host } from '../engine/host';
import { timers } from '../engine/timers';
import * as socket from '../net/socket';
import { outside } from './install';
import { ReconnectCover } from './ReconnectCover';

const NOTHING = -1;
const RECONNECTING = 0;

const RETRY_MS = 3000;
/** Gives up after 300 s. Counted in steps, as a phone that sleeps takes none: whoever wakes it gets his attempts. */
const LAST_STEP = 100;
/** Whoever has not been in the game yet may want another server. */
const LAST_FIRST_STEP = 5;
const FAILED = '连接服务器失败';

/** What the player sees when the connection is lost: first the attempts to get it back, in the end the reason. */
export class ReconnectPanel {
  /** The code of what the client itself has ended. */
  static readonly GAVE_UP = 3;
  /** What shows: -1 nothing, 0 the attempts, any other the reason that goes with this code. */
  static code = NOTHING;

  private static cover: ReconnectCover | undefined;
  /** Attempts since a server has last answered a login: one that only opens the door does not count. */
  private static step = 0;
  private static hasBeenIn = false;

  /** The player is in the game, or on his way into it or back. */
  static get isIn() {
    return !Global.isFirst || socket.isConnecting || ReconnectPanel.code !== NOTHING;
  }

  /** Has the alert loaded while that is still possible. */
  static prepare() {
    panels.Alert.prepare();
  }

  static open(code: number, text = '') {
    if (ReconnectPanel.code !== NOTHING) return;
    ReconnectPanel.code = code === NOTHING ? ReconnectPanel.GAVE_UP : code;
    if (code === RECONNECTING) ReconnectPanel.startTrying();
    else ReconnectPanel.tell(text);
  }

  static close() {
    const { code } = ReconnectPanel;
    ReconnectPanel.code = NOTHING;
    timers.clearAll(ReconnectPanel);
    ReconnectPanel.cover?.hide();
    if (code === NOTHING || code === RECONNECTING) return;
    panels.Alert.closeCallback = undefined;
    panels.Alert.close();
  }

  /** The server has let the player in. */
  static onLogin() {
    ReconnectPanel.close();
    ReconnectPanel.step = 0;
    ReconnectPanel.hasBeenIn = true;
  }

  /** Leaves the game for the login screen. */
  static backToStart() {
    ReconnectPanel.showLogin();
    outside.platform.cur.logout();
  }

  /** The login screen, as for somebody who has just come. */
  static showLogin() {
    ReconnectPanel.close();
    ReconnectPanel.step = 0;
    ReconnectPanel.hasBeenIn = false;
    socket.giveUp();
    panels.SceneLoading.hide();
    Global.isFirst = true;
    const start = host.global.start as (...values: number[]) => void;
    start(0, 0, 1, Global.isLocal ? 0 : 1);
  }

  private static startTrying() {
    ReconnectPanel.cover ??= new ReconnectCover();
    ReconnectPanel.cover.show();
    timers.loop(RETRY_MS, ReconnectPanel, ReconnectPanel.tryAgain);
  }

  private static tryAgain() {
    const lastStep = ReconnectPanel.hasBeenIn ? LAST_STEP : LAST_FIRST_STEP;
    if (++ReconnectPanel.step < lastStep) {
      socket.connect(Global.IP, Global.getAccount());
      return;
    }
    ReconnectPanel.close();
    if (ReconnectPanel.hasBeenIn) {
      ReconnectPanel.open(ReconnectPanel.GAVE_UP, FAILED);
    } else {
      ReconnectPanel.showLogin();
      FloatTip.add(FAILED);
    }
  }

  /** However the alert ends, even if it could not be loaded: from here the way leads to the login screen. */
  private static tell(text: string) {
    panels.Alert.insist(text, null);
    panels.Alert.closeCallback = ReconnectPanel.backToStart;
  }
}
