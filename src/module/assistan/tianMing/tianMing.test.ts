import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Image, Label, Node } from '../../../engine/ui';
import { ItemData, TianmingCombInfo } from '../../../net/wire/records';
import '../../bag/BagDispatch';
import { Skill } from '../../comp/skill/Skill';
import { countActive, filterCombinations, filterNames, sortCombinations } from './fateRules';
import { MingGeTip } from './MingGeTip';
import './TianMingDispatch';
import { TianMingInfoPanel } from './TianMingInfoPanel';
import { TianMingItem } from './TianMingItem';
import { TianMingMainPanel } from './TianMingMainPanel';
import { TianMingResetPanel } from './TianMingResetPanel';
import { TianMingSkillPanel } from './TianMingSkillPanel';

const { sent, bring, push, said } = fakeServer();
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const cost = Object.assign(new ItemData(), { id: 5111, cnt: 2, name: '命格' });
const combination = (combID: number, more: Partial<TianmingCombInfo> = {}) =>
  Object.assign(new TianmingCombInfo(), { combID, name: `c${combID}`, order: combID, cost: [cost] }, more);

describe('the combinations of a destiny', () => {
  const list = [
    combination(1, { cost: [], order: 9 }),
    combination(2, { cost: [], order: 3, isFav: 1 }),
    combination(3),
    combination(4, { state: 2 }),
    combination(5, { state: 1, attrs: [{ key: 101, value: 1 }] }),
    combination(6, { state: 1, isFav: 1 }),
  ];
  const ids = (shown: readonly TianmingCombInfo[]) => shown.map(({ combID }) => combID);

  test('what can be raised comes first, what is full last', () => {
    expect(ids(sortCombinations(list))).toEqual([5, 6, 4, 3, 2, 1]);
  });

  test('filters keep the order', () => {
    const names = filterNames();
    expect([names.length, names[0], names[1], names[3], names.includes('')]).toEqual([
      21,
      '全部',
      '收藏',
      '气血',
      false,
    ]);
    const sorted = sortCombinations(list);
    expect([0, 1, 3].map((filter) => ids(filterCombinations(sorted, filter)))).toEqual([ids(sorted), [6, 2], [5]]);
  });

  test('one that is full counts once, as one that is active', () => {
    const uses = [
      [1, 1],
      [1, 0],
      [0, 1],
      [0, 0],
    ].map(([isMaxStar, isActive]) => ({ isMaxStar, isActive }));
    expect(countActive(uses as never)).toBe(3);
  });
});

/** What scenes have in each tab and in each box of a destiny. */
function furnish(boxes: readonly Node[]) {
  const parts = { txtName: Label, txtValue: Label, imgIcon: Image, imgBar: Image, imgSelect: Node, red: Node };
  for (const box of boxes) {
    for (const [name, Part] of Object.entries(parts)) box.addChild(Object.assign(new Part(), { name }));
    for (const name of ['skill1', 'skill2']) box.addChild(Object.assign(blankWidget(Skill), { name }));
  }
}

const { tab1, tab2, tab3, tab4 } = showBlank(TianMingInfoPanel).ui;
const { group1, group2, group3, group4 } = showBlank(TianMingMainPanel).ui;
furnish([tab1, tab2, tab3, tab4, group1, group2, group3, group4]);

beforeEach(() => {
  for (const name of ['MingGeTip', 'TianMingResetPanel', 'TianMingSkillPanel'] as const) panels[name].close();
  for (const name of ['TianMingInfoPanel', 'TianMingMainPanel'] as const) panels[name].close();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(4000);
  ask.mockClear();
  sent.length = 0;
});

const groups = [1, 2, 3, 4].map((groupID) => ({ groupID, groupName: `g${groupID}`, groupValCnt: 5, groupValMax: 9 }));

function openInfo(...list: object[]) {
  bring('GC_TIANMING_MAIN_QUERY', { list: groups });
  push('GC_TIANMING_MINGE_COMB_LIST', { list });
  bring('GC_TIANMING_INFO_QUERY', { groupID: 1, skillNeed1: 0, skillLv1: 5, skillNeed2: 30, skillLv2: 0 });
  const panel = showBlank(TianMingInfoPanel);
  sent.length = 0;
  return { panel, ui: panel.ui };
}

test('a favourite that is none any more leaves the favourites at once', () => {
  const { panel, ui } = openInfo(combination(1, { isFav: 1 }), combination(2));
  ui.listFilter.mouseHandler!('click', 1, undefined as never);
  expect([ui.btnFilter.label, ui.list.array.length]).toEqual(['收藏', 1]);
  push('GC_TIANMING_COMB_FAV', { groupID: 1, combID: 1, isFav: 0 });
  expect(ui.list.array).toEqual([]);
  expect([ui.txtSkill1.text, ui.txtSkill2.text]).toEqual(['已满级', '未激活']);
  ui.tab1.emit('click');
  ui.tab2.emit('click');
  expect(said()).toEqual(['CG_TIANMING_INFO_QUERY 2']);
  panel.close();
  push('GC_TIANMING_INFO_QUERY', { groupID: 1 });
  expect(panel.isOpen, 'the player has left').toBe(false);
});

test('a raise waits for its answer; what is missing is bought only after a question', () => {
  const row = blankWidget(TianMingItem);
  row.show(1, combination(7, { isActive: 1, star: 1, state: 1 }));
  const { btnUp, boxStars, txtCaption, imgFull } = row.ui;
  btnUp.emit('click');
  btnUp.emit('click');
  expect(said()).toEqual(['CG_TIANMING_COMB_STAR_UP 7 0']);
  push('GC_TIANMING_COMB_STAR_UP_BUY', { combID: 7, text: '<b>x2</b>', price: 120 });
  expect(ask.mock.lastCall?.[1]).toMatch(/是否消耗.*120\[<b>x2<\/b>\].*，购买对应命格/);
  ask.mock.lastCall?.[2]?.();
  expect(said()).toEqual(['CG_TIANMING_COMB_STAR_UP 7 1']);
  expect([btnUp.label, txtCaption.text, boxStars.visible, imgFull.visible]).toEqual(['升星', '当前属性', true, false]);
  row.show(1, combination(7, { isActive: 1, isMax: 1, star: 4, cost: [] }));
  expect([btnUp.visible, txtCaption.text, imgFull.visible]).toEqual([false, '满星属性', true]);
});

test('a fate leads through the overview to its combination, also from above it', () => {
  const tip = showBlank(MingGeTip, cost);
  expect(said()).toEqual(['CG_TIANMING_MINGGE_TIP 5111']);
  tip.close();
  tip.open(cost);
  said();
  const list = [
    { groupID: 3, combID: 301, combName: 'a', order: 2, isActive: 0, isMaxStar: 0 },
    { groupID: 2, combID: 201, combName: 'b', order: 1, isActive: 0, isMaxStar: 0 },
  ];
  bring('GC_TIANMING_MINGGE_TIP', { id: 4, list });
  expect(tip.isOpen, 'an answer about another fate').toBe(false);
  bring('GC_TIANMING_MINGGE_TIP', { id: 5111, list });
  expect(tip.ui.txtCount.text).toBe('已激活命格组合：0/2');
  tip.ui.list.mouseHandler!('click', 0, undefined as never);
  expect([tip.isOpen, said()]).toEqual([false, ['CG_PANEL_OPEN 1123  0']]);
  bring('GC_TIANMING_MAIN_QUERY', { list: groups });
  const main = showBlank(TianMingMainPanel);
  expect(said()).toEqual(['CG_TIANMING_INFO_QUERY 2']);
  bring('GC_TIANMING_MAIN_QUERY', { list: groups });
  expect(said(), 'it leads there only once').toEqual([]);
  main.show(3, 301);
  bring('GC_TIANMING_MAIN_QUERY', { list: groups });
  expect(said()).toEqual(['CG_PANEL_OPEN 1123  0', 'CG_TIANMING_INFO_QUERY 3']);
  openInfo();
  said();
  main.show(4, 401);
  expect(said(), 'from the page of a destiny it leads on at once').toEqual(['CG_TIANMING_INFO_QUERY 4']);
});

test('a skill that sleeps is woken, one that is full only told about', () => {
  const { ui } = showBlank(TianMingSkillPanel);
  const skill = { id: 5, icon: 5, lv: 1, desc: 'next' };
  const question = {
    groupID: 1,
    skillIndex: 2,
    skillLeft: null,
    skillRight: skill,
    costItem: cost,
    nowGroupVal: 3,
    needGroupVal: 30,
  };
  bring('GC_TIANMING_SKILL_QUERY', question);
  expect([ui.btnUp.label, ui.txtNow.html, ui.skillNow.data?.lv]).toEqual(['激活', '未激活', 0]);
  ui.btnUp.emit('click');
  ui.btnUp.emit('click');
  expect(said()).toEqual(['CG_TIANMING_SKILL_UP 1 2']);
  push('GC_TIANMING_SKILL_UP', {});
  bring('GC_TIANMING_SKILL_QUERY', { ...question, skillLeft: skill, skillRight: null, costItem: null });
  expect([ui.boxUp.visible, ui.boxMax.visible, ui.txtMax.html]).toEqual([false, true, 'next']);
});

test('a reset tells how long a destiny still cools down, and nothing of it for a skill', () => {
  const { ui: page } = openInfo();
  page.btnReset.emit('click');
  expect(said()).toEqual(['CG_TIANMING_RESET_QUERY 1']);
  const panel = showBlank(TianMingResetPanel);
  bring('GC_TIANMING_RESET_QUERY', { groupID: 1, leftTime: 3700 });
  const { ui } = panel;
  expect(ui.txtTime.text).toMatch(/^1小?时/);
  ui.choice2.emit('click');
  expect([ui.txtTime.text, ui.select2.visible, ui.txtDesc.html.includes('无冷却')]).toEqual(['', true, true]);
  ui.btnOK.emit('click');
  ui.btnOK.emit('click');
  expect(said()).toEqual(['CG_TIANMING_RESET_DO 1 2']);
  push('GC_TIANMING_RESET_DO', { groupID: 1, index: 2 });
  expect(panel.isOpen).toBe(false);
});
