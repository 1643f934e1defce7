import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import '../../bag/BagDispatch';
import '../../../core/ui/Alert';
import { HeroData } from '../../../data/HeroData';
import { HeroSimple } from '../../../net/wire/records';
import { LingshiAssistantPanel } from './LingshiAssistantPanel';
import './LingshiBookPanel';
import './LingshiListPanel';
import { LingshiAttachItem } from './LingshiAttachItem';
import { LingshiData } from './LingshiData';
import './LingshiDispatch';
import { LingshiEquipPuton } from './LingshiEquipPuton';
import { LingshiEquipQuickDialog } from './LingshiEquipQuickDialog';
import { LingshiEquipTobeing } from './LingshiEquipTobeing';
import './LingshiGetPanel';
import { LingshiListItem } from './LingshiListItem';
import { LingshiMainPanel } from './LingshiMainPanel';
import { LingshiPanel } from './LingshiPanel';
import { LingshiSealItem } from './LingshiSealItem';
import { SealRow } from './SealRow';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const reward = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let spent = 0; spent < ms; spent += 20) frame.tick(20);
};

const SAINT = { type: 1 };
const base = (id: number, more = {}) => ({ id, name: `<${id}>`, color: 5, lv: 20, star: 2, type: 0, ...more });
const seal = (id: number, subType = 1) => ({ id, cnt: 1, name: `seal ${id}`, color: 3, mainType: 12, subType });
const slots = (...ids: number[]) =>
  [0, 1, 2, 3].map((place) => ({ subType: place + 1, data: ids[place] ? seal(ids[place], place + 1) : null }));
const detail = (id: number, more = {}) => ({ base: base(id, more), shouhun: slots(), canUseShouhun: 0 });
const own = (id: number, more = {}) => ({ base: base(id, more), activeCost: null, status: 0 });

beforeEach(() => {
  const names = ['LingshiPanel', 'LingshiMainPanel', 'LingshiAssistantPanel', 'LingshiEquipPuton'] as const;
  for (const name of [...names, 'LingshiEquipTobeing'] as const) panels[name].close();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(3000);
  for (const spy of [tips, reward]) spy.mockClear();
  sent.length = 0;
});

describe('the main panel', () => {
  test('each answer turns to its tab, and whoever comes back gets fresh data', () => {
    bring('GC_TUTENG_LIST', { list: [own(1)] });
    const host = showBlank(LingshiMainPanel);
    const open = () =>
      [panels.LingshiListPanel, panels.LingshiAssistantPanel, panels.LingshiBookPanel].map((page) => page.isOpen);
    expect(open()).toEqual([true, false, false]);
    bring('GC_TUTENG_ZHUZHAN_QUERY', { list: [] });
    expect(open()).toEqual([false, true, false]);
    host.onRefresh();
    expect(said()).toEqual(['CG_TUTENG_ZHUZHAN_QUERY']);
    bring('GC_TUTENG_TUJIAN_LIST', { list: [] });
    expect(open()).toEqual([false, false, true]);
    host.close();
    push('GC_TUTENG_DOT', { redFlag: 8 });
    expect([open(), LingshiData.redFlag]).toEqual([[false, false, false], 8]);
  });

  test('a row wakes once, tells how to come by the rest, and leads to what can be done next', () => {
    const tip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
    const row = blankWidget(LingshiListItem);
    const press = (entry: object) => {
      bring('GC_TUTENG_LIST', { list: [entry] });
      row.show(LingshiData.list[0]);
      tap(row);
      tap(row);
      frame.tick(11_000);
      return said();
    };
    const asleep = { base: base(3), activeCost: { id: 3, cnt: 40 } };
    expect(press({ ...asleep, status: 2 })).toEqual(['CG_TUTENG_ACTIVE 3']);
    expect([press({ ...asleep, status: 0 }), tip.mock.calls.length]).toEqual([[], 2]);
    expect(press(own(4))).toEqual(['CG_TUTENG_LV_QUERY 4']);
    expect(press({ ...own(5), status: 8 })).toEqual(['CG_TUTENG_STAR_QUERY 5']);
    expect(press({ ...own(6, SAINT), status: 8 })).toEqual(['CG_TUTENG_JIE_QUERY 6']);
    expect(row.ui.txtBadge.text).toBe('可进阶');
  });

  test('one that lacks fragments tells how far the player is', () => {
    const row = blankWidget(LingshiListItem);
    const shown = (cnt: number) => {
      push('GC_ITEM_LIST', { items: [{ id: 3, cnt }] });
      bring('GC_TUTENG_LIST', { list: [{ base: base(3), activeCost: { id: 3, cnt: 40 }, status: 0 }] });
      row.show(LingshiData.list[0]);
      return [row.ui.txtPieces.text, row.ui.imgBar.width];
    };
    expect([shown(0), shown(10), shown(99)]).toEqual([
      ['0/40', 1],
      ['10/40', 32],
      ['99/40', 131],
    ]);
  });
});

describe('a spirit of its own', () => {
  const level = (id: number, state = 1, more = {}) =>
    push('GC_TUTENG_LV_QUERY', { tuTengID: id, tuTeng: detail(id, more), lv: 20, maxLV: 40, state });
  const show = () => showBlank(LingshiPanel);

  test.each([
    [1, 'boxCost boxAction', '升级'],
    [2, 'boxCost boxAction', '进阶'],
    [3, 'boxGoStar', undefined],
    [4, 'boxMax', undefined],
  ])('level state %i shows %s', (state, parts, label) => {
    level(1, state);
    const { ui } = show();
    const shown = (['boxCost', 'boxAction', 'boxGoStar', 'boxMax', 'boxSeals', 'boxStage'] as const).filter(
      (name) => ui[name].visible,
    );
    expect(shown.join(' ')).toBe(parts);
    if (label) expect(ui.btnAction.label).toBe(label);
  });

  test('a level is paid for once, and answers about another spirit celebrate nothing', () => {
    level(1);
    const { ui } = show();
    tap(ui.btnAction);
    tap(ui.btnAction);
    expect(said()).toEqual(['CG_TUTENG_LV_DO 1']);
    const effects = () => ui.figure.children.length;
    const before = effects();
    push('GC_TUTENG_LV_DO', { tuTengID: 2 });
    expect(effects()).toBe(before);
    push('GC_TUTENG_LV_DO', { tuTengID: 1 });
    expect(effects()).toBe(before + 1);
    tap(ui.btnAction);
    expect(said()).toEqual(['CG_TUTENG_LV_DO 1']);
  });

  test('a saint has stages in place of levels and stars, and seals that follow by themselves', () => {
    bring('GC_TUTENG_LIST', { list: [own(1), own(2, SAINT)] });
    level(1);
    const { ui } = show();
    push('GC_TUTENG_STAR_QUERY', { tuTengID: 1, tuTeng: detail(1), cost: [] });
    expect([ui.txtMax.text, ui.boxMax.visible, ui.boxPieces.visible]).toEqual(['满星', true, false]);
    said();
    tap(ui.btnNext);
    expect(said()).toEqual(['CG_TUTENG_JIE_QUERY 2']);
    push('GC_TUTENG_JIE_QUERY', {
      tuTeng: detail(2, { ...SAINT, lv: 4 }),
      jihuoLv: 6,
      maxLV: 15,
      jieCost: { id: 7, cnt: 1 },
    });
    expect([ui.txtStage.text, ui.stageNext.visible, ui.boxAttrs.visible]).toEqual(['【6阶激活】', true, false]);
    push('GC_TUTENG_JIE_QUERY', { tuTeng: detail(2, { ...SAINT, lv: 15 }), jihuoLv: 15, maxLV: 15, jieCost: null });
    expect([ui.txtStage.text, ui.stageNow.y, ui.boxRaise.visible]).toEqual(['御命：15阶', 134, false]);
    push('GC_TUTENG_BASE_QUERY', { tuTeng: detail(2, SAINT) });
    tap(ui.slot1);
    expect([ui.imgLock.visible, tips.mock.lastCall?.[0]]).toEqual([true, '激活所有圣品灵侍开启灵印槽位']);
    expect(said()).toEqual([]);
  });

  test('seals come with one press, and open no screen that the player has left', () => {
    level(1);
    const panel = show();
    push('GC_TUTENG_BASE_QUERY', { tuTeng: detail(1) });
    tap(panel.ui.btnPutOn);
    tap(panel.ui.btnPutOn);
    expect(said()).toEqual(['CG_TUTENG_SHOUHUN_PUTON_QUICK 1']);
    const worn = () => panel.ui.slot2.ui.grid.data?.id;
    push('GC_TUTENG_SHOUHUN_PUTON_QUICK', { tuTengID: 2, tuTeng: { ...detail(2), shouhun: slots(11, 12) } });
    expect(worn()).toBeUndefined();
    push('GC_TUTENG_SHOUHUN_PUTON_QUICK', { tuTengID: 1, tuTeng: { ...detail(1), shouhun: slots(11, 12) } });
    expect(worn()).toBe(12);
    panel.close();
    push('GC_TUTENG_BASE_QUERY', { tuTeng: detail(1) });
    expect(panel.isOpen).toBe(false);
  });

  test('the highest level of another spirit is not known from its seals', () => {
    level(1);
    const { ui } = show();
    expect(ui.txtMaxLv.text).toBe('/40');
    push('GC_TUTENG_BASE_QUERY', { tuTeng: detail(1) });
    expect(ui.txtMaxLv.text).toBe('/40');
    push('GC_TUTENG_BASE_QUERY', { tuTeng: detail(2) });
    expect(ui.txtMaxLv.text).toBe('');
  });
});

describe('whom it assists', () => {
  const hero = (heroUuid: string) => Object.assign(new HeroSimple(), { heroUuid, star: 12, id: 1 });
  const seat = (pos: number, heroUuid = '', star = 0) => ({ pos, heroUuid, star });
  const rowOf = (more: object) => {
    bring('GC_TUTENG_ZHUZHAN_QUERY', { list: [{ base: base(1), yumingList: [0, 0, 0, 0, 0], yumingCnt: 1, ...more }] });
    const row = blankWidget(LingshiAttachItem);
    const page = showBlank(LingshiAssistantPanel);
    row.show(page.ui.list.array[0] as never);
    return row;
  };

  test('a hero takes a seat, leaves it, and needs an open one', () => {
    HeroData.initHero([hero('a'), hero('b')]);
    const pick = vi.spyOn(panels.HeroSelectPanel, 'show').mockImplementation(() => {});
    const { ui } = rowOf({ heroList: [seat(1, 'a'), seat(2), seat(3, '', 4)] });
    said();
    const choose = (...chosen: HeroSimple[]) => pick.mock.lastCall?.[3](chosen);
    tap(ui.seat1);
    expect(pick.mock.lastCall?.[0]).toMatchObject([{ heroUuid: 'a' }, { heroUuid: 'b' }]);
    choose();
    tap(ui.seat2);
    expect(pick.mock.calls.length, 'who has left is known only by the answer').toBe(1);
    push('GC_TUTENG_ZHUZHAN_PUT', { info: { base: base(1) } });
    tap(ui.seat2);
    choose();
    choose(hero('b'));
    push('GC_TUTENG_ZHUZHAN_PUT', { info: { base: base(1) } });
    tap(ui.seat3);
    tap(ui.seat4);
    expect(said()).toEqual(['CG_TUTENG_ZHUZHAN_PUT 1 1', 'CG_TUTENG_ZHUZHAN_PUT 1 2 b']);
    expect([pick.mock.calls.length, tips.mock.calls]).toEqual([2, [['4星解锁']]]);
  });

  test('a saint commands no more heroes than he may', () => {
    const { ui } = rowOf({ base: base(1, SAINT), heroList: [seat(1), seat(2)], yumingList: [1, 0, 0, 0, 0] });
    said();
    tap(ui.seat2.ui.imgCommand);
    expect([said(), tips.mock.lastCall?.[0]]).toEqual([[], '圣灵御命人数已满']);
    tap(ui.seat1.ui.imgCommand);
    // The next one is reckoned from the answer.
    tap(ui.seat2.ui.imgCommand);
    expect(said()).toEqual(['CG_TUTENG_ZHUZHAN_YUMING 1 0,0,0,0,0']);
  });

  test('seals are put on with one press while there are better ones, and else taken off', () => {
    push('GC_ITEM_LIST', { items: [seal(12)] });
    const row = blankWidget(LingshiSealItem);
    const buttons = (more: object, ...ids: number[]) => {
      row.show({ base: base(1, more), shouhun: slots(...ids), status: 0 } as never);
      const { btnPutOn, btnPutOff, boxLocked } = row.ui;
      return [btnPutOn, btnPutOff, boxLocked].map(({ visible }) => visible);
    };
    expect([buttons({}, 11), buttons({}, 12), buttons(SAINT)]).toEqual([
      [true, false, false],
      [false, true, false],
      [false, false, true],
    ]);
    tap(row.ui.slot1);
    expect(said()).toEqual([]);
  });
});

describe('seals', () => {
  const query = (id: number, subType: number, ...ids: number[]) =>
    push('GC_TUTENG_SHOUHUN_QUERY', { tuteng: { tuTengID: id, shouhun: slots(...ids) }, subType });
  const worn = (subType: number, ...entries: [id: number, sealID: number][]) =>
    push('GC_TUTENG_SHOUHUN_ON', {
      list: entries.map(([tuTengID, id]) => ({ tuTengID, subType, shouhun: seal(id, subType) })),
    });

  function open() {
    bring('GC_TUTENG_LIST', { list: [own(1), own(2), own(3, SAINT)] });
    push('GC_ITEM_LIST', { items: [seal(11), seal(12), seal(21, 2)] });
    query(1, 1, 11);
    const dialog = showBlank(LingshiEquipPuton);
    dialog.ui.list.template = () => blankWidget(SealRow).setSize(500, 100);
    dialog.ui.list.setSize(500, 900);
    const rows = () => dialog.ui.list.cells as SealRow[];
    said();
    return { dialog, rows };
  }

  test('a seal from the bag is put on once, and changes what the others are compared with', () => {
    const { dialog, rows } = open();
    expect(rows().map(({ ui }) => [ui.txtName.text, ui.btnDo.label])).toEqual([
      ['seal 12', '替换'],
      ['seal 11', '替换'],
    ]);
    tap(rows()[0].ui.btnDo);
    tap(rows()[0].ui.btnDo);
    expect(said()).toEqual(['CG_TUTENG_SHOUHUN_PUTON 1 1 12']);
    const chosen = () => dialog.ui.slot1.ui.grid.data?.id;
    push('GC_TUTENG_SHOUHUN_PUTON', { tuTengID: 2, subType: 1, item: seal(13) });
    expect(chosen()).toBe(11);
    push('GC_TUTENG_SHOUHUN_PUTON', { tuTengID: 1, subType: 1, item: seal(12) });
    expect(chosen()).toBe(12);
  });

  test('a worn seal is taken from another spirit only after a question, and late lists are dropped', () => {
    const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
    const { dialog, rows } = open();
    dialog.ui.tab.onSelect(1);
    tap(dialog.ui.slot2);
    worn(1, [2, 12]);
    expect(rows()).toEqual([]);
    tap(dialog.ui.slot1);
    expect(said().at(-1)).toBe('CG_TUTENG_SHOUHUN_ON 1');
    worn(1, [1, 11], [2, 12], [3, 11]);
    for (const row of rows()) tap(row.ui.btnDo);
    expect(tips.mock.calls.flat().sort()).toEqual(['两个灵印好像没有区别哦', '您已穿戴在身啦'].sort());
    expect([said(), ask.mock.lastCall?.[1]]).toEqual([[], expect.stringContaining('&lt;2&gt;')]);
    ask.mock.lastCall?.[2]?.();
    expect(said()).toEqual(['CG_TUTENG_SHOUHUN_EXCHANGE 1 2 1']);
    worn(1, [2, 12]);
    dialog.ui.tab.onSelect(0);
    worn(1, [2, 12]);
    expect(rows().map(({ ui }) => ui.txtWearer.text)).toEqual(['', '']);
  });

  test('the arrows leave out the saint, and the screen below follows', () => {
    const { dialog } = open();
    tap(dialog.ui.btnPrev);
    expect(said()).toEqual(['CG_TUTENG_SHOUHUN_QUERY 2 1', 'CG_TUTENG_BASE_QUERY 2']);
    dialog.close();
    expect(said(), 'nobody below shows a list of seals').toEqual([]);
  });

  test('a spirit has its name and neighbours, whichever page has told of them', () => {
    bring('GC_TUTENG_ZHUZHAN_QUERY', { list: [{ base: base(1) }, { base: base(2) }] });
    query(1, 1);
    const { ui } = showBlank(LingshiEquipPuton);
    said();
    tap(ui.btnNext);
    expect([ui.txtName.text, said()[0]]).toEqual(['<1>', 'CG_TUTENG_SHOUHUN_QUERY 2 1']);
  });

  test('a better seal is made once, and shown even to a player who has left', () => {
    push('GC_ITEM_LIST', { items: [seal(11)].map((item) => ({ ...item, cnt: 7 })) });
    const recipe = { itemData: [seal(12), seal(11)], cnt: 3, price: 50 };
    const query = () => bring('GC_TUTENG_HECHENG_QUERY', { equipType: 1, equipList: [recipe], redBits: 2 });
    panels.LingshiEquipTobeing.tuTengID = 1;
    query();
    const page = showBlank(LingshiEquipTobeing);
    const { txtOwned, numStep, btnDo, txtCost } = page.ui;
    expect([txtOwned.text, numStep.getMaxCount(), txtCost.text]).toEqual(['7/3', 2, '50']);
    numStep.setCount(2);
    tap(btnDo);
    tap(btnDo);
    expect([said(), txtCost.text]).toEqual([['CG_TUTENG_HECHENG_DO 1 12 2'], '100']);
    push('GC_TUTENG_HECHENG_DO', { item: seal(12) });
    pass(540);
    expect([said(), reward.mock.calls.length]).toEqual([['CG_TUTENG_HECHENG_QUERY 1'], 1]);
    push('GC_TUTENG_HECHENG_DO', { item: seal(12) });
    page.close();
    pass(540);
    expect([said(), reward.mock.calls.length]).toEqual([[], 2]);
    push('GC_ITEM_LIST', { items: [seal(11)] });
    query();
    tap(btnDo);
    expect([said(), tips.mock.lastCall?.[0]]).toEqual([[], '您的seal 11不足']);
  });

  test('all that can be made of a kind is made with one press', () => {
    const dialog = LingshiEquipQuickDialog.getInstance();
    dialog.tuTengID = 1;
    bring('GC_TUTENG_HECHENG_QUICK_QUERY', { equipPos: 2, itemList: [seal(22, 2)], needJinbi: 100 });
    const { ui } = showBlank(LingshiEquipQuickDialog);
    tap(ui.btnYes);
    tap(ui.btnYes);
    expect(said()).toEqual(['CG_TUTENG_HECHENG_QUICK_DO 1 2']);
    push('GC_TUTENG_HECHENG_QUICK_DO', { items: [seal(22, 2)] });
    expect(dialog.isOpen).toBe(false);
  });
});
