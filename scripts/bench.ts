import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { needChromium } from '../tests/setup/chromium.ts';
import type { FrameFigure } from './bench/page';
import { benchWire } from './bench/wire';
import { generate } from './generate.ts';

/** How fast it is. Everything is held against something else in the same run: machines differ, ratios hardly. */

declare const run: () => Promise<FrameFigure[]>;

async function measureFrames() {
  const server = await createServer({
    // Of its own: the bench needs parts of Pixi that the game does without.
    cacheDir: 'node_modules/.vite/bench',
    optimizeDeps: { entries: ['scripts/bench/page.ts'] },
    server: { port: 0, hmr: false },
    logLevel: 'error',
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath: needChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 720, height: 1280 } });
    page.on('pageerror', (fault) => console.error(fault));
    await page.goto(new URL('scripts/bench/', server.resolvedUrls!.local[0]).href);
    await page.waitForFunction(() => 'run' in globalThis, undefined, { timeout: 120_000 });
    return await page.evaluate(() => run());
  } finally {
    await browser.close();
    await server.close();
  }
}

function print(what: string, ratio: number, goal: number, details = '') {
  const verdict = ratio <= goal ? 'ok  ' : 'SLOW';
  console.log(`${verdict} ${ratio.toFixed(2)} (goal ${goal.toFixed(2)})  ${what}${details}`);
}

generate();
for (const { what, ratio, goal } of benchWire()) print(what, ratio, goal);
for (const { what, time, baseline, baselineTime, goal } of await measureFrames()) {
  const details = `: ${time.toFixed(2)} ms a frame; ${baseline}: ${baselineTime.toFixed(2)} ms`;
  print(what, time / baselineTime, goal, details);
}
