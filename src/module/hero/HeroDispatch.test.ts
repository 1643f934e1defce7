import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { type Panels, panels, register } from '../../core/screen';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import { install } from '../../net/install';
import type { HeroSimple } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import './HeroDispatch';

const { push } = fakeServer();
install({ panel: (name) => panels[name as keyof Panels] });

const plain = { isGongming: 0, lv: 1, star: 1, color: 1, colorBiaoQian: 0 };

/** Heroes "a", "b" and so on. */
function own(...heroes: Partial<HeroSimple>[]) {
  const named = heroes.map((hero, index) => ({ id: index, heroUuid: 'abcdef'[index], ...plain, ...hero }));
  push('GC_HERO_LIST', { heroes: named });
}

const order = (heroes: HeroSimple[]) => heroes.map((hero) => hero.heroUuid).join('');

test.each<[order: string, why: string, heroes: Partial<HeroSimple>[]]>([
  ['ba', 'a level of their own first', [{ isGongming: 1, star: 10 }, { star: 5 }]],
  ['ba', 'then the level', [{ star: 9 }, { lv: 2 }]],
  ['ba', 'then stars', [{ color: 9 }, { star: 2 }]],
  ['ba', 'then quality', [{ colorBiaoQian: 1 }, { color: 2 }]],
  ['ba', 'then core heroes', [{ id: 1 }, { id: 2, colorBiaoQian: 1 }]],
  ['ba', 'then the id', [{ id: 2 }, { id: 1 }]],
  ['ab', 'else as they came', [{ id: 2 }, { id: 2 }]],
])('heroes in the order %s: %s', (expected, _, heroes) => {
  own(...heroes);
  expect(order(HeroData.heros)).toBe(expected);
});

test('the line-up comes first where that counts', () => {
  own({ lv: 200 }, { lv: 1 }, { lv: 100 });
  push('GC_COMBATHERO_LIST', { list: [{ heroUuid: 'b' }] });
  expect(order(HeroData.getMyHeros())).toBe('bac');
  expect(order(HeroData.heros)).toBe('acb');
  push('GC_COMBATHERO_LIST', { list: [] });
  expect(order(HeroData.getMyHeros())).toBe('acb');
});

test('heroes that resonate share a level; the second list counts before the first', () => {
  own({}, {}, {});
  const heroes = [
    { heroUuid: 'a', lv: 10, quality: 1 },
    { heroUuid: 'b', lv: 20, quality: 2 },
  ];
  push('GC_GONGMING_LV', { heroes, fullHeroes: [{ heroUuid: 'b', lv: 30, quality: 3 }], lv: 150, quality: 5 });
  const levels = ['a', 'b', 'c'].map((uuid) => {
    const { lv, quality, isGongming } = HeroData.getHeroByUuid(uuid)!;
    return [lv, quality, isGongming];
  });
  expect(levels).toEqual([
    [10, 1, 0],
    [30, 3, 0],
    [150, 5, 1],
  ]);
});

test('single heroes come, change and go', () => {
  own({ bagIndex: 4 }, {});
  push('GC_HERO_ADD', { hero: { heroUuid: 'b', name: 'new' } });
  push('GC_HERO_UP', {
    list: [
      { heroUuid: 'x', zhandouli: 1 },
      { heroUuid: 'b', zhandouli: 900 },
    ],
  });
  push('GC_HERO_DEL', { heroUuid: 'a' });
  push('GC_HERO_DEL', { heroUuid: 'x' });
  expect(HeroData.heros).toMatchObject([{ name: 'new', zhandouli: 900 }]);
  expect(HeroData.getHeroByIndex(4)).toBeUndefined();
});

test('a rise that an item has brought is celebrated when the popup of the item has closed', () => {
  const checkUp = vi.fn();
  PlatformData.cur = { report() {} } as unknown as PlatformData;
  register({ LeaderUpPanel: { getInstance: () => ({ GC_HERO_LEADER_UP() {}, checkUp }) as never } });
  push('GC_HERO_LEADER_UP', { upType: 3 });
  const popup = {};
  PopupQueue.ins.setOpen(popup);
  frame.tick(1000);
  expect(checkUp).not.toHaveBeenCalled();
  PopupQueue.ins.shift(popup);
  expect(checkUp.mock.calls).toEqual([[3]]);
});

test('frames by stars and badges by faxiang level', () => {
  expect([0, 3, 4, 5, 6, 10, 11, 15, 16, 31, 32].map(HeroData.getHeroStar)).toEqual([3, 3, 4, 5, 6, 6, 7, 7, 8, 8, 3]);
  expect([0, 2, 3, 5, 7, 9, 10, 20].map(HeroData.getFxImgId)).toEqual([0, 0, 1, 2, 3, 3, 4, 4]);
});
