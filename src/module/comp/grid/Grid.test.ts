import { beforeEach, expect, test, vi } from 'vitest';
import { panels } from '../../../core/screen';
import { blankWidget } from '../../../core/ui/testing';
import { BagModel } from '../../../data/BagModel';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { List, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { FabaoDetail, FabaoSlot, type GuideStep, ItemData, SuipianInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import { FabaoGrid } from './FabaoGrid';
import { Grid } from './Grid';
import { GridList } from './GridList';
import { Grids } from './Grids';

const openTip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
const openUse = vi.spyOn(panels.CommonUsePanel, 'open').mockImplementation(() => {});

function item(fields: Partial<ItemData> = {}) {
  return Object.assign(new ItemData(), { id: 501, icon: 501, mainType: 1, subType: 1, color: 3, cnt: 1 }, fields);
}

function makeSlot(x = 0) {
  return stage.addChild(blankWidget(Grid)).setSize(110, 110).setPos(x, 0);
}

function tap(x: number) {
  stage.input.down(x, 50);
  stage.input.up(x, 50);
}

/** The pictures, texts and effects that can be seen of a node. */
function look(node: Node): unknown[] {
  if (!node.visible) return [];
  const { skin, text, html, bodyID } = node as Partial<Record<'skin' | 'text' | 'html' | 'bodyID', string>>;
  const own = [skin || text || html || bodyID, node.gray && 'grey'];
  return [...own, ...node.children.flatMap(look)].filter(Boolean);
}

beforeEach(() => {
  stage.removeChildren();
  BagModel.initItem();
  vi.clearAllMocks();
});

test('a slot that gets another item keeps nothing of the one before', () => {
  const slot = makeSlot();
  const rich = item({ grade: 3, jiaobiao: 2, level: 4, effect: '600101', cnt: -1, color: 7 });
  const piece = { subType: BagModel.SUB_HUNPO, posType: BagModel.POS_BAG, cnt: 5 };
  slot.data = item();
  const plain = look(slot);
  for (const other of [rich, item({ ...piece, suipian: Object.assign(new SuipianInfo(), { star: 3, camp: 1 }) })]) {
    slot.data = other;
    slot.setBottomText('?');
    slot.setName('…');
    slot.select = true;
    slot.setLock(true);
    slot.setRed(true);
    slot.gray = true;
    expect(look(slot).length).toBeGreaterThan(plain.length + 3);
    slot.data = item();
    expect(look(slot)).toEqual(plain);
  }
});

test('a long name is cut after four characters; one in letters stays readable', () => {
  const slot = makeSlot();
  slot.showName = true;
  const named = (name: string) => {
    slot.data = item({ name });
    return look(slot).at(-1);
  };
  expect(['四星英雄替身', 'Spirit stones'].map(named)).toEqual(['四星英雄...', 'Spirit stones']);
});

test('a slot shows a picture without an item, until the next one comes', () => {
  const slot = makeSlot();
  slot.showPicture('a.png', 5);
  expect([slot.ui.imgIcon.skin, slot.ui.gridBg.skin, slot.data]).toEqual([
    'a.png',
    'ui/com/common/cm_frame_daoju5.png',
    null,
  ]);
  slot.data = null;
  expect(look(slot)).toEqual([]);
});

test('a reward that can be claimed is claimed by the tap', () => {
  const slot = makeSlot();
  slot.data = item();
  slot.onClick = vi.fn();
  slot.marks = { glow: true };
  tap(50);
  expect([openTip.mock.calls.length, vi.mocked(slot.onClick).mock.calls.length]).toEqual([0, 1]);
  slot.data = item();
  tap(50);
  expect(openTip).toHaveBeenCalledOnce();
});

test('the selection stays bright over a grey slot', () => {
  const slot = makeSlot();
  slot.data = item();
  slot.gray = true;
  slot.select = true;
  const frame = slot.childByName('selectBg');
  expect([frame?.gray, slot.ui.imgIcon.parent?.gray]).toEqual([false, true]);
});

test('a tap opens the tip of the item and goes no further, unless the slot has none', () => {
  const heard = vi.fn();
  const slot = makeSlot();
  stage.on('click', heard, slot);
  slot.data = item();
  tap(50);
  expect([openTip.mock.calls.length, heard.mock.calls.length]).toEqual([1, 0]);
  slot.showTip = false;
  tap(50);
  slot.showTip = true;
  slot.data = null;
  tap(50);
  expect([openTip.mock.calls.length, heard.mock.calls.length]).toEqual([1, 2]);
  stage.offAll(slot);
});

test('a chest to choose from is previewed', () => {
  const ask = vi.spyOn(MsgSender, 'CG_BOX_SELECT_QUERY').mockImplementation(() => {});
  Grid.onOpenTip(item({ opflag: 1 << 5 }));
  expect(ask).toHaveBeenCalledExactlyOnceWith(501, 0);
  Grid.onOpenTip(item({ mainType: BagModel.MAIN_ZHANQI }));
  Grid.onOpenTip(item({ id: 0 }));
  expect(openTip).not.toHaveBeenCalled();
});

function makeRow(count: number) {
  const row = stage.addChild(new Node());
  for (let index = 0; index < count; index++) {
    const slot = row.addChild(blankWidget(Grid)).setSize(110, 110);
    slot.setAnchor(0.5).y = 55;
  }
  return { row, grids: row.addScript(new Grids()) };
}

test('a row is as wide as its items', () => {
  const { row, grids } = makeRow(3);
  row.setScale(0.5);
  grids.data = [item(), item()];
  expect(grids.list.map(({ x, visible }) => [x, visible])).toEqual([
    [55, true],
    [185, true],
    [315, false],
  ]);
  expect([row.width, grids.displayWidth]).toEqual([240, 120]);
  grids.data = null;
  expect(row.width).toBe(0);
});

test('a scaled row lies in the middle, and hears its taps after a closing as before', () => {
  const { row, grids } = makeRow(4);
  const pick = vi.fn();
  row.centerX = 0;
  row.setScale(0.8);
  grids.clickHandler = pick;
  grids.marksOf = ({ id }) => ({ select: id === 7 });
  grids.data = [item(), item({ id: 7 }), item()];
  expect(row.x).toBeCloseTo((stage.width - grids.displayWidth) / 2);
  expect(grids.list.map(({ select }) => select)).toEqual([false, true, false, false]);
  row.removeSelf();
  stage.addChild(row);
  grids.list[1].emit('click', { stop() {} });
  expect(pick).toHaveBeenCalledExactlyOnceWith(1, grids.data?.[1]);
});

test.each([
  [600, 180],
  [undefined, 85],
])('a row that is to lie in the middle of a box as wide as %s begins at %i', (width, x) => {
  const box = stage.addChild(new Node());
  if (width) box.width = width;
  const { row, grids } = makeRow(2);
  box.addChild(row).x = 85;
  grids.centre();
  grids.data = [item(), item()];
  expect(row.x).toBe(x);
});

test('holding an item offers as many as there are, and leaves the item as it is', () => {
  const { grids } = makeRow(2);
  const use = vi.fn();
  const pick = vi.fn();
  const held = item({ cnt: 7 });
  BagModel.itemChange(501, 300, item({ cnt: 300 }));
  grids.data = [item(), held];
  grids.clickHandler = pick;
  grids.longClickHandler = use;
  stage.input.down(190, 50);
  frame.tick(600);
  stage.input.up(190, 50);
  expect(openUse).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 501, cnt: 99 }), use, 1, '使用');
  expect([held.cnt, pick.mock.calls.length]).toEqual([7, 0]);
  tap(190);
  expect(pick).toHaveBeenCalledExactlyOnceWith(1, held);
  GuideManager.data = {} as GuideStep;
  stage.input.down(190, 50);
  frame.tick(600);
  stage.input.up(190, 50);
  GuideManager.data = null;
  expect(openUse).toHaveBeenCalledOnce();
});

test('a list of slots tells which item was tapped, beside its tip', () => {
  const list = stage.addChild(new List()).setSize(350, 110);
  list.template = () => blankWidget(Grid).setSize(110, 110);
  const slots = list.addScript(new GridList());
  const heard = vi.fn();
  slots.onItemClick = heard;
  slots.checkRed = ({ cnt }) => cnt > 1;
  slots.data = [item(), item({ id: 7, cnt: 2 })];
  expect(list.cells.map((cell) => (cell as Grid).ui.red.visible)).toEqual([false, true]);
  tap(150);
  expect([list.selectedIndex, heard.mock.calls[0][0].id, openTip.mock.calls.length]).toEqual([1, 7, 1]);
});

test('a slot is drawn once for its item and all that is told of it', () => {
  const slot = makeSlot();
  const draw = vi.spyOn(slot as unknown as { draw(): void }, 'draw');
  slot.show(item(), { select: true, text: 7 });
  expect([draw.mock.calls.length, slot.select, slot.ui.txtCnt.text]).toEqual([1, true, '7']);
});

test('marks stay with their items while the list scrolls', () => {
  const list = stage.addChild(new List()).setSize(110, 220);
  list.template = () => blankWidget(Grid).setSize(110, 110);
  const slots = list.addScript(new GridList());
  const onTap = vi.fn();
  slots.marksOf = ({ id }) => ({ select: id % 3 === 0, red: id === 4 });
  slots.data = Array.from({ length: 9 }, (_, id) => item({ id: id + 1 }));
  slots.onTap = onTap;
  for (const first of [0, 2, 5, 0]) {
    list.scrollTo(first);
    for (const cell of list.cells as Grid[]) {
      const { id } = cell.data!;
      expect([id, cell.select, cell.ui.red.visible]).toEqual([id, id % 3 === 0, id === 4]);
    }
  }
  tap(50);
  expect(onTap).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 1 }), 0);
});

test.each([
  { openStar: 5, openJie: 0, star: 3, stage: -1, isLocked: true, text: '5星解锁' },
  { openStar: 5, openJie: 0, star: 5, stage: -1, isLocked: false, text: '' },
  { openStar: 0, openJie: 4, star: 5, stage: 3, isLocked: true, text: '炼星4阶解锁' },
  { openStar: 0, openJie: 4, star: 5, stage: -1, isLocked: false, text: '' },
])('a place for treasures: $text', ({ openStar, openJie, star, stage, isLocked, text }) => {
  const place = blankWidget(FabaoGrid);
  place.heroStar = star;
  place.heroLianXinJie = stage;
  place.posData = new FabaoSlot(null, openStar, openJie);
  const { spLock, txtLock, bg, spFabao } = place.ui;
  expect([spLock.visible, txtLock.text, spFabao.visible]).toEqual([isLocked, text, false]);
  expect(bg.skin).toContain(isLocked ? 'grid_bg.png' : 'grid_bg_add.png');
  place.data = new FabaoDetail();
  expect([spLock.visible, spFabao.visible]).toEqual([false, true]);
});
