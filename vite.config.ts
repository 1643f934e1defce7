import { defineConfig, type Plugin } from 'vite';
import { bring } from './scripts/bring.ts';
import { writeBrush } from './scripts/brush.ts';

/** The Chinese faces that phones and computers have: where one is found, nothing is downloaded for texts. */
const ownFaces = [
  'PingFang SC',
  'PingFangSC-Regular',
  'Noto Sans CJK SC',
  'Noto Sans CJK SC Regular',
  'NotoSansCJKsc-Regular',
  'Noto Sans SC',
  'Source Han Sans SC',
  'HarmonyOS Sans SC',
  'MiSans',
  'Microsoft YaHei',
]
  .map((name) => `local("${name}")`)
  .join(', ');

/**
 * The page brings a free face for texts. It gets the name by which the client asks for it, and loses a second format
 * that no browser here needs.
 */
const textFace = {
  postcssPlugin: 'text-face',
  Declaration: {
    'font-family': (declaration: { value: string }) => {
      if (/^.Noto Sans SC.$/.test(declaration.value)) declaration.value = '"Microsoft YaHei"';
    },
    src: (declaration: { value: string }) => {
      const [woff2, woff] = declaration.value.split(', ');
      if (woff?.includes("format('woff')")) declaration.value = `${ownFaces}, ${woff2}`;
    },
  },
};

/** Pages of an operator's own load these by name; all other files are named after what is in them. */
const forOwnPages = { client: './page/client.ts', style: './page/client.css' };

const output = {
  entryFileNames: ({ name }: { name: string }) => (name === 'client' ? 'client.js' : 'assets/[name]-[hash].js'),
  assetFileNames: ({ names }: { names: string[] }) =>
    names.includes('style.css') ? 'client.css' : 'assets/[name]-[hash][extname]',
};

export default defineConfig(async ({ command }) => {
  await writeBrush({ isBuild: command === 'build' });
  const plugins: Plugin[] = [bring()];
  if (command === 'serve') {
    const { sandbox } = await import('./sandbox/plugin.ts');
    plugins.push(sandbox());
  }
  return {
    base: './',
    plugins,
    css: { postcss: { plugins: [textFace] } },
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
