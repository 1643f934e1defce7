import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { install } from './install';
import { routes } from './routes';
import type { RobInfo } from './wire/records';

const calls: string[] = [];

/** A panel that writes down what it is asked to do. */
class TestPanel {
  isShown = false;
  constructor(private readonly name: string) {}
  inStage() {
    return this.isShown;
  }
  close() {
    this.note('close', []);
  }
  GC_MAIL_DEL(uuid: string) {
    this.note('GC_MAIL_DEL', [uuid]);
  }
  GC_MINE_ROBCNCT_BUY(robInfo: RobInfo) {
    this.note('GC_MINE_ROBCNCT_BUY', [robInfo.robBuyPrice]);
  }
  private note(method: string, fields: unknown[]) {
    calls.push(`${this.name}.${method}(${fields.join()})`);
  }
}

declare module './routes' {
  interface Consumers {
    TestList: TestPanel;
    TestDetail: TestPanel;
  }
}

const panels: Record<string, TestPanel> = {};
const { push } = fakeServer();

routes({
  GC_MAIL_DEL: ['TestList', 'TestDetail'],
  GC_MINE_ROBCNCT_BUY: { shown: 'TestDetail' },
  GC_MAIL_ALL_DEL: [{ close: 'TestDetail' }, (uuid) => calls.push(`function(${uuid})`)],
  GC_JJC_SEASON_END: [],
});

beforeEach(() => {
  calls.length = 0;
  panels.TestList = new TestPanel('list');
  panels.TestDetail = new TestPanel('detail');
  install({ panel: (name) => panels[name] });
});

test('a message goes to the method of its name, panel by panel', () => {
  push('GC_MAIL_DEL', { uuid: 'a' });
  expect(calls).toEqual(['list.GC_MAIL_DEL(a)', 'detail.GC_MAIL_DEL(a)']);
});

test('a fault in one panel keeps the message neither from the next nor from the console', () => {
  panels.TestList.GC_MAIL_DEL = () => {
    throw new Error('a fault');
  };
  expect(() => push('GC_MAIL_DEL', { uuid: 'a' })).toThrow('a fault');
  expect(calls).toEqual(['detail.GC_MAIL_DEL(a)']);
});

test('a panel that counts only while it is shown', () => {
  push('GC_MINE_ROBCNCT_BUY', { robInfo: { robBuyPrice: 5 } });
  expect(calls).toEqual([]);
  panels.TestDetail.isShown = true;
  push('GC_MINE_ROBCNCT_BUY', { robInfo: { robBuyPrice: 5 } });
  expect(calls).toEqual(['detail.GC_MINE_ROBCNCT_BUY(5)']);
});

test('a panel that closes first, and a function', () => {
  push('GC_MAIL_ALL_DEL', { uuids: 'a' });
  expect(calls).toEqual(['detail.close()', 'function(a)']);
});

test('a message that nobody needs is known all the same', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  push('GC_JJC_SEASON_END');
  expect(warn).not.toHaveBeenCalled();
});
