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
