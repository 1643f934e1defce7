import type { SceneEntry } from '../../src/engine/scene/format';
import { packAtlas } from '../art/atlas';
import { OWN_PICTURES, picturesIn } from './pictures';
import { fromCode, fromScene, type Pictures } from './usage';

const files = import.meta.glob<{ scene: SceneEntry }>('../scenes/client/**/*.ts', { eager: true });

/** What the client's own widgets are made of, by path: no operator's resource tree has it. */
export async function broughtFiles() {
  const pictures: Pictures = new Map();
  await fromCode(pictures);
  const brought: Record<string, string | Uint8Array> = {};
  for (const [file, { scene }] of Object.entries(files)) {
    fromScene(pictures, scene);
    brought[file.replace('../scenes/', '').replace(/ts$/, 'scene')] = JSON.stringify(scene);
  }
  const { atlas, ...pages } = packAtlas(OWN_PICTURES, picturesIn(OWN_PICTURES, pictures));
  brought['client/com.atlas'] = atlas;
  for (const [name, page] of Object.entries(pages)) brought[`client/${name}`] = page;
  return brought;
}
