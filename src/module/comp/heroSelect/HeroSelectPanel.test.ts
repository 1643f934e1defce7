import { expect, test, vi } from 'vitest';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { Press } from '../../../engine/input';
import { HeroSimple, ItemData } from '../../../net/wire/records';
import { HeroHead } from '../head/HeroHead';
import { CommonSelectItem } from './CommonSelectItem';
import { HeroSelectPanel } from './HeroSelectPanel';

const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const hero = (heroUuid: string, fields: Partial<HeroSimple> = {}) =>
  Object.assign(new HeroSimple(), { id: 1, heroUuid, camp: 4 }, fields);

test('the caller gets the heroes whom the player has tapped', () => {
  const [first, second, third, nobody] = [hero('a'), hero('b', { camp: 5 }), hero('c'), hero('', { id: 0 })];
  const onOK = vi.fn();
  const panel = HeroSelectPanel.getInstance() as HeroSelectPanel;
  panel.show([first, second, third, nobody], null, 2, onOK);
  showBlank(HeroSelectPanel);
  const { list, camps, txtCnt, btnOK } = panel.ui;
  list.owner.template = () => blankWidget(HeroHead).setSize(130, 140);
  const tap = (index: number) => list.owner.mouseHandler?.('click', index, new Press(list.owner, 0, 0));
  for (const index of [0, 3, 1, 2]) tap(index);
  expect([txtCnt.text, tips.mock.calls]).toEqual(['已选择：2/2', [['数量已达上限，请确认选择']]]);
  camps.ui.btnCamp5.emit('click');
  expect(list.owner.array).toEqual([second]);
  btnOK.emit('click');
  expect(onOK).toHaveBeenCalledExactlyOnceWith([first, second]);
  expect([panel.isOpen, panel.hideCamp6]).toEqual([false, true]);
});

test('heroes who are locked or in the line-up are marked, unless the screen does not mind', () => {
  HeroData.combatList = new Set(['busy']);
  const place = blankWidget(CommonSelectItem);
  const isMarked = (entry: HeroSimple, showsLock?: boolean) => {
    place.setData(entry, showsLock);
    return place.ui._head.marks.lock;
  };
  const locked = hero('a', { isLock: 1 });
  expect([isMarked(hero('busy')), isMarked(hero('free')), isMarked(locked), isMarked(locked, false)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(place.getLock()).toBe(true);
  place.setData(Object.assign(new ItemData(), { id: 1, cnt: 30 }));
  expect([place.ui._head.visible, place.ui._grid.ui.txtCnt.text, place.getLock()]).toEqual([false, '', false]);
  HeroData.combatList = new Set();
});
