import { Global } from '../src/core/Global';
import '../src/main';

declare global {
  var gameSettings: Record<string, unknown> | undefined;
  var start: (...values: unknown[]) => void;
}

Object.assign(Global, globalThis.gameSettings);
const mode = Global.isLocal ? 0 : 1;
globalThis.start(1, 0, 1, mode);
