import { Global } from '../core/Global';
import { panels } from '../core/panel';
import { ReportEvent } from '../core/tables/ReportEvent';
import { tellAnew } from '../core/ui/askAgain';
import { PanelManager } from '../core/ui/PanelManager';
import { PopupQueue } from '../core/ui/PopupQueue';
import { discardPanels, emptyForFreshLogin } from '../data/freshLogin';
import { RoleData } from '../data/RoleData';
import { lateCode } from '../engine/lateCode';
import { set } from '../engine/set';
import { letIn } from '../net/dispatch';
import { MsgSender } from '../net/MsgSender';
import { resume } from '../net/requests';
import { routes } from '../net/routes';
import { muted } from '../net/socket';
import { outside } from './install';
import { ReconnectPanel } from './ReconnectPanel';
import { ServerClock } from './ServerClock';
import { noteBeatAnswer } from './silence';

/** The token that the host page has handed over, and the one that the last login has put in its place. */
const tokens = { handed: '', ours: '' };

/** Every login ends in a scene. Until the server names it there is nothing to see. */
let awaitsScene = true;

/** Nothing of the former login reaches into the new one, nor do its panels say a last word there. */
function endFormerSession() {
  ReconnectPanel.onLogin();
  if (!awaitsScene) panels.SceneLoading.open('正在进入天宫...', true);
  awaitsScene = true;
  MsgSender.clearMsgQueue();
  lateCode.forget();
  PopupQueue.ins.clear();
  muted(PanelManager.clear);
  emptyForFreshLogin();
  muted(discardPanels);
}

/** Whether the server speaks a newer protocol than at the first login of this page. */
function isOutdated(protocolVersion: number) {
  const { platform } = outside;
  if (platform.protocolVersion === -1) platform.protocolVersion = protocolVersion;
  return platform.protocolVersion < protocolVersion;
}

/** Whatever else the server sends is for a newer client. */
function startAnew() {
  MsgSender.giveUp();
  if (!outside.platform.cur.reload()) ReconnectPanel.open(ReconnectPanel.GAVE_UP, '游戏已更新，请重启游戏');
}

function takeToken(token: string) {
  if (Global.LOGIN_TOKEN !== tokens.ours) tokens.handed = Global.LOGIN_TOKEN;
  tokens.ours = token;
  Global.LOGIN_TOKEN = token;
}

/** The server goes on with a login whose scene was lost on the way. Like a page just loaded, we begin a new one. */
function loginAnew() {
  const { LOGIN_TOKEN: refused } = Global;
  MsgSender.giveUp();
  if (!refused) return ReconnectPanel.open(ReconnectPanel.GAVE_UP, '连接服务器失败');
  Global.LOGIN_TOKEN = refused === tokens.handed ? '' : tokens.handed;
  MsgSender.connect(Global.IP, Global.getAccount());
}

function reportLogin(createStamp: number) {
  const { platform } = outside;
  platform.cur.report(ReportEvent.share_game);
  outside.sendLogin2php(Global.GLOBAL_SERVER_ID);
  platform.stampCreateRole = Math.abs(createStamp);
  platform.cur.report(ReportEvent.enter_game);
  if (createStamp <= 0) platform.cur.report(ReportEvent.create_role);
}

export const SessionDispatch = routes({
  GC_ZZ_HUMAN_INFO(
    role,
    vipLv,
    unionName,
    exp,
    maxExp,
    svrName,
    debugServer,
    identity,
    totalTopUp,
    createStamp,
    loginToken,
    protocolVersion,
    chargeClose,
  ) {
    endFormerSession();
    if (isOutdated(protocolVersion)) return startAnew();
    letIn();
    set(RoleData, { data: role, vipLv, unionName, exp, maxExp, svrName, identity, totalTopUp });
    Global.debugServer = debugServer === 1;
    Global.chargeClose = chargeClose === 1;
    takeToken(loginToken);
    reportLogin(createStamp);
  },
  GC_ENTER_SCENE: [
    () => {
      awaitsScene = false;
      lateCode.isOrdered = true;
    },
    'SceneLayer',
  ],
  GC_HEART_BEAT(serverStamp) {
    noteBeatAnswer();
    if (ServerClock.setReceiveStamp(serverStamp)) tellAnew();
  },
  GC_RECONNECT() {
    if (awaitsScene && panels.SceneLoading.parent) return loginAnew();
    ReconnectPanel.onLogin();
    MsgSender.sendQueue(resume);
    letIn();
    PanelManager.onReconnect();
    panels.CombatPlayer.onReconnect();
  },
  GC_DISCONNECT(code, text) {
    // The client comes back by itself, over a new connection.
    if (code === 0) MsgSender.giveUp();
    ReconnectPanel.open(code, text);
  },
  GC_WORLD_POINT_RESUME_COMBAT: () => lateCode.await(() => panels.CombatManager.resume()),
});
