import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import type { Node } from '../../engine/ui';
import '../bag/BagDispatch';
import { FaBaoAttrPanel } from './FaBaoAttrPanel';
import './FaBaoDispatch';
import { FaBaoGongMingPanel } from './FaBaoGongMingPanel';
import { FaBaoJiePanel } from './FaBaoJiePanel';
import { FaBaoLoftPanel } from './FaBaoLoftPanel';
import { FaBaoPanel } from './FaBaoPanel';
import { FaBaoTip } from './FaBaoTip';
import { FaBaoUpResultPanel } from './FaBaoUpResultPanel';
import { FBCaiLiaoPanel } from './FBCaiLiaoPanel';
import { FBLianHuaPanel } from './FBLianHuaPanel';
import { ResonanceRow } from './ResonanceRow';
import { raised } from './refining';
import { TreasureCard } from './TreasureCard';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const screens = [
  FaBaoLoftPanel,
  FaBaoPanel,
  FaBaoTip,
  FBCaiLiaoPanel,
  FBLianHuaPanel,
  FaBaoAttrPanel,
  FaBaoGongMingPanel,
  FaBaoJiePanel,
  FaBaoUpResultPanel,
] as unknown as (typeof FaBaoTip)[];

beforeEach(() => {
  for (const Screen of screens) Screen.getInstance().close();
  frame.tick(4000);
  for (const spy of [tips, celebrate]) spy.mockClear();
  sent.length = 0;
});

const treasure = (id: number, lv: number, color = 6) => ({ id, lv, color, order: id, name: `treasure ${id}` });
const holds = (...items: [id: number, cnt: number][]) =>
  push('GC_ITEM_LIST', { items: items.map(([id, cnt]) => ({ id, cnt, color: 6, mainType: 3, order: id })) });
const tap = (list: { array: readonly unknown[]; renderHandler?: unknown }, Cell: new () => Node, index: number) => {
  const cell = blankWidget(Cell as never) as Node;
  (list.renderHandler as (cell: Node, index: number, entry: unknown) => void)(cell, index, list.array[index]);
  return cell;
};

describe('the collection', () => {
  const list = [treasure(1, -1), treasure(2, -1), treasure(3, 4), treasure(4, 0), treasure(5, 1, 4)].map((base) => ({
    faPaoBase: base,
    activeCost: { id: base.id, cnt: 2 },
  }));

  test('a treasure tells what can be done with it', () => {
    holds([1, 2], [2, 1]);
    const page = showBlank(FaBaoLoftPanel);
    push('GC_FABAO_LIST', { list });
    bring('GC_FABAO_MAIN', { redList: [3], tuJian: { lv: 3, now: 70, need: 60 }, isRed: 4 });
    page.ui.tab.selectedIndex = 2;
    const cards = page.ui.list.array.map((_, index) => tap(page.ui.list, TreasureCard, index) as TreasureCard);
    expect(cards.map(({ ui }) => [ui.txtName.text, ui.txtBadge.text])).toEqual([
      ['treasure 1', '可激活'],
      ['treasure 2', ''],
      ['treasure 3+4', '可强化'],
      ['treasure 4', ''],
    ]);
    expect([page.ui.txtBar.text, page.ui.imgBar.clip?.width]).toEqual(['70/60', 450]);
    frame.tick(20);
    expect([page.ui.redUp.visible, page.ui.redGongMing.visible]).toEqual([false, true]);
    bring('GC_FABAO_MAIN', { redList: [], tuJian: { lv: 9, now: 0, need: 0 }, isRed: 0 });
    expect([page.ui.txtBar.text, page.ui.imgBar.clip?.width]).toEqual(['已满级', 450]);
  });

  test('whoever is led to a treasure finds its quality, also when the list comes late', () => {
    const page = FaBaoLoftPanel.getInstance();
    page.show(5);
    expect(said()).toEqual(['CG_PANEL_OPEN 1105  0']);
    push('GC_FABAO_LIST', { list: [] });
    showBlank(FaBaoLoftPanel).ui.tab.selectedIndex = 3;
    push('GC_FABAO_LIST', { list });
    expect([page.ui.tab.selectedIndex, page.ui.list.array.length]).toEqual([0, 1]);
  });
});

describe('the next level of a treasure', () => {
  const costs = {
    activeCost: null,
    lvCostBase: { id: 1, cnt: 2 },
    lvCostExtra1: { needColor: 6, cnt: 4 },
    lvCostExtra2: null,
  };
  const ask = (more = {}, say = bring) =>
    say('GC_FABAO_LV_QUERY', { faBao: { faPaoBase: treasure(1, 2) }, ...costs, ...more });

  test('takes what the player has chosen, once', () => {
    holds([1, 5], [2, 1]);
    const page = showBlank(FaBaoPanel);
    ask();
    const picker = showBlank(FBCaiLiaoPanel);
    page.ui.grid1.emit('click');
    push('GC_FABAO_LV_EXTRA', { fulls: [1] });
    picker.ui.btnAll.emit('click');
    picker.ui.btnAll.emit('click');
    expect(tips.mock.lastCall).toEqual(['材料已足够']);
    picker.ui.btnOK.emit('click');
    expect(page.ui.txtCost1.html).toContain('>4</span>/4');
    said();
    page.ui.btnDo.emit('click');
    page.ui.btnDo.emit('click');
    expect(said()).toEqual(['CG_FABAO_LV_DO 1 1|2 3|1']);
  });

  test('gives no piece for two places', () => {
    holds([1, 5], [2, 1]);
    const page = showBlank(FaBaoPanel);
    const any = { needColor: 6, cnt: 2 };
    ask({ lvCostExtra1: any, lvCostExtra2: any });
    const picker = showBlank(FBCaiLiaoPanel);
    for (const slot of [page.ui.grid1, page.ui.grid2, page.ui.grid1]) {
      slot.emit('click');
      push('GC_FABAO_LV_EXTRA', { fulls: [] });
      picker.ui.btnAll.emit('click');
      picker.ui.btnOK.emit('click');
    }
    said();
    page.ui.btnDo.emit('click');
    expect(said()).toEqual(['CG_FABAO_LV_DO 1 2|1 1|1 1 2']);
  });

  test('forgets the choice when something comes into the bag', () => {
    holds([1, 5], [2, 3]);
    const page = showBlank(FaBaoPanel);
    ask();
    const picker = showBlank(FBCaiLiaoPanel);
    page.ui.grid1.emit('click');
    push('GC_FABAO_LV_EXTRA', { fulls: [] });
    picker.ui.btnAll.emit('click');
    picker.ui.btnOK.emit('click');
    push('GC_ITEM_CHANGE', { id: 2, cnt: 1, item: null });
    frame.tick();
    page.ui.btnDo.emit('click');
    expect(said().at(-1)).toBe('CG_FABAO_LV_DO 1');
  });

  test('keeps the choice while only gold comes in', () => {
    holds([1, 5], [2, 1]);
    const page = showBlank(FaBaoPanel);
    ask();
    const picker = showBlank(FBCaiLiaoPanel);
    page.ui.grid1.emit('click');
    push('GC_FABAO_LV_EXTRA', { fulls: [1] });
    picker.ui.btnAll.emit('click');
    picker.ui.btnOK.emit('click');
    push('GC_TIEM_DIGIT', { id: 101, value: 5 });
    frame.tick();
    page.ui.btnDo.emit('click');
    expect(said().at(-1)).toBe('CG_FABAO_LV_DO 1 1|2 3|1');
  });

  test('shows what it takes, also to whoever has nothing', () => {
    holds();
    const page = showBlank(FaBaoPanel);
    ask({ lvCostExtra1: null });
    ask();
    expect(page.ui.txtCost1.html).toContain('/4');
  });

  test('leaves a player alone who has turned away meanwhile', () => {
    const page = showBlank(FaBaoPanel);
    ask({ activeCost: { id: 1, cnt: 1 } });
    expect(page.ui.btnDo.label).toBe('激活');
    page.ui.btnDo.emit('click');
    page.ui.grid2.emit('click');
    page.close();
    push('GC_FABAO_LV_EXTRA', { fulls: [] });
    ask({}, push);
    expect([page.isOpen, FBCaiLiaoPanel.getInstance().isOpen]).toEqual([false, false]);
    page.ask(1);
    ask();
    expect(page.isOpen).toBe(true);
  });

  test('is celebrated before anything else that waits', () => {
    const result = showBlank(FaBaoUpResultPanel, 1, {} as never, {} as never);
    push('GC_FABAO_ACTIVE', { id: 1, info: treasure(1, 0), lvShow: { lv: 0 } });
    expect([result.ui.txtTalk.text, result.ui.txtLv.text]).toEqual(['恭喜，恭喜，\n激活成功~', '']);
    const next = vi.fn();
    PopupQueue.ins.push(next);
    expect(next).not.toHaveBeenCalled();
    result.emit('click');
    expect([result.isOpen, next.mock.calls.length]).toEqual([false, 1]);
  });
});

describe('treasures that wake each other', () => {
  const group = (lv: number, levels: number[], more = {}) => ({
    ...{ id: 1, lv, maxLv: 3, order: 1, nowAttrs: [], nextAttrs: [] },
    ...{ faBaos: levels.map((level, index) => treasure(index + 1, level)), ...more },
  });

  test.each([
    ['can be woken', -1, [0, 0, 2, 1], '激活', '', []],
    ['lack one', -1, [0, -1, 2, 1], '激活', '激活对应法宝', [1]],
    ['can rise', 2, [3, 3, 3, 4], '升级', '', []],
    ['are held up', 2, [3, 2, 3, 4], '升级', '法宝均强化到+3', [1]],
    ['are at the top', 3, [3, 0, 3, 4], '', '', []],
  ])('%s', (_what, lv, levels, button, need, gray) => {
    const panel = showBlank(FaBaoGongMingPanel);
    push('GC_FABAO_GONGMING_QUERY', { groups: [group(lv, levels)], redColors: [] });
    const { ui } = tap(panel.ui.list, ResonanceRow, 0) as ResonanceRow;
    const slots = [ui.slot1, ui.slot2, ui.slot3, ui.slot4];
    expect([ui.btnActivate.visible, ui.btnUp.visible, ui.imgTop.visible]).toEqual([
      button === '激活',
      button === '升级',
      button === '',
    ]);
    expect([ui.txtNeed.text, ui.red.visible]).toEqual([need, need === '' && button !== '']);
    expect(slots.flatMap((slot, index) => (slot.gray ? index : []))).toEqual(gray);
  });

  test('the first answer leads to where something can be done, and none after it', () => {
    const panel = showBlank(FaBaoGongMingPanel);
    expect(said()).toEqual(['CG_FABAO_GONGMING_QUERY 4']);
    push('GC_FABAO_GONGMING_QUERY', { groups: [], redColors: [6, 4] });
    frame.tick(20);
    expect([said(), panel.ui.tab.selectedIndex]).toEqual([['CG_FABAO_GONGMING_QUERY 6'], 2]);
    push('GC_FABAO_GONGMING_QUERY', { groups: [], redColors: [4] });
    frame.tick(20);
    expect(said()).toEqual([]);
    bring('GC_FABAO_LV_QUERY', { faBao: { faPaoBase: treasure(1, 2) } });
    expect([FaBaoTip.getInstance().isOpen, FaBaoPanel.getInstance().isOpen]).toEqual([true, false]);
  });
});

test('the book shows the page that was asked for last', () => {
  const panel = showBlank(FaBaoAttrPanel, 1);
  push('GC_FABAO_TUJIAN_LV_QUERY', { list: [{ lv: 1 }], lv: 5 });
  expect([said(), panel.ui.list.visible, panel.ui.txtLv.text]).toEqual([['CG_FABAO_TUJIAN_ALL'], false, '']);
  push('GC_FABAO_TUJIAN_ALL', { lv: 5 });
  expect([panel.ui.boxTotals.visible, panel.ui.txtLv.text]).toEqual([true, '5级']);
});

describe('refining', () => {
  const step = { curCntList: [1, 3, 0, 0], maxCntList: [2, 3, 0, 1], attrAdd: [{ key: 101, value: 5 }] };

  test('shows levels, then a stage, then the top', () => {
    const page = showBlank(FaBaoJiePanel);
    const shown = ({ ui } = page) => [ui.boxLevels, ui.boxCosts, ui.imgTop].map(({ visible }) => visible);
    bring('GC_FABAO_LIANXIN_QUERY', { jie: 0, lv: 10, jieData: null, lvData: step });
    expect([shown(), page.ui.imgBar.clip?.width, page.ui.btnDo.label]).toEqual([[true, false, false], 488, '升级']);
    page.ui.btnPreview.emit('click');
    page.ui.btnDo.emit('click');
    bring('GC_FABAO_LIANXIN_QUERY', { jie: 1, lv: 10, jieData: { costItems: [{ id: 1, cnt: 1 }] }, lvData: null });
    expect([shown(), page.ui.boxCosts.width, page.ui.btnDo.label]).toEqual([[false, true, false], 104, '升阶']);
    page.ui.btnDo.emit('click');
    bring('GC_FABAO_LIANXIN_QUERY', { jie: 7, lv: 10, jieData: null, lvData: null });
    expect(shown()[2]).toBe(true);
    expect(said()).toEqual(['CG_FABAO_LIANXIN_PREVIEW_QUERY 1', 'CG_FABAO_LIANXIN_LV_UP', 'CG_FABAO_LIANXIN_JIE_UP']);
  });

  test('a stage raises the attributes that it names', () => {
    const pair = (key: number, value: number) => ({ key, value });
    expect(raised([pair(1, 10), pair(2, 20)], [pair(2, 5), pair(3, 7)])).toEqual([pair(1, 10), pair(2, 25)]);
  });

  test('takes no more than is lacking, and says why it takes nothing', () => {
    holds([1, 4], [2, 4]);
    const dialog = showBlank(FBLianHuaPanel);
    const query = (curCnt: number) =>
      push('GC_FABAO_LIANXIN_INPUT_QUERY', { color: 6, faBaoIDList: [1, 2], kuiLeiItemID: 9, curCnt, maxCnt: 5 });
    query(3);
    dialog.ui.btnOK.emit('click');
    expect(tips.mock.lastCall).toEqual(['未选择材料']);
    dialog.ui.btnAll.emit('click');
    dialog.ui.btnOK.emit('click');
    dialog.ui.btnOK.emit('click');
    expect(said()).toEqual(['CG_FABAO_LIANXIN_INPUT_DO 6 2 2']);
    bring('GC_FABAO_LIANXIN_QUERY', {});
    expect(dialog.isOpen).toBe(false);
    showBlank(FBLianHuaPanel);
    query(5);
    dialog.ui.btnOK.emit('click');
    expect([tips.mock.lastCall, said()]).toEqual([['材料已足够'], []]);
  });
});
