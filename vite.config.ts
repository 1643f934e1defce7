import { defineConfig, type Plugin } from 'vite';
import { bring } from './scripts/bring.ts';
import { writeFaces } from './scripts/faces.ts';

/** Pages of an operator's own load these by name; all other files are named after what is in them. */
const forOwnPages = { client: './page/client.ts', style: './page/client.css' };

const output = {
  entryFileNames: ({ name }: { name: string }) => (name === 'client' ? 'client.js' : 'assets/[name]-[hash].js'),
  assetFileNames: ({ names }: { names: string[] }) =>
    names.includes('style.css') ? 'client.css' : 'assets/[name]-[hash][extname]',
};

/** A page of the operator's own names only its first script: that one tells of all others, which then come at once. */
const nameAll: Plugin = {
  name: 'name-all',
  generateBundle(_options, bundle) {
    const client = bundle['client.js'];
    if (client?.type !== 'chunk') return;
    const next = client.imports.flatMap((file) => (bundle[file]?.type === 'chunk' ? bundle[file].imports : []));
    client.code += next.map((file) => `import"./${file}";`).join('');
  },
};

export default defineConfig(async ({ command }) => {
  await writeFaces({ isBuild: command === 'build' });
  const plugins: Plugin[] = [bring(), nameAll];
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
      target: 'es2022',
      assetsInlineLimit: 0,
      chunkSizeWarningLimit: 4000,
      rolldownOptions: { input: { index: './index.html', ...forOwnPages }, output },
    },
  };
});
