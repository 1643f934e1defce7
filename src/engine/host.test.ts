import { expect, test, vi } from 'vitest';

test('links lead to pages of the web and to nothing else', async () => {
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  vi.resetModules();
  const { host } = await import('./host');
  const opened = [
    'https://a.cn/x',
    'HTTP://a.cn',
    'javascript:alert(1)',
    ' javascript:x//https://a.cn',
    'data:,x',
    '//a.cn',
  ];
  expect(opened.map((address) => host.openLink(address))).toEqual([true, true, false, false, false, false]);
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://a.cn/x', 'HTTP://a.cn']);
  vi.unstubAllGlobals();
});

test.each([
  ['a desktop window', [1920, 1080], 1, 1],
  ['a phone with two pixels to a point', [360, 640], 2, 2],
  ['one with three', [390, 844], 3, 3],
  ['one with more than anybody sees', [411, 914], 3.5, 1200 / 411],
  ['a tablet', [1024, 1366], 2, 2],
])('%s is drawn in so many pixels', async (_, [width, height], devicePixelRatio, expected) => {
  const screen = { width, height };
  vi.stubGlobal('window', { innerWidth: width, innerHeight: height, devicePixelRatio, screen });
  vi.resetModules();
  const { host } = await import('./host');
  expect(host.screenWidth).toBe(Math.round(width * expected));
  vi.unstubAllGlobals();
});

test.each([
  ['a phone on its side', [860, 340], [915, 412], true],
  ['one that tells its screen as held upright', [844, 340], [390, 844], true],
  ['the split screen of an upright phone, wider than high', [412, 360], [412, 915], false],
])('%s shows an upright picture', async (_, [innerWidth, innerHeight], [width, height], expected) => {
  vi.stubGlobal('window', { innerWidth, innerHeight, screen: { width, height } });
  vi.resetModules();
  const { stage } = await import('./stage');
  Object.assign(stage, { staysUpright: true });
  stage.resize();
  expect(stage.isTurned).toBe(expected);
  vi.unstubAllGlobals();
});
