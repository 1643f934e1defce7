import { frame } from '../../engine/frame';
import type { Node } from '../../engine/node';
import { buildInFrames, type Vars } from '../../engine/scene/build';
import { scenes } from '../../engine/scene/store';
import { GROUND_MS } from './grounds';

/** The backgrounds are the largest files: they come together with the other pictures, not after them. */
export function fetchGrounds(path: string) {
  const scene = scenes.get(path);
  if (scene) scenes.awaitGrounds(scene, GROUND_MS, () => {});
  return scene !== undefined;
}

/** Loads a scene and builds it, as long as somebody waits for it. `done` gets no view if that is not to be had. */
export function loadView(path: string, isAwaited: () => boolean, done: (view: Node | undefined, vars: Vars) => void) {
  const vars: Vars = new Map();
  const finish = (view?: Node) => (isAwaited() ? done(view, vars) : view?.destroy());
  scenes.load(path, (scene) => {
    if (!scene || !isAwaited()) return finish();
    scenes.awaitGrounds(scene, GROUND_MS, () => {
      if (!isAwaited()) return;
      // Large screens take long to build and long to draw for the first time: not both in one frame.
      buildInFrames(scene, vars, (view) => (view ? frame.post(() => finish(view)) : finish()));
    });
  });
}
