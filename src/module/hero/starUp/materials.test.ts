import { beforeEach, describe, expect, test, vi } from 'vitest';
import { panels } from '../../../core/screen';
import { blankWidget } from '../../../core/ui/testing';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { CampStarInfo, HeroMaterialCond, HeroSimple, ItemData } from '../../../net/wire/records';
import { CommonSelectItem } from '../../comp/heroSelect/CommonSelectItem';
import { HeroStarCostContainer } from './HeroStarCostContainer';
import { candidates, canFill, keyOf, type Material, OF_CAMP, OF_STAR, THIS_HERO, usesOf } from './materials';

const uuid = (name: string) => `uuid-${name}`.padEnd(12, '.');
const hero = (name: string, fields: Partial<HeroSimple> = {}) =>
  Object.assign(new HeroSimple(), { id: 1, heroUuid: uuid(name), camp: 4, star: 5, lv: 1, color: 5, ...fields });
const cond = (type: number, cnt = 1, fields: Partial<HeroMaterialCond> = {}) =>
  Object.assign(new HeroMaterialCond(), { type, id: 1, camp: 4, star: 5, cnt, ...fields });

function giveCard(id: number, cnt: number, camp: number, star = 5) {
  const { MAIN_ITEM: mainType, SUB_KUILEI: subType } = BagModel;
  const campStarInfo = Object.assign(new CampStarInfo(), { camp, star });
  BagModel.itemChange(id, cnt, Object.assign(new ItemData(), { id, cnt, mainType, subType, campStarInfo }));
}

beforeEach(() => {
  BagModel.initItem();
  HeroData.initHero();
  HeroData.combatList = new Set();
});

describe('what can be given', () => {
  const offered = (...args: Parameters<typeof candidates>) => candidates(...args).map(keyOf);

  test('each kind of condition has its heroes and its cards, the cheapest first', () => {
    const heroes = [
      hero('same', { lv: 9 }),
      hero('other', { id: 2 }),
      hero('yao', { id: 2, camp: 5 }),
      hero('star4', { star: 4 }),
      hero('saint', { camp: 6 }),
    ];
    HeroData.initHero(heroes);
    giveCard(11, 1, 5);
    giveCard(12, 1, 0);
    giveCard(13, 1, 4);
    giveCard(14, 1, 4, 4);
    const [same, other, yao, star4, saint] = heroes.map(keyOf);
    expect(offered(cond(THIS_HERO), [], [6])).toEqual([same]);
    expect(offered(cond(OF_CAMP), [], [6])).toEqual([12, 13, other, same]);
    expect(offered(cond(OF_STAR), [], [6])).toEqual([12, 13, 11, other, same, yao]);
    expect(offered(cond(OF_STAR), [], [])).toContain(saint);
    expect(offered(cond(9), [], [6])).toEqual([12, 13, 14, 11, star4, other, same, yao]);
  });

  test('what lies in other slots is offered no more', () => {
    giveCard(11, 6, 4);
    const card = BagModel.getItemByID(11)!;
    HeroData.initHero([hero('a'), hero('b')]);
    const taken = [usesOf(Array(2).fill(card)), usesOf(Array(3).fill(card)), usesOf([hero('a')])];
    expect(offered(cond(OF_STAR), taken, [])).toEqual([11, uuid('b')]);
  });

  test('a slot calls the player only for heroes whom he would not miss', () => {
    giveCard(11, 5, 4);
    HeroData.initHero([
      hero('a'),
      hero('core', { colorBiaoQian: 1 }),
      hero('target'),
      hero('x', { linkHeroUuid: uuid('target') }),
    ]);
    const all = candidates(cond(OF_STAR), [], []);
    expect([canFill(all, 2), canFill(all, 3)]).toEqual([true, false]);
  });
});

describe('the row of costs', () => {
  const row = () => blankWidget(HeroStarCostContainer);
  const picker = vi.spyOn(panels.CommonSelectPanel, 'show').mockImplementation(() => {});
  type Shown = [list: Material[], places: number[], onOK: (places: number[], list: Material[]) => void];
  const shown = () => picker.mock.lastCall as unknown as Shown;
  /** Taps a slot; the player takes what lies at these places. */
  const choose = (costs: HeroStarCostContainer, slot: 'item0' | 'item1', ...places: number[]) => {
    costs.ui[slot].emit('click');
    const [list, , onOK] = shown();
    onOK(places, list);
  };

  test('takes by itself only heroes asked for by name whom nobody needs', () => {
    HeroData.initHero([
      hero('a-locked', { lv: 1, isLock: 1 }),
      hero('b-linked', { lv: 1, linkHeroUuid: uuid('c-target') }),
      hero('c-target', { lv: 1 }),
      hero('d-fights', { lv: 1 }),
      hero('e-assists', { lv: 1, backupInd: 1 }),
      hero('f-core', { lv: 1, colorBiaoQian: 1, bagIndex: 6 }),
      hero('g-grows', { lv: 1 }),
      hero('h', { lv: 2, bagIndex: 8 }),
    ]);
    HeroData.combatList = new Set([uuid('d-fights')]);
    const costs = row();
    costs.setUsedCnt(2, uuid('g-grows'), 1);
    costs.setData({ list: [cond(THIS_HERO, 3), cond(OF_STAR)], costItem: [] });
    expect([costs.getSelectID(), costs.selectIndexs]).toEqual([
      [1, 1],
      [6, 8],
    ]);
  });

  test('a hero whose name looks like an item is still a hero', () => {
    giveCard(1001, 3, 4);
    HeroData.initHero([hero('a', { id: 7, heroUuid: '1001', bagIndex: 3 })]);
    const costs = row();
    costs.setData({ list: [cond(THIS_HERO, 1, { id: 7 }), cond(OF_STAR, 3)], costItem: [] });
    choose(costs, 'item1', 0, 1);
    expect([costs.getSelectID(), costs.selectIndexs]).toEqual([
      [7, 1001, 1001],
      [3, 0, 0],
    ]);
    HeroData.initHero();
    expect(costs.getSelectID()).toEqual([1001, 1001]);
  });

  test('the request names each unit, and nothing that is gone', () => {
    giveCard(1001, 3, 4);
    HeroData.initHero([hero('a', { id: 7, bagIndex: 3 })]);
    const costs = row();
    costs.setData({ list: [cond(OF_STAR, 3), cond(OF_STAR)], costItem: [] });
    choose(costs, 'item0', 0, 1, 2);
    choose(costs, 'item1', 0);
    expect([costs.getSelectID(), costs.selectIndexs]).toEqual([
      [1001, 1001, 1001, 7],
      [0, 0, 0, 3],
    ]);
    costs.ui.item0.emit('click');
    expect(shown()[1]).toEqual([0, 1, 2]);
    HeroData.initHero();
    expect(costs.getSelectID()).toEqual([1001, 1001, 1001]);
  });

  test('other costs end the choice for the former ones', () => {
    HeroData.initHero([hero('a')]);
    const close = vi.fn();
    Object.assign(panels.CommonSelectPanel, { inStage: () => true, close });
    const costs = row();
    costs.setData({ list: [cond(OF_STAR)], costItem: [] });
    costs.ui.item0.emit('click');
    const [list, , onOK] = shown();
    row().setData({ list: [cond(OF_CAMP)], costItem: [] });
    expect(close).not.toHaveBeenCalled();
    costs.setData({ list: [cond(OF_CAMP)], costItem: [] });
    expect(close).toHaveBeenCalledOnce();
    onOK([0], list);
    expect(costs.getSelectID()).toEqual([]);
  });

  test('one that is confirmed after the same costs have come again counts, but for who has gone meanwhile', () => {
    HeroData.initHero([hero('a', { id: 7 }), hero('b', { id: 8, lv: 2 })]);
    const costs = row();
    const step = { list: [cond(OF_STAR, 2)], costItem: [] };
    costs.setData(step);
    costs.ui.item0.emit('click');
    const [list, , onOK] = shown();
    HeroData.initHero([hero('b', { id: 8, lv: 2 })]);
    costs.renew(step);
    onOK([0, 1], list);
    expect(costs.getSelectID()).toEqual([8]);
  });

  test('a step that is told anew keeps the choice; the next one begins with its own', () => {
    HeroData.initHero([hero('a', { id: 7 }), hero('b', { id: 8 }), hero('grows')]);
    const costs = row();
    const tell = (star: number) => costs.showStep(uuid('grows'), star, [cond(THIS_HERO, 1, { id: 8 }), cond(OF_STAR)]);
    tell(5);
    choose(costs, 'item1', 0);
    costs.ui.item0.emit('click');
    shown()[2]([], []);
    tell(5);
    expect(costs.getSelectID()).toEqual([7]);
    tell(6);
    expect(costs.getSelectID()).toEqual([8]);
  });

  test('who fights, or is a core hero, is chosen only after a question', () => {
    const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
    HeroData.initHero([hero('a'), hero('b', { lv: 2 }), hero('c', { lv: 3, name: '<b>', colorBiaoQian: 1 })]);
    HeroData.combatList = new Set([uuid('b')]);
    const costs = row();
    costs.setData({ list: [cond(OF_STAR)], costItem: [] });
    costs.ui.item0.emit('click');
    const [list] = shown();
    const may = [0, 1, 2].map((place) => {
      const cell = blankWidget(CommonSelectItem);
      cell.setData(list[place]);
      return panels.CommonSelectPanel.checkSelectFn?.(cell, place);
    });
    expect(may).toEqual([true, false, false]);
    expect(ask.mock.calls.map(([, html]) => html)).toEqual([
      '该英雄已上阵，确认选择吗？',
      expect.stringContaining('&lt;b&gt;是绝品'),
    ]);
  });
});
