import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { SoundManager } from '../../../core/SoundManager';
import { showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { frame } from '../../../engine/frame';
import { HeroJibanInfo, HeroJibanLvInfo, HeroSimple, HeroTujianInfo } from '../../../net/wire/records';
import '../HeroDispatch';
import { firstShown, nextLevel, redsBeside } from './bondRules';
import { nextToRaise } from './bookRules';
import { HeroBookLvupPanel } from './HeroBookLvupPanel';
import { HeroBookPanel } from './HeroBookPanel';
import { JibanUpgradePanel } from './JibanUpgradePanel';

const { sent, bring, push } = fakeServer();

/** Heroes 1, 2, 3 ... with these states. */
const book = (...states: number[]) =>
  states.map((state, index) =>
    Object.assign(new HeroTujianInfo(Object.assign(new HeroSimple(), { id: index + 1 })), { state }),
  );
const asked = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const tellDetail = (id: number, more = {}, say = bring) =>
  say('GC_HERO_TUJIAN_DETAIL_QUERY', { detail: { heroSimple: { id, camp: 4, ...more } } });
const tellEntry = (id: number, state: number, more = {}, say = bring) =>
  say('GC_HERO_TUJIAN_UP_QUERY', { hero: { id, camp: 4, name: '哪吒', ...more }, leftStar: 5, rightStar: 6, state });

tellDetail(1);
const page = showBlank(HeroBookPanel);
tellEntry(1, 1);
const dialog = showBlank(HeroBookLvupPanel);
bring('GC_HERO_JIBAN_DETAIL', { baseInfo: { jiBanID: 1 } });
const bond = showBlank(JibanUpgradePanel);

beforeEach(() => {
  for (const screen of [page, dialog, bond]) screen.close();
  HeroData.allTuJians = book(3, 3, 1);
  frame.tick(5000);
  sent.length = 0;
});

test('the book is browsed from end to end, and a late page does not come back', () => {
  const voice = { stop: vi.fn() };
  vi.spyOn(SoundManager, 'playSound').mockReturnValue(voice);
  page.show(2);
  tellDetail(2, { cvSound: 9 });
  page.ui.btnRight.emit('click', { stop() {} });
  page.ui.btnRight.emit('click', { stop() {} });
  expect(asked()).toEqual(['CG_HERO_TUJIAN_DETAIL_QUERY 2', 'CG_HERO_TUJIAN_DETAIL_QUERY 3']);
  page.emit('click');
  expect(voice.stop).toHaveBeenCalledOnce();
  tellDetail(3, {}, push);
  expect(page.isOpen).toBe(false);
});

test('a hero who is opened from elsewhere has his neighbours, whether the book has been seen or not', () => {
  const turn = () => {
    page.ui.btnLeft.emit('click', { stop() {} });
    return asked();
  };
  HeroData.allTuJians = [];
  page.show(3);
  tellDetail(3);
  expect([asked(), turn()]).toEqual([['CG_HERO_TUJIAN_DETAIL_QUERY 3', 'CG_HERO_TUJIAN_QUERY'], []]);
  push('GC_HERO_TUJIAN_QUERY', { list: [] });
  HeroData.allTuJians = book(3, 3, 1);
  expect(turn()).toEqual(['CG_HERO_TUJIAN_DETAIL_QUERY 2']);
  push('GC_BROADCAST', { text: '请稍后再试' });
  expect(turn(), 'he is still seen').toEqual(['CG_HERO_TUJIAN_DETAIL_QUERY 2']);
});

test('each hero of the book presents himself', () => {
  const play = vi.spyOn(SoundManager, 'playSound').mockClear();
  const show = vi.spyOn(page.ui.figureLarge, 'show');
  page.show(1);
  tellDetail(1, { cvSound: 7, body: 11 });
  page.ui.btnRight.emit('click', { stop() {} });
  tellDetail(2, { cvSound: 8, body: 12 });
  expect([play.mock.calls, show.mock.calls.map(([look]) => look?.body)]).toEqual([
    [[7], [8]],
    [11, 12],
  ]);
});

test.each([
  [0, ['图鉴激活', '激活', true, true, '']],
  [1, ['图鉴激活', '激活', false, false, '']],
  [2, ['图鉴升级', '升级', false, false, '哪吒升级到6星 ']],
  [3, ['图鉴升级', '升级', true, true, '哪吒升级到6星 ']],
])('an entry in state %i', (state, expected) => {
  tellEntry(1, state);
  const { txtTitle, btnUp, btnNext, txtNeed } = dialog.ui;
  expect([txtTitle.text, btnUp.label, btnUp.disabled, btnNext.visible, txtNeed.text]).toEqual(expected);
});

test('the hero keeps his own stars until his entry is activated, a saint shows its turns at once', () => {
  const setStar = vi.spyOn(dialog.ui.headOne, 'setStar');
  const setTurns = vi.spyOn(dialog.ui.headOne, 'setFaxiangInfo');
  tellEntry(1, 1, { star: 3 });
  tellEntry(1, 4, { star: 3 });
  tellEntry(2, 1, { star: 3, camp: 6 });
  expect([setStar.mock.calls, setTurns.mock.calls]).toEqual([[[3], [6], [5]], [[6]]]);
});

test('a raised entry is asked for once, leads to the next one, and does not come back', () => {
  tellEntry(1, 2, { camp: 6 });
  expect([dialog.ui.txtNeed.text, dialog.ui.boxTwo.visible]).toEqual(['哪吒命魂达到6转', true]);
  dialog.ui.btnUp.emit('click');
  dialog.ui.btnUp.emit('click');
  expect(asked()).toEqual(['CG_HERO_TUJIAN_UP 1']);
  tellEntry(1, 4);
  expect([dialog.ui.btnUp.visible, dialog.ui.boxMax.visible]).toEqual([false, false]);
  dialog.ui.btnNext.emit('click');
  expect(asked()).toEqual(['CG_HERO_TUJIAN_UP_QUERY 3']);
  dialog.close();
  tellEntry(3, 2, {}, push);
  expect([dialog.isOpen, HeroData.allTuJians[2].state]).toEqual([false, 2]);
});

test('the next entry to raise is looked for round the book', () => {
  const next = (id: number, ...states: number[]) => nextToRaise(book(...states), id)?.hero.id;
  expect([next(2, 1, 3, 0, 2), next(3, 1, 2, 3), next(1, 1, 3), next(9, 3, 2)]).toEqual([4, 1, undefined, 2]);
});

test('the levels of a bond, and those who call beside it', () => {
  const levels = [1, 2, 3, 4, 5].map((level) => new HeroJibanLvInfo(level));
  expect([0, 1, 2, 3, 5].map((now) => [firstShown(levels, now), nextLevel(levels, now)?.jiBanLv])).toEqual([
    [0, 1],
    [0, 2],
    [0, 3],
    [1, 4],
    [3, undefined],
  ]);
  const bonds = [0, 1, 0].map((isDot) => Object.assign(new HeroJibanInfo(), { isDot }));
  expect([0, 1, 2].map((index) => redsBeside(bonds, index))).toEqual([
    { left: false, right: true },
    { left: false, right: false },
    { left: true, right: false },
  ]);
});

test('the heroes of a large bond scroll within the page', () => {
  const heads = (count: number) => {
    const heroList = Array.from({ length: count }, (_, id) => ({ id }));
    bring('GC_HERO_JIBAN_DETAIL', { baseInfo: { jiBanID: 1 }, heroList });
    return [bond.ui.heads.width, bond.ui.heads.array.length];
  };
  expect([heads(3), heads(8)]).toEqual([
    [327, 3],
    [654, 8],
  ]);
});

test('a bond rises when its answer comes; that of another one changes nothing', () => {
  push('GC_HERO_JIBAN_QUERY', { allJibans: [{ jiBanID: 2 }, { jiBanID: 1 }] });
  bring('GC_HERO_JIBAN_DETAIL', { baseInfo: { jiBanID: 1, jiBanName: '西行', jiBanLv: 1 }, lvInfo: [] });
  expect([bond.ui.txtLv.text, bond.ui.btnLeft.disabled, bond.ui.btnRight.disabled]).toEqual(['1级', true, false]);
  push('GC_HERO_JIBAN_JIHUO', { jiBanID: 2, jiBanLv: 9 });
  expect(bond.ui.txtLv.text).toBe('1级');
  push('GC_HERO_JIBAN_JIHUO', { jiBanID: 1, jiBanLv: 2 });
  expect(bond.ui.txtLv.text).toBe('2级');
  bond.ui.btnRight.emit('click');
  expect(asked()).toEqual(['CG_HERO_JIBAN_DETAIL 2']);
});
