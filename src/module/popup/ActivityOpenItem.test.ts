import { expect, test, vi } from 'vitest';
import { blankWidget } from '../../core/ui/testing';
import { ActivityOpenItem } from './ActivityOpenItem';

test('the time left is told in the largest whole unit, and its end removes the reminder', () => {
  const owner = { removeItem: vi.fn() };
  const item = blankWidget(ActivityOpenItem);
  const leftTime = Date.now() + 1e9;
  const toldAt = (seconds: number) => {
    item.onTimer(leftTime - seconds * 1000);
    return item.ui.txtDesc.text;
  };
  const data = { icon: 1, name: '', leftTime, panelID: 1, panelParam: '' };
  item.setData(owner, { ...data, state: 0 });
  expect([7200, 3600, 3599, 60, 59].map(toldAt)).toEqual([
    '2小时后开始',
    '1小时后开始',
    '59分钟后开始',
    '1分钟后开始',
    '59秒后开始',
  ]);
  item.setData(owner, { ...data, state: 1 });
  expect(toldAt(60)).toBe('1分钟后结束');
  expect(owner.removeItem).not.toHaveBeenCalled();
  toldAt(0);
  expect(owner.removeItem).toHaveBeenCalledExactlyOnceWith(item);
});
