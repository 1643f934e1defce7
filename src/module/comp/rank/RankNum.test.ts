import { expect, test } from 'vitest';
import { LangManager } from '../../../core/LangManager';
import { blankWidget } from '../../../core/ui/testing';
import { RankNum } from './RankNum';

test.each([
  { ranks: [0], text: '未上榜', size: 30, medal: undefined },
  { ranks: [2], text: '', size: 36, medal: 2 },
  { ranks: [3, 3], text: '', size: 36, medal: 3 },
  { ranks: [12], text: '12', size: 40, medal: 4 },
  { ranks: [4, 10], text: '4-10', size: 28, medal: undefined },
  { ranks: [101, 200], text: '101-200', size: 22, medal: undefined },
])('$ranks', ({ ranks: [rank, last], text, size, medal }) => {
  const view = blankWidget(RankNum);
  view.setRank(rank, last);
  expect(view.ui.txtRank).toMatchObject({ text, fontSize: size });
  expect(view.ui.imgBg.skin).toBe(medal ? `ui/com/billboard/p_icon_${medal}.png` : '');
});

test('words of another language stay in their place and can be read', () => {
  LangManager.init('en');
  LangManager.initText({ lang: { 未上榜: 'Not in the ranking' } });
  const view = blankWidget(RankNum);
  view.setRank(0);
  LangManager.init('cn');
  const { txtRank } = view.ui;
  expect(txtRank.text).toBe('Not in the ranking');
  expect(txtRank.layout.width).toBeGreaterThan(90);
  expect(txtRank.layout.width).toBeLessThanOrEqual(105);
});
