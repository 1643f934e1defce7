import { Global } from '../src/core/Global';
import { registerClasses } from '../src/core/registry';
import { PanelManager } from '../src/core/ui/PanelManager';
import { set } from '../src/engine/set';
import { stage } from '../src/engine/stage';
import { Gallery } from './Gallery';

registerClasses(
  import.meta.glob(['./module/{comp,hero/prefab}/**/*.ts', '!**/*.test.ts'], { base: '../src', eager: true }),
);
// A canvas measures a face that is still on its way wrongly.
await Promise.allSettled([...document.fonts].map((face) => face.load()));
Global.init();

const gallery = stage.addChild(new Gallery());
/** Keeps to the part of the stage that screens use; the rest is covered. */
const followScreen = () => set(gallery, { top: Global.STAGE_PY, bottom: Global.STAGE_PY });
stage.on('screen', followScreen);
followScreen();
// Panels that a page opens lie above it.
PanelManager.init();
gallery.open(decodeURIComponent(location.hash.slice(1)));
gallery.on('change', (section: string) => {
  location.hash = section;
});
