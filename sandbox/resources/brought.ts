import type { SceneEntry } from '../../src/engine/scene/format';
import { packAtlas } from '../art/atlas';
import { OWN_PICTURES, picture, picturesIn } from './pictures';
import { fromCode, fromScene, type Pictures } from './usage';

const files = import.meta.glob<{ scene: SceneEntry }>('../scenes/{client,ui}/**/*.ts', { eager: true });

/** For whoever lacks it in his tree. */
const isSpare = (path: string) => /^(ui|res)\/.+\.(png|jpg)$/.test(path);

/** Beside the scenes of its own widgets those of all pages, for operators who lack some of them. */
const placeOf = (file: string) => file.replace(/^\.\.\/scenes\/(?:client\/)?(.+)\.ts$/, '$1.scene');

/** What the build brings along, by its path below `client/`: what no operator's resource tree has, or perhaps not his. */
export async function broughtFiles() {
  const pictures: Pictures = new Map();
  await fromCode(pictures);
  const brought: Record<string, string | Uint8Array> = {};
  for (const [file, { scene }] of Object.entries(files)) {
    fromScene(pictures, scene);
    brought[placeOf(file)] = JSON.stringify(scene);
  }
  const spares = [...pictures.keys()].filter(isSpare);
  const drawn = spares.map(async (path) => [path, await picture(path, pictures, 'spare')] as const);
  for (const [path, file] of await Promise.all(drawn)) if (file) brought[path] = file;
  const { atlas, ...pages } = packAtlas(OWN_PICTURES, picturesIn(OWN_PICTURES, pictures));
  return { ...brought, ...pages, 'com.atlas': atlas };
}
