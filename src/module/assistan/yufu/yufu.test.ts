import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import { CheckBox } from '../../../engine/ui';
import '../../bag/BagDispatch';
import { ItemTipStack } from './ItemTipStack';
import { YufuAttrsPanel } from './YufuAttrsPanel';
import './YufuDispatch';
import { YufuFenjiePanel } from './YufuFenjiePanel';
import { YufuLianzhiPanel } from './YufuLianzhiPanel';
import { YufuMainPanel } from './YufuMainPanel';
import { YufuModel } from './YufuModel';
import { YufuQianghuaPanel } from './YufuQianghuaPanel';
import { YufuTipPanel } from './YufuTipPanel';
import { YufuXilianPanel } from './YufuXilianPanel';

const { sent, bring, push, said, cut } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});
const answer = (isYes: boolean, noLonger = false) => ask.mock.lastCall?.[isYes ? 2 : 3]?.(noLonger);

const [ATK, HP] = [102, 101];
const yufu = (index: number, camp = 1, main = 10, xilianAttrs: object[] = []) => ({
  ...{ id: index, index, cnt: 1, color: 5, name: `极品<${index}>镇岳符` },
  yufu: { camp, attrs: [{ key: HP, value: main }], xilianAttrs, fenjieGet: '精华<b>x5</b>', needLv: index },
});
const strength = (camp: number, item: object | null, more: object = {}) => ({
  ...{ yufuCamp: { camp, item }, exp: 5, maxExp: 10, op: 1, lv: 2, needItems: [{ id: 331, icon: 331, cnt: 3 }] },
  ...more,
});

const screens = [YufuXilianPanel, YufuFenjiePanel, YufuTipPanel, YufuAttrsPanel, YufuMainPanel];

beforeEach(() => {
  for (const Screen of screens) (Screen as typeof YufuMainPanel).getInstance().close();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(4000);
  for (const spy of [tips, ask, celebrate]) spy.mockClear();
  sent.length = 0;
});

/** The first camp wears a yufu, the second none. */
function open(more: object = {}) {
  const list = [strength(1, yufu(1), more), strength(4, null), strength(5, yufu(3, 5))];
  bring('GC_YUFU_QIANGHUA_QUERY', { info: { list } });
  const host = showBlank(YufuMainPanel);
  const page = showBlank(YufuQianghuaPanel);
  sent.length = 0;
  return { host, page, ui: page.ui };
}

test('strengthening waits for its answer, whichever button asked for it', () => {
  const { ui } = open();
  tap(ui.btnUp10);
  tap(ui.btnUp10);
  tap(ui.btnUp1);
  expect(said()).toEqual(['CG_YUFU_QIANGHUA_DO 1 10']);
  push('GC_YUFU_QIANGHUA_DO', { unused: 1, camp: 1, list: [strength(1, yufu(1), { exp: 10, op: 2 })] });
  frame.tick(20);
  expect([ui.txtExp.text, ui.btnSingle.label, ui.boxPair.visible, ui.boxSingle.visible]).toEqual([
    ...['10/10', '升级', false, true],
  ]);
  tap(ui.btnSingle);
  expect([said(), celebrate.mock.calls]).toEqual([['CG_YUFU_QIANGHUA_DO 1 1'], []]);
  push('GC_YUFU_QIANGHUA_DO', { unused: 2, camp: 4, list: [strength(1, yufu(1))] });
  expect(celebrate, 'a level of a camp that is not told').not.toHaveBeenCalled();
  push('GC_YUFU_QIANGHUA_DO', { unused: 2, camp: 1, list: [strength(1, yufu(1), { lv: 3, op: 0 })] });
  frame.tick(20);
  expect([celebrate.mock.lastCall?.[0], ui.txtExp.text, ui.boxMax.visible]).toEqual([40, '已满级', true]);
});

test('a camp without a yufu leads to the refining; the chosen camp stays until the player leaves', () => {
  const { host, page, ui } = open();
  tap(ui.camp2);
  expect([ui.boxEmpty.visible, ui.btnSingle.label, ui.boxPriceUp.visible]).toEqual([true, '前往炼制', false]);
  tap(ui.btnSingle);
  expect([said(), page.isOpen]).toEqual([['CG_YUFU_LIANZHI_QUERY 0'], false]);
  host.show(1);
  expect([page.isOpen, page.place, said()]).toEqual([true, 1, ['CG_YUFU_BAG_LIST']]);
  host.close();
  expect([page.isOpen, page.place]).toEqual([false, 0]);
});

test('the bag is asked for once, however often its answer makes the page draw', () => {
  const { host, ui } = open();
  host.show(1);
  push('GC_YUFU_BAG_LIST', { items: [yufu(11), yufu(12), yufu(13, 4)] });
  frame.tick(20);
  frame.tick(20);
  expect(said()).toEqual(['CG_YUFU_BAG_LIST']);
  expect([ui.list.list.array.length, ui.btnFenjie.visible, ui.btnLianzhi.x]).toEqual([2, true, 398]);
  for (const index of [11, 12, 99]) push('GC_YUFU_BAG_CHANGE', { item: { ...yufu(index), cnt: 0 } });
  push('GC_YUFU_BAG_CHANGE', { item: yufu(14, 4) });
  frame.tick(20);
  expect([ui.list.list.array.length, ui.btnFenjie.visible, ui.btnLianzhi.x, ui.txtNone.visible]).toEqual([
    ...[0, false, 264, true],
  ]);
  expect(YufuModel.getDatasByCamp(4).map(({ index }) => index)).toEqual([14, 13]);
  emptyForFreshLogin();
  expect([YufuModel.getData(), YufuModel.getDatasByCamp(4)]).toEqual([undefined, []]);
});

test('a tip offers what a yufu is good for, and asks before it takes one apart', () => {
  const panel = showBlank(YufuTipPanel);
  const shown = () => {
    const { btnOnly, btnFenjie, btnXilian } = panel.ui.tipOther.ui;
    return [btnOnly, btnFenjie, btnXilian].filter(({ visible }) => visible).map(({ label }) => label || 'swap');
  };
  const compare = (other: ReturnType<typeof yufu>) => {
    push('GC_YUFU_BAG_LIST', { items: [yufu(1), other] });
    const bag = YufuModel.getDatasByCamp(1);
    panel.show([bag.find(({ index }) => index === 1)!, bag.find(({ index }) => index === other.index)!]);
  };
  compare(yufu(2, 1, 11, [{ key: ATK, value: 5 }]));
  expect(shown()).toEqual(['佩戴']);
  compare(yufu(2, 1, 10, [{ key: ATK, value: 5 }]));
  expect(shown()).toHaveLength(2);
  compare(yufu(2));
  expect(shown()).toEqual(['分解']);

  tap(panel.ui.tipOther.ui.btnOnly);
  expect(ask.mock.lastCall?.[1]).toContain('精华<b>x5</b>');
  expect(said()).toEqual([]);
  answer(true, true);
  expect([said(), panel.isOpen]).toEqual([['CG_YUFU_FENJIE 2'], false]);
  compare(yufu(4));
  ask.mockClear();
  tap(panel.ui.tipOther.ui.btnOnly);
  expect([said(), ask.mock.calls]).toEqual([['CG_YUFU_FENJIE 4'], []]);
});

test('a line is swapped once a tap; an emptied yufu is taken apart only if the player wants it', () => {
  const worn = yufu(1, 1, 10, [{ key: ATK, value: 5 }]);
  const other = yufu(2, 1, 9, [{ key: ATK, value: 8 }]);
  push('GC_YUFU_BAG_LIST', { items: [worn, other] });
  const [second, first] = YufuModel.getDatasByCamp(1);
  const panel = showBlank(YufuXilianPanel);
  const { btnXilian, itemOther } = panel.ui;
  panel.show(first, second);
  itemOther.ui.ckb1.emit('click');
  tap(btnXilian);
  expect([said(), tips.mock.lastCall]).toEqual([[], ['请同时选中想要和被替换的属性']]);
  itemOther.ui.ckb1.emit('click');
  tap(btnXilian);
  tap(btnXilian);
  expect(said()).toEqual([`CG_YUFU_XILIAN_DO 1 2 ${ATK} ${ATK}`]);
  push('GC_YUFU_XILIAN_DO', { worn, rolled: { ...other, index: 7 }, flag: 1 });
  expect(panel.isOpen, 'an answer about another yufu').toBe(true);
  push('GC_YUFU_XILIAN_DO', { worn, rolled: other, flag: 1 });
  expect(panel.isOpen).toBe(false);
  answer(false, true);
  expect(said(), 'a tick with no counts for nothing').toEqual([]);
  push('GC_YUFU_XILIAN_DO', { worn, rolled: other, flag: 1 });
  expect(said(), 'the player has left').toEqual([]);
  panel.show(first, second);
  push('GC_YUFU_XILIAN_DO', { worn, rolled: other, flag: 1 });
  answer(true, true);
  expect(said()).toEqual(['CG_YUFU_FENJIE 2']);
  push('GC_YUFU_FENJIE', {});
  panel.show(first, second);
  push('GC_YUFU_XILIAN_DO', { worn, rolled: other, flag: 1 });
  expect(said(), 'he did not want to be asked any more').toEqual(['CG_YUFU_FENJIE 2']);
});

test('only the chosen qualities are taken apart, after a look at what they give', () => {
  const panel = showBlank(YufuFenjiePanel);
  for (const color of [3, 4, 5, 6]) panel.ui.boxColors.addChild(Object.assign(new CheckBox(), { name: String(color) }));
  const boxes = panel.ui.boxColors.children as CheckBox[];
  panel.show(4);
  bring('GC_YUFU_FENJIE_CHOOSE', { bit: 0 });
  tap(panel.ui.btnOK);
  expect(tips.mock.lastCall).toEqual(['请先选择需要分解的玉符品质']);
  panel.close();
  panel.show(4);
  bring('GC_YUFU_FENJIE_CHOOSE', { bit: 7 });
  boxes[1].selected = false;
  // A second answer ticks nothing again.
  push('GC_YUFU_FENJIE_CHOOSE', { bit: 7 });
  said();
  tap(panel.ui.btnOK);
  tap(panel.ui.btnOK);
  expect(said()).toEqual(['CG_YUFU_FENJIE_QUERY 4 3,5 5']);
  boxes[1].selected = true;
  push('GC_YUFU_FENJIE_QUERY', { count: 3, gain: 'x9' });
  expect([panel.isOpen, said()]).toEqual([false, []]);
  answer(true);
  expect(said(), 'what he was told about').toEqual(['CG_YUFU_FENJIE 4 3,5']);
  panel.show(5);
  bring('GC_YUFU_FENJIE_CHOOSE', { bit: 5 });
  push('GC_YUFU_FENJIE_QUERY', { count: 3, gain: 'x9' });
  expect([panel.isOpen, ask.mock.calls.length], 'an answer about the camp before').toEqual([true, 1]);
});

test('the refining shows only while its tab is open, and chooses what calls the player', () => {
  const { host } = open();
  const page = showBlank(YufuLianzhiPanel);
  const slots = (...reds: number[]) =>
    reds.map((red, place) => ({ camp: place + 1, red, cnt: 5, item: { id: 332, icon: 332, cnt: 2 } }));
  const info = { star: 2, maxStar: 9, open: 6, cnt: 0, subList: slots(0, 1, 0) };
  const lit = () => [page.ui.item1, page.ui.item2, page.ui.item3].findIndex(({ ui }) => ui.imgSelect.visible);
  host.show(2);
  host.show(0);
  push('GC_YUFU_LIANZHI_QUERY', { info });
  expect(page.isOpen, 'the player has left the tab').toBe(false);
  host.show(2);
  push('GC_YUFU_LIANZHI_QUERY', { info });
  expect([page.isOpen, lit()]).toEqual([true, 1]);
  const scroll = vi.spyOn(page.ui.list, 'scrollTo');
  tap(page.ui.item3);
  expect([lit(), scroll.mock.calls], 'the stages stay where he has scrolled them to').toEqual([2, []]);
  push('GC_YUFU_LIANZHI_QUERY', { info });
  expect(lit()).toBe(2);
  said();
  tap(page.ui.btnDo);
  tap(page.ui.btnDo);
  expect(said()).toEqual(['CG_YUFU_LIANZHI_DO 2 3']);
  push('GC_YUFU_LIANZHI_DO', { star: 1, camp: 3, item: yufu(5) });
  expect(ItemTipStack.lines).toEqual([]);
  push('GC_YUFU_LIANZHI_DO', { star: 2, camp: 3, item: yufu(5) });
  expect(ItemTipStack.lines).toHaveLength(1);
  page.ui.list.mouseHandler!('click', 4, undefined as never);
  tap(page.ui.btnDo);
  expect(said(), 'the prices of that stage are not there yet').toEqual(['CG_YUFU_LIANZHI_QUERY 5']);
  push('GC_YUFU_LIANZHI_QUERY', { info: { ...info, star: 5 } });
  cut()();
  push('GC_YUFU_QIANGHUA_QUERY', { info: { list: [strength(1, yufu(2))] } });
  expect(said(), 'the same stage after a lost connection').toEqual(['CG_YUFU_LIANZHI_QUERY 5']);
});

test('what is gained rises line by line; each fades after its time and is used again', () => {
  const pass = (ms: number) => {
    for (let spent = 0; spent < ms; spent += 10) frame.tick(10);
  };
  pass(2000);
  for (const text of ['1', '2', '3']) ItemTipStack.show(text);
  const lines = [...ItemTipStack.lines];
  pass(300);
  const start = Global.STAGE_HEIGHT / 2 - 119;
  expect(lines.map(({ y }) => start - y)).toEqual([342, 228, 114]);
  ItemTipStack.show('4', '', 2000);
  pass(1500);
  expect(ItemTipStack.lines).toHaveLength(1);
  expect(lines.some(({ parent }) => parent)).toBe(false);
  ItemTipStack.show('5');
  expect(lines).toContain(ItemTipStack.lines[1]);
  expect(ItemTipStack.lines[1].alpha).toBe(1);
  pass(4000);
  expect(ItemTipStack.lines).toEqual([]);
});
