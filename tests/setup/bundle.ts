import { readdirSync, readFileSync } from 'node:fs';
import { build, type Plugin, type Rolldown } from 'vite';
import { writeFaces } from '../../scripts/faces.ts';

/** Where tests look into the client. */
const looked = /(?<=import\('\/)src\/[^']+/g;

const types: Record<string, string> = { ts: 'text/javascript', js: 'text/javascript', css: 'text/css' };

/**
 * The client comes in some sixty files in place of 1,800, for which a busy machine would take minutes. What tests look into
 * keeps its address.
 */
export async function bundle(): Promise<Plugin> {
  await writeFaces();
  const tests = readdirSync('tests/play').map((name) => readFileSync(`tests/play/${name}`, 'utf8'));
  const entries = new Set(['page/boot.ts', ...tests.flatMap((test) => test.match(looked) ?? [])]);
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    base: './',
    mode: 'development',
    build: {
      write: false,
      minify: false,
      target: 'es2022',
      assetsInlineLimit: 0,
      rolldownOptions: {
        input: Object.fromEntries([...entries].map((path) => [path, path])),
        preserveEntrySignatures: 'strict',
        output: { entryFileNames: '[name]' },
      },
    },
  })) as Rolldown.RolldownOutput;
  const files = new Map<string, string | Uint8Array>();
  for (const file of output) files.set(`/${file.fileName}`, file.type === 'chunk' ? file.code : file.source);
  return {
    name: 'bundle',
    configureServer({ middlewares }) {
      middlewares.use(({ url = '' }, response, next) => {
        const file = files.get(url);
        if (file === undefined) return next();
        const type = types[url.slice(url.lastIndexOf('.') + 1)];
        if (type) response.setHeader('content-type', type);
        response.end(file);
      });
    },
  };
}
