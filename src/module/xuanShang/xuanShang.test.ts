import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { Alert } from '../../core/ui/Alert';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import { Press } from '../../engine/input';
import { asPartOf, presses } from '../../engine/presses';
import type { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { HeroSimple, ItemData } from '../../net/wire/records';
import './BarTaskDispatch';
import { type Bounty, byState, received } from './bountyRules';
import { XuanshangPanel } from './XuanshangPanel';
import { XuanshangSendPanel } from './XuanshangSendPanel';
import { XuanshangTaskItem } from './XuanshangTaskItem';

const { sent, bring, push, said } = fakeServer();
const tap = (node: Node) => asPartOf(++presses.count, () => node.emit('click', new Press(node, 0, 0)), true);
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
vi.useFakeTimers({ toFake: ['Date'] });
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 100) {
    vi.setSystemTime(Date.now() + 100);
    frame.tick(100);
  }
};

const task = (taskID: number, leftTime: number, star = 1, needTime = 600) => ({
  taskID,
  star,
  leftTime,
  needTime,
  name: `task ${taskID}`,
  item: new ItemData(),
  zuanshiNeed: 20,
  heroUuids: leftTime === needTime ? '' : `hero ${taskID}`,
});

test('what can be claimed comes first, then the best fresh tasks, then whoever is back first', () => {
  const tasks = [task(1, 100), task(2, 600, 3), task(3, 50), task(4, 0), task(5, 600, 5)].map((one) =>
    received(one as never),
  );
  expect(tasks.sort(byState).map(({ taskID }) => taskID)).toEqual([4, 5, 2, 3, 1]);
});

test('a row counts down and is finished without a word of the server; the next task is not', () => {
  const row = blankWidget(XuanshangTaskItem);
  panels.XuanshangPanel.addChild(row);
  const board = { intel: { id: 821, icon: 821, cnt: 9 }, intelNeed: 4, onSend: vi.fn(), onQuickFinish: vi.fn() };
  const show = (bounty: Bounty) => row.setData(bounty, board);
  const { btnSend, btnQuick, txtState } = row.ui;
  const shown = () => [btnSend.visible && btnSend.label, btnQuick.visible, txtState.text];
  showBlank(XuanshangPanel);
  show(received(task(1, 3) as never));
  expect(shown()).toEqual([false, true, '派遣中：00:03']);
  show(received(task(2, 600) as never));
  pass(5000);
  expect(shown()).toEqual(['派遣', false, '']);
  show(received(task(3, 2) as never));
  pass(3500);
  expect(shown()).toEqual(['领取', false, '已完成']);
});

describe('the board', () => {
  const board = XuanshangPanel.getInstance();
  const ask = () => MsgSender.CG_PANEL_OPEN(1022, '');
  const intel = { id: 821, icon: 821, cnt: 9 };
  const tell = (list: object[], mode = 3, more = {}, say = push) =>
    say('GC_BARTASK_QUERY', { leftTime: 3600, freeCnt: 0, refreshNeed: 50, nowQingBao: intel, list, mode, ...more });
  const rows = () => (board.ui.list.array as Bounty[]).map(({ taskID }) => taskID);

  beforeEach(() => {
    panels.XuanshangSendPanel.close();
    board.close();
    tell([task(1, 600, 2)], 3, {}, bring);
    if (!board.isReady) showBlank(XuanshangPanel);
    pass(4000);
    sent.length = 0;
    tips.mockClear();
  });

  test('a long list comes in pieces and shows once', () => {
    board.close();
    ask();
    tell([task(1, 600)], 0);
    tell([task(2, 600)], 1);
    tell([task(3, 600)], 1);
    expect(board.isOpen).toBe(false);
    tell([task(4, 600)], 2);
    expect([board.isOpen, rows()]).toEqual([true, [1, 2, 3, 4]]);
    tell([task(5, 600)]);
    expect(rows()).toEqual([5]);
  });

  test('an end of 0 seconds is not asked about without pause, and a late answer opens nothing', () => {
    for (let round = 0; round < 20; round++) {
      tell([], 3, { leftTime: 0 });
      pass(1000);
    }
    expect(said().length).toBeLessThan(7);
    board.onRefresh();
    board.close();
    tell([]);
    expect(board.isOpen).toBe(false);
  });

  test('a new list is asked for after the warning, without a second question about jade', () => {
    const alert = showBlank(Alert, 1, '');
    alert.close();
    tell([task(1, 600, 4)]);
    tap(board.ui.btnFresh);
    expect([said(), alert.isOpen]).toEqual([[], true]);
    const { btnYes, ckbNone, txt } = alert.ui;
    expect(txt.html).toContain('有卓品及以上');
    ckbNone.selected = true;
    tap(btnYes);
    tap(board.ui.btnFresh);
    expect(said()).toEqual(['CG_BARTASK_REFRESH']);
    tell([task(1, 600, 4)]);
    tap(board.ui.btnFresh);
    expect([said(), txt.html]).toEqual([[], '是否花费50仙玉进行刷新？']);
    alert.close();
  });

  test('one hero goes out: double taps ask once, and who has left the board is not asked', () => {
    const heroes = [
      { heroUuid: 'best', star: 9, color: 6, lv: 10 },
      { heroUuid: 'out', star: 5, color: 2, lv: 10 },
      { heroUuid: 'good', star: 5, color: 4, lv: 10 },
      { heroUuid: 'weak', star: 2, color: 1, lv: 10 },
    ];
    HeroData.initHero(heroes.map((hero, id) => Object.assign(new HeroSimple(), { id: id + 1, ...hero })));
    tell([task(1, 600, 2), { ...task(2, 50), heroUuids: 'out' }]);
    const [fresh] = board.ui.list.array as Bounty[];
    board.onSend(fresh);
    board.onSend(fresh);
    expect(said()).toEqual(['CG_BARTASK_GET_QUERY 1']);
    bring('GC_BARTASK_GET_QUERY', { star: 5 });
    const dialog = showBlank(XuanshangSendPanel);
    tap(dialog.ui.btnSend);
    tap(dialog.ui.btnOneKey);
    tap(dialog.ui.btnSend);
    expect(tips.mock.calls).toEqual([['所选英雄不足']]);
    expect([dialog.isOpen, said()]).toEqual([false, ['CG_BARTASK_GET_DO 1 good']]);
    push('GC_BARTASK_UPDATE', { task: task(1, 599) });
    frame.tick();
    expect(rows()).toEqual([2, 1]);

    board.onSend(fresh);
    tap(board.ui.btnBack);
    push('GC_BARTASK_GET_QUERY', { star: 5 });
    expect(dialog.isOpen).toBe(false);
  });
});
