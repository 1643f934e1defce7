import { EffectActor } from './core/actor/EffectActor';
import { DebugKeys } from './core/DebugKeys';
import { Global } from './core/Global';
import { LangManager, type LangPack } from './core/LangManager';
import { panels } from './core/panel';
import { ResCache } from './core/ResCache';
import { SoundManager } from './core/SoundManager';
import { guardFreshPages } from './core/ui/freshPages';
import { PanelManager } from './core/ui/PanelManager';
import { Button } from './engine/controls/Button';
import { List } from './engine/controls/List';
import type { Press } from './engine/input';
import { loader } from './engine/loader';
import type { Node } from './engine/node';
import { stage } from './engine/stage';
import { textWidth } from './engine/text/measure';
import { PlatformData } from './module/channel/PlatformData';
import { PlatformManager } from './module/channel/PlatformManager';
import { SceneLayer } from './module/places/SceneLayer';
import { ServerList } from './module/server/ServerList';
import { fetchScenery } from './module/server/scenery';
import { isConnect } from './net/socket';
import { connectSession } from './session/connect';

const PRESS_EFFECT = '600001';
const CLICK_SOUND = '100';

/** The way from the host's call to the login screen. */
export class GameStart {
  private static isReady = false;

  /**
   * The host's call. The first value asks for the one-time set-up, the third for the language and the login screen, and
   * a 0 as the fourth for local test mode. The second has no meaning any more. A second set-up does nothing.
   */
  static start(...values: unknown[]) {
    const [first, , opens, mode] = values;
    console.log('[game start.....]', ...values);
    // Everything that listens to the stage would do so twice.
    if (first && GameStart.isReady) return;
    Global.isLocal = mode === 0;
    Global.readSettings();
    if (first) GameStart.init();
    if (!opens) return;
    if (Global.isCN) GameStart.onLoad();
    else loader.load(packPath(), (pack) => GameStart.onLoad(pack as LangPack | undefined), { kind: 'json' });
  }

  /** Each step may rely on those before it. The first files are on their way while the rest is made ready. */
  static init() {
    GameStart.isReady = true;
    LangManager.init(Global.GLOBAL_LANG);
    ResCache.init();
    panels.LoginPanel.prepare();
    fetchScenery();
    Global.init();
    SceneLayer.init();
    PanelManager.init();
    guardFreshPages();
    DebugKeys.init();
    PlatformManager.init();
    connectSession({ platform: PlatformData, sendLogin2php: ServerList.sendLogin2php });
    stage.on('capture:down', GameStart.onMouseDown);
    stage.on('click', GameStart.onMouseClick);
    // Browsers look for a face when a text first needs it, which takes long: better now than once the files are there.
    for (const font of [Global.font1, Global.font2]) textWidth('登', { font, fontSize: 20 });
  }

  static onLoad(pack?: LangPack) {
    LangManager.initText(pack);
    panels.LoginPanel.open();
  }

  /** Every press leaves a small burst, whatever it hits. */
  static onMouseDown({ stageX, stageY }: Press) {
    const effect = new EffectActor();
    effect.loadBody(PRESS_EFFECT);
    effect.play('animation', false, EffectActor.dispose);
    stage.addChild(effect).setPos(stageX + 8, stageY + 12);
  }

  static onMouseClick({ target }: Press) {
    if (!isConnect && !Global.GLOBAL_LOGIN_AUDIO) return;
    if (hearsClicks(target)) SoundManager.playSound(CLICK_SOUND);
  }
}

/** Nobody else makes a sound. The cells of a list have their clicks heard by the list. */
function hearsClicks(target: Node) {
  const list = target.parent?.parent;
  return target instanceof Button || target.has('click') || (list instanceof List && list.has('click'));
}

function packPath() {
  const language = Global.GLOBAL_LANG;
  return `res/image/${language}/${language}.json`;
}
