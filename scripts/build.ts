import { appendFileSync, readdirSync, readFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { build } from 'vite';
import { generate } from './generate.ts';

const LICENSES = 'licenses.md';

/** What an operator puts on a host: the page and its bundles, without the sandbox, and the licences of all in it. */
generate();
await build({ logLevel: 'warn', build: { license: { fileName: LICENSES } } });
for (const face of ['noto-sans-sc', 'ma-shan-zheng']) {
  const license = readFileSync(`node_modules/@fontsource/${face}/LICENSE`, 'utf8');
  appendFileSync(`dist/${LICENSES}`, `\n## ${face}\n\n${license}\n`);
}
appendFileSync(
  `dist/${LICENSES}`,
  '\n## game-icons.net\n\nThe pictures that the build brings along contain icons of game-icons.net, which are licensed under CC BY 3.0: https://creativecommons.org/licenses/by/3.0/\n',
);
/** Hosts that can send these needn't compress anything on its way, and it gets smaller. */
async function compress(path: string) {
  const content = await readFile(path);
  await writeFile(`${path}.br`, await promisify(brotliCompress)(content));
  await writeFile(`${path}.gz`, await promisify(gzip)(content, { level: 9 }));
}

const files = readdirSync('dist/assets', { recursive: true, encoding: 'utf8' });
const texts = files.filter((file) => /\.(js|css|scene|atlas)$/.test(file));
await Promise.all(texts.map((file) => compress(`dist/assets/${file}`)));
console.log('\n  dist/ is ready for a web host, with the settings of public/config.js.\n');
