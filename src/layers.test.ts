import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { expect, test } from 'vitest';

/** From the ground up; the features stand side by side. */
const layers = [['engine'], ['net'], ['core'], ['data'], ['session'], ['module']];

const root = import.meta.dirname;
const levelOf = (folder: string) => layers.findIndex((folders) => folders.includes(folder));

/** Every import of a file, as "engine/stage", or with a leading ".." if it leads out of src. */
function importsOf(file: string) {
  const text = readFileSync(join(root, file), 'utf8');
  const found = text.matchAll(/\b(?:from|import)\s*\(?\s*['"](\.[^'"]+)['"]/g);
  return [...found].map(([, path]) => relative(root, join(root, dirname(file), path)));
}

test('a folder imports only from those beneath it, and the game nothing from outside', () => {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((file) => /^.+[\\/].+\.ts$/.test(file));
  const sources = files.filter((file) => !file.endsWith('.test.ts'));
  const wrong = sources.flatMap((file) => {
    const level = levelOf(file.split(/[\\/]/)[0]);
    const isAllowed = (path: string) => {
      const target = levelOf(path.split(/[\\/]/)[0]);
      return target >= 0 && target <= level;
    };
    return importsOf(file)
      .filter((path) => !isAllowed(path))
      .map((path) => `${file} imports ${path}`);
  });
  expect(sources.length).toBeGreaterThan(100);
  expect(wrong).toEqual([]);
});
