import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { chromiumProvider } from './tests/setup/chromium-provider.ts';

/**
 * The format's runtime imports without file endings, which Node can't, and its maps name sources that it doesn't bring: one
 * file without them is made of it.
 */
const optimizer = { ssr: { enabled: true, include: ['@esotericsoftware/spine-core'] } };

/** Every test file loads the renderer anew: its one large file comes three times as fast as its many small ones. */
const wholePixi = fileURLToPath(new URL('./node_modules/pixi.js/dist/pixi.mjs', import.meta.url));

/** The unit tests take the whole machine; a browser needs most of it, too. */
const afterUnits = { groupOrder: 1 };

export default defineConfig({
  test: {
    // What the client says of spoilt scenes and files is news only where a test fails.
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'unit',
          include: ['{src,protocol,sandbox,scripts}/**/*.test.ts'],
          setupFiles: ['tests/setup/node.ts'],
          pool: 'threads',
          testTimeout: 30_000,
          hookTimeout: 60_000,
          deps: { optimizer },
          alias: [{ find: /^pixi\.js(\/.*)?$/, replacement: wholePixi }],
        },
      },
      {
        optimizeDeps: { include: ['pixi.js', '@esotericsoftware/spine-core'] },
        server: { host: '127.0.0.1' },
        test: {
          name: 'browser',
          include: ['tests/*.test.ts'],
          testTimeout: 60_000,
          // All files share one page and its renderer: opening one takes longer than most tests.
          fileParallelism: false,
          sequence: afterUnits,
          isolate: false,
          browser: {
            enabled: true,
            headless: true,
            provider: chromiumProvider(),
            instances: [{ browser: 'chromium' }],
            screenshotFailures: false,
            ui: false,
            viewport: { width: 720, height: 1280 },
          },
        },
      },
      {
        test: {
          name: 'play',
          include: ['tests/play/*.test.ts'],
          globalSetup: 'tests/setup/playground.ts',
          maxWorkers: '50%',
          sequence: { groupOrder: 2 },
          // Whoever waits in vain says so himself.
          testTimeout: 600_000,
          hookTimeout: 600_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
    ],
  },
});
