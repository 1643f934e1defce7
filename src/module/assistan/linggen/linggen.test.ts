import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import '../../bag/BagDispatch';
import './LinggenDispatch';
import './LinggenGongmingAttrDialog';
import { LinggenGongmingDialog } from './LinggenGongmingDialog';
import { LinggenGongmingItem } from './LinggenGongmingItem';
import { LinggenGrowDialog } from './LinggenGrowDialog';
import { LinggenGrowItem } from './LinggenGrowItem';
import { LinggenGrowPanel } from './LinggenGrowPanel';
import { LinggenListItem } from './LinggenListItem';
import { LinggenListPanel } from './LinggenListPanel';
import { LinggenMainPanel } from './LinggenMainPanel';
import { LinggenPanel } from './LinggenPanel';
import { LinggenPutonDialog } from './LinggenPutonDialog';
import { LinggenPutonPanel } from './LinggenPutonPanel';
import { LinggenPutonRow } from './LinggenPutonRow';
import { LinggenStarUpDialog } from './LinggenStarUpDialog';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const root = (lingGenID: number, star = 1, more = {}) => ({
  ...{ lingGenID, star, order: 100 - lingGenID, name: `root ${lingGenID}`, state: 0, item: { id: lingGenID, cnt: 1 } },
  ...{ curSuipian: 5, maxSuipian: 20, ...more },
});
const detail = (lingGenID: number, star = 1, more = {}, say = bring) => {
  const attrs = { curAttrs: [{ key: 101, value: 10.1 }], nextAttrs: [{ key: 101, value: 10.4 }] };
  say('GC_LINGGEN_DETAIL_QUERY', {
    lingGenID,
    lingGenItem: root(lingGenID, star, more),
    ...attrs,
    costItem: { id: 9 },
  });
};

beforeEach(() => {
  for (const name of ['LinggenMainPanel', 'LinggenPanel', 'LinggenStarUpDialog', 'LinggenPutonPanel'] as const)
    panels[name].close();
  emptyForFreshLogin();
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(3000);
  tips.mockClear();
  sent.length = 0;
});

describe('the overview', () => {
  test('unfolds only where it is what the player comes to first', () => {
    const first = () => LinggenListPanel.getInstance().ui.slot1.scaleY;
    bring('GC_LINGGEN_LIST', { list: [root(1), root(2)] });
    const host = showBlank(LinggenMainPanel);
    const page = showBlank(LinggenListPanel);
    expect(first()).toBe(0);
    frame.tick(700);
    expect(first()).toBe(1);
    bring('GC_LINGGEN_PEIDAI_QUERY', {});
    expect([page.isOpen, panels.LinggenPutonPanel.isOpen]).toEqual([false, true]);
    bring('GC_LINGGEN_LIST', { list: [root(1)] });
    expect([page.isOpen, first(), page.ui.slot2.visible]).toEqual([true, 1, false]);
    host.onRefresh();
    expect(said()).toEqual(['CG_LINGGEN_LIST']);
  });

  test('shows the first six by their order', () => {
    bring('GC_LINGGEN_LIST', { list: [7, 3, 1, 6, 2, 5, 4].map((id) => root(id)) });
    const { ui } = showBlank(LinggenListPanel);
    expect([ui.slot1, ui.slot3, ui.slot6].map((slot) => slot.ui.txtName.text)).toEqual(['root 1', 'root 3', 'root 6']);
  });

  test('a root wakes once, tells how to come by its fragments, or leads to its own screen', () => {
    const tip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
    const slot = blankWidget(LinggenListItem);
    const press = (star: number, more = {}) => {
      slot.show(root(3, star, more) as never);
      tap(slot);
      tap(slot);
      frame.tick(11_000);
      return said();
    };
    expect(press(-1, { state: 1 })).toEqual(['CG_LINGGEN_STAR_UP 3']);
    expect([press(-1), tip.mock.calls.length]).toEqual([[], 2]);
    expect(press(0, { state: 2 })).toEqual(['CG_LINGGEN_DETAIL_QUERY 3']);
    slot.show(root(3, -1, { state: 1 }) as never);
    tap(slot);
    push('GC_LINGGEN_STAR_UP', { op: 1, lingGenItem: root(3, 0) });
    expect(press(0), 'at once when it has woken').toEqual(['CG_LINGGEN_STAR_UP 3', 'CG_LINGGEN_DETAIL_QUERY 3']);
    const bar = (curSuipian: number, maxSuipian: number) => {
      slot.show(root(3, -1, { curSuipian, maxSuipian }) as never);
      return slot.ui.imgBar.height;
    };
    expect([bar(0, 20), bar(5, 20), bar(99, 20), bar(0, 0)]).toEqual([1, 22, 88, 88]);
  });
});

describe('one root', () => {
  test('has neighbours among those that the player has, and a star that is paid for once', () => {
    bring('GC_LINGGEN_LIST', { list: [root(1), root(2, -1), root(3)] });
    panels.LinggenMainPanel.close();
    detail(1);
    const { ui } = showBlank(LinggenPanel);
    said();
    const arrows = () => [ui.btnPrev.visible, ui.btnNext.visible];
    expect(arrows()).toEqual([false, true]);
    tap(ui.btnNext);
    tap(ui.btnNext);
    expect(said()).toEqual(['CG_LINGGEN_DETAIL_QUERY 3']);
    detail(3);
    expect(arrows()).toEqual([true, false]);
    tap(ui.btnUp);
    tap(ui.btnUp);
    expect(said()).toEqual(['CG_LINGGEN_STAR_UP 3']);
    detail(3, 5, { maxSuipian: 0 });
    expect([ui.boxMax.visible, ui.boxCost.visible]).toEqual([true, false]);
    push('GC_LINGGEN_STAR_UP', { op: 1, lingGenItem: root(2, 0) });
    detail(2, 0);
    expect(arrows(), 'one that has just woken is among them').toEqual([true, true]);
  });

  test('a star that comes when the player has left does not bring him back', () => {
    detail(1);
    const panel = showBlank(LinggenPanel);
    tap(panel.ui.btnUp);
    panel.close();
    detail(1, 2, {}, push);
    expect(panel.isOpen).toBe(false);
    detail(1, 2);
    expect(panel.isOpen).toBe(true);
  });

  test('what was gained while nobody looked shows with the next opening, unless that has ended before', () => {
    const show = vi.spyOn(LinggenStarUpDialog.getInstance(), 'show').mockImplementation(() => {});
    const gain = (star: number) => push('GC_LINGGEN_STAR_UP', { op: 1, lingGenItem: root(1, star) });
    gain(0);
    gain(1);
    expect(show).not.toHaveBeenCalled();
    detail(1);
    const panel = showBlank(LinggenPanel);
    expect(show.mock.calls.map(([, { star }]) => star)).toEqual([1]);
    gain(2);
    panel.close();
    detail(1);
    expect(show).toHaveBeenCalledTimes(2);
    show.mockRestore();
  });

  test('a root that has just woken tells only what it gives, and an empty star', () => {
    const after = [
      { key: 101, value: 40 },
      { key: 102, value: 0 },
    ];
    LinggenStarUpDialog.getInstance().show(1, root(1, 0) as never, [], after, null, null);
    const { ui } = showBlank(LinggenStarUpDialog);
    expect([ui.attrs.cnt, ui.stars.showsEmpty, ui.boxSkills.visible, ui.txtDesc.html]).toEqual([1, true, false, '']);
  });
});

test('a resonance is raised once, and its members tell about themselves', () => {
  const list = [root(1), root(2, 0), root(3, -1)];
  bring('GC_LINGGEN_GONGMING_QUERY', { list: [{ id: 4, lv: -1, maxLv: 3, list }] });
  const dialog = showBlank(LinggenGongmingDialog);
  const row = blankWidget(LinggenGongmingItem);
  row.show(dialog.ui.list.array[0] as never);
  const { ui } = row;
  expect([ui.txtNeed.text, ui.imgRed.visible, ui.member3.gray, ui.member4.visible]).toEqual([
    '激活对应灵根',
    false,
    true,
    false,
  ]);
  tap(ui.btnActive);
  tap(ui.btnActive);
  tap(ui.member1);
  tap(ui.member3);
  expect(said()).toEqual(['CG_LINGGEN_GONGMING_DO 4', 'CG_LINGGEN_VIEW_QUERY 2 1 1', 'CG_LINGGEN_VIEW_QUERY 1 3 -1']);
  row.show({ id: 4, lv: 1, maxLv: 3, nowAttrs: [{ key: 101, value: 5 }], list } as never);
  expect([ui.txtNeed.text, ui.txtBonus.text, ui.btnUp.visible]).toEqual([
    '灵根均升到2星',
    expect.stringMatching(/5$/),
    true,
  ]);
});

describe('lotus lamps', () => {
  const OIL = { id: 50, name: 'oil', cnt: 10 };
  const open = (oil: number, dark: number, lv = 1) => {
    push('GC_ITEM_LIST', { items: [{ id: 50, cnt: oil }] });
    const lamp = (id: number) => ({
      id,
      name: `lamp ${id}`,
      isActive: id > dark ? 1 : 0,
      attr: { key: 101, value: 1.1 },
    });
    const costs = { costActive: OIL, costJinJie: { id: 51, cnt: 3 } };
    bring('GC_LINGGEN_LINGSHI_QUERY', { list: [1, 2, 3, 4].map(lamp), lv, maxLv: 5, ...costs });
    panels.LinggenMainPanel.close();
    const panel = LinggenGrowPanel.getInstance();
    if (!panel.isReady) {
      // The scene says how many lamps there is room for.
      const { init } = panel as unknown as { init(): void };
      Object.assign(panel, {
        init(this: LinggenGrowPanel) {
          for (let count = 0; count < 3; count++) this.ui.boxLamps.addChild(blankWidget(LinggenGrowItem));
          init.call(this);
        },
      });
    }
    const { ui } = showBlank(LinggenGrowPanel);
    said();
    return { panel, ui, lamps: ui.boxLamps.children as LinggenGrowItem[] };
  };

  test('all at once need oil for each of them', () => {
    const { ui, lamps } = open(20, 3);
    expect([ui.imgRed.visible, lamps.map((lamp) => lamp.ui.imgRed.visible)]).toEqual([false, [true, true, true]]);
    tap(ui.btnLight);
    const dialog = showBlank(LinggenGrowDialog);
    expect([dialog.ui.txtDesc.text, dialog.ui.txtCost.text]).toEqual(['将消耗30oil一键点亮', '30']);
    tap(dialog.ui.btnYes);
    expect([said(), tips.mock.lastCall?.[0], dialog.isOpen]).toEqual([[], 'oil不足', true]);
    push('GC_ITEM_CHANGE', { id: 50, cnt: 30 });
    tap(dialog.ui.btnYes);
    tap(dialog.ui.btnYes);
    expect([said(), dialog.isOpen]).toEqual([['CG_LINGGEN_LINGSHI_ACTIVE 0'], false]);
  });

  test('one is lit by a tap; those that burn only say so', () => {
    const { lamps, panel } = open(20, 1);
    tap(lamps[0]);
    const dialog = showBlank(LinggenGrowDialog);
    expect(dialog.ui.txtAttr.text).toMatch(/\+1\.1$/);
    tap(dialog.ui.btnYes);
    expect(said()).toEqual(['CG_LINGGEN_LINGSHI_ACTIVE 1']);
    tap(lamps[1]);
    expect(tips.mock.lastCall?.[0]).toBe('该莲花灯已点燃');
    const sparks = () => lamps.map((lamp) => lamp.children.length);
    const [before, others] = sparks();
    push('GC_LINGGEN_LINGSHI_ACTIVE', { id: 0 });
    expect(sparks().slice(0, 2)).toEqual([before + 1, others]);
    panel.close();
    const left = sparks();
    push('GC_LINGGEN_LINGSHI_ACTIVE', { id: 0 });
    expect(sparks()).toEqual(left);
  });

  test('at the last stage with all of them lit there is nothing left to do', () => {
    const { ui } = open(99, 0, 5);
    expect([ui.txtCaption.text, ui.boxCost.visible, ui.boxMax.visible, ui.imgRed.visible]).toEqual([
      '道友六根已净',
      false,
      true,
      false,
    ]);
    tap(ui.btnLight);
    expect(tips.mock.lastCall?.[0]).toBe('莲花灯已全部点燃，可尝试进阶~');
  });
});

describe('places', () => {
  const hero = (indexHero: number, heroUuid: string) => ({ indexHero, hero: heroUuid ? { heroUuid, body: 7 } : null });

  /** The places stand side by side, each a hundred pixels wide: 1 and 2 with heroes, 3 empty, 7 assists. */
  function open() {
    const heroPosList = [hero(1, 'ann'), hero(2, 'bob'), hero(3, ''), hero(7, 'cyd')];
    bring('GC_LINGGEN_PEIDAI_QUERY', { heroPosList, peiDaiList: [root(1)], needJie: [1, 2, 3], nowJie: 2 });
    panels.LinggenMainPanel.close();
    LinggenPutonPanel.getInstance().setParent(Global.uiLayer);
    const panel = showBlank(LinggenPutonPanel);
    const { place1, place2, place3, place4 } = panel.ui;
    [place1, place2, place3, place4].forEach((place, index) => {
      place.setPos(100 * index, 100).setSize(100, 100);
    });
    said();
    return panel;
  }
  const at = (place: number) => 100 * place - 50;
  function drag(from: number, to: number) {
    stage.input.down(at(from), 150);
    stage.input.move(at(from) + 15, 150);
    stage.input.move(at(to), 150);
    stage.input.up(at(to), 150);
  }

  test('a hero is carried to another place, and the next one waits for the answer', () => {
    const panel = open();
    drag(1, 3);
    drag(2, 1);
    expect(said()).toEqual(['CG_LINGGEN_PEIDAI_CHANGE_HERO 1 3']);
    push('GC_LINGGEN_PEIDAI_CHANGE_HERO', { list: [hero(1, ''), hero(3, 'ann')] });
    expect([panel.ui.place1, panel.ui.place3].map(({ place }) => place?.hero?.heroUuid)).toEqual([undefined, 'ann']);
    drag(3, 2);
    expect(said()).toEqual(['CG_LINGGEN_PEIDAI_CHANGE_HERO 3 2']);
  });

  test('an empty place begins nothing, and no later release moves anybody', () => {
    open();
    drag(3, 2);
    stage.input.down(at(3), 150);
    stage.input.up(500, 900);
    stage.input.down(500, 900);
    stage.input.up(at(2), 150);
    drag(1, 1);
    expect([said(), tips.mock.calls]).toEqual([[], []]);
  });

  test('who assists is chosen elsewhere', () => {
    open();
    drag(4, 1);
    drag(1, 4);
    expect([said(), tips.mock.calls.flat()]).toEqual([[], ['请前往布阵调整助战英雄', '请前往布阵调整助战英雄']]);
  });

  test('a drag ends with the page, and with the hero who has gone meanwhile', () => {
    const panel = open();
    stage.input.down(at(1), 150);
    stage.input.move(at(2), 150);
    panel.close();
    panel.open();
    stage.input.up(at(2), 150);
    expect(said()).toEqual([]);
    stage.input.down(at(1), 150);
    stage.input.move(at(2), 150);
    push('GC_LINGGEN_PEIDAI_CHANGE_HERO', { list: [hero(1, 'dan')] });
    stage.input.up(at(2), 150);
    expect(said()).toEqual([]);
  });

  test('slots open with the stage, and call the player only while they are empty', () => {
    const panel = open();
    push('GC_LINGGEN_REDFLAG', { red3: 1 });
    frame.tick();
    const { slot1, slot2, slot3 } = panel.ui;
    expect([slot1, slot2, slot3].map(({ ui }) => [ui.txtLock.text, ui.imgRed.visible])).toEqual([
      ['', false],
      ['', true],
      ['3阶解锁', false],
    ]);
    tap(slot3);
    tap(slot2);
    tap(slot2);
    expect([said(), tips.mock.lastCall?.[0]]).toEqual([['CG_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY 2'], '佩戴位未解锁']);
  });

  test.each([
    ['an empty slot wears a new root', [5, 0], 2, 6, '佩戴', 'DO 2 6'],
    ['an empty slot takes one from another', [5, 0], 2, 5, '更换', 'DO 2 5'],
    ['a full one changes', [5, 0], 1, 6, '更换', 'DO 1 6'],
    ['a full one is emptied', [5, 0], 1, 5, '卸下', 'DO 1 0'],
    ['a full one takes one from another', [5, 6], 1, 6, '更换', 'DO 1 6'],
  ])('%s', (_, worn, slot, id, label, request) => {
    const choices = [{ lingGenItem: root(id), posList: [1] }];
    const told = {
      indexPeiDai: slot,
      peiDaiList: worn.map((lingGenID) => ({ lingGenID })),
      needJie: [1, 1],
      nowJie: 1,
    };
    bring('GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY', { ...told, activeList: choices });
    const dialog = showBlank(LinggenPutonDialog);
    const row = blankWidget(LinggenPutonRow);
    row.show(dialog.ui.list.array[0] as never, told.peiDaiList as never, slot);
    const { btnOff, btnChange } = row.ui;
    const [shown, hidden] = label === '卸下' ? [btnOff, btnChange] : [btnChange, btnOff];
    expect([shown.visible, hidden.visible]).toEqual([true, false]);
    if (shown === btnChange) expect(btnChange.label).toBe(label);
    tap(shown);
    tap(shown);
    expect(said()).toEqual([`CG_LINGGEN_PEIDAI_CHANGE_LINGGEN_${request}`]);
    dialog.close();
  });
});
