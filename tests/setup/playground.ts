import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import type { TestProject } from 'vitest/node';
import { bundle } from './bundle.ts';
import { needChromium } from './chromium.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the client and the browser for it are. */
    playground: { port: number; browser: string };
  }
}

/** One server and one browser for all played tests: getting them ready takes longer than most tests. */
export default async function open(project: TestProject) {
  const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error', plugins: [await bundle()] });
  await server.listen();
  // Whoever edits a file meanwhile doesn't disturb the tests.
  await server.watcher.close();
  const browser = await chromium.launchServer({ executablePath: needChromium() });
  const port = Number(new URL(server.resolvedUrls!.local[0]).port);
  project.provide('playground', { port, browser: browser.wsEndpoint() });
  return async () => {
    await browser.close();
    await server.close();
  };
}
