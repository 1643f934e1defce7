import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { HeroSimple, HeroSkinInfo } from '../../../net/wire/records';
import '../HeroDispatch';
import './HeroSkinDispatch';
import { SkinBagPanel } from './SkinBagPanel';
import { SkinCard } from './SkinCard';
import { SkinPanel } from './SkinPanel';
import { SkinSelectPanel } from './SkinSelectPanel';
import { changeOf, skinFrame, whyNotPutOn } from './skinRules';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});

const core = (heroUuid: string, isHuanHua = 0) =>
  Object.assign(new HeroSimple(), { heroUuid, colorBiaoQian: 1, isHuanHua });
const skin = (skinID: number, more = {}) => ({
  skinID,
  name: `skin ${skinID}`,
  star: 1,
  isActive: 1,
  order: skinID,
  curCnt: 0,
  maxCnt: 10,
  hero: null,
  ...more,
});
const skillList = [0, 1, 2].map((id) => ({ id }));
const detail = (skinID: number, more = {}) => ({ baseInfo: skin(skinID, more), skillList });
const requests = (name: string) => sent.filter((message) => message.name === name).map(({ fields }) => fields);
const own = (...heroes: HeroSimple[]) => push('GC_HERO_LIST', { heroes });

const screen = showBlank(SkinPanel);
const bag = showBlank(SkinBagPanel);
const choice = showBlank(SkinSelectPanel);
const pick = vi.spyOn(panels.HeroSelectPanel, 'show').mockImplementation(() => {});
choice.ui.list.template = () => blankWidget(SkinCard).setSize(280, 430);

beforeEach(() => {
  for (const panel of [choice, screen, bag]) panel.close();
  own(core('a'), core('b'));
  frame.tick(4000);
  sent.length = 0;
  vi.clearAllMocks();
});

describe('the rules', () => {
  test.each([
    [0, 6, 600100],
    [2, 6, 600100],
    [3, 7, 600101],
    [5, 8, 600102],
    [6, undefined, undefined],
  ])('%i stars have frame %s and light %s', (star, tier, effect) => {
    expect([skinFrame(star)?.tier, skinFrame(star)?.effect]).toEqual([tier, effect]);
  });

  test.each([
    ['', '', '请先选择英雄'],
    ['', 'a', ''],
    ['a', 'a', '请先选择其它英雄'],
    ['a', 'b', ''],
    ['a', '', ''],
  ])('worn by "%s", given to "%s": "%s"', (wearer, chosen, reason) => {
    expect(whyNotPutOn(wearer ? core(wearer) : null, chosen)).toBe(reason);
  });

  test.each([
    { worn: 1, chosen: 1, change: { tip: '请选择其它幻化' } },
    { worn: 0, chosen: 0, change: undefined },
    { worn: 1, chosen: 0, change: { skinID: 1, heroUuid: '' } },
    { worn: 1, chosen: 2, change: { skinID: 2, heroUuid: 'a' } },
  ])('a hero who wears $worn and is given $chosen', ({ worn, chosen, change }) => {
    expect(changeOf({ worn, chosen, heroUuid: 'a' })).toEqual(change);
  });
});

describe('the skin screen', () => {
  const open = (more = {}) => {
    screen.show(1);
    bring('GC_HERO_SKIN_DETAIL_QUERY', { detail: detail(1, more), itemPrice: { id: 5, cnt: 2 }, target: 1 });
  };

  test('shows the skin that was asked for last, and none after it has closed', () => {
    open();
    bring('GC_HERO_SKIN_DETAIL_QUERY', { detail: detail(2), itemPrice: null, target: 1 });
    expect([screen.isOpen, screen.ui.txtName.text]).toEqual([true, 'skin 1']);
    screen.close();
    push('GC_HERO_SKIN_STAR_UP', { kind: 1, detail: detail(1) });
    push('GC_HERO_SKIN_PUTON', { detail: detail(1) });
    bring('GC_HERO_SKIN_DETAIL_QUERY', { detail: detail(1), itemPrice: null, target: 1 });
    expect([screen.isOpen, tips.mock.calls]).toEqual([false, [['幻化已脱下']]]);
  });

  test('asks for a star once, and celebrates it', () => {
    open();
    screen.ui.btnStar.emit('click');
    screen.ui.btnStar.emit('click');
    expect(requests('CG_HERO_SKIN_STAR_UP')).toEqual([{ skinID: 1 }]);
    push('GC_HERO_SKIN_STAR_UP', { kind: 1, detail: detail(1, { star: 2 }) });
    expect(celebrate.mock.calls[0][0]).toBe(CommonUpType.SKIN_STAR);
    expect(screen.ui.starsRight.data).toBe(3);
    bring('GC_HERO_SKIN_DETAIL_QUERY', { detail: detail(1, { star: 2 }), itemPrice: { id: 5, cnt: 4 }, target: 1 });
    expect(screen.ui.txtCost.text, 'the next star has a price of its own').toBe('0/4');
  });

  test('gives the skin to the hero who is chosen, and takes it off if none is', () => {
    open({ hero: core('a') });
    const choose = (...heroes: HeroSimple[]) => {
      screen.ui.btnPutOn.emit('click');
      pick.mock.lastCall?.[3](heroes);
    };
    choose(core('a'));
    expect([requests('CG_HERO_SKIN_PUTON'), tips.mock.calls]).toEqual([[], [['请先选择其它英雄']]]);
    choose(core('b'));
    choose();
    expect(requests('CG_HERO_SKIN_PUTON')).toEqual([
      { skinID: 1, heroUuid: 'b', isShown: 1 },
      { skinID: 1, heroUuid: '', isShown: 1 },
    ]);
    own();
    screen.ui.btnPutOn.emit('click');
    expect([pick.mock.calls.length, tips.mock.lastCall]).toEqual([3, ['没有核心英雄']]);
  });

  test('talks now and then, until it closes', () => {
    open();
    const asked = () => requests('CG_TALK_HERO_QUERY').length;
    frame.tick(1500);
    expect(asked()).toBe(1);
    const line = { id: 1, isTapped: 0, lastTalkId: 7, text: 'a line', soundID: 0 };
    screen.GC_TALK_HERO_QUERY(line.id, line.isTapped, line.lastTalkId, line.text, line.soundID);
    frame.tick(12_000);
    expect(requests('CG_TALK_HERO_QUERY').at(-1)).toEqual({ id: 1, isTapped: 0, lastTalkId: 7 });
    push('GC_HERO_SKIN_PUTON', { detail: detail(1) });
    frame.tick(1500);
    expect(asked(), 'a skin that has been taken off has something to say').toBe(3);
    screen.close();
    frame.tick(30_000);
    expect(asked()).toBe(3);
  });
});

test('a skin is activated once, however often its card is tapped', () => {
  const card = blankWidget(SkinCard);
  card.setBag(true);
  card.setData(Object.assign(new HeroSkinInfo(), skin(4, { isActive: 0, curCnt: 10 })));
  card.emit('click');
  card.emit('click');
  expect(requests('CG_HERO_SKIN_STAR_UP')).toEqual([{ skinID: 4 }]);
});

test('the bag keeps what has changed, and a late list does not open it again', () => {
  bag.show();
  bring('GC_HERO_SKIN_LIST_QUERY', { target: 1, list: [skin(2), skin(1)] });
  push('GC_HERO_SKIN_STAR_UP', { kind: 1, detail: detail(2, { star: 4 }) });
  push('GC_HERO_SKIN_STAR_UP', { kind: 1, detail: detail(9) });
  const shown = () => bag.ui.list.array.map((entry) => (entry as HeroSkinInfo).star);
  expect([bag.isOpen, shown()]).toEqual([true, [1, 4]]);
  bag.onRefresh();
  bag.close();
  push('GC_HERO_SKIN_LIST_QUERY', { target: 1, list: [] });
  expect(bag.isOpen).toBe(false);
});

describe("a hero's skins", () => {
  const open = (hero: HeroSimple) => {
    choice.show(hero);
    const list = [skin(3, { isActive: 0 }), skin(2), skin(1, { hero: hero.isHuanHua ? hero : null })];
    bring('GC_HERO_SKIN_LIST_QUERY', { target: 2, list });
  };
  const tap = (index: number) => choice.ui.list.mouseHandler?.('click', index, new Press(choice.ui.list, 0, 0));

  test('one that is worn is taken off when it is left out', () => {
    open(core('a', 1));
    expect([choice.ui.txtNow.text, choice.ui.btnReplace.visible]).toEqual(['当前幻化：skin 1', true]);
    choice.ui.btnReplace.emit('click');
    expect([sent.length, tips.mock.calls]).toEqual([1, [['请选择其它幻化']]]);
    tap(0);
    expect(choice.ui.btnReplace.label).toBe('卸下');
    choice.ui.btnReplace.emit('click');
    expect(requests('CG_HERO_SKIN_PUTON')).toEqual([{ skinID: 1, heroUuid: '', isShown: 1 }]);
    expect(choice.isOpen).toBe(false);
  });

  test('the own look is kept from the next skin on, once the player has agreed', () => {
    open(core('a'));
    choice.ui.btnPutOn.emit('click');
    choice.ui.ckbKeep.emit('click');
    expect([choice.isOpen, choice.ui.ckbKeep.selected, sent.length]).toEqual([true, false, 1]);
    ask.mock.lastCall?.[2]?.();
    expect(choice.ui.ckbKeep.selected).toBe(true);
    tap(1);
    choice.ui.btnPutOn.emit('click');
    expect(requests('CG_HERO_SKIN_PUTON')).toEqual([{ skinID: 2, heroUuid: 'a', isShown: 0 }]);
  });

  test('the look of a worn skin is changed at once', () => {
    open(core('a', 2));
    choice.ui.ckbKeep.emit('click');
    expect([choice.isOpen, requests('CG_HERO_SKIN_SHOWSKIN')]).toEqual([false, [{ skinID: 1, isShown: 1 }]]);
  });
});
