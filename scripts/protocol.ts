import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { generate } from './protocol/generate';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const source = join(root, 'protocol');
const target = join(root, 'src/net/wire');

/** Makes `src/net/wire/` from the catalogue. Files that stay the same are left alone, so that watchers stay calm. */
export function writeProtocol() {
  const names = readdirSync(source).filter((name) => name.endsWith('.txt'));
  const areas = names.sort().map((name) => [basename(name, '.txt'), readFileSync(join(source, name), 'utf8')]);
  const files = generate(Object.fromEntries(areas));

  let written = 0;
  for (const [path, text] of files) {
    const file = join(target, path);
    if (existsSync(file) && readFileSync(file, 'utf8') === text) continue;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
    written++;
  }
  for (const path of readdirSync(target, { recursive: true, encoding: 'utf8' })) {
    if (path.endsWith('.ts') && !files.has(path.replaceAll('\\', '/'))) rmSync(join(target, path));
  }
  return written;
}
