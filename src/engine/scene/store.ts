import { awaitFiles } from '../awaitFiles';
import { loader } from '../loader';
import { classes } from './classes';
import { entriesOf, isScript, type SceneEntry } from './format';

/** Scene files may be named with or without their ending. */
const fileOf = (path: string) => (/\.(scene|prefab)$/.test(path) ? path : `${path}.scene`);

/** The scenes that the widgets of a scene are built on. Those that a script entry makes are written out in place. */
function innerScenes(scene: SceneEntry) {
  const elements = [...entriesOf(scene)].filter((entry) => !isScript(entry));
  const paths = elements.map(({ made, props }) => made?.scene ?? classes.sceneOf(String(props?.runtime)));
  return new Set(paths.filter((path) => path !== undefined));
}

/** The backgrounds: large pictures that are files of their own. */
function groundsOf(scene: SceneEntry) {
  const shown = [...entriesOf(scene)].filter(({ props }) => !classes.hasPlaceholder(String(props?.runtime)));
  const skins = shown.map((entry) => String(entry.props?.skin ?? ''));
  return [...new Set(skins.filter((skin) => skin.endsWith('.jpg')))];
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

  /** Calls back when the scene's backgrounds are loaded or missing, and after `ms` at the latest. */
  awaitGrounds(scene: SceneEntry, ms: number, done: () => void) {
    awaitFiles(groundsOf(scene), ms, done);
  },
};
