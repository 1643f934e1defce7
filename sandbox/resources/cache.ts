import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export type Files = Record<string, string | Uint8Array>;

const root = fileURLToPath(new URL('../../', import.meta.url));
const cache = join(root, '.cache/sandbox');

/** Two requests for the same files wait for the same making. */
const making = new Map<string, Promise<Files>>();

/** All files below the folders of the project, by their paths in it. */
export async function filesBelow(...folders: string[]) {
  const lists = folders.map(async (folder) => {
    const names = await readdir(join(root, folder), { recursive: true }).catch(() => []);
    return names.map((name) => `${folder}/${name.replaceAll('\\', '/')}`);
  });
  return (await Promise.all(lists)).flat();
}

export const read = (path: string) => readFile(join(root, path), 'utf8');

/** How long a look at the files holds, in ms: a page asks for hundreds at once, and a busy machine looks slowly. */
const LOOK = 300;
const looks = new Map<string, { until: number; state: Promise<string> }>();

/** Another text whenever a file below the folders has changed. */
export function stateOf(...folders: string[]) {
  const key = folders.join();
  const last = looks.get(key);
  if (last && Date.now() < last.until) return last.state;
  const start = Date.now();
  const next = { until: Number.POSITIVE_INFINITY, state: look(folders) };
  next.state.finally(() => (next.until = Date.now() + Math.max(LOOK, 20 * (Date.now() - start))));
  looks.set(key, next);
  return next.state;
}

async function look(folders: string[]) {
  const files = await filesBelow(...folders);
  // A file may go while we look.
  const timeOf = (file: string) =>
    stat(join(root, file)).then(
      ({ mtimeMs }) => mtimeMs,
      () => 0,
    );
  const states = files.map(async (file) => `${file} ${await timeOf(file)}`);
  return hash((await Promise.all(states)).join('\n'));
}

export const hash = (text: string) => createHash('sha1').update(text).digest('base64url').slice(0, 12);

/** A file that is costly to make. It is kept on disk, with all that are made with it, until a source changes. */
export async function kept(sources: string[], set: string, name: string, make: () => Files | Promise<Files>) {
  const place = join(cache, sources[0], await stateOf(...sources), encodeURIComponent(set));
  const file = await readFile(join(place, encodeURIComponent(name))).catch(() => undefined);
  if (file) return file;
  if (!making.has(place))
    making.set(
      place,
      makeAll(place, make).finally(() => making.delete(place)),
    );
  const files = await making.get(place);
  return files?.[name];
}

async function makeAll(place: string, make: () => Files | Promise<Files>) {
  const files = await make();
  const draft = `${place} ${process.pid}`;
  await mkdir(draft, { recursive: true });
  await Promise.all(
    Object.entries(files).map(([name, body]) => writeFile(join(draft, encodeURIComponent(name)), body)),
  );
  // Another process may have been faster.
  await rename(draft, place).catch(() => rm(draft, { recursive: true }));
  await forgetOthers(dirname(place));
  return files;
}

/** Throws away what older sources have made; another process may still write there. */
async function forgetOthers(state: string) {
  const others = (await readdir(dirname(state))).filter((name) => name !== basename(state));
  await Promise.allSettled(others.map((name) => rm(join(dirname(state), name), { recursive: true, force: true })));
}
