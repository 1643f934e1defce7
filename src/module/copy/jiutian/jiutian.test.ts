import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import '../../combat/ready/CombatReady';
import { JiuTianPanel } from './JiuTianPanel';
import { JiuTianRewardDayPanel } from './JiuTianRewardDayPanel';
import { currentTier, firstShown, starsReached } from './jiuTianRules';
import './MagicSeaDispatch';
import { placeOf } from './starPlaces';

const { sent, bring, push, said } = fakeServer();
const tap = (node: Node | undefined) => node?.emit('click', new Press(node, 0, 0));
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
// Blank stars have no parts.
vi.spyOn(console, 'error').mockImplementation(() => {});
const tipped = () => tips.mock.calls.splice(0).map(([text]) => text);

describe('rules', () => {
  test('a level has one place for all chapters, the same on every device', () => {
    const region = (lv: number, x: number) => ({ lv, x, y: 0, width: 1e6, height: 1e6 });
    const round = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];
    const [first, second] = [placeOf(region(1, 0)), placeOf(region(2, 0))];
    expect([round(first), round(second)]).toEqual([
      [3, 827577],
      [652407, 316242],
    ]);
    expect(placeOf(region(1, 5000))).toEqual(first);
    expect(placeOf(region(2, 5000))).toEqual(second);
  });

  test('the bar grows from chest to chest', () => {
    const chests = [10, 20, 30].map((need) => ({ need }));
    expect([9, 19, 29, 33].map((stars) => starsReached(stars, chests))).toEqual([0, 10, 20, 30]);
  });

  test.each([
    [2, [1], undefined],
    [7, [5, 6], 4],
    [7, [1], 0],
    [7, [], 6],
  ])('with heaven %i open and red dots at %j the list begins at %s', (openID, reds, first) => {
    const chapters = Array.from({ length: 9 }, (_, index) => ({ isRed: reds.includes(index) ? 1 : 0 }));
    expect(firstShown(chapters, openID)).toBe(first);
  });

  test.each([
    [[10, 20, 30], 1, 1],
    [[30, 40], 1, -1],
    [[10, 20], 1, 1],
    [[10, 20], 0, -1],
    [[], 1, -1],
  ])('with 25 stars, tiers of %j in state %i give tier %i', (needs, state, tier) => {
    expect(currentTier(needs.map((needStar) => ({ needStar, nowStar: 25, state })))).toBe(tier);
  });
});

describe('the star map', () => {
  const page = JiuTianPanel.getInstance();

  const chapter = (chapterID: number, more = {}) => ({
    chapterID,
    name: `heaven ${chapterID}`,
    list: Array.from({ length: 10 }, (_, index) => ({
      lv: index + 1,
      x: 200 * index,
      name: `star ${index + 1}`,
      isOpen: index < 5 ? 1 : 0,
    })),
    starRewards: [10, 20, 30].map((needStar, index) => ({ id: index + 1, needStar, state: index ? 0 : 1, items: [] })),
    nowStarSum: 12,
    nowData: { lv: 5, state: 1, items: [], condList: [] },
    maxChapterID: 3,
    ...more,
  });
  const tell = (chapterID: number, more = {}) => bring('GC_MAGICSEA_QUERY', { info: chapter(chapterID, more) });

  beforeEach(() => {
    page.close();
    MsgSender.CG_PANEL_OPEN(1002, '');
    tell(1);
    if (!page.isReady) showBlank(JiuTianPanel);
    frame.tick(3000);
    sent.length = 0;
    tipped();
  });

  test('arrows lead to the neighbours, once at a time, and tell where the sky ends', () => {
    const { btnPrev, btnNext, txtName, txtNameOut, stars, starsIn } = page.ui;
    tap(btnPrev);
    expect([tipped(), said()]).toEqual([['已没有上一重天'], []]);
    tap(btnNext);
    tap(btnNext);
    expect(said()).toEqual(['CG_PANEL_OPEN 1002 2 0']);
    tell(2);
    expect([txtNameOut.text, txtName.text, stars.alpha, starsIn.visible]).toEqual(['heaven 1', '', 0, true]);
    tap(btnNext);
    expect(tipped(), 'while it turns').toEqual(['已触边际，此关尽矣！']);
    frame.tick(600);
    expect([txtNameOut.text, txtName.text, stars.alpha, starsIn.visible]).toEqual(['', 'heaven 2', 1, false]);
    tell(3);
    tap(btnNext);
    expect([tipped(), said()]).toEqual([['已触边际，此关尽矣！'], []]);
  });

  test('its last level is in sight, also when a chapter comes in from the left', () => {
    const { map, stars, starsIn, btnNext, btnPrev } = page.ui;
    map.setSize(720, 500);
    for (const part of [stars, starsIn]) map.content.addChild(part);
    tap(btnNext);
    tell(2);
    frame.tick(600);
    tap(btnPrev);
    tell(1, { nowData: { lv: 10, state: 1, items: [], condList: [] } });
    for (let ms = 0; ms < 700; ms += 20) frame.tick(20);
    expect(map.scrollValue).toBeCloseTo(stars.width - map.width);
  });

  test('open levels can be chosen, locked ones tell why not, and the chosen one is fought once', () => {
    const { stars, txtLevel, btnFight } = page.ui;
    tap(stars.itemOf(6));
    expect([tipped(), said()]).toEqual([['需先通关上一关'], []]);
    tap(stars.itemOf(2));
    expect(said()).toEqual(['CG_MAGICSEA_TG_QUERY 2']);
    push('GC_MAGICSEA_TG_QUERY', { info: { lv: 2, state: 1, items: [], condList: [] } });
    expect(txtLevel.text).toBe('star 2');
    tap(btnFight);
    tap(btnFight);
    expect(said()).toEqual(['CG_COMBAT_READY 2 1|2 0 0']);
  });

  test('a level that is tapped twice keeps its place', () => {
    const level = page.ui.stars.itemOf(2)!.setSize(170, 190);
    const place = { x: level.x, y: level.y, scaleX: 1 };
    tap(level);
    frame.tick(40);
    tap(level);
    frame.tick(200);
    expect(level).toMatchObject(place);
  });

  test('a level that answers late does not keep the next chapter from coming in', () => {
    const { btnNext, txtName, txtNameOut } = page.ui;
    tap(btnNext);
    push('GC_MAGICSEA_TG_QUERY', { info: { lv: 2, state: 1, items: [], condList: [] } });
    tell(2);
    expect(txtNameOut.text).toBe('heaven 1');
    tell(3);
    frame.tick(600);
    expect([txtNameOut.text, txtName.text]).toEqual(['', 'heaven 3']);
  });

  test('after a fight the page asks for the chapter that the player goes on in', () => {
    page.GC_COMBAT_FINISH('3|0');
    page.onRefresh();
    expect(said()).toEqual(['CG_PANEL_OPEN 1002 3 0']);
    page.GC_COMBAT_FINISH('3|1');
    page.onRefresh();
    expect(said()).toEqual([]);
    frame.tick(300);
    expect(said()).toEqual(['CG_PANEL_OPEN 1002 3 0']);
    tell(3);
    expect(page.ui.txtNameOut.text).toBe('heaven 1');
    page.close();
    expect([page.ui.txtNameOut.text, page.chapterID]).toEqual(['', 0]);
  });

  test('a claimed chest opens in its own chapter only; once closed, the page hears of nothing', () => {
    const claimed = (chapterID: number) =>
      push('GC_MAGICSEA_STARREWARD_GET', {
        chapterID,
        isAllGet: 0,
        rewards: [{ id: 1, needStar: 10, state: 2, items: [] }],
        redChapterID: chapterID,
        redBits: 2,
      });
    const reds = () => [page.ui.redDaily.visible, page.ui.redAll.visible];
    tell(1, { redflags: 1 });
    claimed(2);
    expect(reds()).toEqual([true, false]);
    claimed(1);
    expect(reds()).toEqual([false, true]);
    page.onRefresh();
    page.close();
    claimed(1);
    push('GC_MAGICSEA_TG_QUERY', { info: { lv: 1, state: 1, items: [], condList: [] } });
    push('GC_MAGICSEA_QUERY', { info: chapter(1) });
    expect(page.isOpen).toBe(false);
  });
});

test('a heaven that was left for a fight shows its levels again, once', () => {
  const dialog = showBlank(JiuTianRewardDayPanel);
  const heavens = [1, 2].map((chapterID) => ({ chapterID, name: 'heaven', list: [{ lv: 4, maxCnt: 3, nowCnt: 2 }] }));
  const rows = () => dialog.ui.levels.content.children as unknown as { isOpen: boolean; onGo(): void }[];
  const opened = () => rows().map(({ isOpen }) => isOpen);
  tap(dialog.ui.tab.owner);
  dialog.GC_MAGICSEA_STARADD_QUERY(heavens as never);
  expect(opened()).toEqual([false, false]);
  rows()[1].onGo();
  push('GC_MAGICSEA_STARADD_QUERY', { list: heavens });
  expect(opened()).toEqual([false, true]);
  push('GC_MAGICSEA_STARADD_QUERY', { list: heavens });
  expect(opened()).toEqual([false, false]);
  dialog.close();
  push('GC_MAGICSEA_STARADD_QUERY', { list: heavens });
  expect(rows()).toHaveLength(0);
});
