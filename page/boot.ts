import { loadFaces } from '../src/core/faces';
import { Global } from '../src/core/Global';
import '../src/main';

/** Longer than this nobody waits for a face: the game starts with one that the device has. */
const LONGEST_WAIT = 3000;

/** The characters of the first screen. */
const FIRST_TEXTS =
  '0123456789abcdefghijklmnopqrstuvwxyz.:-%进入游戏公告帐号适龄提示最近登录推荐点击换区我已阅读并同意《用户协议》及《隐私政策》正在加载...登录中新火维待请选择服务器重新加载失败检查网络关闭空白处';

declare global {
  var gameSettings: Record<string, unknown> | undefined;
  var start: (...values: unknown[]) => void;
}

Object.assign(Global, globalThis.gameSettings);
const mode = Global.isLocal ? 0 : 1;
const longEnough = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT));
const faces = Promise.race([loadFaces(FIRST_TEXTS), longEnough]);
// The set-up takes place while they come.
globalThis.start(1, 0, 0, mode);
await faces;
globalThis.start(0, 0, 1, mode);
