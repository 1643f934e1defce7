import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import type { Node } from '../../../engine/node';
import '../../bag/BagDispatch';
import { DragonSoulBag } from './DragonSoulBag';
import { DragonSoulChangePanel } from './DragonSoulChangePanel';
import './DragonSoulDispatch';
import { DragonSoulGMPanel } from './DragonSoulGMPanel';
import { DragonSoulMainPanel } from './DragonSoulMainPanel';
import { DragonSoulStarPanel } from './DragonSoulStarPanel';
import { DragonSoulUpPanel } from './DragonSoulUpPanel';
import { DragonSoulWearPanel } from './DragonSoulWearPanel';
import { DragonSoulXilianAttrNew } from './DragonSoulXilianAttrNew';
import { DragonSoulXilianAuto } from './DragonSoulXilianAuto';
import { DragonSoulXilianPanel } from './DragonSoulXilianPanel';
import { SuitRow } from './SuitRow';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const told = () => tips.mock.calls.splice(0).map(([text]) => text);
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const sayYes = () => ask.mock.lastCall?.[2]?.();
vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let spent = 0; spent < ms; spent += 20) frame.tick(20);
};

const line = (color = 3, zdl = 10) => ({ color, key: 101, value: 5, zdl });
const soul = (index: number, subType = 1, more: object = {}) => {
  const longhun = { star: 0, exp: 10, zhandouli: 0, xilianAttrs: [], ...more };
  return { id: index, index, cnt: 1, mainType: 14, subType, color: 5, longhun };
};
/** The first seven slots are filled. */
const slots = (longhun: object = {}) =>
  [1, 2, 3, 4, 5, 6, 7, 8].map((pos) => ({
    pos,
    name: `<${pos}>`,
    item: pos < 8 ? soul(100 + pos, pos, longhun) : null,
  }));

const dialogs = [
  DragonSoulXilianAttrNew,
  DragonSoulXilianAuto,
  DragonSoulChangePanel,
  DragonSoulGMPanel,
  DragonSoulMainPanel,
];

beforeEach(() => {
  for (const Screen of dialogs) (Screen as typeof DragonSoulMainPanel).getInstance().close();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(3000);
  ask.mockClear();
  tips.mockClear();
  sent.length = 0;
});

/** Opens the host on the page of an answer. */
function open() {
  const host = showBlank(DragonSoulMainPanel);
  sent.length = 0;
  return host;
}

describe('the slots', () => {
  test('the chosen one goes along from tab to tab', () => {
    bring('GC_LONGHUN_QUERY', { longhunList: slots() });
    const host = open();
    const { board } = showBlank(DragonSoulWearPanel).ui;
    expect([board.curPos, DragonSoulBag.tabIdx]).toEqual([1, 0]);
    tap(board.ui.cell4);
    expect(said()).toEqual(['CG_LONGHUN_PUT_QUERY 0 4']);
    bring('GC_LONGHUN_XILIAN_QUERY', { curPos: host.curPos, longhunList: slots() });
    host.onRefresh();
    expect(said()).toEqual(['CG_LONGHUN_XILIAN_QUERY 4']);
    expect([DragonSoulBag.tabIdx, panels.DragonSoulXilianPanel.isOpen, panels.DragonSoulWearPanel.isOpen]).toEqual([
      3,
      true,
      false,
    ]);
    host.close();
    expect(host.curPos).toBe(0);
  });

  test('an empty slot also asks for something to wear; late answers turn back to nothing', () => {
    bring('GC_LONGHUN_QIANGHUA_QUERY', { curPos: 1, longhunList: slots(), qianghuaLv: 11 });
    open();
    const { board, txtLv, btnUp1 } = showBlank(DragonSoulUpPanel).ui;
    tap(board.ui.cell2);
    tap(board.ui.cell8);
    tap(btnUp1);
    expect(said()).toEqual(['CG_LONGHUN_QIANGHUA_QUERY 2', 'CG_LONGHUN_QIANGHUA_QUERY 8', 'CG_LONGHUN_PUT_QUERY 0 8']);
    push('GC_LONGHUN_QIANGHUA_QUERY', { curPos: 2, longhunList: slots(), qianghuaLv: 22 });
    expect([txtLv.text, board.curPos]).toEqual(['强化等级：11', 8]);
    push('GC_LONGHUN_QIANGHUA_QUERY', { curPos: 8, longhunList: slots(), qianghuaLv: 88 });
    expect([txtLv.text, board.curPos]).toEqual(['强化等级：88', 8]);
  });

  test('answers that come after the player has left open nothing', () => {
    bring('GC_LONGHUN_QIANGHUA_QUERY', { curPos: 1, longhunList: slots() });
    const host = open();
    const { btnGM } = showBlank(DragonSoulUpPanel).ui;
    tap(btnGM);
    tap(btnGM);
    expect(said()).toEqual(['CG_LONGHUN_GONGMING']);
    host.close();
    bring('GC_LONGHUN_GONGMING', { gongmingLv: 1 });
    push('GC_LONGHUN_QIANGHUA_QUERY', { curPos: 1, longhunList: slots() });
    expect([panels.DragonSoulGMPanel.isOpen, host.isOpen]).toEqual([false, false]);
  });
});

describe('wearing', () => {
  const query = (pos: number, worn: object | null) =>
    bring('GC_LONGHUN_PUT_QUERY', { pos, slot: { pos, item: worn, name: '' }, qianghuaAttr: [] });

  test('the best is offered, compared with what is worn, and put on once', () => {
    push('GC_LONGHUN_BAG_LIST', { items: [soul(1), soul(2), soul(3, 1, { star: 2 }), soul(4, 2)] });
    bring('GC_LONGHUN_STAR_QUERY', { curPos: 1, longhunList: slots() });
    open();
    query(1, soul(9));
    const { ui } = showBlank(DragonSoulChangePanel);
    expect([ui.list.list.array.map((item) => (item as { id: number }).id), ui.boxCompare.visible]).toEqual([
      [3, 2, 1],
      true,
    ]);
    tap(ui.btnPut);
    tap(ui.btnPut);
    expect([said(), ui.btnPut.label]).toEqual([['CG_LONGHUN_PUT 2 1 3'], '替换']);
    push('GC_LONGHUN_PUT', { pos: 1 });
    expect(panels.DragonSoulChangePanel.isOpen).toBe(false);
  });

  test('without anything to offer there is a way to the draw', () => {
    bring('GC_LONGHUN_QUERY', { longhunList: slots() });
    open();
    query(5, soul(9));
    const panel = showBlank(DragonSoulChangePanel);
    tap(panel.ui.btnPut);
    query(5, null);
    tap(panel.ui.btnPut);
    expect([told(), panel.ui.cardSingle.visible]).toEqual([['没有可以更换的龙魂', '没有可以穿戴的龙魂'], true]);
    tap(panel.ui.btnDraw);
    expect([said(), panel.isOpen]).toEqual([['CG_PANEL_OPEN 1115  0'], false]);
  });

  test('a suit counts the worn pieces that it shows', () => {
    const row = blankWidget(SuitRow);
    const itemList = [1, 2, 3, 4, 5].map((id) => soul(id));
    row.show({ suit: 1, name: '苍龙', itemList, isPut: [1, 0, 1, 0, 1], attrs: [] } as never);
    expect([row.ui.txtName.text, row.ui.txtCnt.text, row.ui.piece3.isWear]).toEqual(['苍龙套装', '(2/5)', true]);
  });
});

describe('levels and stars', () => {
  test('a level is paid for once, and one with an extra attribute is celebrated once', () => {
    const query = (qianghuaLv: number, extraLv: number) =>
      bring('GC_LONGHUN_QIANGHUA_QUERY', {
        ...{ curPos: 1, longhunList: slots({ qianghuaLv }), qianghuaLv, extraLv },
        ...{ extraAttr: [{ key: 109, value: 100 }], nextAttrs: [{ key: 101, value: 1 }] },
      });
    query(9, 10);
    open();
    const { ui } = showBlank(DragonSoulUpPanel);
    const effects = () => (ui.imgExtra as Node).children.length;
    tap(ui.btnUp1);
    tap(ui.btnUp2);
    expect(said()).toEqual(['CG_LONGHUN_QIANGHUA_DO 1 1']);
    push('GC_LONGHUN_QIANGHUA_DO', {});
    query(10, 20);
    expect(effects()).toBe(1);
    query(10, 20);
    expect(effects()).toBe(1);
    tap(ui.btnUp2);
    expect(said()).toEqual(['CG_LONGHUN_QIANGHUA_DO 1 10']);
  });

  const feed = (count: number, more: object = {}) => {
    push('GC_LONGHUN_BAG_LIST', { items: Array.from({ length: count }, (_, index) => soul(index + 1)) });
    bring('GC_LONGHUN_STAR_QUERY', { curPos: 1, longhunList: slots(), exp: 5, needExp: 40, ...more });
    open();
    const { ui } = showBlank(DragonSoulStarPanel);
    const choose = (index: number) => ui.list.mouseHandler?.('click', index, new Press(ui.list, 0, 0));
    return { ui, choose };
  };

  test('what is chosen is devoured in that order, and once', () => {
    const { ui, choose } = feed(4);
    tap(ui.btnUp);
    expect(told()).toEqual(['请选择需要被吞噬的龙魂']);
    for (const index of [3, 0, 1, 0, 2, 0]) choose(index);
    expect(ui.txtExp.text).toBe('5(+40)/40');
    push('GC_LONGHUN_BAG_CHANGE', { item: { ...soul(3), cnt: 0 } });
    frame.tick(20);
    expect(ui.txtExp.text).toBe('5(+30)/40');
    tap(ui.btnUp);
    tap(ui.btnUp);
    expect(said()).toEqual(['CG_LONGHUN_STAR_UP 1 4,2,1']);
    push('GC_LONGHUN_STAR_UP', { star: 1 });
    expect(ui.txtExp.text).toBe('5/40');
  });

  test('no more are chosen than a message holds', () => {
    const { ui, choose } = feed(300);
    for (let index = 0; index < 256; index++) choose(index);
    expect(told()).toEqual(Array(2).fill('一次最多吞噬254个龙魂'));
    tap(ui.btnUp);
    expect(said()[0]).toMatch(/,253,254$/);
  });

  test('the top has no next star', () => {
    const { ui } = feed(1, { star: 15, needExp: 0 });
    expect([ui.txtExp.text, ui.boxUp.visible, ui.boxMax.visible]).toEqual(['5', false, true]);
  });
});

describe('rerolling', () => {
  const query = (left: object[], right: object[] = [], more: object = {}) =>
    bring('GC_LONGHUN_XILIAN_QUERY', {
      ...{ curPos: 1, longhunList: slots(), leftAttrs: left, rightAttrs: right, state: 1, lockList: left.map(() => 0) },
      ...{
        items: [
          { id: 1, cnt: 10 },
          { id: 2, cnt: 20 },
        ],
        lockCost1: [1, 2],
        lockCost2: [5, 8],
        ...more,
      },
    });
  const show = () => {
    open();
    return showBlank(DragonSoulXilianPanel).ui;
  };

  test('locked lines stay, one is always free, and all of it waits for the answer', () => {
    query([line(), line(), line()]);
    const ui = show();
    for (const name of ['now1', 'now3', 'now2'] as const) tap(ui[name].ui.imgLock);
    expect(told()).toEqual(['至少保留一条可淬魂属性']);
    // A second answer to the same question leaves the locks alone.
    query([line(), line(), line()]);
    tap(ui.btnSecond);
    tap(ui.btnSecond);
    tap(ui.btnFirst);
    expect(said()).toEqual(['CG_LONGHUN_XILIAN_OP 1 1 1,0,1']);
    query([line(), line(), line()], [line(), line(), line()]);
    tap(ui.now1.ui.imgLock);
    expect(told()).toEqual(['淬魂中，需放弃或保存才能锁定属性']);
  });

  test('a result that is better is kept at once, any other after a question', () => {
    query([line(), line()], [line(4), line(4)]);
    const ui = show();
    tap(ui.btnSecond);
    expect([said(), ask.mock.calls.length]).toEqual([['CG_LONGHUN_XILIAN_OP 1 4 0,0'], 0]);
    query([line(), line()], [line(4), line(2)]);
    tap(ui.btnSecond);
    expect(said()).toEqual([]);
    sayYes();
    tap(ui.btnSecond);
    expect(said()).toEqual(['CG_LONGHUN_XILIAN_OP 1 4 0,0']);
    query([line(), line()]);
    sayYes();
    expect(said()).toEqual([]);
  });

  test.each([
    [2, 'txtNotWorn'],
    [3, 'txtTooPlain'],
    [9, undefined],
  ] as const)('state %i offers nothing to press', (state, text) => {
    query([], [], { state });
    const ui = show();
    const names = ['btnFirst', 'btnSecond', 'btnAuto', 'boxCosts', 'txtNotWorn', 'txtTooPlain'] as const;
    expect(names.filter((name) => ui[name].visible)).toEqual(text ? [text] : []);
  });
});

describe('the automatic reroll', () => {
  const REQUEST = 'CG_LONGHUN_XILIAN_AUTO_DO 1 2 0 1 0,0,0';
  const own = (cnt: number) => push('GC_ITEM_LIST', { items: [{ id: 7, cnt }] });
  const answer = (...hits: number[]) =>
    push('GC_LONGHUN_XILIAN_AUTO_DO', {
      ...{ curPos: 1, attrs: [line(), line(), line()], xilianLv: 3 },
      list: hits.map((id) => ({ id, attrs: [line(5), line(2), line()] })),
    });

  function begin(owned = 100) {
    own(owned);
    bring('GC_LONGHUN_XILIAN_QUERY', { curPos: 1, longhunList: slots(), leftAttrs: [line(), line(), line()] });
    open();
    bring('GC_LONGHUN_XILIAN_AUTO_QUERY', {
      ...{ curPos: 1, attrs: [line(), line(), line()], lockLv: [1, 3, 4], xilianLv: 1 },
      ...{ item: { id: 7, cnt: 10 }, lockCost: [5, 8] },
    });
    const panel = showBlank(DragonSoulXilianAuto);
    sent.length = 0;
    return { panel, ui: panel.ui };
  }

  test('asks again after each answer until something fits', () => {
    const { ui } = begin();
    tap(ui.btnStart);
    pass(3500);
    expect(ui.btnStart.label).toBe('停止');
    expect(said()).toEqual([REQUEST]);
    answer();
    pass(480);
    expect(said()).toEqual([]);
    pass(40);
    expect(said()).toEqual([REQUEST]);
    answer(1, 2);
    pass(1000);
    expect([said(), ui.btnStart.label, panels.DragonSoulXilianAttrNew.isOpen]).toEqual([[], '开始', true]);
  });

  test('ends with the materials, also where the player has raised the price meanwhile', () => {
    const { ui } = begin(9);
    tap(ui.btnStart);
    expect([said(), told()]).toEqual([[], ['材料不足']]);
    own(20);
    tap(ui.btnStart);
    own(10);
    answer();
    pass(600);
    expect(said()).toEqual([REQUEST, REQUEST]);
    answer();
    tap(ui.btnRate);
    tap(ui.rate2);
    pass(600);
    expect([said(), ui.btnStart.label]).toEqual([[], '开始']);
  });

  test('whoever stops gets no more, but is still shown what has fitted', () => {
    const { ui } = begin();
    tap(ui.btnStart);
    tap(ui.now1.ui.imgLock);
    expect(told()).toEqual(['自动淬魂属性中，需停止才能锁定属性']);
    tap(ui.btnStart);
    answer(1);
    pass(1000);
    expect([said(), panels.DragonSoulXilianAttrNew.isOpen]).toEqual([[REQUEST], true]);
  });

  test('stopping and starting at once makes no second round of requests', () => {
    const { ui } = begin();
    for (let count = 0; count < 5; count++) tap(ui.btnStart);
    answer();
    pass(520);
    expect(said()).toEqual([REQUEST, REQUEST]);
  });

  test('closing in the middle is asked about, and ends it', () => {
    const { panel, ui } = begin();
    tap(ui.btnStart);
    answer();
    panel.onBgTouch();
    expect(panel.isOpen).toBe(true);
    said();
    sayYes();
    pass(4000);
    expect([panel.isOpen, said()]).toEqual([false, []]);
  });

  test('it spends nothing while the player is on another page, and goes on when he is back', () => {
    const { panel, ui } = begin();
    tap(ui.btnStart);
    panel.visible = false;
    answer();
    pass(5000);
    expect(said()).toEqual([REQUEST]);
    panel.visible = true;
    pass(520);
    expect(said()).toEqual([REQUEST]);
  });

  test('a refusal ends it, as does an answer that got lost; the next start asks at once', () => {
    const { ui } = begin();
    tap(ui.btnStart);
    pass(15_000);
    expect([said(), ui.btnStart.label]).toEqual([[REQUEST], '开始']);
    tap(ui.btnStart);
    expect(said()).toEqual([REQUEST]);
  });

  test('more at once takes a level, which answers may bring', () => {
    const { ui } = begin();
    tap(ui.btnRate);
    tap(ui.rate3);
    expect([told(), ui.menuRate.visible]).toEqual([['淬魂4级解锁'], true]);
    answer();
    tap(ui.rate2);
    tap(ui.now2.ui.imgLock);
    tap(ui.btnStart);
    expect([said(), ui.menuRate.visible]).toEqual([['CG_LONGHUN_XILIAN_AUTO_DO 1 2 0 2 0,1,0'], false]);
  });

  test('one result is taken, or each is refused', () => {
    begin();
    answer(1, 2, 3);
    const panel = showBlank(DragonSoulXilianAttrNew);
    const { ui } = panel;
    panel.onBgTouch();
    tap(ui.btnLeft);
    tap(ui.btnReplace);
    tap(ui.btnCancel);
    expect([said(), panel.isOpen]).toEqual([['CG_LONGHUN_XILIAN_AUTO_CHOOSE 1 3'], true]);
    push('GC_LONGHUN_XILIAN_AUTO_CHOOSE', {});
    expect(panel.isOpen).toBe(false);
    answer(1, 2, 3);
    tap(ui.btnCancel);
    tap(ui.btnCancel);
    expect([said(), ui.btnLeft.visible]).toEqual([[], false]);
    tap(ui.btnCancel);
    expect(said()).toEqual(['CG_LONGHUN_XILIAN_AUTO_CHOOSE 1 0']);
    panel.onBgTouch();
    expect(panel.isOpen, 'the answer is on its way').toBe(true);
    for (const _ of ['the deed', 'the page that is told anew']) frame.tick(11_000);
    panel.onBgTouch();
    expect(panel.isOpen, 'the answer got lost').toBe(false);
  });

  test('goes on from the lines that were taken', () => {
    const { ui } = begin();
    tap(ui.now1.ui.imgLock);
    bring('GC_LONGHUN_XILIAN_QUERY', { curPos: 1, longhunList: slots(), leftAttrs: [line(7), line(), line()] });
    expect([ui.now1.ui.txtName.color, ui.now1.ui.imgLock.skin.slice(-5)]).toEqual(['#BD942D', '1.png']);
  });
});
