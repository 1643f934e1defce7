import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { showBlank } from '../../../../core/ui/testing';
import { frame } from '../../../../engine/frame';
import { CombatManager } from '../../../combat/CombatManager';
import { DragonPkMatchPanel } from './DragonPkMatchPanel';
import { DragonPkPanel } from './DragonPkPanel';
import { DragonPkSelectPanel } from './DragonPkSelectPanel';
import './HeroWarDispatch';
import { fitInto, inOrder, positionsOf, refusal } from './pickRules';

const { sent, push, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const page = showBlank(DragonPkPanel);
const pick = showBlank(DragonPkSelectPanel);
const match = showBlank(DragonPkMatchPanel);
const offer = (id: number, job: number, zizhi = 10, color = 5) => ({ zizhi, hero: { id, color, job } });
const spotsOf = (...jobs: number[]) =>
  positionsOf(jobs.map((job, index) => offer(index, job)))
    .split('|')
    .map((text) => text.split(',').slice(2).join());

beforeEach(() => {
  for (const panel of [pick, match]) panel.close();
  CombatManager.combatData = null;
  tips.mockClear();
  sent.length = 0;
});

test('heroes are told with their places, by what they can do', () => {
  expect(positionsOf([])).toBe('@');
  expect(positionsOf([offer(7, 2)])).toBe('2,7,312.5,410|@');
  expect(spotsOf(4, 4, 4, 5)).toEqual(['437.5,310', '437.5,410', '437.5,510', '687.5,410', '']);
  expect(spotsOf(9), 'one whose job nobody knows').toEqual(['437.5,410', '']);
  expect(spotsOf(5, 5, 5, 5, 5, 5)).toEqual([
    ...['687.5,310', '702,354', '687.5,398', '690,442', '687.5,486', '678,530'],
    '',
  ]);
});

test('the dearest come first, and six are the most that the points allow', () => {
  const order = inOrder([offer(3, 1), offer(2, 1, 10, 6), offer(1, 1), offer(4, 1, 12)]).map(({ hero }) => hero.id);
  expect(order).toEqual([4, 2, 1, 3]);
  const five = Array.from({ length: 5 }, (_, id) => offer(id, 1));
  expect([refusal(five, offer(9, 1), 60), refusal(five, offer(9, 1, 11), 60)]).toEqual(['', '剩余资质点不足']);
  expect(refusal([...five, offer(8, 1, 0)], offer(9, 1, 0), 60)).toBe('最多可选择6个英雄');
});

test('a team fits into its room wherever it stands on the battlefield', () => {
  expect(fitInto([{ x: 300, y: 400 }], 100, 80)).toEqual([{ x: 50, y: 40 }]);
  expect(
    fitInto(
      [
        { x: 250, y: 300 },
        { x: 750, y: 300 },
      ],
      250,
      80,
    ),
  ).toEqual([
    { x: 0, y: 40 },
    { x: 250, y: 40 },
  ]);
});

test('the start button follows the run', () => {
  const state = (state: number, reviveCntLeft = 1) => {
    push('GC_HEROWAR_WINS_QUERY', { state, reviveCntLeft, winCnt: 3, losCnt: 1 });
    page.ui.btnStart.emit('click');
    return [page.ui.txtTalk.text.slice(0, 5), page.ui.imgStartBg.visible, ...sentNow().map(([name]) => name)];
  };
  expect(state(0)).toEqual(['英雄您还没', true, 'CG_HEROWAR_CHOOSE_HERO_QUERY']);
  expect(page.ui.txtRate.text).toBe('75%');
  push('GC_HEROWAR_CHOOSE_HERO_QUERY');
  push('GC_HEROWAR_BUZHEN', { heroes: [{}] });
  expect(pick.isOpen).toBe(false);
  expect(state(0)).toEqual(['', false, 'CG_HEROWAR_MATCH_DO']);
  push('GC_HEROWAR_MATCH_DO');
  match.close();
  expect(state(3, 0)).toEqual(['英雄您挑战', true, 'CG_HEROWAR_WINS_REVIVE_DO']);
});

test('the team jumps in again after each fight', () => {
  push('GC_HEROWAR_BUZHEN', { heroes: [{}] });
  const team = () => page.ui.field.children[0];
  push('GC_HEROWAR_WINS_QUERY', { winCnt: 1 });
  const first = team();
  push('GC_HEROWAR_REDS', { flag: 1 });
  expect(team()).toBe(first);
  push('GC_HEROWAR_WINS_QUERY', { winCnt: 2 });
  expect([team() === first, page.ui.field.children.length]).toEqual([false, 1]);
});

test('nobody is looked for while a fight plays; else it begins when both have been seen', () => {
  CombatManager.combatData = {} as never;
  match.show();
  expect([sentNow(), tips.mock.calls.length]).toEqual([[], 1]);
  CombatManager.combatData = null;
  match.show();
  push('GC_HEROWAR_MATCH_DO', { roles: [{}, {}], vestID: 'abc' });
  expect(match.isOpen).toBe(true);
  sent.length = 0;
  frame.tick(1700);
  expect([match.isOpen, sentNow()]).toEqual([false, [['CG_HEROWAR_COMBAT_REPEAT', 'abc', 0]]]);
  // Its answer takes its time.
  frame.tick(500);
  match.show();
  expect(sentNow()).toEqual([]);
  push('GC_COMBAT_FINISH');
  match.show();
  expect(sentNow()).toEqual([['CG_HEROWAR_MATCH_DO']]);
});
