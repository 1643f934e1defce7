import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { HeroSimple, ItemData, TuiJianZhenRongHeroInfo, YunxiMidianRewardInfo } from '../../../net/wire/records';
import { heatOf } from '../../billboard/hothero/HotHeroRankItem';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import '../../billboard/BillboardDispatch';
import './YunxiMidianDispatch';
import { HotHeroRankPanel } from './HotHeroRankPanel';
import { RecommendItem } from './RecommendItem';
import { RecommendMainPanel } from './RecommendMainPanel';
import { RecommendPanel } from './RecommendPanel';
import { firstOfGroups, rewardState } from './recommendRules';

const { sent, push } = fakeServer();

/** A line-up of which so many heroes are there. */
const lineUp = (index: number, active: number, flag = 0, group = index) => ({
  ...{ index, flag, group, needCnt: 3, reward: { id: 501, cnt: 1 } },
  tuiJianZhenRongHero: [1, 2, 3, 4].map((place) => ({ isActive: place <= active ? 1 : 0, hero: { id: place } })),
});

const host = showBlank(RecommendMainPanel);
showBlank(RecommendPanel).close();
showBlank(HotHeroRankPanel).close();
const names = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' ').trim());

beforeEach(() => {
  host.close();
  sent.length = 0;
});

test('enough heroes are enough, even before the server says so; a group shows its first line-up', () => {
  const info = (active: number, flag: number, group = 1) =>
    Object.assign(new YunxiMidianRewardInfo(), {
      ...{ flag, group, needCnt: 3 },
      tuiJianZhenRongHero: [1, 2, 3].map((place) => new TuiJianZhenRongHeroInfo(place <= active ? 1 : 0)),
    });
  const states = [info(2, 0), info(3, 0), info(0, 2), info(3, 1)].map(rewardState);
  expect(states).toEqual([OPEN, READY, READY, CLAIMED]);
  const list = [info(1, 0, 5), info(1, 0, 2), info(1, 0, 5)];
  expect(firstOfGroups(list)).toEqual(list.slice(0, 2));
  const hot = [7, 8].map((id) => Object.assign(new HeroSimple(), { id }));
  expect([heatOf(hot[1], hot), heatOf(new HeroSimple(), hot)]).toEqual([2, 0]);
});

test('each tab asks, and only its own answer is shown', () => {
  host.show(1054);
  expect(names()).toEqual(['CG_PANEL_OPEN 1054  0']);
  push('GC_YUNXIMIDIAN_TUIJIAN_QUERY', { list: [lineUp(1, 3)] });
  expect(panels.RecommendPanel.isOpen).toBe(false);
  push('GC_HOT_HERO_QUERY', { isRed: 1 });
  expect([panels.HotHeroRankPanel.inStage(), host.ui.txtTitle.text]).toEqual([true, '热度英雄']);
  host.ui.tab.selectedIndex = 0;
  expect([names(), panels.HotHeroRankPanel.isOpen]).toEqual([['CG_PANEL_OPEN 1053  0'], false]);
  host.close();
  push('GC_YUNXIMIDIAN_TUIJIAN_QUERY', { list: [lineUp(1, 3)] });
  expect(panels.RecommendPanel.isOpen).toBe(false);
});

test('the answer to a reward changes the line-up that it names', () => {
  host.show(1053);
  push('GC_YUNXIMIDIAN_TUIJIAN_QUERY', { list: [lineUp(1, 3), lineUp(2, 3)] });
  const items = panels.RecommendPanel.ui.panel.content.children as readonly RecommendItem[];
  const flags = () => items.map(({ info }) => info?.flag);
  push('GC_YUNXIMIDIAN_TEAM_REWARD', { index: 2, info: lineUp(2, 3, 1) });
  expect(flags()).toEqual([0, 1]);
  push('GC_YUNXIMIDIAN_TEAM_REWARD', { index: 1, info: lineUp(1, 3, 1) });
  expect(flags()).toEqual([1, 1]);
});

test('a reward is claimed once, and folding moves what lies below', () => {
  const item = blankWidget(RecommendItem);
  const info = Object.assign(new YunxiMidianRewardInfo(), { index: 4, flag: 2, reward: new ItemData(501, 1) });
  let height = 0;
  item.onFold = () => {
    height = item.height;
  };
  item.show(info);
  expect(height).toBe(162);
  item.ui.btnFold.emit('click', { stop() {} });
  expect([height, item.ui.boxMore.visible]).toEqual([501, true]);
  item.ui.reward.emit('click', { stop() {} });
  item.ui.reward.emit('click', { stop() {} });
  expect(names()).toEqual(['CG_YUNXIMIDIAN_TEAM_REWARD 4']);
});
