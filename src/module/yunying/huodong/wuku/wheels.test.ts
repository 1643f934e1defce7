import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { showBlank } from '../../../../core/ui/testing';
import { BagModel } from '../../../../data/BagModel';
import { frame } from '../../../../engine/frame';
import '../../../bag/BagDispatch';
import { ProbabilityPreviewPanel } from '../../../popup/ProbabilityPreviewPanel';
import '../ActivityDispatch';
import { GuoQingRotationPanel } from '../guoQing/GuoQingRotationPanel';
import { HuangshenWuku } from './HuangshenWuku';
import { HuangshenWuku2 } from './HuangshenWuku2';
import { WukuRewardPanel } from './WukuRewardPanel';

const { sent, push } = fakeServer();
vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const preview = vi.spyOn(ProbabilityPreviewPanel.getInstance(), 'show2').mockImplementation(() => {});
const shown = vi.spyOn(WukuRewardPanel.getInstance(), 'show').mockImplementation(() => {});

beforeEach(() => {
  sent.length = 0;
  vi.clearAllMocks();
});

const prize = (index: number, leftCnt: number) => ({ index, leftCnt, order: 9 - index, item: { id: 100 + index } });
const selected = (nowCnt: number) => ({ nowCnt, needCnt: 10 });

test.each([
  ['nothing to choose', { selectData: null }, [false]],
  ['a prize on its way, one of several', { selectData: selected(4), selectCnt: 3 }, [true, '4/10', true, true]],
  ['the only one', { selectData: selected(4), selectCnt: 1 }, [true, '4/10', true, false]],
  ['one that has been won', { selectData: selected(10), selectCnt: 3 }, [true, '已领取', false, false]],
])("the great prize of a feast's wheel: %s", (_name, more, [isSeen, ...parts]) => {
  const info = { absID: 1, panelID: 2363, leftTime: 0, list: [prize(0, -1), prize(2, -1), prize(9, -1)], ...more };
  push('GC_ABS_ZHUANPAN_QUERY', { info });
  const { ui } = showBlank(GuoQingRotationPanel);
  push('GC_ABS_ZHUANPAN_QUERY', { info });
  expect([ui.boxBig.visible, ui.txtTime.text]).toEqual([isSeen, '']);
  if (isSeen) expect([ui.txtBig.text, ui.boxBar.visible, ui.btnChange.visible]).toEqual(parts);
  // What lies on no place of the wheel is told of, too.
  ui.btnPreview.emit('click');
  expect(preview.mock.lastCall?.[0].map(({ index }) => index)).toEqual([9, 2, 0]);
});

test("a feast's tokens count as often as the bag holds them, or as they are told of where it holds none", () => {
  const showItem = { id: 7, cnt: 5 };
  const count = (cnt: number) => {
    push('GC_ITEM_CHANGE', { id: 7, cnt, item: cnt ? showItem : null });
    return BagModel.getCountByID(7);
  };
  const tell = () => push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID: 2363, showItem } });
  count(5);
  tell();
  expect(count(0)).toBe(0);
  tell();
  expect(BagModel.getCountByID(7)).toBe(5);
});

test.each([
  [[3, -1], true],
  [[0, -1], false],
  [[-1, -1], false],
])('the other arsenal counts towards its great prize as long as there are some: %j', (left, isSeen) => {
  const list = left.map((count, place) => prize(place + 1, count));
  push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID: 2358, list } });
  expect(showBlank(HuangshenWuku2).ui.boxGood.visible).toBe(isSeen);
});

test('what an event adds comes first, and a draw without anything asks for the new state all the same', () => {
  push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID: 2317 } });
  const page = showBlank(HuangshenWuku);
  const draw = (rewards: { id: number }[], extra: { id: number } | null) => {
    page.ui.btnOne.emit('click');
    push('GC_ABS_ZHUANPAN_DRAW', { count: 1, panelID: 2317, rewards, extra });
    for (let step = 0; step < 40; step++) frame.tick(100);
  };
  const asked = () => sent.filter(({ name }) => name === 'CG_PANEL_OPEN').length;
  draw([{ id: 5 }], { id: 6 });
  expect(shown.mock.lastCall?.[0].map(({ id, index }) => [id, index > 0])).toEqual([
    [6, true],
    [5, expect.any(Boolean)],
  ]);
  expect([shown.mock.calls.length, asked()]).toEqual([1, 1]);
  draw([], null);
  expect([shown.mock.calls.length, asked()]).toEqual([1, 2]);
});
