import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { PetBase, PetListEntry, SkillInfo } from '../../../net/wire/records';
import '../../bag/BagDispatch';
import { HeroStars } from '../../comp/star/HeroStars';
import { PetBookPanel } from './PetBookPanel';
import { PetDetailPanel } from './PetDetailPanel';
import './PetDispatch';
import { PetGrid } from './PetGrid';
import { PetListItem } from './PetListItem';
import { PetListPanel } from './PetListPanel';
import { PetMainPanel } from './PetMainPanel';
import { showStars } from './petRules';
import { ShenweiLinkPanel } from './shenwei/ShenweiLinkPanel';
import { ShenweiSkillItem } from './shenwei/ShenweiSkillItem';
import { ShenweiSkillsPanel } from './shenwei/ShenweiSkillsPanel';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const AWAKE = 2;
const pet = (id: number, more = {}) => ({
  id,
  name: `pet ${id}`,
  status: AWAKE,
  faxiangLv: -1,
  linkPetID: 0,
  lv: 12,
  ...more,
});
const detail = (id: number, more = {}) => ({ petBase: pet(id, more), activeCost: null });

const screens = [PetMainPanel, PetDetailPanel, ShenweiLinkPanel, ShenweiSkillsPanel].map((Screen) => {
  const screen = (Screen as typeof PetMainPanel).getInstance();
  return { close: () => screen.close() };
});

beforeEach(() => {
  for (const { close } of screens) close();
  frame.tick(3000);
  push('GC_ITEM_LIST', { items: [] });
  tips.mockClear();
  celebrate.mockClear();
  sent.length = 0;
});

describe('the list', () => {
  /** The first two can be woken, the next two are awake, the last ones lack fragments. */
  function tellPets() {
    push('GC_ITEM_LIST', { items: [1, 2, 3].map((id) => ({ id, cnt: 40 })) });
    const asleep = (id: number, color: number, cnt: number) => ({
      petBase: pet(id, { color, status: 0 }),
      activeCost: { id, cnt },
    });
    const awake = (id: number, color: number) => ({ petBase: pet(id, { color }), activeCost: null });
    const list = [asleep(3, 7, 41), awake(5, 4), asleep(4, 4, 40), awake(6, 7), asleep(1, 5, 40), asleep(2, 5, 40)];
    bring('GC_PET_LIST', { list, fightPos: [{ pos: 1, pet: pet(5) }], redFlag: 2 });
  }

  test('those that can be woken come first, then the awake, each by quality and id', () => {
    showBlank(PetMainPanel);
    tellPets();
    const page = showBlank(PetListPanel);
    const shown = () => page.ui.list.array.map((entry) => (entry as PetListEntry).petBase.id);
    expect(shown()).toEqual([2, 1, 6, 5, 3, 4]);
  });

  test('a tap wakes once, tells how to come by the rest, and leads to those that are awake', () => {
    tellPets();
    const tip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
    const row = blankWidget(PetListItem);
    const show = (id: number, cnt: number) => {
      const entry = Object.assign(new PetListEntry(), { petBase: pet(id), activeCost: cnt ? { id, cnt } : null });
      row.show(entry, false);
    };
    show(1, 40);
    tap(row.ui.boxWake);
    tap(row.ui.boxWake);
    expect(said()).toEqual(['CG_PET_ACTIVE 1']);
    show(1, 41);
    tap(row.ui.boxWake);
    row.press();
    expect([said(), tip.mock.calls]).toEqual([[], [[{ id: 1, cnt: 41 }]]]);
    show(6, 0);
    row.press();
    expect(said()).toEqual(['CG_PET_LV_UP_QUERY 6']);
  });

  test('the host turns with the answers and asks anew when it is seen again', () => {
    const host = showBlank(PetMainPanel);
    tap(host.ui.tab.tabs[1] ?? host.ui.tab.owner);
    bring('GC_PET_LIST', { list: [], fightPos: [], redFlag: 0 });
    expect(PetListPanel.getInstance().isOpen).toBe(true);
    sent.length = 0;
    host.onRefresh();
    expect(said()).toEqual(['CG_PET_LIST']);
    bring('GC_PET_TUJIAN_LIST', { list: [] });
    host.onRefresh();
    const open = [PetListPanel.getInstance(), PetBookPanel.getInstance()].map(({ isOpen }) => isOpen);
    expect([open, said()]).toEqual([[false, true], ['CG_PET_TUJIAN_LIST']]);
    host.close();
    expect(PetBookPanel.getInstance().isOpen).toBe(false);
  });
});

test('an entry of the book rises in its place; one that the book lacks changes nothing', () => {
  const page = (id: number, needStar: number, status = 1) => ({ petBase: pet(id), needStar, status });
  push('GC_PET_TUJIAN_UP', { info: page(1, 1), redFlag: 0 });
  bring('GC_PET_TUJIAN_LIST', { list: [page(1, 0), page(2, 0), page(3, 0)] });
  const { list } = showBlank(PetBookPanel).ui;
  push('GC_PET_TUJIAN_UP', { info: page(2, 1, 0), redFlag: 0 });
  push('GC_PET_TUJIAN_UP', { info: page(9, 1, 0), redFlag: 0 });
  const shown = list.array.map((entry) => (entry as { needStar: number }).needStar);
  expect(shown).toEqual([0, 1, 0]);
});

describe("a pet's own screen", () => {
  const panel = PetDetailPanel.getInstance();

  function openLevel(id: number, status: number, more = {}) {
    bring('GC_PET_LV_UP_QUERY', { detail: detail(id, more), status, upNeedItems: [{ id: 281, cnt: 3 }] });
    if (!panel.isReady) showBlank(PetDetailPanel);
  }

  /** What the player can do, or reads in place of it. */
  const step = () => {
    const { btnAction, boxMax, txtMax, boxGoStar, boxPieces } = panel.ui;
    if (btnAction.visible) return btnAction.label;
    if (boxMax.visible) return txtMax.text;
    if (boxPieces.visible) return 'pieces';
    return boxGoStar.visible ? 'stars first' : '';
  };

  test.each([
    [1, '升级', 'CG_PET_LV_UP 5'],
    [2, '突破', 'CG_PET_JUEXING_UP 5'],
    [3, '满级', undefined],
    [4, 'stars first', undefined],
  ])('level status %i offers "%s"; two taps send once', (status, label, request) => {
    openLevel(5, status);
    expect(step()).toBe(label);
    if (!request) return;
    tap(panel.ui.btnAction);
    tap(panel.ui.btnAction);
    expect(said()).toEqual([request]);
    for (const _ of ['the deed', 'the page that is told anew']) frame.tick(11_000);
    tap(panel.ui.btnAction);
    expect(said()).toEqual([request]);
  });

  test('one that is asleep offers no step', () => {
    openLevel(5, 1, { status: 0 });
    expect([step(), panel.ui.txtLv.text, panel.ui.boxSkills.visible]).toEqual(['pieces', '0', false]);
  });

  test('stars: an answer about another pet, or after the end, comes too late', () => {
    push('GC_PET_STAR_UP_QUERY', { detail: detail(5), status: 1 });
    expect(panel.isOpen).toBe(false);
    openLevel(5, 1);
    push('GC_PET_STAR_UP_QUERY', { detail: detail(6), status: 1 });
    expect(step()).toBe('升级');
    push('GC_PET_STAR_UP_QUERY', { detail: detail(5), status: 1 });
    expect(step()).toBe('升星');
    tap(panel.ui.btnAction);
    expect(said()).toEqual(['CG_PET_STAR_UP 5']);
    push('GC_PET_STAR_UP_QUERY', { detail: detail(5), status: 2 });
    expect(step()).toBe('满星');
    push('GC_PET_STAR_UP_QUERY', { detail: detail(5), status: 0 });
    expect([step(), panel.ui.boxSkills.visible]).toEqual(['', false]);
  });

  test('a divine one asks for its link first, and takes only answers for the tab that was chosen last', () => {
    const divine = { faxiangLv: 2, lv: 0 };
    openLevel(7, 1, divine);
    expect([said(), panel.ui.boxAttrs.visible]).toEqual([['CG_PET_LINK_QUERY 7'], false]);
    push('GC_PET_LINK_QUERY', { faxingDetail: detail(7, divine), linkPetBase: null });
    expect([panel.ui.boxLink.visible, panel.ui.petLinked.visible]).toEqual([true, false]);
    tap(panel.ui.btnGoStar);
    push('GC_PET_LINK_QUERY', { faxingDetail: detail(7, divine), linkPetBase: pet(5) });
    expect([said(), panel.ui.petLinked.visible]).toEqual([['CG_PET_FAXIANG_QUERY 7'], false]);
    const skillList = [1, 2, 3, 4].map((lv) => ({ lv, desc: `stage ${lv}` }));
    push('GC_PET_FAXIANG_QUERY', { detail: detail(7, divine), skillList, costItems: [{ id: 282, cnt: 4 }] });
    expect([panel.ui.boxSiming.visible, panel.ui.txtStageSkill.html]).toEqual([true, 'stage 3']);
    push('GC_PET_FAXIANG_DO', { pet: pet(7, { faxiangLv: 3 }) });
    expect([panel.ui.txtStageSkill.html, celebrate.mock.calls.length]).toEqual(['stage 4', 1]);
    push('GC_PET_FAXIANG_QUERY', { detail: detail(7, divine), skillList, costItems: [] });
    expect([panel.ui.boxRaise.visible, panel.ui.txtStageSkill.html]).toEqual([false, 'stage 4']);
  });
});

describe('links', () => {
  const panel = ShenweiLinkPanel.getInstance();
  const guardian = { petBase: pet(7, { faxiangLv: 0, star: 0 }), skill: new SkillInfo() };
  const choose = (index: number) => panel.ui.list.mouseHandler?.('click', index, new Press(panel.ui.list, 0, 0));
  const told = (linkID: number) => ({ pet: pet(7), linkPet: pet(linkID), newSkill: { id: 70 + linkID } });

  function offer() {
    panel.show(guardian as never);
    bring('GC_PET_LINK_SELECT_LIST', { petID: 8, lists: [] });
    expect(panel.isOpen, 'candidates of another one').toBe(false);
    bring('GC_PET_LINK_SELECT_LIST', { petID: 7, lists: [pet(1), pet(2), pet(3, { linkPetID: 9 })] });
    if (!panel.isReady) showBlank(ShenweiLinkPanel);
    sent.length = 0;
  }

  test('a choice shows what comes of it; the same once more takes it back', () => {
    offer();
    choose(0);
    choose(1);
    push('GC_PET_LINK_DO_QUERY', told(1));
    expect(panel.ui.skill2.visible, 'the answer about the first choice').toBe(false);
    push('GC_PET_LINK_DO_QUERY', told(2));
    expect([panel.ui.skill2.data?.id, panel.ui.txtName2.text]).toEqual([72, 'pet 2']);
    expect(said()).toEqual(['CG_PET_LINK_DO_QUERY 7 1', 'CG_PET_LINK_DO_QUERY 7 2']);
    choose(1);
    choose(2);
    tap(panel.ui.btnLink);
    expect([said(), panel.ui.txtName2.text, tips.mock.calls]).toEqual([[], '', [['不能选择其它链接守护']]]);
  });

  test('the link is asked for once and ends the choice', () => {
    const show = vi.spyOn(panels.ShenweiLinkRetPanel, 'open').mockImplementation(() => {});
    offer();
    choose(0);
    said();
    tap(panel.ui.btnLink);
    tap(panel.ui.btnLink);
    expect(said()).toEqual(['CG_PET_LINK_DO 7 1']);
    push('GC_PET_LINK_DO');
    expect([panel.isOpen, show.mock.calls.length]).toEqual([false, 1]);
  });

  test('without a star there is a grey one', () => {
    const row = new HeroStars();
    showStars(row, 0);
    expect([row.data, row.gray]).toEqual([1, true]);
    showStars(row, 3);
    expect([row.data, row.gray]).toEqual([3, false]);
  });
});

test('the stages: only the answer to the last question opens them; those to come are grey', () => {
  const skills = ShenweiSkillsPanel.getInstance();
  const skillList = [1, 2, 3, 4, 5, 6].map((lv) => ({ lv }));
  skills.show(7, 3);
  skills.show(7, 4);
  push('GC_PET_FAXIANG_SKILL_QUERY', { petID: 7, faXiangLv: 3, skillList });
  expect(skills.isOpen).toBe(false);
  push('GC_PET_FAXIANG_SKILL_QUERY', { petID: 7, faXiangLv: 4, skillList });
  const { list, txtTitle } = showBlank(ShenweiSkillsPanel).ui;
  const rows = () => {
    const row = blankWidget(ShenweiSkillItem);
    return list.array.map((skill, index) => {
      list.renderHandler?.(row, index, skill);
      return `${row.gray ? 'grey ' : ''}${row.ui.txtName.text}${row.ui.imgSkill.visible ? '*' : ''}`;
    });
  };
  expect([txtTitle.text, rows().slice(3)]).toEqual([
    '司命预览',
    ['【4阶激活 】', 'grey 【5阶激活 】*', 'grey 【6阶激活 】'],
  ]);

  skills.close();
  push('GC_PET_FAXIANG_SKILL_QUERY', { petID: 7, faXiangLv: 4, skillList });
  expect(skills.isOpen, 'the player has closed them').toBe(false);

  skills.showLingshi(3, 0);
  push('GC_PET_FAXIANG_SKILL_QUERY', { petID: 7, faXiangLv: 4, skillList });
  skills.GC_TUTENG_SHENGLING_SKILL_LIST(3, 0, skillList as never);
  expect(rows().slice(0, 2)).toEqual(['【0阶激活 】*', 'grey 【1阶激活 】*']);
});

test('the head of a divine pet has its stage in place of a level', () => {
  const head = blankWidget(PetGrid);
  const textOf = (more: object) => {
    head.data = Object.assign(new PetBase(), pet(1, more));
    return head.ui.txtLv.text;
  };
  expect([textOf({}), textOf({ faxiangLv: 0 })]).toEqual(['12', '']);
});
