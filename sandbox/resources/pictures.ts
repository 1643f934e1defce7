import { fitsPage } from '../art/atlas';
import { hash, kept } from './cache';
import type { Pictures } from './usage';
import { make } from './workshop';

const sources = ['sandbox/art', 'sandbox/maps'];

/** Scenes and code use the pictures of every language under their Chinese path. */
const usedPath = (path: string) =>
  path.replace(/^(ui\/|res\/image\/)(?!com\/|panel\/)\w+\//, (_, folder) => `${folder}cn/`);

/** Whether a picture of the tree lies in the atlas of its folder, and nowhere else. */
export function isPacked(path: string, used: Pictures) {
  const size = path.startsWith('ui/') && path.endsWith('.png') && used.get(usedPath(path));
  return size ? fitsPage(path, size) : false;
}

/** A picture by itself. A "spare" one is for whoever has no such file. */
export function picture(path: string, used: Pictures, kind: 'picture' | 'spare' = 'picture') {
  const size = used.get(usedPath(path)) ?? {};
  return kept(sources, `${kind} ${path} ${hash(JSON.stringify(size))}`, 'picture', () => make(kind, path, size));
}

/** The pictures of the client's own widgets lie in one atlas, whatever their folders are. */
export const OWN_PICTURES = 'client/com/';

/** What an atlas holds, by the names in it. */
export const picturesIn = (prefix: string, used: Pictures) =>
  [...used]
    .filter(([path]) => path.startsWith(prefix) && path.endsWith('.png'))
    .map(([path, size]) => [path.slice(prefix.length), size] as const)
    .filter(([name]) => prefix === OWN_PICTURES || !name.includes('/'));

/** A file of the atlas that holds a folder's pictures: `atlas` itself, or one of its pages, `common.png`. */
export async function atlas(folder: string, name: string, used: Pictures) {
  const prefix = `${folder}/`;
  const pictures = picturesIn(usedPath(prefix), used);
  if (!pictures.length && !used.has(usedPath(`${folder}.atlas`))) return undefined;
  return kept(sources, `${folder} ${hash(JSON.stringify(pictures))}`, name, () => make('atlas', prefix, pictures));
}
