import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { emptyForFreshLogin } from '../../data/freshLogin';
import { frame } from '../../engine/frame';
import { set } from '../../engine/set';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import '../bag/BagDispatch';
import { EquipChangePanel } from './EquipChangePanel';
import { ForgePanel } from './ForgePanel';
import { Gear } from './Gear';
import './StoveDispatch';
import { StoveQHMaster } from './StoveQHMaster';
import { StoveQianghua2 } from './StoveQianghua2';
import { StoveQianghuaMaster } from './StoveQianghuaMaster';
import './ZhuzhanDispatch';

/** It lives on the parts of its scene. */
vi.mock('../comp/item/NeedItem2', async () => {
  const { Script } = await import('../../engine/script');
  return { NeedItem2: class extends Script {} };
});

const { sent, bring, push } = fakeServer();
const forge = showBlank(ForgePanel);
const page = showBlank(StoveQianghua2);
const change = showBlank(EquipChangePanel, 1);
const master = showBlank(StoveQHMaster);
const celebration = showBlank(StoveQianghuaMaster);

for (const box of [change.ui.pieceOne, change.ui.pieceWorn, change.ui.pieceNew]) {
  const texts = ['txtName', 'txtBase', 'txtBaseV', 'txtExtra', 'txtExtraV'].map((name) => set(new Label(), { name }));
  for (const part of [set(blankWidget(Grid), { name: 'grid' }), ...texts]) box.addChild(part);
}

const asked = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const pass = (ms: number) => {
  for (let spent = 0; spent < ms; spent += 20) frame.tick(20);
};

const piece = (id: number, place: number, zhandouli = 0) => ({
  ...{ id, cnt: 1, color: 4, mainType: 2, subType: place, name: `${id}`, order: 0, grade: 0 },
  equip: { level: 1, zhandouli, attr: [{ key: 101, value: id }], extraAttr: [] },
});
const strength = (pos: number, nowLV: number, costs = 1) => ({
  ...{ pos, nowLV, equip: null, leftAttrs: [], rightAttrs: [] },
  cost: Array.from({ length: costs }, () => ({ id: 7, cnt: 1 })),
});

beforeEach(() => {
  for (const panel of [change, master, celebration, forge]) panel.close();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  push('GC_JINGDUAN_REDS', { redBits: 0 });
  asked();
});

test('the forge opens with an answer, and its page asks for all that it shows', () => {
  MsgSender.CG_PANEL_OPEN(1098, '1');
  asked();
  bring('GC_ZHUZHAN_EQUIP', { putons: [], colorMaster: 3 });
  expect([forge.inStage(), page.inStage(), page.mode]).toEqual([true, true, 0]);
  expect(asked()).toEqual(['CG_STOVE_JINGDUAN_UP_QUERY', 'CG_PANEL_OPEN 1098  0']);
  // The server leaves out some places.
  bring('GC_ZHUZHAN_EQUIP', { putons: [{ pos: 3, equip: piece(5, 3) }], colorMaster: 3 });
  frame.tick();
  expect([page.ui.txtGrade.text, Gear.wornAt(3)?.id, Gear.wornAt(4)]).toEqual(['3阶', 5, undefined]);
  forge.close();
  expect(page.isOpen).toBe(false);
});

test('an answer that is still on its way does not bring the forge back; a new request does', () => {
  forge.open();
  bring('GC_ZHUZHAN_EQUIP', { putons: [], colorMaster: 0 });
  MsgSender.CG_STOVE_JINGDUAN_UP(1);
  forge.close();
  push('GC_STOVE_JINGDUAN_UP_QUERY', { list: [strength(1, 5)], masterLv: 0, materials: [] });
  push('GC_ZHUZHAN_EQUIP', { putons: [], colorMaster: 0 });
  expect([forge.isOpen, Gear.strengthAt(1)?.nowLV]).toEqual([false, 5]);
  MsgSender.CG_PANEL_OPEN(1098, '1');
  bring('GC_ZHUZHAN_EQUIP', { putons: [], colorMaster: 0 });
  expect(forge.isOpen).toBe(true);
});

test('a red dot for strengthening alone opens that, and closing forgets the tab', () => {
  push('GC_JINGDUAN_REDS', { redBits: 2 });
  MsgSender.CG_STOVE_JINGDUAN_UP_QUERY();
  bring('GC_STOVE_JINGDUAN_UP_QUERY', { list: [], masterLv: 0, materials: [] });
  expect([forge.inStage(), page.mode]).toEqual([true, 1]);
  expect(asked(), 'also what is worn, which it does not know yet').toContain('CG_PANEL_OPEN 1098  0');
  forge.close();
  push('GC_JINGDUAN_REDS', { redBits: 0 });
  forge.open();
  expect(page.mode).toBe(0);
});

test('what is taken off or put on shows at once, also in a place that the server has not told of', () => {
  forge.open();
  bring('GC_ZHUZHAN_EQUIP', { putons: [{ pos: 1, equip: piece(5, 1) }], colorMaster: 0 });
  push('GC_ZHUZHAN_EQUIP_PUTON', { info: { pos: 0, equip: piece(6, 2) } });
  push('GC_ZHUZHAN_EQUIP_PUTOFF', { pos: 1 });
  expect([Gear.wornAt(1), Gear.wornAt(2)?.id]).toEqual([undefined, 6]);
  forge.close();
  push('GC_ZHUZHAN_EQUIP_PUTON', { info: { pos: 1, equip: piece(5, 1) } });
  expect(Gear.wornAt(1)?.id).toBe(5);
});

test('strengthening waits for its answer, and tells when there is nothing more to reach', () => {
  push('GC_JINGDUAN_REDS', { redBits: 2 });
  forge.open(1);
  bring('GC_STOVE_JINGDUAN_UP_QUERY', { list: [strength(1, 4)], masterLv: 0, materials: [] });
  asked();
  const { btnUp, btnUpAll, txtNextLv, txtTop } = page.ui;
  btnUp.emit('click');
  btnUp.emit('click');
  btnUpAll.emit('click');
  expect(asked()).toEqual(['CG_STOVE_JINGDUAN_UP 1']);
  push('GC_STOVE_JINGDUAN_UP');
  pass(60);
  btnUp.emit('click');
  expect(asked()).toEqual(['CG_STOVE_JINGDUAN_UP 1']);
  frame.tick();
  expect([txtNextLv.text, btnUp.visible, txtTop.visible]).toEqual(['5', true, false]);
  bring('GC_STOVE_JINGDUAN_UP_QUERY', { list: [strength(1, 5, 0)], masterLv: 0, materials: [] });
  frame.tick();
  expect([txtNextLv.text, btnUp.visible, txtTop.visible]).toEqual(['已满级', false, true]);
});

test('strengthening all runs over the places, then asks for the levels and celebrates', () => {
  const show = vi.spyOn(celebration, 'show');
  forge.open(1);
  asked();
  push('GC_STOVE_JINGDUAN_UP_QUICK', { startPos: 5, endPos: 8, isEndDone: 1 });
  pass(260);
  for (const button of [page.ui.btnUp, page.ui.btnUpAll]) button.emit('click');
  expect([asked(), show.mock.calls.length], 'nobody pays for the place that flashes').toEqual([[], 0]);
  pass(40);
  expect([asked(), show.mock.calls.length]).toEqual([['CG_STOVE_JINGDUAN_UP_QUERY'], 1]);
  push('GC_STOVE_JINGDUAN_UP_QUICK', { startPos: 5, endPos: 5, isEndDone: 1 });
  forge.close();
  pass(1000);
  expect(asked(), 'after closing in the middle').toEqual([]);
});

test('the best pieces are put on with one press', () => {
  push('GC_ITEM_LIST', { items: [piece(5, 1), piece(6, 3)] });
  forge.open();
  asked();
  page.ui.btnWear.emit('click');
  expect(asked(), 'not before it is known what is worn').toEqual([]);
  bring('GC_ZHUZHAN_EQUIP', { putons: [{ pos: 2, equip: piece(7, 2) }], colorMaster: 0 });
  frame.tick();
  expect(page.ui.redWear.visible).toBe(true);
  asked();
  page.ui.btnWear.emit('click');
  page.ui.btnWear.emit('click');
  expect(asked()).toEqual(['CG_ZHUZHAN_EQUIP_PUTON_QUICK 5,7,6']);
});

test('the change dialog offers to take off, to replace or to wear, and closes with the answer', () => {
  const { btnDo, list } = change.ui;
  const choose = (index: number) => list.onTap?.(list.list.array[index] as ItemData, index);
  push('GC_ITEM_LIST', { items: [piece(5, 1, 90), piece(6, 1, 10)] });
  const [stronger, weaker] = [5, 6].map((id) => piece(id, 1)) as unknown as ItemData[];
  change.open(1, stronger);
  expect([btnDo.label, list.list.array.length]).toEqual(['卸下', 3]);
  asked();
  btnDo.emit('click');
  expect(asked()).toEqual(['CG_ZHUZHAN_EQUIP_PUTOFF 1']);
  push('GC_ZHUZHAN_EQUIP_PUTOFF', { pos: 1 });
  expect(change.isOpen).toBe(false);

  change.open(1, stronger);
  btnDo.emit('click');
  change.close();
  change.open(2, weaker);
  push('GC_ZHUZHAN_EQUIP_PUTOFF', { pos: 1 });
  expect(change.isOpen, 'he looks at another place by now').toBe(true);
  change.close();

  change.open(1, weaker);
  choose(2);
  expect([btnDo.label, change.ui.boxBoth.visible]).toEqual(['替换', true]);
  for (const spare of [piece(7, 1, 95), { ...piece(6, 1, 10), cnt: 4 }]) {
    push('GC_ITEM_CHANGE', { id: spare.id, cnt: spare.cnt, item: spare });
  }
  frame.tick(0);
  expect([btnDo.label, list.list.array], 'another one has come, and more of the chosen one').toMatchObject([
    '替换',
    [{ id: 6 }, { id: 5 }, { id: 6, cnt: 4 }, { id: 7 }],
  ]);
  change.open(1);
  expect(btnDo.label).toBe('穿戴');
  asked();
  btnDo.emit('click');
  expect(asked()).toEqual(['CG_ZHUZHAN_EQUIP_PUTON 5']);
});

test('without anything to wear the dialog says so', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  change.open(9);
  asked();
  pass(4000);
  change.ui.btnDo.emit('click');
  expect([asked(), tip.mock.calls]).toEqual([[], [['请选择装备']]]);
  tip.mockRestore();
});

test.each([
  [{ state: 0, lv: 0, openSvrDay: 3 }, '开服第3天开放'],
  [{ state: 0, lv: 40, openSvrDay: 0 }, '修行者等级40级开放'],
  [{ state: 0, lv: 40, openSvrDay: 3 }, '开服第3天且修行者等级40级开放'],
  [{ state: 0, lv: 0, openSvrDay: 0 }, '开服第0天且修行者等级0级开放'],
  [undefined, '暂未开启'],
])('while decomposition is closed as %j the player reads %s', (system, text) => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const list = system ? [{ sysID: 10074, ...system }] : [];
  bring('GC_STOVE_OPEN_LIST', { list, panelID: 1098 });
  bring('GC_STOVE_OPEN_LIST', { list, panelID: 1099 });
  expect([tip.mock.calls, forge.isOpen]).toEqual([[[text]], false]);
  tip.mockRestore();
});

const stage = (leftLv: number, rightLv: number) => ({
  ...{ leftLv, rightLv, leftAttrs: [{ key: 101, value: 10 }], rightAttrs: rightLv ? [{ key: 101, value: 25 }] : [] },
});

test('a master tells what the next stage asks for; a late answer about the other one changes nothing', () => {
  const { txtDemand, txtBar, boxNext, list } = master.ui;
  const told = { pinzhiNowLv: 2, pinzhiNeedColor: 6, pinzhiNeedCnt: 12, pinzhiNowCnt: 5, pinzhiData: stage(2, 3) };
  MsgSender.CG_ZHUZHAN_EQUIP_MASTER_QUERY();
  asked();
  bring('GC_ZHUZHAN_EQUIP_MASTE_QUERY', { ...told, pinzhiNeedGrade: 2 });
  expect(asked(), 'the answer opens the panel, which asks anew').toEqual(['CG_ZHUZHAN_EQUIP_MASTER_QUERY']);
  expect(txtDemand.html).toMatch(/绝品.*·.*2阶.*以上激活品阶宗师.*3.*阶/);
  expect([txtBar.text, boxNext.visible, list.array]).toEqual([
    '5/12',
    true,
    [{ name: '气血', now: '10', next: '25', rise: '+15' }],
  ]);
  bring('GC_STOVE_JINGDUAN_BIG_QUERY', { nowLv: 1, needLv: 10, upData: stage(1, 2) });
  expect(txtBar.text).toBe('5/12');
  bring('GC_ZHUZHAN_EQUIP_MASTE_QUERY', { ...told, pinzhiNeedCnt: 0, pinzhiData: stage(9, 0) });
  expect([txtDemand.html, txtBar.text, boxNext.visible]).toEqual(['品阶宗师已满阶', '5', false]);
});

test('a tap on the other master turns to it', () => {
  master.open();
  asked();
  master.ui.tab.onSelect(1);
  expect([master.ui.tab.selectedIndex, master.ui.txtTitle.text]).toEqual([1, '强化宗师']);
  expect(asked()).toEqual(['CG_STOVE_JINGDUAN_BIG_QUERY']);
  master.close();
});

test('the weakest place counts for the master of strength', () => {
  forge.open(1);
  const list = [12, 9, 15].map((level, index) => strength(index + 1, level));
  bring('GC_STOVE_JINGDUAN_UP_QUERY', { list, masterLv: 1, materials: [] });
  master.open(1);
  bring('GC_STOVE_JINGDUAN_BIG_QUERY', { nowLv: 1, needLv: 10, upData: stage(1, 2) });
  const { txtBar, imgBar } = master.ui;
  expect([txtBar.text, imgBar.clip?.width]).toEqual(['9/10', (423 * 9) / 10]);
});

test('a new stage is celebrated 60 frames later, once', () => {
  push('GC_ZHUZHAN_EQUIP_MASTE_UP', { upData: stage(99, 100) });
  for (let count = 0; count < 59; count++) frame.tick();
  expect(celebration.isOpen).toBe(false);
  frame.tick();
  expect([celebration.isOpen, celebration.ui.txtNext.text]).toEqual([true, '100']);
  celebration.close();
  panels.StoveQianghuaMaster.show();
  expect(celebration.isOpen).toBe(false);
});
