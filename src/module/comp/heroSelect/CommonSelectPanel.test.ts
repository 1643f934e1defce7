import { afterEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { Press } from '../../../engine/input';
import { HeroSimple } from '../../../net/wire/records';
import { CommonSelectItem } from './CommonSelectItem';
import { CommonSelectPanel } from './CommonSelectPanel';

const { sent } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});

const heroes = ['a', 'b', 'c', 'd'].map((heroUuid) =>
  Object.assign(new HeroSimple(), { id: 1, heroUuid, name: `<${heroUuid}>` }),
);
HeroData.initHero(heroes);

const picker = showBlank(CommonSelectPanel);
const { list, btnOK, txtCnt } = picker.ui;
list.template = () => blankWidget(CommonSelectItem).setSize(120, 132);
list.setSize(600, 600);
const tap = (...places: number[]) => {
  for (const place of places) list.mouseHandler?.('click', place, new Press(list, 0, 0));
};

function offer(most: number, chosen: number[] = []) {
  const onOK = vi.fn();
  picker.close();
  picker.setMaxSelectNum(most);
  picker.show(heroes, chosen, onOK);
  return () => {
    btnOK.emit('click');
    return onOK.mock.lastCall?.[0];
  };
}

afterEach(() => {
  vi.clearAllMocks();
  for (const hero of heroes) hero.isLock = 0;
});

test('where one can be chosen the next takes his place; else there is a limit', () => {
  const one = offer(1, [0]);
  tap(2);
  expect([one(), picker.isOpen]).toEqual([[2], false]);
  const two = offer(2);
  tap(0, 1, 2);
  expect(tips).toHaveBeenCalledExactlyOnceWith('数量已达上限，请确认选择');
  expect(txtCnt.html).toContain('2/2');
  tap(0, 3);
  expect(two()).toEqual([1, 3]);
});

test('a question holds a choice up, and closing drops it', () => {
  offer(1);
  picker.checkSelectFn = () => false;
  tap(1);
  expect(txtCnt.html).toContain('0/1');
  picker.setSelectedIndex(1);
  expect(txtCnt.html).toContain('1/1');
  picker.close();
  const next = offer(1);
  tap(0);
  expect(next()).toEqual([0]);
});

test('who is linked or locked cannot be chosen; the player may unlock him', () => {
  const done = offer(1);
  picker.onRender = (row, place) => row.setLink(place === 3);
  list.refresh();
  heroes[1].isLock = 1;
  tap(3, 1);
  expect(tips).toHaveBeenCalledExactlyOnceWith('不能选择链接英雄');
  const [, question, yes] = ask.mock.lastCall as [number, string, () => void];
  expect(question).toBe('&lt;b&gt;已锁定，是否解锁？');
  yes();
  expect(sent).toMatchObject([{ name: 'CG_HERO_LOCK', fields: { heroUuid: 'b' } }]);
  picker.GC_HERO_LOCK(Object.assign(new HeroSimple(), { heroUuid: 'b', isLock: 0 }));
  // The same message would lock him again.
  yes();
  expect(sent).toHaveLength(1);
  tap(1);
  expect(done()).toEqual([1]);
});

test('where nobody can be chosen the player is told so', () => {
  picker.show([], [], vi.fn());
  const note = () => picker.ui.list.childByName('emptyNote');
  expect(note()).not.toBeNull();
  picker.close();
  offer(1);
  expect(note()).toBeNull();
});
