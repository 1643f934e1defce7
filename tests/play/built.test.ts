import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { chromium, type Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startSandbox } from '../../sandbox/server';
import type { Global as Configuration } from '../../src/core/Global';
import type { BasePanel } from '../../src/core/ui/BasePanel';
import type { Node } from '../../src/engine/node';
import { needChromium } from '../setup/chromium';

const FOLDER = '.cache/built';

/** The page offers it to its host. */
declare const Global: typeof Configuration;

let host: PreviewServer;
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  vi.stubEnv('NODE_ENV', 'production');
  await build({ logLevel: 'error', build: { outDir: FOLDER, emptyOutDir: true } });
  vi.unstubAllEnvs();
  sandbox = await startSandbox();
  const policy = `default-src 'self'; img-src 'self' data:; connect-src 'self' ${sandbox.url} ${sandbox.socket}`;
  const headers = { 'content-security-policy': policy };
  const address = { host: '127.0.0.1', port: 0 };
  host = await preview({ logLevel: 'error', build: { outDir: FOLDER }, preview: { ...address, headers } });
});

afterAll(async () => {
  sandbox.close();
  await host.close();
});

/** In bytes, compressed. */
function weigh(scripts: readonly string[]) {
  const sizes = scripts.map((script) => gzipSync(readFileSync(`${FOLDER}/${script}`)).length);
  return sizes.reduce((sum, size) => sum + size);
}

test('the login screen and the city come without what only other screens need', () => {
  const page = readFileSync(`${FOLDER}/index.html`, 'utf8');
  const first = page.match(/assets\/[^"]+\.js/g) ?? [];
  const all = readdirSync(`${FOLDER}/assets`).filter((name) => name.endsWith('.js'));
  const untilCity = all.filter((name) => !name.startsWith('game-')).map((name) => `assets/${name}`);
  expect([first.length > 1, untilCity.length]).toEqual([true, all.length - 1]);
  // One import can bring all messages or a whole feature with it.
  expect(weigh(first)).toBeLessThan(240 * 1024);
  expect(weigh(untilCity)).toBeLessThan(400_000);
});

test('the build brings the scenes that no resource tree of an operator has', () => {
  const names = readdirSync('sandbox/scenes/client', { recursive: true }).map(String);
  // Nothing of one build may take the place of another's: its name says what is in it.
  const [own] = readdirSync(`${FOLDER}/assets`).filter((name) => /^client-\w{8}$/.test(name));
  const missing = names.filter(
    (name) => name.endsWith('.ts') && !existsSync(`${FOLDER}/assets/${own}/${name.slice(0, -3)}.scene`),
  );
  expect([names.length > 0, missing]).toEqual([true, []]);
});

async function openPage() {
  const browser = await chromium.launch({ executablePath: needChromium() });
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  // A busy machine takes its time.
  page.setDefaultTimeout(0);
  return { browser, page };
}

/** Enters the built game, with its services and resources at another address, once `prepare` has set the page up. */
async function enter(prepare: (page: Page) => Promise<unknown>) {
  const { browser, page } = await openPage();
  const complaints: string[] = [];
  page.on('console', (line) => line.type() === 'error' && complaints.push(line.text()));
  page.on('pageerror', (fault) => complaints.push(String(fault.stack)));
  await page.route('**/config.js', async (route) => {
    route.fulfill({ response: await route.fetch({ url: `${sandbox.url}config.js` }) });
  });
  await prepare(page);
  await page.goto(`${host.resolvedUrls!.local[0]}?TARGET_SERVER_ID=6&GLOBAL_LANG=en`);
  await page.waitForFunction(() => 'Global' in globalThis);
  return { browser, page, complaints };
}

/** Where an element of a screen is, and whether that screen shows; nothing else may cover it. */
function look([name, key]: string[]) {
  const above = Global.uiroot.parent!.children;
  const screens = [...Global.uiLayer.children, ...Global.topLayer.children, ...above] as BasePanel[];
  const shown = screens.find((child) => child.name === name && child.inStage?.());
  const node = (shown?.ui as Record<string, Node> | undefined)?.[key];
  const isLoading = above.some(({ mouseEnabled }) => mouseEnabled);
  return { isShown: Boolean(shown) && !isLoading, place: node?.toStage({ x: node.width / 2, y: node.height / 2 }) };
}

/** In ms of the client's own time, which goes on with the frames: what has just come up takes no press. */
const REST = 400;
const rest = `new Promise((done) => {
  const wait = (start) => requestAnimationFrame((stamp) => (stamp - start < ${REST} ? wait(start) : done()));
  requestAnimationFrame(wait);
})`;

/** Presses the button of the bag, which is half as far off on the page as on the stage. */
async function tapBag(page: Page) {
  await expect.poll(async () => (await page.evaluate(look, ['tianGongUI'])).isShown).toBe(true);
  await page.evaluate(rest);
  const { place } = await page.evaluate(look, ['tianGongUI', 'btnBag']);
  await page.mouse.click(place!.x / 2, place!.y / 2);
}

const seesBag = (page: Page) => expect.poll(async () => (await page.evaluate(look, ['bagPanel'])).isShown).toBe(true);

test('the built game runs with its services and resources at another address, also without the scene of a page and its background', async () => {
  const nothing = { status: 404, headers: { 'access-control-allow-origin': '*' } };
  const lost = /^\/ui\/(panel\/bag\/BagPanel\.scene|com\/common\/bg_page\.jpg)$/;
  const spares: string[] = [];
  const warnings: string[] = [];
  const { browser, page, complaints } = await enter(async (page) => {
    await page.route(
      ({ pathname }) => lost.test(pathname),
      (route) => route.fulfill(nothing),
    );
    page.on('response', (answer) => {
      const [, spare] = /assets\/client-\w+(\/ui\/.+)$/.exec(answer.url()) ?? [];
      if (spare && answer.ok()) spares.push(spare);
    });
    page.on('console', (line) => warnings.push(line.text()));
  });
  await tapBag(page);
  await seesBag(page);
  await page.screenshot({ path: '.cache/shots/built.png' });
  expect(complaints).toEqual([expect.stringContaining('404'), expect.stringContaining('404')]);
  // With scenes of a stranger those that lack something give way, too.
  const unnamed = spares.filter((path) => !warnings.some((text) => text.startsWith(`${path.slice(1)} lacks`)));
  expect(unnamed.map((path) => lost.test(path))).toEqual([true, true]);
  await browser.close();
});

test('what the login screen is made of comes beside the code, and once', async () => {
  const asked: string[] = [];
  let isHeld = true;
  const { browser, page } = await enter(async (page) => {
    page.on('request', (request) => asked.push(new URL(request.url()).pathname));
    await page.route('**/assets/main-*.js', async (route) => {
      await expect.poll(() => asked.filter((path) => /^\/(ui|res)\//.test(path)).length).toBe(4);
      isHeld = false;
      return route.continue();
    });
  });
  await expect.poll(async () => (await page.evaluate(look, ['tianGongUI'])).isShown).toBe(true);
  const twice = asked.filter((path, index) => /\/log(in|o)\b/.test(path) && asked.indexOf(path) < index);
  expect([isHeld, twice]).toEqual([false, []]);
  await browser.close();
});

test('a press in the city needs code that comes only at the second try: it happens then', async () => {
  let arrive = () => {};
  const isPressed = new Promise<void>((resolve) => (arrive = resolve));
  const asked: string[] = [];
  const { browser, page } = await enter((page) =>
    page.route('**/assets/game-*.js', async (route) => {
      asked.push(route.request().url());
      if (asked.length === 1) return route.abort();
      await isPressed;
      return route.continue();
    }),
  );
  await tapBag(page);
  await page.waitForTimeout(500);
  expect((await page.evaluate(look, ['bagPanel'])).isShown).toBe(false);
  arrive();
  await seesBag(page);
  expect(asked).toHaveLength(2);
  await browser.close();
});

test('where code fails to come again and again, the page starts anew, but only once the player asks for it', async () => {
  let starts = 0;
  const { browser, page } = await enter(async (page) => {
    page.on('load', () => starts++);
    await page.route('**/assets/game-*.js', (route) => (starts > 1 ? route.continue() : route.abort()));
  });
  await expect.poll(async () => (await page.evaluate(look, ['alert'])).isShown).toBe(true);
  // What was preloaded in vain Safari never asks for again.
  const preloaded = await page.evaluate(
    () => document.querySelectorAll('link[rel=modulepreload][href*="/game-"]').length,
  );
  expect([starts, preloaded]).toEqual([1, 0]);
  await page.evaluate(rest);
  const { place } = await page.evaluate(look, ['alert', 'btnOK']);
  await page.mouse.click(place!.x / 2, place!.y / 2);
  await expect.poll(() => starts).toBe(2);
  await tapBag(page);
  await seesBag(page);
  await browser.close();
});

test('where it never comes, the page starts anew no more than once a minute, also for whoever enters at once', async () => {
  const { browser, page } = await enter(async (page) => {
    await page.route('**/assets/city-*.js', (route) => route.abort());
    // It has failed once before he enters.
    await page.route('**/*lst=*', async (route) => {
      await page.waitForEvent('requestfailed', (request) => request.url().includes('/city-'));
      await page.waitForTimeout(1000);
      return route.continue();
    });
  });
  const canTryAgain = () => {
    const login = Global.topLayer.children.find(({ name }) => name === 'login') as BasePanel | undefined;
    return login?.inStage() && (login.ui as Record<string, Node>).btnEnter.visible;
  };
  await expect.poll(() => page.evaluate(canTryAgain)).toBe(true);
  await browser.close();
});

test('a page whose build has gone from its host starts anew, once for each file that is missing', async () => {
  const nothing = { status: 404, headers: { 'access-control-allow-origin': '*' } };
  let starts = 0;
  let hasScene = false;
  const { browser, page } = await enter(async (page) => {
    page.on('load', () => starts++);
    await page.route('**/assets/main-*.js?*', (route) => route.fulfill(nothing));
    await page.route('**/assets/game-*.js', (route) => (starts > 1 ? route.continue() : route.fulfill(nothing)));
    await page.route('**/BagPanel.scene', (route) => (hasScene ? route.continue() : route.fulfill(nothing)));
  });
  await expect.poll(() => starts).toBe(2);
  await tapBag(page);
  await expect.poll(() => starts).toBe(3);
  await tapBag(page);
  await page.waitForTimeout(1000);
  expect([starts, (await page.evaluate(look, ['bagPanel'])).isShown]).toEqual([3, false]);
  hasScene = true;
  await tapBag(page);
  await seesBag(page);
  await browser.close();
});

test('a page of its own sets the configuration and starts the game, which starts once', async () => {
  const { browser, page } = await openPage();
  const starts: string[] = [];
  page.on('console', (line) => line.text().startsWith('[game start') && starts.push(line.text()));
  const body = `
    <link rel="stylesheet" href="client.css" />
    <script type="module">
      import './client.js';
      Object.assign(Global, { RESHOST: '${sandbox.url}', GLOBAL_VERSION: 'ours ' });
    </script>`;
  await page.route('**/own.html', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${host.resolvedUrls!.local[0]}own.html`);
  await page.waitForFunction(() => 'Global' in globalThis && Global.GLOBAL_VERSION === 'ours ');
  await page.waitForTimeout(500);
  expect(starts).toEqual([]);
  const hint = () => page.evaluate(() => getComputedStyle(document.body, '::before').content);
  expect(await hint()).toBe('none');

  const count = await page.evaluate(() => {
    const { start } = globalThis as unknown as { start(...values: number[]): void };
    start(1, 0, 1, 1);
    start(1, 0, 1, 1);
    return Global.topLayer.children.length;
  });
  expect(count).toBe(1);
  // Whoever sees no picture is told why there, too.
  expect(await hint()).toContain('WebGL');
  const press = () => {
    const stage = Global.uiroot.parent!;
    const before = stage.children.length;
    const canvas = document.querySelector('canvas')!;
    const press = { isPrimary: true, button: 0, clientX: 50, clientY: 50 };
    canvas.dispatchEvent(new PointerEvent('pointerdown', press));
    return stage.children.length - before;
  };
  // It counts as soon as there is something to be seen.
  await expect.poll(() => page.evaluate(press)).toBe(1);
  await browser.close();
});
