import { Global } from '../src/core/Global';
import '../src/main';

declare global {
  var gameSettings: Record<string, unknown> | undefined;
  var start: (...values: unknown[]) => void;
}

const settings = globalThis.gameSettings ?? {};
for (const name of Object.keys(settings)) if (!(name in Global)) console.warn(`config.js: there is no setting ${name}`);
Object.assign(Global, settings);
const mode = Global.isLocal ? 0 : 1;
globalThis.start(1, 0, 1, mode);
