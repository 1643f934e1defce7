import { loader } from '../loader';
import { classes } from './classes';
import { entriesOf, type SceneEntry } from './format';

/** Scene files may be named with or without their ending. */
const fileOf = (path: string) => (/\.(scene|prefab)$/.test(path) ? path : `${path}.scene`);

/** The scenes that the widgets of a scene are built on. */
function innerScenes(scene: SceneEntry) {
  const keys = [...entriesOf(scene)].map((entry) => entry.props?.runtime).filter((key) => key !== undefined);
  const paths = keys.map((key) => classes.sceneOf(String(key))).filter((path) => path !== undefined);
  return [...new Set(paths)];
}

/** Scene files. One counts as loaded when the scenes of the widgets in it are there too, so that it builds at once. */
export const scenes = {
  get(path: string) {
    return loader.get(fileOf(path)) as SceneEntry | undefined;
  },

  /** Answers with the scene, or with nothing when it or one within it is missing. */
  load(path: string, done: (scene: SceneEntry | undefined) => void) {
    const asked = new Set<string>();
    let open = 0;
    let complete = true;
    const ask = (next: string) => {
      if (asked.has(next)) return;
      asked.add(next);
      open++;
      loader.load(fileOf(next), (scene) => {
        open--;
        if (scene) innerScenes(scene as SceneEntry).forEach(ask);
        else complete = false;
        if (!open) done(complete ? scenes.get(path) : undefined);
      });
    };
    ask(path);
  },
};
