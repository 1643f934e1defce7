import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { Press } from '../../engine/input';
import { Image, Label, Node } from '../../engine/ui';
import { JjcActInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { newsOf, standingOf, titleOf } from './arenaTile';
import { JingjiMainPanel } from './JingjiMainPanel';
import './jjc/JjcDispatch';

const { sent, push, bring } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const arena = (fields: Partial<JjcActInfo>) => Object.assign(new JjcActInfo(), { name: '竞技场' }, fields);
const HOUR = 3600;

test.each([
  ['斗法', '斗法|'],
  ['竞技场', '竞|技场'],
  ['决战神武', '决战|神武'],
])('%s stands in two parts', (name, parts) => {
  expect(titleOf(name).join('|')).toBe(parts);
});

test.each([
  [{ panelID: 1013, state: 1, desc: '开放中' }, '我的排名：未上榜', '开放中'],
  [{ panelID: 1013, state: 2, leftTime: 25 * HOUR + 1, rank: 7 }, '我的排名：第7名', '距离赛季结束：1天1时'],
  [{ panelID: 1013, state: 3, leftTime: HOUR - 1 }, '我的排名：未上榜', '距离赛季开始：59分59秒'],
  [{ panelID: 2228, state: 1, rank: 2 }, '我的排名：大罗真仙', ''],
  [{ panelID: 2228, state: 1, rank: 7 }, '我的排名：7', ''],
  [{ panelID: 2249, state: 2, leftTime: 59, args: [2, 4, 1] }, '我的门派:已报名', '第2轮剩余：59秒'],
  [{ panelID: 2249, state: 2, leftTime: 59, args: [4, 4, 0] }, '', '须弥决战剩余：59秒'],
  [{ panelID: 2249, state: 0, desc: '90级开启', args: [] }, '', '90级开启'],
])('%j tells how the player stands and how long the season lasts', (fields, standing, news) => {
  const shown = arena(fields);
  expect([standingOf(shown), newsOf(shown)]).toEqual([standing, news]);
});

const hub = showBlank(JingjiMainPanel);
for (let index = 0; index < 8; index++) {
  const tile = hub.ui.spImg.addChild(new Node());
  for (const name of ['txt1', 'txt2', 'txtRank', 'txtDesc']) tile.addChild(new Label()).name = name;
  for (const name of ['bg', 'imgRed', 'imgSuo', 'imgKua', 'spItem']) tile.addChild(new Image()).name = name;
}
bring('GC_JJC_ACT_LIST', { list: [] });

beforeEach(() => {
  sent.length = 0;
  tip.mockClear();
});

test('the last row is there once there are more than six arenas, and a tile without one promises it', () => {
  const shown = (count: number) => {
    push('GC_JJC_ACT_LIST', { list: Array.from({ length: count }, () => ({ name: '竞技场', panelID: 1013 })) });
    frame.tick();
    return hub.ui.spImg.children
      .filter(({ visible }) => visible)
      .map((tile) => (tile.childByName('txt1') as Label).text)
      .join('');
  };
  expect([0, 6, 7].map(shown)).toEqual(['敬请'.repeat(6), '竞'.repeat(6), `${'竞'.repeat(7)}敬请`]);
});

test('a tap asks for the arena, also a locked one, or brings back the fight that belongs to it', () => {
  // The view was not yet made when its tiles came.
  (hub as unknown as { init(): void }).init();
  push('GC_JJC_ACT_LIST', { list: [{ panelID: 1013, state: 0 }] });
  const tap = (index: number) => hub.ui.spImg.children[index].emit('click', new Press(hub, 0, 0));
  tap(0);
  tap(1);
  expect(sent).toMatchObject([{ name: 'CG_PANEL_OPEN', fields: { panelID: 1013 } }]);
  expect(tip.mock.calls).toEqual([['天命未至，敬请期待']]);

  const resume = vi.spyOn(CombatManager, 'resume').mockImplementation(() => {});
  Object.assign(CombatManager, { combatData: { combatType: 9 }, backstage: true });
  tap(0);
  Object.assign(CombatManager, { combatData: null, backstage: false });
  expect([sent.length, resume.mock.calls.length]).toEqual([1, 1]);
});
