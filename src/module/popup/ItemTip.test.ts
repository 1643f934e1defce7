import { afterEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { type Panels, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { frame } from '../../engine/frame';
import { asPartOf, presses } from '../../engine/presses';
import { MsgSender } from '../../net/MsgSender';
import { AttrPair, EquipData, type GuideStep, ItemData, SuipianInfo } from '../../net/wire/records';
import '../assistan/pet/PetDispatch';
import '../bag/BagDispatch';
import { GuideManager } from '../guide/GuideManager';
import { ItemTip } from './ItemTip';
import { actionsFor } from './itemActions';

const { MAIN_EQUIP, SUB_HUNPO, SUB_PET, SHENBING } = BagModel;
const item = (fields: Partial<ItemData> = {}) =>
  Object.assign(new ItemData(), { id: 501, mainType: 1, subType: 1, color: 3, cnt: 5 }, fields);
const pieces = Object.assign(new SuipianInfo(), { fullcnt: 50, petID: 8 });

const [USE, DETAIL, PATH, COMPOSE, HERO] = [1, 3, 6, 7, 10].map((bit) => 1 << bit);

vi.spyOn(MsgSender, 'CG_ITEM_DESC_QUERY').mockImplementation(() => {});

afterEach(() => {
  ItemTip.getInstance().close();
  vi.clearAllMocks();
});

test.each([
  ['a thing in the bag', { price: 5, opflag: USE }, '出售 使用', ''],
  ['one that leads to a panel', { panelID: 1031 }, '使用', ''],
  [
    'pieces of a hero',
    { price: 5, subType: SUB_HUNPO, suipian: pieces, opflag: PATH | COMPOSE },
    '炼化 来源 合成',
    '来源',
  ],
  [
    'more than there is room for',
    { price: 5, suipian: pieces, opflag: PATH | COMPOSE | HERO },
    '炼化 合成 合成',
    '来源',
  ],
  ['a piece of a weapon', { subType: SHENBING, opflag: DETAIL }, '详情 详情', '详情 详情'],
  ['equipment', { mainType: MAIN_EQUIP, equip: new EquipData(), price: 5, opflag: PATH }, '出售 分解 装备', '来源'],
])('what can be done with %s', (_what, fields, inBag, elsewhere) => {
  const thing = item(fields);
  const labels = (isBag: boolean) => actionsFor(thing, isBag).map(({ label }) => label(thing));
  expect([labels(true).join(' '), labels(false).join(' ')]).toEqual([inBag, elsewhere]);
});

function openWith(fields: Partial<ItemData>, isBag = true, onClose: (() => void) | null = null) {
  return showBlank(ItemTip, item(fields), isBag, onClose);
}

test('what can not be done yet leaves the tip open', () => {
  const tell = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const ask = vi.spyOn(MsgSender, 'CG_ITEM_PATH').mockImplementation(() => {});
  const tip = openWith({ suipian: pieces, opflag: PATH | COMPOSE });
  GuideManager.data = { id: 1999 } as GuideStep;
  tip.ui.btn1.emit('click');
  tip.ui.btn2.emit('click');
  GuideManager.data = null;
  expect(tell.mock.calls.flat()).toEqual(['新手引导期间不能执行此操作', '数量不足']);
  expect([tip.inStage(), ask.mock.calls.length]).toEqual([true, 0]);
  tip.ui.btn1.emit('click');
  expect([tip.inStage(), ask.mock.calls]).toEqual([false, [[501]]]);
});

test('details are shown only as long as the tip that has asked for them', () => {
  const { push } = fakeServer();
  const dialog = { open: vi.fn() } as unknown as Panels['PetDetailDialog'];
  register({ PetDetailDialog: { getInstance: () => dialog } });
  const ask = () => {
    const tip = openWith({ subType: SUB_PET, suipian: pieces, opflag: DETAIL }, false);
    asPartOf(++presses.count, () => tip.ui.btn1.emit('click'), true);
    return tip;
  };
  ask().close();
  push('GC_PET_MAX_PREVIEW');
  expect(dialog.open).not.toHaveBeenCalled();
  ask();
  push('GC_PET_MAX_PREVIEW');
  expect(dialog.open).toHaveBeenCalledOnce();
});

test('it makes room for the pet that it is asked about', () => {
  const ask = vi.spyOn(MsgSender, 'CG_PET_MAX_PREVIEW').mockImplementation(() => {});
  const tip = openWith({ subType: SUB_PET, suipian: pieces, opflag: DETAIL }, false);
  tip.ui.btn1.emit('click');
  tip.GC_PET_MAX_PREVIEW();
  frame.tick(200);
  expect([ask.mock.calls, tip.inStage(), tip.ui.box.y]).toEqual([[[1, 8]], true, 200]);
});

test('it is as tall as what it tells, within limits', () => {
  const attr = [101, 102, 103, 104, 105].map((id) => new AttrPair(id, 10));
  const equip = Object.assign(new EquipData(), { attr, extraAttr: attr, zhandouli: 900 });
  const tip = openWith({ desc2: '一' });
  const { attrSp, txtB4, txtR5, txtRV5, txtZDL } = tip.ui;
  expect([attrSp.height, txtZDL.visible]).toEqual([140, false]);
  tip.open(item({ equip }));
  expect([attrSp.height, txtB4.y, txtR5.y, txtRV5.text, txtZDL.text]).toEqual([330, 120, 300, '+10', '战力：900']);
  tip.open(item({ equip, desc2: '长'.repeat(900) }));
  expect(attrSp.height).toBe(370);
});

test('each button stands in the middle of its share, however late its picture comes', () => {
  const tip = openWith({});
  const { box, btn1, btn2, btn3 } = tip.ui;
  box.width = 560;
  const middles = (opflag: number) => {
    tip.open(item({ price: 1, opflag }), true);
    const shown = [btn1, btn2, btn3].filter(({ visible }) => visible);
    return shown.map((button) => Math.round(button.setSize(150, 58).x - button.pivotX + 75));
  };
  expect([middles(0), middles(USE), middles(USE | PATH)]).toEqual([[280], [160, 400], [93, 280, 467]]);
});

test('an item shown in place of another takes over its close', () => {
  const [first, second] = [vi.fn(), vi.fn()];
  openWith({}, false, first).open(item(), false, second);
  ItemTip.getInstance().close();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test('the sale of the last one closes its own tip, not that of another item', () => {
  const { push } = fakeServer();
  const tip = openWith({ id: 501 });
  const sell = (id: number) => {
    push('GC_BAG_ITEM_SELL', { id, count: 1 });
    frame.tick(20);
    return tip.inStage();
  };
  push('GC_ITEM_LIST', { items: [{ id: 501, cnt: 2 }] });
  expect([sell(502), sell(501)]).toEqual([true, true]);
  push('GC_ITEM_LIST', { items: [] });
  expect(sell(501)).toBe(false);
});
