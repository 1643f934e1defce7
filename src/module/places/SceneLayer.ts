import { Global } from '../../core/Global';
import { panels, register } from '../../core/screen';
import { PanelManager, type Screen } from '../../core/ui/PanelManager';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { Node } from '../../engine/ui';
import type { SceneInfo } from '../../net/wire/records';

/** Holds the map scene, beneath every panel. */
export class SceneLayer {
  static readonly sceneLayer = new Node();
  static scene: Screen | undefined;

  static init() {
    SceneLayer.sceneLayer.name = 'scene';
    Global.uiroot.addChild(SceneLayer.sceneLayer);
    stage.on('screen', () => SceneLayer.scene?.onResize());
  }

  /** Every login ends here: the city opens behind the loading screen, which goes when the city can be seen. */
  static GC_ENTER_SCENE({ sceneID, sceneType, id, sceneName, music, jumpInfo }: SceneInfo) {
    set(Global, { sceneID, sceneType, jumpInfo });
    const city = panels.MainCityScene;
    city.open(sceneID, sceneType, id, sceneName);
    SceneLayer.scene = SceneLayer.sceneLayer.addChild(city);
    PanelManager.open(city);
    // It opens with the city, and loads along with it.
    panels.TiangongPanel.prepare();
    panels.TiangongPanel.setMusics(music);
    panels.SceneLoading.open('正在进入天宫...', true);
  }
}

register({ SceneLayer: { getInstance: () => SceneLayer } });

declare module '../../core/panel' {
  interface Panels {
    SceneLayer: typeof SceneLayer;
  }
}
