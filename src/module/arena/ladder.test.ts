import { beforeEach, expect, test, vi } from 'vitest';
import type { Given } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { Alert } from '../../core/ui/Alert';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { HtmlText, Node } from '../../engine/ui';
import type { JjcLadderInfo } from '../../net/wire/records';
import '../combat/ready/CombatReady';
import { LikeButton } from '../comp/contest/LikeButton';
import { ArenaPanel } from './ArenaPanel';
import { ArenaRankItem } from './ArenaRankItem';
import './JjcLadderDispatch';

const { sent, push, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const page = showBlank(ArenaPanel);
const { ui } = page;
const leader = ui.spTop.addChild(new ArenaRankItem());
ui.spRight.addChild(new Node()).name = 'red';
const targets = [ui.itemTarget1, ui.itemTarget2, ui.itemTarget3, ui.itemTarget4, ui.itemTarget5];
const linesOf = (item: ArenaRankItem) => (item.children.find((part) => part instanceof HtmlText) as HtmlText).html;

const role = (rank: number, zhandouli = 100, isMobai = 0) => ({
  ...{ rank, isMobai, beMobaiCnt: 5 },
  roleBase: { uuid: `u${rank}`, name: `n${rank}`, zhandouli },
});

function tell(info: Given<JjcLadderInfo> = {}) {
  const none = { targetList: [], topList: [], leftTime: 0, refreshCD: 0, quickTip: '', isQuick: 0 };
  push('GC_JJC_LADDER_QUERY', { info: { ...none, myZhandouli: 100, ...info } });
  frame.tick();
}

beforeEach(() => {
  tell();
  sent.length = 0;
  tip.mockClear();
});

test('opponents climb to the best one, stronger ones in red; those who are missing leave their places', () => {
  tell({ targetList: [role(20), role(50, 101), role(35)] });
  expect(targets.map(({ visible }) => visible)).toEqual([true, true, true, false, false]);
  const lines = targets.slice(0, 3).map(linesOf);
  expect(lines.map((line) => /第(\d+)名/.exec(line)?.[1])).toEqual(['50', '35', '20']);
  expect(lines.map((line) => line.includes('#d63434'))).toEqual([true, false, false]);
  tap(targets[0]);
  expect(said()).toEqual(['CG_COMBAT_READY 41 u50 0 0']);
});

test('leaders are praised by their rank, and a red dot leads there until all have been', () => {
  const red = ui.spRight.childByName('red')!;
  tell({ topList: [role(2)] });
  expect(red.visible).toBe(true);
  tap(leader.children.find((part) => part instanceof LikeButton)!);
  expect(said()).toEqual(['CG_JJC_LADDER_MOBAI 2']);
  push('GC_JJC_LADDER_MOBAI', { leftMobaiCnt: 1, topList: [role(2, 100, 1)] });
  frame.tick();
  expect(red.visible).toBe(false);
});

test('other opponents come only after a while, also for whoever has left the page meanwhile', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  tell({ refreshCD: 10 });
  tap(ui.btnChange);
  expect(said()).toEqual(['CG_JJC_LADDER_REFRESH']);
  tell({ refreshCD: 10 });
  vi.setSystemTime(Date.now() + 3200);
  page.close();
  showBlank(ArenaPanel);
  tap(ui.btnChange);
  expect([said(), tip.mock.calls]).toEqual([[], [['请7秒后再刷新']]]);
  vi.setSystemTime(Date.now() + 6800);
  tap(ui.btnChange);
  expect(said()).toEqual(['CG_JJC_LADDER_REFRESH']);
  vi.useRealTimers();
});

test('a ticket is bought once for each yes', () => {
  const alert = showBlank(Alert, 1, '');
  tell({ buyCost: 50 });
  tap(ui.btnCost);
  expect(alert.ui.txt.html).toBe('是否花费50仙玉购买云梦令');
  tap(alert.ui.btnYes);
  tap(ui.btnCost);
  expect([said(), alert.isOpen]).toEqual([['CG_JJC_LADDER_BUYCNT'], false]);
  push('GC_JJC_LADDER_BUYCNT', { leftCnt: 6, leftBuyCnt: 2, buyCost: 60 });
  frame.tick();
  expect([ui.txtCnt.text, ui.txtBuyCnt.text]).toEqual(['6', '2']);
});

test('when the time is over the page asks anew, and says when rewards come', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  tell({ leftTime: 64 });
  expect(ui.txtTime.text).toBe('剩余时间：1分5秒');
  vi.setSystemTime(Date.now() + 66_000);
  frame.tick(1000);
  expect([said(), ui.txtTime.text]).toEqual([['CG_PANEL_OPEN 2223  0'], '']);
  vi.useRealTimers();
});
