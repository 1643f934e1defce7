import { hash, kept } from './cache';
import type { Pictures } from './usage';
import { make } from './workshop';

const sources = ['sandbox/art', 'sandbox/maps'];

/** Scenes and code use the pictures of every language under their Chinese path. */
const usedPath = (path: string) =>
  path.replace(/^(ui\/|res\/image\/)(?!com\/|panel\/)\w+\//, (_, folder) => `${folder}cn/`);

/** A picture by itself. */
export function picture(path: string, used: Pictures) {
  const size = used.get(usedPath(path)) ?? {};
  return kept(sources, `${path} ${hash(JSON.stringify(size))}`, 'picture', () => make('picture', path, size));
}

/** A file of the atlas that holds a folder's pictures: `atlas` itself, or one of its pages, `common.png`. */
export async function atlas(folder: string, name: string, used: Pictures) {
  const prefix = `${folder}/`;
  const length = usedPath(prefix).length;
  const pictures = [...used]
    .filter(([path]) => path.startsWith(usedPath(prefix)) && /^[^/]+\.png$/.test(path.slice(length)))
    .map(([path, size]) => [path.slice(length), size] as const);
  if (!pictures.length && !used.has(usedPath(`${folder}.atlas`))) return undefined;
  return kept(sources, `${folder} ${hash(JSON.stringify(pictures))}`, name, () => make('atlas', prefix, pictures));
}
