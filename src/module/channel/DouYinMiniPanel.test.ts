import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { showBlank } from '../../core/ui/testing';
import '../drawCard/DrawCardList';
import { DouYinMiniPanel } from './DouYinMiniPanel';
import { PlatformData } from './PlatformData';

test('four draws for a taste, of which the server hears nothing; the next one leads to the login', () => {
  const { sent } = fakeServer();
  PlatformData.cur = new PlatformData();
  const reveal = vi.spyOn(panels.DrawCardList, 'open').mockImplementation(() => {});
  const isRevealing = vi.spyOn(panels.DrawCardList, 'isOpen', 'get').mockReturnValue(false);
  const panel = showBlank(DouYinMiniPanel);
  const { btnDraw, item1, item2, item3, item4 } = panel.ui;
  const best = () => [item1, item2, item3, item4].map(({ ui }) => ui.card.data?.id);
  for (const label of ['召唤', '召唤', '召唤', '召唤']) {
    expect(btnDraw.label).toBe(label);
    btnDraw.emit('click');
    // The second tap of two comes before the cards.
    isRevealing.mockReturnValue(true);
    btnDraw.emit('click');
    isRevealing.mockReturnValue(false);
  }
  expect([best(), btnDraw.label]).toEqual([[3014, 1014, 2014, 3010], '进入游戏']);
  expect(reveal.mock.calls.map(([results, type]) => [results.length, type])).toEqual(Array(4).fill([10, 0]));
  btnDraw.emit('click');
  expect([panel.isOpen, sent]).toEqual([false, []]);
  panel.open();
  expect([best(), btnDraw.label]).toEqual([Array(4).fill(undefined), '召唤']);
});
