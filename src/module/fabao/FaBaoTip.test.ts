import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { showBlank } from '../../core/ui/testing';
import { FabaoDetail, FabaoInfo, FabaoLvShow, FabaoSlot, ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { FaBaoTip } from './FaBaoTip';
import { TreasureLevelRow } from './TreasureLevelRow';

const base = Object.assign(new FabaoInfo(), { id: 7, icon: 70, name: '定海珠', lv: 2, color: 6, type: 3, biaoQian: 2 });
const levels = [0, 1, 2].map((lv) => Object.assign(new FabaoLvShow(), { lv }));
const treasure = Object.assign(new FabaoDetail(), { faPaoBase: base, lvUpShow: levels });
const worn = new FabaoSlot(treasure, 0, 0);
const item = Object.assign(new ItemData(), { id: 7, icon: 70, name: '定海珠', color: 6, subType: 3, mainType: 3 });

const { sent, push, sentNow } = fakeServer();

beforeEach(() => {
  FaBaoTip.getInstance().close();
  sent.length = 0;
});

/** The level that stands out, as its row is told. */
function highlighted({ ui }: FaBaoTip) {
  const told: number[] = [];
  const row = new TreasureLevelRow();
  row.show = ({ lv }, color = 0) => void (color && told.push(lv));
  for (const [index, level] of ui.list.array.entries()) ui.list.renderHandler!(row, index, level);
  return told;
}

test.each([
  ['an item', [item], '定海珠', [], false],
  ['what a hero wears', [worn, 'hero1', true], '定海珠+2', [2], true],
  ["what a stranger's hero wears", [worn], '定海珠+2', [2], false],
  ['one of the collection', [treasure], '定海珠', [], false],
  ['one of the collection at its level', [treasure, true], '定海珠', [2], false],
] as const)('explains %s', (_what, args, name, current, canChange) => {
  const tip = showBlank(FaBaoTip, ...(args as unknown as [ItemData]));
  const { txtName, btnChange, btnUp, redUp, list } = tip.ui;
  expect([txtName.text, highlighted(tip), list.height]).toEqual([name, current, canChange ? 351 : 455]);
  expect([btnChange.visible, btnUp.visible, redUp.visible]).toEqual([canChange, canChange, canChange]);
});

test('asks for the levels of an item, and takes no others for them', () => {
  const tip = showBlank(FaBaoTip, item);
  expect(sentNow()).toEqual([['CG_ITEM_FABAO_QUERY', 7]]);
  push('GC_ITEM_FABAO_QUERY', { itemID: 8, list: levels });
  expect(tip.ui.list.array).toEqual([]);
  push('GC_ITEM_FABAO_QUERY', { itemID: 7, list: levels });
  expect(tip.ui.list.array).toHaveLength(3);
});

test('leads to another treasure for the hero', () => {
  const tip = showBlank(FaBaoTip, worn, 'hero1');
  tip.ui.btnGet.emit('click');
  tip.ui.btnChange.emit('click');
  expect(sentNow()).toEqual([
    ['CG_ITEM_PATH', 7],
    ['CG_FABAO_HERO_CHANGE_QUERY', 'hero1'],
  ]);
  expect(tip.isOpen).toBe(false);
});
