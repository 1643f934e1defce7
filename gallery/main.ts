import { registerClasses } from '../src/core/registry';
import { PanelManager } from '../src/core/ui/PanelManager';
import { loader } from '../src/engine/loader';
import { stage } from '../src/engine/stage';
import { Gallery } from './Gallery';

/** Wide windows show the gallery in their middle. */
const fit = () => {
  stage.scaleMode = stage.screenWidth / stage.screenHeight > 720 / 1280 ? 'fixedHeight' : 'fixedWidth';
};

registerClasses(import.meta.glob(['./module/comp/**/*.ts', '!**/*.test.ts'], { base: '../src', eager: true }));
loader.base = '/';
// A canvas measures a face that is still on its way wrongly.
await Promise.allSettled([...document.fonts].map((face) => face.load()));
stage.on('screen', fit);
stage.open({ width: 720, height: 1280, scaleMode: 'fixedWidth', portrait: true });

const gallery = stage.addChild(new Gallery());
// Panels that a page opens lie above it.
PanelManager.init();
gallery.open(decodeURIComponent(location.hash.slice(1)));
gallery.on('change', (section: string) => {
  location.hash = section;
});
