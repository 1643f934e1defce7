import { defineBrowserProvider } from '@vitest/browser';
import { type Browser, chromium, type Page } from 'playwright-core';
import { needChromium } from './chromium.ts';

/** Runs browser tests in the system's own Chromium; Vitest's ready-made providers bring a browser of theirs. */
export function chromiumProvider() {
  return defineBrowserProvider({
    options: {},
    name: 'system-chromium',
    supportedBrowser: ['chromium'],
    providerFactory: () => {
      let browser: Promise<Browser> | undefined;
      const pages = new Map<string, Page>();
      return {
        name: 'system-chromium',
        supportsParallelism: true,
        getCommandsContext: (id: string) => ({ page: pages.get(id) }),
        async openPage(id: string, url: string) {
          browser ??= chromium.launch({ executablePath: needChromium() });
          const context = await (await browser).newContext({ viewport: { width: 720, height: 1280 } });
          const page = await context.newPage();
          pages.set(id, page);
          await page.goto(url);
        },
        async getCDPSession(id: string) {
          const page = pages.get(id);
          if (!page) throw new Error(`no page ${id}`);
          return page.context().newCDPSession(page);
        },
        async close() {
          await (await browser)?.close();
        },
      };
    },
  });
}
