import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Answer, File, Load } from '../Sandbox';
import { kept } from './cache';
import { atlas, isPacked, picture } from './pictures';
import { strangerScene } from './strange';
import { sceneOf, usedPictures } from './usage';
import { make } from './workshop';

type Maker = (load: Load, ...parts: string[]) => Promise<File['body'] | undefined>;

/** The resource tree: who makes which files. Names are exact, capitals and blanks included. */
const tree: [paths: RegExp, make: Maker][] = [
  [/^((?:ui|client)\/.+)\.(?:scene|prefab)$/, makeScene],
  [/^(.+)\.(atlas)$/, makeAtlas],
  [/^res\/(?:spine|spine_censor|image\/\w+\/spine)\/((.+?)(?:_\d+)?\.(?:bin|png))$/, makeSkeleton],
  [/^res\/sound\/\w+\/(.+)\.\w+$/, makeSound],
  [/^res\/image\/(\w+)\/\1\.json$/, makeLanguage],
  [/^res\/map\/data\/(.+)\.json$/, makeMap],
  [/^res\/image\/com\/devil\/(config)\.dat$/, makeWalkGrid],
  [/^(.+\.(?:png|jpg))$/, makePicture],
];

const types: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  mp3: 'audio/wav',
  bin: 'application/octet-stream',
  dat: 'application/octet-stream',
};

export const answer: Answer = async ({ pathname }, load) => {
  const path = decodeURIComponent(pathname.slice(1));
  const [pattern, make] = tree.find(([paths]) => paths.test(path)) ?? [];
  const isOutside = path.split('/').includes('..');
  const body = isOutside ? undefined : await make?.(load, ...pattern!.exec(path)!.slice(1));
  if (body) return { type: types[path.split('.').at(-1)!] ?? 'application/json', body };
  console.log(`Sandbox: there is no ${path}`);
  return undefined;
};

/** Below `client/` lie the spare scenes of all pages, too, as in a build. */
async function makeScene(load: Load, place: string) {
  const path = place.replace(/^client\/ui\//, 'ui/');
  if (!existsSync(fileURLToPath(new URL(`../scenes/${path}.ts`, import.meta.url)))) return undefined;
  const scene = await sceneOf(path, load);
  const isStrange = process.env.STRANGE && place === path && path.startsWith('ui/');
  return JSON.stringify(isStrange && scene ? await strangerScene(scene) : scene);
}

async function makeAtlas(load: Load, folder: string, name: string) {
  return atlas(folder, name, await usedPictures(load));
}

/** A picture, or the page of an atlas: where pictures lie in a folder of the same name. */
async function makePicture(load: Load, place: string) {
  const used = await usedPictures(load);
  if (isPacked(place, used)) return undefined;
  // Below `client/` lie the spare ones, too, as in a build.
  const path = place.replace(/^client\/(?=ui\/|res\/)/, '');
  const [, folder, page, name] = /^(.+\/)((?:\d+\.)?([^/]+)\.png)$/.exec(path) ?? [];
  return (folder && (await atlas(folder + name, page, used))) || picture(path, used);
}

async function makeSkeleton(_load: Load, name: string, id: string) {
  return kept(['sandbox/skeletons', 'sandbox/art'], id, name, () => make('skeleton', id));
}

async function makeSound(_load: Load, id: string) {
  return kept(['sandbox/sounds'], id, 'sound', () => make('sound', id));
}

async function makeMap(load: Load, id: string) {
  const { mapFile } = await load<typeof import('../maps/map')>('maps/map.ts');
  return mapFile(id);
}

async function makeWalkGrid(load: Load) {
  const { beastRoom, walkGrid } = await load<typeof import('../maps/walkGrid')>('maps/walkGrid.ts');
  return walkGrid(beastRoom);
}

async function makeLanguage(load: Load, code: string) {
  const { languagePack } = await load<typeof import('./language')>('resources/language.ts');
  return languagePack(code);
}
