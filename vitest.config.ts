import { defineConfig } from 'vitest/config';
import { chromiumProvider } from './tests/setup/chromium-provider.ts';

/** The format's runtime imports without file endings; Node needs it bundled. */
const inline = ['@esotericsoftware/spine-core'];

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'unit',
          include: ['{src,protocol,sandbox,scripts}/**/*.test.ts'],
          setupFiles: ['tests/setup/node.ts'],
          testTimeout: 30_000,
          server: { deps: { inline } },
        },
      },
      {
        optimizeDeps: { include: ['pixi.js', '@esotericsoftware/spine-core'] },
        server: { host: '127.0.0.1' },
        test: {
          name: 'browser',
          include: ['tests/**/*.test.ts'],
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
    ],
  },
});
