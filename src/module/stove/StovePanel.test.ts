import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import { Press } from '../../engine/input';
import type { HeroSimple } from '../../net/wire/records';
import '../../session/PanelDispatch';
import '../hero/HeroDispatch';
import './HeChengDispatch';
import { openTabs, rollbackHeroes } from './furnaceRules';
import { StoveHeroHuitui } from './StoveHeroHuitui';
import { sizeFor } from './StoveHeroHuituiResult';
import { StovePanel } from './StovePanel';
import { StovePetPanel } from './stovepet/StovePetPanel';

const { sent, bring, push } = fakeServer();
const names = () => sent.splice(0).map(({ name }) => name);
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const openConfirmation = vi.spyOn(panels.StoveHeroHuitui, 'open').mockImplementation(() => {});

const uuid = (name: string) => `uuid-${name}`;
const hero = (name: string, fields: Partial<HeroSimple> = {}) => ({
  id: 7,
  heroUuid: uuid(name),
  star: 8,
  linkHeroUuid: '',
  ...fields,
});

const furnace = showBlank(StovePanel);
showBlank(StovePetPanel).close();
const { ui } = furnace;
const shown = () => ui.list.owner.array.map((entry) => (entry as HeroSimple).heroUuid);
const tap = (index: number) => ui.list.owner.mouseHandler?.('click', index, new Press(ui.list.owner, 0, 0));
const preview = (name: string) => push('GC_HERO_HUITUI_QUERY', { heroUuid: uuid(name), cost: { id: 102, cnt: 5 } });

/** Comes in by the door of the city, or by another. */
function enter(bits = 31, kind = 0, heroUuid = '') {
  if (kind) furnace.show(kind, heroUuid);
  else bring('GC_PANEL_OPEN', { panelID: 1103 });
  bring('GC_YINYANGLU_TAB_QUERY', { tabFlag: bits });
}

beforeEach(() => {
  furnace.close();
  frame.tick(3000);
  push('GC_HERO_LIST', { heroes: [] });
  push('GC_COMBATHERO_LIST', { list: [] });
  for (const spy of [tips, ask, openConfirmation]) spy.mockClear();
  sent.length = 0;
});

describe('tabs', () => {
  test('belong to their bits, also with gaps between them', () => {
    expect(openTabs(3).map(({ label }) => label)).toEqual(['升星', '回退']);
    const fragments = vi.spyOn(panels.StovePetPanel, 'show');
    enter(0b10011, 4);
    expect([ui.tab.selectedIndex, fragments.mock.calls]).toEqual([2, [[4]]]);
    enter(0b10011, 3);
    expect([ui.tab.selectedIndex, ui.boxStar.visible, fragments.mock.calls.length]).toEqual([0, true, 1]);
    enter(0, 3);
    fragments.mockRestore();
  });

  test('new records are asked for by a tap on their tab, and what the server answers asks for nothing more', () => {
    enter();
    expect(names()).toEqual(['CG_YINYANGLU_TAB_QUERY']);
    ui.tab.selectedIndex = 1;
    ui.tab.selectedIndex = 0;
    expect(names()).toEqual(['CG_PANEL_OPEN']);
    push('GC_PANEL_OPEN', { panelID: 1103 });
    bring('GC_YINYANGLU_TAB_QUERY', { tabFlag: 31 });
    expect(names()).toEqual([]);

    ui.tab.selectedIndex = 1;
    enter();
    expect([names(), ui.tab.selectedIndex]).toEqual([['CG_YINYANGLU_TAB_QUERY'], 0]);

    ui.tab.selectedIndex = 1;
    ui.tab.selectedIndex = 0;
    furnace.close();
    names();
    push('GC_PANEL_OPEN', { panelID: 1103 });
    expect([names(), furnace.isOpen]).toEqual([[], false]);
  });

  test('going to and fro between them leaves the player where he is, however late the answers come', () => {
    enter();
    for (const index of [1, 0, 1, 0, 1]) ui.tab.selectedIndex = index;
    expect(names().filter((name) => name === 'CG_PANEL_OPEN').length).toBe(2);
    frame.tick(5000);
    push('GC_PANEL_OPEN', { panelID: 1103 });
    push('GC_PANEL_OPEN', { panelID: 1103 });
    expect([names(), ui.tab.selectedIndex]).toEqual([[], 1]);
  });

  test('whoever comes for a rollback gets the records when he first looks at them', () => {
    enter(31, 1);
    names();
    ui.tab.selectedIndex = 0;
    expect(names()).toEqual(['CG_PANEL_OPEN']);
  });
});

describe('rollback', () => {
  test('offers those above five stars, the least grown first, without saints', () => {
    const heroes = [hero('a', { lv: 9 }), hero('b', { star: 6 }), hero('c', { star: 5 }), hero('d', { camp: 6 })];
    push('GC_HERO_LIST', { heroes: [...heroes, hero('e', { lv: 2 })] });
    expect(rollbackHeroes(HeroData.heros).map(({ heroUuid }) => heroUuid)).toEqual(['b', 'e', 'a'].map(uuid));
  });

  test('a late answer about one hero never leads to the rollback of another', () => {
    push('GC_HERO_LIST', { heroes: [hero('a', { lv: 1 }), hero('b', { lv: 2 })] });
    enter(31, 1, uuid('a'));
    expect(names()).toEqual(['CG_YINYANGLU_TAB_QUERY', 'CG_HERO_HUITUI_QUERY']);
    tap(1);
    preview('a');
    ui.btnRollback.emit('click');
    expect([openConfirmation.mock.calls, ui.boxPrice.visible]).toEqual([[], false]);
    preview('b');
    ui.btnRollback.emit('click');
    expect(openConfirmation).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ heroUuid: uuid('b') }));
  });

  test('a hero who fights goes back only after a question; nobody chosen says so', () => {
    push('GC_HERO_LIST', { heroes: [hero('a')] });
    push('GC_COMBATHERO_LIST', { list: [{ heroUuid: uuid('a') }] });
    enter(31, 1);
    ui.btnRollback.emit('click');
    expect(tips).toHaveBeenCalledExactlyOnceWith('请选择英雄');
    tap(0);
    preview('a');
    ui.btnRollback.emit('click');
    expect(openConfirmation).not.toHaveBeenCalled();
    const [, question, yes] = ask.mock.lastCall!;
    yes?.();
    expect([question, openConfirmation.mock.calls.length]).toEqual(['是否要回退上阵英雄？', 1]);
  });

  test('a locked hero is unlocked first, and goes on from there', () => {
    push('GC_HERO_LIST', { heroes: [hero('a', { isLock: 1 })] });
    enter(31, 1);
    names();
    tap(0);
    expect([names(), ask.mock.lastCall?.[1]]).toEqual([[], '是否将该英雄解锁？']);
    ask.mock.lastCall?.[2]?.();
    push('GC_HERO_LOCK', { heroUuid: uuid('a'), hero: hero('a') });
    expect(names()).toEqual(['CG_HERO_LOCK', 'CG_HERO_HUITUI_QUERY']);
  });

  test('the confirmation sends once, and the hero leaves the furnace', () => {
    openConfirmation.mockRestore();
    push('GC_HERO_LIST', { heroes: [hero('a')] });
    enter(31, 1, uuid('a'));
    preview('a');
    ui.btnRollback.emit('click');
    const confirmation = showBlank(StoveHeroHuitui, openConfirmationArgs());
    names();
    confirmation.ui.btnYes.emit('click');
    confirmation.ui.btnYes.emit('click');
    expect(names()).toEqual(['CG_HERO_HUITUI']);
    const result = vi.spyOn(panels.StoveHeroHuituiResult, 'show').mockImplementation(() => {});
    push('GC_HERO_HUITUI', { heroUuid: uuid('a'), items: [{ id: 2 }], heroes: [{ id: 1 }] });
    expect([confirmation.isOpen, ui.boxPrice.visible, ui.boxInvite.visible]).toEqual([false, false, true]);
    frame.tick(1000);
    expect(result.mock.calls[0][0].map(({ id }) => id)).toEqual([1, 2]);
    expect(ui.head.data).toBeNull();
  });
});

/** What the furnace has handed over. */
const openConfirmationArgs = () => (panels.StoveHeroHuitui as unknown as { preview: never }).preview;

describe('star-up', () => {
  const record = (id: number, fields: Partial<HeroSimple> = {}, isRed = 0) => {
    return { hero: { id, star: 6, camp: 4, ...fields }, isRed, list: [{ type: 3, star: 5, cnt: 1 }] };
  };
  const own = (name: string, fields: Partial<HeroSimple>) => hero(name, { star: 5, camp: 4, ...fields });

  test('sends the hero of the first slot and, apart from him, the others; then nobody is chosen any more', () => {
    push('GC_HERO_LIST', { heroes: [own('a', { id: 1, bagIndex: 3 })] });
    enter();
    push('GC_HECHENG_HERO_QUERY', { list: [record(1), record(2)] });
    tap(0);
    names();
    ui.btnStar.emit('click');
    ui.btnStar.emit('click');
    expect(sent).toMatchObject([
      { name: 'CG_HERO_STAR_DO', fields: { heroUuid: uuid('a'), itemIDs: [], selectIndexes: [], source: 1 } },
    ]);
    push('GC_HERO_STAR_DO', { heroUuid: uuid('a'), source: 1 });
    push('GC_HECHENG_HERO_QUERY', { list: [record(1), record(2)] });
    names();
    ui.btnStar.emit('click');
    expect([names(), ui.boxCosts.visible]).toEqual([[], false]);
  });

  test('whom the player chooses while another rises stays chosen', () => {
    push('GC_HERO_LIST', { heroes: [own('a', { id: 1 }), own('b', { id: 2 })] });
    enter();
    push('GC_HECHENG_HERO_QUERY', { list: [record(1), record(2)] });
    tap(0);
    ui.btnStar.emit('click');
    tap(1);
    push('GC_HERO_STAR_DO', { heroUuid: uuid('a'), source: 1 });
    push('GC_HECHENG_HERO_QUERY', { list: [record(2)] });
    frame.tick(1000);
    expect([(ui.head.data as HeroSimple).id, ui.costs.heroIn(0)?.heroUuid]).toEqual([2, uuid('b')]);
  });

  test('without a hero in the first slot nothing is sent, whatever lies in the others', () => {
    push('GC_HERO_LIST', { heroes: [own('b', { id: 9 })] });
    enter();
    push('GC_HECHENG_HERO_QUERY', { list: [record(1)] });
    tap(0);
    names();
    ui.costs.setUsedCnt(1, uuid('b'), 1);
    ui.btnStar.emit('click');
    expect(names()).toEqual([]);
  });

  test('new records keep who was chosen to be eaten; nobody takes the place of one who has gone', () => {
    const two = [own('a', { id: 1, bagIndex: 3 }), own('b', { id: 1, bagIndex: 4 })];
    push('GC_HERO_LIST', { heroes: two });
    enter();
    push('GC_HECHENG_HERO_QUERY', { list: [record(1)] });
    tap(0);
    const pick = vi.spyOn(panels.CommonSelectPanel, 'show').mockImplementation(() => {});
    ui.costs.ui.item0.emit('click');
    const [offered, , choose] = pick.mock.lastCall!;
    const other = offered.findIndex((one) => (one as HeroSimple).heroUuid !== ui.costs.heroIn(0)?.heroUuid);
    const { heroUuid } = offered[other] as HeroSimple;
    choose([other], offered);
    push('GC_HECHENG_HERO_QUERY', { list: [record(1), record(2)] });
    expect(ui.costs.heroIn(0)?.heroUuid).toBe(heroUuid);
    push('GC_HERO_LIST', { heroes: two.filter((one) => one.heroUuid !== heroUuid) });
    push('GC_HECHENG_HERO_QUERY', { list: [record(1)] });
    expect(ui.costs.heroIn(0)).toBeUndefined();
    push('GC_HERO_LIST', { heroes: two });
    choose([other], offered);
    ui.costs.ui.item1.emit('click');
    const [food, , chooseFood] = pick.mock.lastCall!;
    chooseFood([0], food);
    expect(ui.costs.heroIn(1)).toBeDefined();
    // On another page the player locks both: who rises isn't given away.
    for (const one of two) push('GC_HERO_LOCK', { heroUuid: one.heroUuid, hero: { ...one, isLock: 1 } });
    expect([ui.costs.heroIn(0)?.heroUuid, ui.costs.heroIn(1)]).toEqual([heroUuid, undefined]);
  });

  test('new records keep the chosen hero, not his place', () => {
    enter();
    push('GC_HECHENG_HERO_QUERY', { list: [record(1), record(2)] });
    tap(1);
    push('GC_HECHENG_HERO_QUERY', { list: [record(3, {}, 1), record(1), record(2)] });
    expect([(ui.head.data as HeroSimple).id, shown().length]).toEqual([2, 3]);
    push('GC_HECHENG_HERO_QUERY', { list: [record(3, {}, 1), record(1)] });
    expect([ui.head.data, ui.boxInvite.visible]).toEqual([null, true]);
  });
});

test.each([
  [1, 110, 120],
  [3, 370, 120],
  [4, 520, 120],
  [5, 520, 300],
  [9, 520, 400],
])('what %i entries of a result take', (count, width, height) => {
  expect(sizeFor(count)).toEqual({ width, height });
});
