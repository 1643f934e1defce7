import { defineConfig, type Plugin, type ResolveModulePreloadDependenciesFn } from 'vite';
import { bring } from './scripts/bring.ts';
import { writeFaces } from './scripts/faces.ts';

/** Pages of an operator's own load these by name; all other files are named after what is in them. */
const forOwnPages = { client: './page/client.ts', style: './page/client.css' };

const output = {
  entryFileNames: ({ name }: { name: string }) => (name === 'client' ? 'client.js' : 'assets/[name]-[hash].js'),
  assetFileNames: ({ names }: { names: string[] }) =>
    names.includes('style.css') ? 'client.css' : 'assets/[name]-[hash][extname]',
};

/**
 * What asks for the first files runs at once: on the built page as a script of its own, on an operator's own page as the
 * beginning of `client.js`, which fetches the client then.
 */
const runFirst: Plugin = {
  name: 'run-first',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(_html, { bundle = {} }) {
      const first = Object.values(bundle).find(({ name }) => name === 'first');
      return [{ tag: 'script', attrs: { type: 'module', src: `./${first?.fileName}` }, injectTo: 'head-prepend' }];
    },
  },
  generateBundle(_options, bundle) {
    const { 'client.js': client, ...others } = bundle;
    const first = Object.values(others).find(({ name }) => name === 'first');
    if (client?.type !== 'chunk' || first?.type !== 'chunk') return;
    const next = client.imports.flatMap((file) => [
      file,
      ...(bundle[file]?.type === 'chunk' ? bundle[file].imports : []),
    ]);
    const files = [...new Set(next)].map((file) => `import("./${file}")`);
    client.code = `${first.code}await Promise.all([${files}]);`;
  },
};

/**
 * Only what the page begins with: Safari never asks again for a part of the code that has failed to come while it was
 * preloaded, not even once the page has started anew.
 */
const preloaded: ResolveModulePreloadDependenciesFn = (_file, files, { hostType }) =>
  hostType === 'html' ? files : [];

export default defineConfig(async ({ command }) => {
  await writeFaces({ isBuild: command === 'build' });
  const plugins: Plugin[] = [bring(), runFirst];
  if (command === 'serve') {
    const { sandbox } = await import('./sandbox/plugin.ts');
    plugins.push(sandbox());
  }
  return {
    base: './',
    plugins,
    server: { host: '127.0.0.1' },
    // Only the engine imports packages. Looking for them in all files would take longer than the rest of a first start.
    optimizeDeps: { entries: ['src/engine/**/*.ts', '!**/*.test.ts'], holdUntilCrawlEnd: false },
    build: {
      // Of es2022, static blocks are beyond iPhones that end with iOS 15.
      target: ['es2022', 'safari16'],
      modulePreload: { resolveDependencies: preloaded },
      assetsInlineLimit: 0,
      chunkSizeWarningLimit: 4000,
      rolldownOptions: {
        input: { index: './index.html', first: './page/first.ts', ...forOwnPages },
        output,
        // One picture has two names, which differ in case alone. Its painter takes long, which needs no telling either.
        checks: { filenameConflict: false, bundlerTimings: false },
      },
    },
  };
});
