import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { SpineBody } from '../../core/actor/SpineBody';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { frame } from '../../engine/frame';
import type { Node } from '../../engine/ui';
import { HeroSimple, IceswordDiffInfo } from '../../net/wire/records';
import '../bag/BagDispatch';
import '../popup/CommonRewardPanel';
import { IceSwordCurePanel } from './IceSwordCurePanel';
import './IceSwordDispatch';
import { IceSwordEnemyPanel } from './IceSwordEnemyPanel';
import { IceSwordFriendPanel } from './IceSwordFriendPanel';
import { IceSwordHelper } from './IceSwordHelper';
import type { IceSwordNode } from './IceSwordNode';
import { IceSwordPanel } from './IceSwordPanel';
import { climb, goesOn, lockOf } from './iceRules';

const { sent, push, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const settle = () => frame.tick(20);

const hero = (heroUuid: string, fields: Partial<HeroSimple> = {}) =>
  Object.assign(new HeroSimple(), { heroUuid, star: 12, zhandouli: 500, ...fields });

afterEach(() => vi.clearAllMocks());

test('the view stays on the slanted map', () => {
  const view = { width: 720, height: 1280 };
  const ends = [-9999, 9999].flatMap((y) => [climb({ x: -50, y }, view), climb({ x: 5000, y }, view)]);
  expect(ends.map(({ x, y }) => [x, Math.round(y)])).toEqual([
    [0, 1230],
    [1440, 410],
    [0, 1767],
    [1440, 947],
  ]);
});

describe('the path', () => {
  const path = showBlank(IceSwordPanel);
  const layer = path.ui.boxMap.children[0].children[2];
  const nodes = () => layer.children as IceSwordNode[];
  const enemy = (id: number) => ({
    id,
    x: 100 * id,
    y: 2000,
    boxBody: 0,
    fightBody: 1,
    name: `enemy ${id}`,
    rate: 100,
  });
  const box = (id: number) => ({ id, x: 100 * id, y: 2000, boxBody: 1, fightBody: 0, rate: 100 });
  const show = (list: object[]) => push('GC_ICESWORD_QUERY', { list, mapPoint: [], diff: 1 });
  const bodies: (() => void)[] = [];

  beforeEach(() => {
    vi.spyOn(SpineBody.prototype, 'isComing', 'get').mockReturnValue(false);
    // Whatever is played once ends when the test says so.
    vi.spyOn(SpineBody.prototype, 'play').mockImplementation(function (this: SpineBody, _action, loop, onEnd) {
      if (loop === false && onEnd) bodies.push(() => onEnd(this));
    });
    path.close();
    path.open();
    show([enemy(1), box(2), enemy(3)]);
    bodies.length = 0;
    sent.length = 0;
  });

  test('a beaten enemy falls before the next place shows; the others stay as they are', () => {
    const [first, second] = nodes();
    show([box(2), enemy(3)]);
    expect(path.ui.btnGo.label).toBe('挑战');
    expect(nodes()).toContain(first);
    // Meanwhile nothing else begins.
    expect(path.mouseEnabled).toBe(false);
    bodies[0]();
    expect([path.ui.btnGo.label, path.mouseEnabled]).toEqual(['前往', undefined]);
    expect(nodes()[0]).toBe(second);
  });

  test('nobody waits for the fall of a figure that is still on its way', () => {
    vi.spyOn(SpineBody.prototype, 'isComing', 'get').mockReturnValue(true);
    show([box(2), enemy(3)]);
    expect([path.ui.btnGo.label, nodes().length, path.mouseEnabled]).toEqual(['前往', 2, undefined]);
  });

  test('the pass stays away, whatever its red dot says', () => {
    push('GC_ICESWORD_RED', { isRed: 1 });
    expect([path.ui.redPass.visible, path.ui.btnPass.visible]).toEqual([true, false]);
  });

  test('a new run is no victory', () => {
    const [first] = nodes();
    show([enemy(7), box(8)]);
    expect([first.destroyed, nodes().length, bodies.length]).toEqual([true, 2, 0]);
  });

  test('a treasure opens once, and what was in it shows afterwards', () => {
    const reward = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
    show([box(2), enemy(3)]);
    bodies.splice(0)[0]();
    nodes()[0].emit('click');
    expect(said()).toEqual([['CG_ICESWORD_BOX_DO', 2]]);
    push('GC_ICESWORD_BOX_DO', { id: 2, kind: 0, items: [{ id: 5 }] });
    path.ui.btnGo.emit('click');
    show([enemy(3)]);
    expect([reward.mock.calls.length, bodies.length]).toEqual([0, 1]);
    bodies[0]();
    expect(reward).toHaveBeenCalledExactlyOnceWith([expect.objectContaining({ id: 5 })], null);
    expect(said()).toEqual([['CG_PANEL_OPEN', 1085, '', expect.anything()]]);
    expect(nodes()).toHaveLength(1);
    path.ui.btnGo.emit('click');
    expect(said()).toEqual([['CG_ICESWORD_COPY_CHECK', 3]]);
  });

  test('the path is cleared when nothing is left, or an empty place comes first', () => {
    expect(path.ui.boxPass.visible).toBe(false);
    show([{ ...enemy(9), fightBody: 0 }]);
    expect(path.ui.boxPass.visible).toBe(true);
    show([]);
    expect([path.ui.boxPass.visible, path.ui.btnGo.visible]).toEqual([true, false]);
  });

  test('knows the rest of a run from another one', () => {
    const [one, two, other] = [enemy(1), enemy(2), { ...enemy(2), fightBody: 9 }] as never[];
    expect([goesOn([two], [one, two]), goesOn([other], [one, two]), goesOn([one, two], [two])]).toEqual([
      true,
      false,
      false,
    ]);
  });
});

test.each([
  [{ diff: 1, isOpen: 1 }, ''],
  [{ diff: 2, isOpen: 0, needZhandouli: 900 }, '通关行者难度后解锁'],
  [{ diff: 3, isOpen: 1, needZhandouli: 900 }, '战力达到900后解锁'],
])('a door tells why it is locked: %o', (info, lock) => {
  expect(lockOf(Object.assign(new IceswordDiffInfo(), info))).toBe(lock);
});

describe('an enemy', () => {
  test('is weaker after an ambush, for which the player must have enough', () => {
    const dialog = showBlank(IceSwordEnemyPanel);
    const { btnSneak, txtPower, imgSneaked } = dialog.ui;
    const heros = [hero('a'), hero('b')];
    push('GC_ICESWORD_COPY_CHECK', { id: 4, heros, touXiCost: { id: 70, cnt: 3, name: 'wine' }, isTouXi: 0, down: 20 });
    expect([txtPower.text, imgSneaked.visible]).toEqual(['1000', false]);
    btnSneak.emit('click');
    expect(tips).toHaveBeenCalledWith('wine不足');
    expect(said()).toEqual([['CG_ITEM_PATH', 70]]);
    push('GC_ICESWORD_COPY_TOUXI', { id: 4 });
    expect([txtPower.text, imgSneaked.visible]).toEqual(['800', true]);
  });
});

test('the cure costs more for the fallen, and only for whom is chosen', () => {
  HeroData.initHero([hero('a'), hero('b'), hero('c')]);
  push('GC_TIEM_DIGIT', { id: 102, value: 100 });
  expect(BagModel.getCountByID(102)).toBe(100);
  const { list, txtCost, btnCure } = showBlank(IceSwordCurePanel).ui;
  const cost = (cnt: number) => ({ id: 102, cnt, name: 'jade' });
  push('GC_ICESWORD_CURE_QUERY', {
    list: [
      { heroUuid: 'a', hpLeft: 0 },
      { heroUuid: 'c', hpLeft: 4000 },
    ],
    cost1: cost(20),
    cost2: cost(50_000),
  });
  sent.length = 0;
  const tap = (index: number) => list.mouseHandler?.('click', index, null as never);
  btnCure.emit('click');
  expect(said()).toEqual([]);
  tap(0);
  tap(1);
  expect(txtCost.html).toContain('/50020');
  tap(0);
  expect(txtCost.html).toContain('/20');
  btnCure.emit('click');
  expect(said()).toEqual([['CG_ICESWORD_CURE_DO', 'c']]);
  push('GC_ICESWORD_CURE_DO');
  expect(txtCost.html).not.toContain('/20');
  // Nobody is healed again before the new list has come.
  tap(1);
  btnCure.emit('click');
  expect(said()).toEqual([['CG_ICESWORD_CURE_QUERY']]);
});

describe('helpers', () => {
  const friends = ['x', 'y'].map((ownUuid) => ({ ownUuid, ownName: ownUuid, hero: hero(ownUuid) }));
  const dialog = showBlank(IceSwordFriendPanel);
  const { list, txtCount } = dialog.ui;
  const shown = () =>
    list.array.map((entry) => Reflect.get(entry as object, 'ownUuid') ?? Reflect.get(entry as object, 'heroUuid'));

  test('whoever is borrowed comes first, once; an answer for the other tab shows nothing', () => {
    push('GC_ICESWORD_HELP_FRIEND_LIST', { list: friends });
    for (let time = 0; time < 2; time++) {
      push('GC_ICESWORD_HELP_FRIEND_QUERY', { helpData: friends[1], maxCnt: 3, leftCnt: 1 });
    }
    expect([shown(), txtCount.text]).toEqual([['y', 'x'], '2/3']);
    push('GC_ICESWORD_HELP_MY', { help: null, reward: { id: 1 } });
    expect(shown()).toEqual(['y', 'x']);
  });

  test('only heroes of eleven stars can be lent', () => {
    HeroData.initHero([hero('a'), hero('b', { star: 10 })]);
    dialog.ui.tab.onSelect(1);
    push('GC_ICESWORD_HELP_MY', { help: null, reward: { id: 1 } });
    expect([shown(), txtCount.text]).toEqual([['a'], '0/1']);
    const row = blankWidget(IceSwordHelper);
    list.renderHandler?.(row as Node, 0, list.array[0]);
    settle();
    expect([row.ui.btnHelp.visible, row.ui.btnMark.visible]).toEqual([true, false]);
  });
});
