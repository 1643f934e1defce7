import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { showBlank } from '../../core/ui/testing';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import { type HeroJibanInfo, HeroSimple, HeroTujianInfo } from '../../net/wire/records';
import '../bag/BagDispatch';
import { bookSort, campsToActivate } from './book/bookRules';
import './HeroDispatch';
import { HeroListPanel } from './HeroListPanel';

const { sent, push } = fakeServer();

const plain = { star: 5, color: 5, colorBiaoQian: 0, isGongming: 0, camp: 4, job: 1 };
function own(...heroes: Partial<HeroSimple>[]) {
  push('GC_HERO_LIST', {
    heroes: heroes.map((hero, id) => ({ id, heroUuid: 'abcdef'[id], lv: 99 - id, ...plain, ...hero })),
  });
}

const screen = showBlank(HeroListPanel);
const { tab, list, camps, bonds } = screen.ui;
const shown = () => (list.owner.array as HeroSimple[]).map(({ heroUuid }) => heroUuid).join('');
const names = () => sent.map(({ name }) => name);

beforeEach(() => {
  own({}, { camp: 5 }, { camp: 5, job: 2 }, {});
  push('GC_COMBATHERO_LIST', { list: [{ heroUuid: 'c' }] });
  screen.close();
  screen.open();
  sent.length = 0;
});

test('the line-up comes first; camp and job narrow the list, and another tab begins with all', () => {
  expect(shown()).toBe('cabd');
  camps.selectedIndex = 2;
  expect([shown(), HeroData.selectCamp]).toEqual(['cb', 5]);
  screen.onCampSelect(5, 2);
  expect([shown(), HeroData.selectCamp, screen.ui.boxEmpty.visible]).toEqual(['c', 5, false]);
  screen.onCampSelect(1, 2);
  expect([shown(), screen.ui.boxEmpty.visible]).toEqual(['', true]);
  tab.selectedIndex = 2;
  tab.selectedIndex = 0;
  expect([shown(), HeroData.selectCamp, camps.selectedIndex]).toEqual(['cabd', 0, 0]);
});

test('what happens to the roster shows in the next frame, also after the list was covered', () => {
  push('GC_HERO_DEL', { heroUuid: 'c' });
  frame.tick();
  expect(shown()).toBe('abd');
  screen.visible = false;
  push('GC_HERO_DEL', { heroUuid: 'a' });
  screen.visible = true;
  screen.catchUp();
  frame.tick();
  expect(shown()).toBe('bd');
});

test('a tap asks for the hero, but not for one whose pieces are complete', () => {
  push('GC_ITEM_LIST', { items: [{ id: 1, cnt: 50, suipian: { fullcnt: 50 } }] });
  own({}, { lv: 0 }, { lv: 0 });
  frame.tick();
  (list.owner.array as HeroSimple[]).forEach((hero, index) => {
    list.onTap?.(hero, index);
  });
  expect(sent.map(({ fields }) => fields)).toEqual([{ heroUuid: 'c' }, { heroUuid: 'a' }]);
});

test('bonds are in order, begin with the first that calls, and are forgotten while nobody looks', () => {
  tab.selectedIndex = 2;
  expect(names()).toEqual(['CG_HERO_JIBAN_QUERY']);
  push('GC_HERO_JIBAN_QUERY', { allJibans: [{ jiBanID: 2 }, { jiBanID: 1, jiBanLv: 1 }] });
  push('GC_HERO_JIBAN_JIHUO', { jiBanID: 1, jiBanLv: 2, isDot: 0 });
  const rows = () => (bonds.array as HeroJibanInfo[]).map(({ jiBanID, jiBanLv }) => `${jiBanID}:${jiBanLv}`);
  expect(rows()[0]).toBe('1:2');
  screen.close();
  push('GC_HERO_JIBAN_JIHUO', { jiBanID: 1, jiBanLv: 9, isDot: 0 });
  expect(rows()[0]).toBe('1:2');
});

const entry = (id: number, fields: Partial<HeroSimple>, state = 0) =>
  new HeroTujianInfo(Object.assign(new HeroSimple(), { id, ...plain, ...fields }), state);

test('the book begins with core heroes, then goes by quality, camp and id', () => {
  const book = [
    entry(1, { color: 5 }),
    entry(2, { color: 6, camp: 1 }),
    entry(3, { color: 6, camp: 5 }),
    entry(4, { color: 6, camp: 6 }),
    entry(5, { color: 6, colorBiaoQian: 1, camp: 1 }),
    entry(6, { color: 5, colorBiaoQian: 1 }),
    entry(7, { color: 7, camp: 6 }),
  ];
  expect(book.sort(bookSort).map(({ hero }) => hero.id)).toEqual([7, 5, 4, 3, 2, 1, 6]);
  const waiting = [entry(1, { camp: 1 }, 1), entry(2, { camp: 4 }, 1), entry(3, { camp: 6 }, 2)];
  expect(campsToActivate(waiting)).toEqual([1, 3]);
});
