import { Global } from './core/Global';
import { getLang } from './core/LangManager';
import { panels } from './core/panel';
import { registerClasses } from './core/registry';
import './core/ui/Alert';
import './core/ui/RulePanel';
import { host } from './engine/host';
import { loader } from './engine/loader';
import { awaitFaces } from './engine/text/lateFaces';
import { timers } from './engine/timers';
import { GameStart } from './GameStart';
import { PlatformData } from './module/channel/PlatformData';
import { PlatformManager } from './module/channel/PlatformManager';
import './module/places/SceneLoading';
import { MsgHandler } from './net/MsgHandler';
import { loadFeatures } from './session/features';

/** What the login screen is made of; all else comes with the features. */
registerClasses(import.meta.glob(['./module/{comp/base,server}/*.ts', '!**/*.test.ts'], { eager: true }));

/** What the host page finds on its global object. */
Object.assign(host.global, {
  start: GameStart.start,
  Global,
  MsgHandler,
  PlatformData,
  PlatformManager,
  getLang,
  _Alert_: panels.Alert,
});

/** Titles and other faces than the first screen's. */
void awaitFaces(
  new Promise((resolve) => panels.LoginPanel.once('shown', () => resolve(import('../.cache/faces/later.css')))),
);

/** How long the first screen takes to come in, in ms. */
const ENTRANCE = 1000;

/** Until then it has the machine to itself. */
const firstScreen = new Promise<void>((resolve) => {
  panels.LoginPanel.once('shown', () => timers.once(ENTRANCE, GameStart, resolve));
});

/**
 * Whoever has the page open when a newer build comes may need code that is gone. Some browsers, such as Firefox, never ask
 * again for code that has failed to come: they need the page anew. But nobody is thrown out of the city for it unasked: it
 * fails more than `tries` times only after the player has wanted it again himself.
 */
const ofThisBuild = (tries: number, load: () => Promise<unknown>) => {
  let failures = 0;
  return () =>
    load().catch(async (fault: unknown) => {
      failures++;
      await loader.checkBuild(import.meta.url, failures > tries);
      throw fault;
    });
};

loadFeatures(
  ofThisBuild(1, async () => {
    await firstScreen;
    await import('./city');
  }),
  ofThisBuild(loader.tries, () => import('./game')),
);
