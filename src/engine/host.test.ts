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

test('while a keyboard comes and goes the game keeps its size, and what is written stays above it', async () => {
  vi.useFakeTimers();
  const makeElement = () => {
    const listeners = new Map<string, () => void>();
    return {
      style: {} as Record<string, string>,
      addEventListener: (type: string, listener: () => void) => listeners.set(type, listener),
      blur: () => listeners.get('blur')?.(),
      focus() {},
      remove() {},
    };
  };
  const made: ReturnType<typeof makeElement>[] = [];
  const createElement = () => made[made.push(makeElement()) - 1];
  const page = { innerWidth: 360, innerHeight: 640, devicePixelRatio: 2, screen: { width: 360, height: 640 } };
  const listeners = new Map<string, () => void>();
  const addEventListener = (type: string, listener: () => void) => listeners.set(type, listener);
  vi.stubGlobal('window', Object.assign(page, { addEventListener, scrollTo() {} }));
  vi.stubGlobal('document', { createElement, addEventListener, body: { append() {} } });
  vi.resetModules();
  const { host } = await import('./host');
  const resized = vi.fn();
  host.onResize(resized);
  host.mainCanvas();
  const { style } = made[0];
  const look = { x: 0, y: 1100, width: 300, height: 40, font: '', fontSize: 20, lineHeight: 20, color: '' };
  const options = { text: '', onInput() {}, onClose() {} };
  const setHeight = (height: number) => {
    page.innerHeight = height;
    listeners.get('resize')!();
  };

  const first = host.openTextEntry(look, options);
  setHeight(300);
  first.place(look);
  expect([style.height, style.top, made[1].style.top]).toEqual(['640px', '-280px', '270px']);
  first.close();
  host.openTextEntry({ ...look, y: 100 }, options).close();
  expect([style.height, style.top, host.screenHeight]).toEqual(['640px', '0px', 1280]);
  setHeight(640);
  expect([style.height, resized.mock.calls.length]).toEqual(['100%', 0]);
  vi.advanceTimersByTime(2000);
  setHeight(500);
  expect([host.screenHeight, resized.mock.calls.length]).toEqual([1000, 1]);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
