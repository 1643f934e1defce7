import type { SceneEntry } from '../../src/engine/scene/format';
import { packAtlas } from '../art/atlas';
import { OWN_PICTURES, picturesIn } from './pictures';
import { fromCode, fromScene, type Pictures } from './usage';

const files = import.meta.glob<{ scene: SceneEntry }>('../scenes/{client,ui}/**/*.ts', { eager: true });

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
  const { atlas, ...pages } = packAtlas(OWN_PICTURES, picturesIn(OWN_PICTURES, pictures));
  return { ...brought, ...pages, 'com.atlas': atlas };
}
