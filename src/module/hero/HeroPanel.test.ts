import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { SpineActor } from '../../core/actor/SpineActor';
import { register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { currentHero } from './currentHero';
import './HeroDispatch';
import { HeroPanel } from './HeroPanel';
import './TalkDispatch';

const { sent, bring, push } = fakeServer();

/** What the pages are told, in order: "HeroDetail a". */
const told: string[] = [];
for (const name of ['HeroEquip', 'HeroDetail', 'HeroUpStar', 'HeroFaxiang']) {
  const page = {
    inStage: () => true,
    setParent: () => {},
    prepare: () => {},
    redraw: () => {},
    ask: (heroUuid: string) => told.push(`${name} ${heroUuid}`),
    close: () => told.push(`${name} closes`),
    tweenHide: () => told.push(`${name} leaves`),
    show: () => page.ask(currentHero.heroUuid),
  };
  register({ [name]: { getInstance: () => page } });
}

/** Heroes "a", "b" and so on, in this order. */
function own(...heroes: Partial<HeroSimple>[]) {
  const plain = { camp: 4, colorBiaoQian: 0, isGongming: 0, linkHeroUuid: '', star: 5 };
  const named = heroes.map((hero, id) => ({ id, heroUuid: 'abcdef'[id], lv: 99 - id, ...plain, ...hero }));
  push('GC_HERO_LIST', { heroes: named });
}

/** The server's answer to a request for a hero. */
function arrive(heroUuid: string, canShowFaXiang = 0, say = bring) {
  say('GC_HERO_DETAIL', { detail: { heroSimple: HeroData.getHeroByUuid(heroUuid) }, openFlag: 1, canShowFaXiang });
}

const screen = showBlank(HeroPanel);
const { tab, btnLeft, btnRight } = screen.ui;
for (let index = 0; index < 4; index++) tab.owner.addChild(new Button());

/** Of the server by the screen, and of its pages. */
const asked = () => [...sent.map(({ name, fields }) => `${name.slice(8)} ${Object.values(fields)[0]}`), ...told];
const shownTabs = () => tab.tabs.map(({ visible, x }) => (visible ? x : '-'));

beforeEach(() => {
  HeroData.selectCamp = 0;
  screen.close();
  frame.tick(1000);
  own({}, {}, {});
  MsgSender.CG_HERO_DETAIL('b');
  arrive('b');
  frame.tick(16);
  told.length = 0;
  sent.length = 0;
});

test('the arrows go through the roster; a second step before the answer goes on from there', () => {
  btnLeft.emit('click');
  expect(asked()).toEqual(['DETAIL a', 'HeroDetail a']);
  btnRight.emit('click');
  btnRight.emit('click');
  arrive('a', 0, push);
  arrive('b', 0, push);
  expect([currentHero.seenUuid, currentHero.heroUuid]).toEqual(['b', 'c']);
  arrive('c', 0, push);
  expect(currentHero.seenUuid).toBe('c');

  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  sent.length = 0;
  btnRight.emit('click');
  expect([tip.mock.calls, sent]).toEqual([[['没有下一个英雄了']], []]);
});

test('they stay within the chosen camp; from a hero of another one the next is its first', () => {
  own({ camp: 5 }, {}, { camp: 5 });
  HeroData.selectCamp = 5;
  btnRight.emit('click');
  btnRight.emit('click');
  expect(asked().filter((request) => request.startsWith('DETAIL'))).toEqual(['DETAIL a', 'DETAIL c']);
});

test.each([
  ['a quick swipe to the left', -40, 0, 100, ['DETAIL c', 'HeroDetail c']],
  ['a quick swipe to the right', 40, 0, 100, ['DETAIL a', 'HeroDetail a']],
  ['a slow one', 40, 0, 600, []],
  ['a short one', 20, 0, 100, []],
  ['a finger that scrolls', 40, 90, 100, []],
])('%s', (_what, x, y, ms, requests) => {
  stage.input.down(300, 400);
  frame.tick(ms);
  stage.input.move(300 + x, 400 + y);
  stage.input.up(300 + x, 400 + y);
  expect(asked()).toEqual(requests);
});

test('a step keeps the tab, but saints and all others meet on the detail page', () => {
  own({ camp: 6, linkHeroUuid: 'c' }, {}, {});
  tab.selectedIndex = 2;
  told.length = 0;
  btnRight.emit('click');
  expect(asked()).toEqual(['DETAIL c', 'HeroUpStar c']);
  arrive('c');
  btnLeft.emit('click');
  arrive('b');
  told.length = 0;
  sent.length = 0;
  btnLeft.emit('click');
  expect(asked()).toEqual(['DETAIL a', 'HeroUpStar leaves', 'HeroDetail a']);
});

test.each<[string, Partial<HeroSimple>, number, string, unknown[]]>([
  ['a hero', { star: 15 }, 1, '升星', [0, 0, 301, '-']],
  ['one who awakens', { star: 16 }, 0, '觉醒', [0, 0, 301, '-']],
  ['a linked saint', { camp: 6, linkHeroUuid: 'b', star: 21 }, 1, '入圣', [0, 0, 301, 451]],
  ['a saint alone', { camp: 6 }, 1, '升星', [0, 0, '-', 301]],
  ['a saint without faxiang', { camp: 6 }, 0, '升星', [0, 0, '-', '-']],
])('%s has his own tabs', (_who, hero, canShowFaXiang, label, places) => {
  own(hero);
  arrive('a', canShowFaXiang);
  expect([(tab.tabs[2] as Button).label, shownTabs()]).toEqual([label, places]);
});

test('a hero whom another screen asks for takes the place of the one that is shown', () => {
  arrive('c');
  expect([currentHero.seenUuid, told]).toEqual(['c', ['HeroDetail c']]);
});

test('a screen that the player has left stays closed when the answer to a step comes late', () => {
  btnRight.emit('click');
  screen.close();
  arrive('c', 0, push);
  expect(screen.isOpen).toBe(false);
  MsgSender.CG_HERO_DETAIL('a');
  arrive('a');
  expect(screen.isOpen).toBe(true);
});

test('it closes with a hero whom the player no longer has, not with another one', () => {
  push('GC_HERO_DEL', { heroUuid: 'a' });
  frame.tick(16);
  expect(screen.isOpen).toBe(true);
  push('GC_HERO_DEL', { heroUuid: 'b' });
  frame.tick(16);
  expect(screen.isOpen).toBe(false);
});

test('a hero who is refused leaves the one who is seen in his place', () => {
  btnRight.emit('click');
  expect(currentHero.heroUuid).toBe('c');
  frame.tick(10_000);
  expect(currentHero.heroUuid).toBe('b');
});

test('news of a hero whom the player has left does not bring him back', () => {
  push('GC_HERO_DETAIL', { detail: { heroSimple: HeroData.getHeroByUuid('a') }, openFlag: 0 });
  expect(currentHero.seenUuid).toBe('b');
});

test('whoever takes the place of another one jumps, and then has something to say', () => {
  own({ body: 1 }, { body: 2 }, { body: 3 });
  arrive('b');
  btnRight.emit('click');
  const play = vi.spyOn(SpineActor.prototype, 'play');
  arrive('c');
  const begun = play.mock.calls.findIndex(([action]) => action === 'jump1');
  expect(play.mock.calls.slice(begun).map(([action]) => action)).toEqual(['jump1']);
  sent.length = 0;
  play.mock.calls[begun][2]?.(new SpineActor());
  expect(asked()).toContain('HERO_QUERY 2');
});

test('the hero talks now and then, and not about himself when skins do', () => {
  frame.tick(12_000);
  expect(asked()).toEqual(['HERO_QUERY 1']);
  push('GC_TALK_HERO_QUERY', { id: 77, isTapped: 0, lastTalkId: 5, text: '?', soundID: 0 });
  frame.tick(12_000);
  expect(sent[1].fields).toEqual({ id: 1, isTapped: 0, lastTalkId: 5 });
  screen.close();
  sent.length = 0;
  frame.tick(30_000);
  expect(sent).toEqual([]);
});
