import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { HeroData } from '../../../data/HeroData';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { HeroSimple, type ItemData } from '../../../net/wire/records';
import '../../../core/ui/Alert';
import '../../bag/BagDispatch';
import '../../leaderUp/CommonUpPanel';
import { ShenbingActDialog } from './ShenbingActDialog';
import { ShenbingData } from './ShenbingData';
import { ShenbingDetailPanel } from './ShenbingDetailPanel';
import './ShenbingDispatch';
import { ShenbingHeroPanel } from './ShenbingHeroPanel';
import { ShenbingItem } from './ShenbingItem';
import { ShenbingItemSelectDialog } from './ShenbingItemSelectDialog';
import './ShenbingListPanel';
import { ShenbingMainPanel } from './ShenbingMainPanel';
import { ShenbingSkillItem } from './ShenbingSkillItem';
import { ShenbingSkillPanel } from './ShenbingSkillPanel';
import { ShenbingStarUpPanel } from './ShenbingStarUpPanel';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const weapon = (shenBingID: number, more = {}) => ({
  ...{ shenBingID, name: `weapon ${shenBingID}`, color: 7, star: 1, isActive: 1, state: 0 },
  ...{ curSuipian: 5, maxSuipian: 20, item: { id: shenBingID, cnt: 1 }, ...more },
});
const ASLEEP = { isActive: 0, star: 0 };
const pieces = (id: number, cnt: number, color = 7) => ({ id, cnt, color, mainType: 1, subType: 11 });
const list = (...groups: ReturnType<typeof weapon>[][]) =>
  bring('GC_SHENBING_LIST', {
    colorType: 7,
    groupList: groups.map((shenBingList, index) => {
      const curCnt = shenBingList.filter(({ isActive }) => isActive).length;
      return { skillGroupID: index + 1, curCnt, maxCnt: shenBingList.length, shenBingList };
    }),
  });

beforeEach(() => {
  for (const name of [
    'ShenbingMainPanel',
    'ShenbingStarUpPanel',
    'ShenbingItemSelectDialog',
    'ShenbingActDialog',
  ] as const)
    panels[name].close();
  panels.CommonUpPanel.close();
  PopupQueue.ins.clear();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(3000);
  tips.mockClear();
  sent.length = 0;
});

describe('the list', () => {
  test('each answer turns to its tab, and only skills and draws are asked for again', () => {
    list([weapon(1)]);
    const host = showBlank(ShenbingMainPanel);
    const open = () => [panels.ShenbingListPanel.isOpen, panels.ShenbingSkillPanel.isOpen];
    expect(open()).toEqual([true, false]);
    host.onRefresh();
    bring('GC_SHENBING_SKILL_LIST_QUERY', { colorType: 5 });
    expect([open(), said()]).toEqual([[false, true], []]);
    host.onRefresh();
    expect(said()).toEqual(['CG_SHENBING_SKILL_LIST_QUERY 7']);
  });

  test('a weapon that has woken counts once in its group, however often that is told', () => {
    list([weapon(1), weapon(2, ASLEEP)], [weapon(3)]);
    const woken = { shenBingItem: weapon(2, { star: 0 }), starAttr: { star: 0 } };
    push('GC_SHENBING_ACTIVE', woken);
    push('GC_SHENBING_ACTIVE', woken);
    expect(ShenbingData.groups.map(({ curCnt }) => curCnt)).toEqual([2, 1]);
    expect(ShenbingData.ownBeside(1)).toEqual([1, 2]);
    push('GC_SHENBING_STAR_UP', { shenBingItem: weapon(3, { star: 4 }), starAttr: { star: 4 } });
    expect(ShenbingData.groups.map(({ shenBingList }) => shenBingList.at(-1)?.star)).toEqual([0, 4]);
  });

  test.each([
    ['cannot be had yet', { ...ASLEEP }, [], 1, 'tag_weihuode', '5/20'],
    ['can be woken', { ...ASLEEP, state: 1, curSuipian: 30 }, ['CG_SHENBING_ACTIVE 3'], 0, 'tag_kejihuo', '30/20'],
    ['can rise', { state: 2 }, ['CG_SHENBING_STAR_UP_QUERY 3'], 0, 'tag_keshengji', '5/20'],
    ['has all its stars', { maxSuipian: 0 }, ['CG_SHENBING_STAR_UP_QUERY 3'], 0, '', '已满星'],
  ])('one that %s', (_, more, requests, tipCount, tag, text) => {
    const tip = vi.spyOn(panels.ItemTip, 'open').mockReset();
    const card = blankWidget(ShenbingItem);
    card.show(weapon(3, more) as never);
    tap(card);
    expect([said(), tip.mock.calls.length]).toEqual([requests, tipCount]);
    tap(card);
    expect([said(), card.ui.txtPieces.text]).toEqual([[], text]);
    expect(card.ui.imgTag.skin).toContain(tag);
  });
});

describe('a star', () => {
  const query = (id: number, need: number, more = {}) =>
    bring('GC_SHENBING_STAR_UP_QUERY', {
      ...{ shenBingItem: weapon(id, more), starAttrList: [{ star: 1 }, { star: 2 }] },
      ...{ suipianCnt1: 20, suipianCnt2: need, suipianColor2: 7 },
    });

  function open(need: number) {
    push('GC_ITEM_LIST', { items: [pieces(11, 120), pieces(12, 99, 6)] });
    query(1, need);
    const panel = showBlank(ShenbingStarUpPanel);
    const pick = () => {
      tap(panel.ui.imgFrame);
      return showBlank(ShenbingItemSelectDialog);
    };
    said();
    return { panel, ui: panel.ui, pick };
  }

  test('takes exactly as much as is needed, once', () => {
    const { ui, pick } = open(60);
    expect(ui.imgRed.visible).toBe(true);
    tap(ui.btnUp);
    expect([said(), tips.mock.lastCall?.[0]]).toEqual([[], '材料不足']);
    const picker = pick();
    tap(picker.ui.btnFill);
    expect(picker.ui.txtCount.html).toMatch(/>100<.*\/60$/);
    tap(picker.ui.btnYes);
    expect([picker.isOpen, ui.gridMaterial.visible]).toEqual([false, true]);
    tap(ui.btnUp);
    tap(ui.btnUp);
    expect(said()).toEqual(['CG_SHENBING_STAR_UP 1 11 60']);
  });

  test('leaves the weapon the fragments of its own that it takes, and the list learns what others have given', () => {
    list([weapon(1), weapon(2)]);
    showBlank(ShenbingMainPanel);
    const { ui, pick } = open(60);
    push('GC_ITEM_LIST', { items: [pieces(1, 25), pieces(2, 55)] });
    query(1, 60);
    expect((pick().ui.list.owner.array as ItemData[]).map(({ id, cnt }) => [id, cnt])).toEqual([
      [1, 5],
      [2, 50],
      [2, 5],
    ]);
    push('GC_ITEM_LIST', { items: [pieces(1, 24), pieces(2, 55)] });
    query(1, 60);
    expect(ui.imgRed.visible).toBe(false);
    said();
    push('GC_SHENBING_STAR_UP', { shenBingItem: weapon(1, { star: 2 }), starAttr: { star: 2 } });
    expect(said()).toContain('CG_SHENBING_LIST 7');
  });

  test('after it the dialog asks anew, and materials are chosen anew', () => {
    const { panel, ui, pick } = open(60);
    const picker = pick();
    tap(picker.ui.btnFill);
    push('GC_SHENBING_STAR_UP', { shenBingItem: weapon(1, { star: 2 }), starAttr: { star: 2 } });
    expect(said()).toEqual(['CG_SHENBING_STAR_UP_QUERY 1']);
    query(1, 90, { star: 2 });
    tap(picker.ui.btnYes);
    expect(ui.gridMaterial.visible).toBe(false);
    panel.close();
    push('GC_SHENBING_STAR_UP', { shenBingItem: weapon(1, { star: 3 }), starAttr: { star: 3 } });
    expect(said()).toEqual([]);
  });

  test('may take own fragments alone; the last one takes nothing', () => {
    const { ui } = open(0);
    expect([ui.boxMaterial.visible, ui.boxPieces.x]).toEqual([false, 71]);
    tap(ui.btnUp);
    expect(said()).toEqual(['CG_SHENBING_STAR_UP 1']);
    query(1, 0, { maxSuipian: 0 });
    expect([ui.boxCost.visible, ui.boxMax.visible]).toEqual([false, true]);
  });

  test('the arrows lead to the others of the group that the player has', () => {
    list([weapon(1), weapon(2, ASLEEP), weapon(3)], [weapon(4)]);
    const { ui } = open(0);
    const arrows = () => [ui.btnPrev.visible, ui.btnNext.visible];
    expect(arrows()).toEqual([false, true]);
    tap(ui.btnNext);
    tap(ui.btnNext);
    expect(said()).toEqual(['CG_SHENBING_STAR_UP_QUERY 3']);
    query(3, 0);
    expect(arrows()).toEqual([true, false]);
    query(4, 0);
    expect(arrows()).toEqual([false, false]);
  });

  test('a skill that rises with it is celebrated next, before other popups', () => {
    const next = vi.fn();
    push('GC_SHENBING_ACTIVE', { shenBingItem: weapon(1), starAttr: { star: 0 } });
    const dialog = showBlank(ShenbingActDialog);
    push('GC_SHENBING_SKILL_UP_NOTIFY', { icon: 7, oldLv: 1, newLv: 2, star: 1 });
    PopupQueue.ins.push(next);
    dialog.close();
    expect([panels.CommonUpPanel.isOpen, next.mock.calls.length]).toEqual([true, 0]);
    panels.CommonUpPanel.close();
    expect(next).toHaveBeenCalledOnce();
    push('GC_SHENBING_STAR_UP', { shenBingItem: weapon(1), starAttr: { star: 1 } });
    dialog.close();
    expect(panels.CommonUpPanel.isOpen).toBe(false);
  });

  test('details about a weapon that is not among those told show the rest', () => {
    bring('GC_SHENBING_DETAIL_QUERY', { shenBingID: 9, shenBingList: [weapon(1)], starAttrList: [{ star: 1 }] });
    const { ui } = showBlank(ShenbingDetailPanel);
    expect([ui.txtName.text, ui.member1.visible, ui.member2.visible]).toEqual(['', true, false]);
    panels.ShenbingDetailPanel.close();
  });
});

describe('skills of groups', () => {
  const hero = (heroUuid: string, shenBingGroupID: number, star = 6) =>
    Object.assign(new HeroSimple(), { heroUuid, shenBingGroupID, star, id: heroUuid.charCodeAt(0) });
  const skill = (type: number, more = {}) => ({ skillGroupID: 4, type, lv: 2, color: 6, ...more }) as never;

  test('a row shows who carries it, or how to wake it', () => {
    HeroData.initHero([hero('a', 4), hero('b', 0)]);
    bring('GC_SHENBING_SKILL_LIST_QUERY', {
      colorType: 6,
      skillList: [
        { skillGroupID: 9, lv: 1 },
        { skillGroupID: 4, lv: 1 },
      ],
    });
    const { ui } = showBlank(ShenbingSkillPanel);
    expect(ui.list.array).toMatchObject([{ skillGroupID: 4 }, { skillGroupID: 9 }]);
    const row = blankWidget(ShenbingSkillItem);
    const shown = (type: number, more = {}) => {
      row.show(skill(type, more), [hero('a', 4)]);
      const { carrier1, carrier2, head1, head2, btnGo } = row.ui;
      return [carrier1, carrier2, head1, head2].map(({ visible }) => Number(visible)).join('') + btnGo.label;
    };
    expect([shown(1), shown(2), shown(3), shown(3, { lv: 0 })]).toEqual([
      '0010前往提升',
      '1010前往提升',
      '1110前往提升',
      '0010前往激活',
    ]);
    tap(row.ui.btnGo);
    expect(said()).toEqual(['CG_SHENBING_LIST 6']);
    panels.ShenbingSkillPanel.close();
  });

  test.each([
    ['the carrier gives it up', 2, 'a0 b0 c4', '', 'c 2'],
    ['another takes it over', 2, 'a0 b0 c4', 'a', 'a 1'],
    ['nobody is chosen', 2, 'a0 b0 c4', 'c', '请选择一个英雄'],
    ['one of two is missing', 3, 'a0 b0 c4', '', '请选择两个英雄'],
    ['one is new', 3, 'a0 b0 c4', 'a', 'c a 1'],
    ['both give it up', 3, 'a4 b4 c0', '', 'a b 2'],
    ['one has another skill', 3, 'a0 b7 c4', 'b', '?c b 1'],
  ])('%s', (_, type, roster, taps, result) => {
    const ask = vi.spyOn(panels.Alert, 'open').mockReset();
    HeroData.initHero(roster.split(' ').map((entry) => hero(entry[0], Number(entry[1]))));
    ShenbingHeroPanel.getInstance().show(skill(type));
    const panel = showBlank(ShenbingHeroPanel);
    const heroes = panel.ui.list.array as HeroSimple[];
    for (const uuid of taps) {
      panel.ui.list.mouseHandler?.(
        'click',
        heroes.findIndex(({ heroUuid }) => heroUuid === uuid),
        new Press(panel, 0, 0),
      );
    }
    expect(panel.ui.btnYes.label).toBe(result.endsWith(' 2') ? '卸下' : '确定');
    tap(panel.ui.btnYes);
    ask.mock.lastCall?.[2]?.();
    tap(panel.ui.btnYes);
    const requests = said().map((request) => request.replace('CG_SHENBING_SKILL_PUTON 4 ', '').replace('  ', ' '));
    const told = requests.length
      ? requests.map((request) => (ask.mock.calls.length ? '?' : '') + request)
      : [tips.mock.lastCall?.[0]];
    expect(told).toEqual([result]);
    push('GC_SHENBING_SKILL_PUTON', {});
    expect(panel.isOpen).toBe(false);
  });
});
