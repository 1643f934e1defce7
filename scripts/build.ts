import { appendFileSync, readFileSync } from 'node:fs';
import { build } from 'vite';
import { writeProtocol } from './protocol.ts';

const LICENSES = 'licenses.md';

/** What an operator puts on a host: the page and its bundles, without the sandbox, and the licences of all in it. */
writeProtocol();
await build({ logLevel: 'warn', build: { license: { fileName: LICENSES } } });
for (const face of ['noto-sans-sc', 'ma-shan-zheng']) {
  const license = readFileSync(`node_modules/@fontsource/${face}/LICENSE`, 'utf8');
  appendFileSync(`dist/${LICENSES}`, `\n## ${face}\n\n${license}\n`);
}
console.log('\n  dist/ is ready for a web host, with the settings of public/config.js.\n');
