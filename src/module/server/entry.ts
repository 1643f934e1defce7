import { Global } from '../../core/Global';
import { panels } from '../../core/screen';
import { ServerList } from './ServerList';

const LOCAL_PORT = 8192;

/** Why the player can't enter the chosen server now; nothing if he can. */
export function refusalOf(server: ServerList | undefined, hasAgreed: boolean): string | undefined {
  if (server?.status === ServerList.STATUS4) {
    const { OpenServerTip } = panels;
    if (OpenServerTip.inStage()) return server.openSeverTip || '暂未开启';
    // Without a countdown the server may open at a time of its own.
    return (!OpenServerTip.hasEnded && server.openSeverTip) || '服务器已开启，请重启游戏';
  }
  if (server && !server.isOpen) return '请选择服务器';
  if (Global.isLocal) return undefined;
  if (!server) return '请选择服务器';
  const mustAgree = Global.GLOBAL_PRIVATE_POLICY > 0 && !Global.GLOBAL_DIRECT_ENTER;
  return mustAgree && !hasAgreed ? '请先同意用户协议及隐私政策' : undefined;
}

/** The socket's address for what a developer types: "127.0.0.1", or "10.0.0.5:9000". */
export function localAddress(typed: string) {
  return `ws://${typed.includes(':') ? typed : `${typed}:${LOCAL_PORT}`}`;
}
