import { defineConfig, type Plugin } from 'vite';

/** The names by which the client asks for its two faces, and the free faces that the page brings for them. */
const faces: Record<string, string> = {
  'Noto Sans SC': 'Microsoft YaHei',
  'Ma Shan Zheng': 'MyFont',
};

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

/** Gives the page's faces the client's names, and leaves out a second format that no browser here needs. */
const renameFaces = {
  postcssPlugin: 'rename-faces',
  Declaration: {
    'font-family': (declaration: { value: string }) => {
      const name = declaration.value.replaceAll(/['"]/g, '');
      if (faces[name]) declaration.value = `"${faces[name]}"`;
    },
    src: (declaration: { value: string }) => {
      const [woff2, ...rest] = declaration.value.split(', ');
      if (!rest.length || !woff2.includes('woff2') || woff2.includes('local(')) return;
      declaration.value = woff2.includes('noto-sans-sc') ? `${ownFaces}, ${woff2}` : woff2;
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
  const plugins: Plugin[] = [];
  if (command === 'serve') {
    const { sandbox } = await import('./sandbox/plugin.ts');
    plugins.push(sandbox());
  }
  return {
    base: './',
    plugins,
    css: { postcss: { plugins: [renameFaces] } },
    server: { host: '127.0.0.1' },
    optimizeDeps: { include: ['pixi.js', '@esotericsoftware/spine-core'] },
    build: {
      target: 'es2022',
      assetsInlineLimit: 0,
      chunkSizeWarningLimit: 4000,
      rolldownOptions: { input: { index: './index.html', ...forOwnPages }, output },
    },
  };
});
