import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { complete } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { asPartOf, presses } from '../../../engine/presses';
import { stage } from '../../../engine/stage';
import { MsgSender } from '../../../net/MsgSender';
import type { ReadyHero } from '../../../net/wire/records';
import '../CombatDispatch';
import { readyHero as hero } from '../lineUp/testHeroes';
import { GroupPanel } from './GroupPanel';

const { sent, bring, push, cut } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const group = GroupPanel.getInstance();
const tabs = [1, 9].map((combatType) => ({ combatType, name: '', icon: 1 }));

function lineUp(combatType: number, backup: object[] = []) {
  return { positions: tabs, combatType, pets: [], isPetRed: 0, isBackupRed: 0, backup };
}

function open(heroes: readonly ReadyHero[], backup: object[] = []) {
  group.coming = heroes;
  const fields = complete('GC_COMBAT_POS_QUERY', lineUp(1, backup));
  showBlank(GroupPanel, ...(Object.values(fields) as Parameters<GroupPanel['open']>));
  stage.addChild(group);
  sent.length = 0;
  return group.ui;
}

const placed = (id: number, fields: object = {}) => hero(id, { isSelect: 1, x: 100, y: 400, ...fields });
const tap = (one: ReadyHero) => group.ui.heads.onTap!(one, 0);
const chooseTab = (index: number) => group.ui.listTab.mouseHandler!('click', index, undefined as never);
const lastTip = () => tips.mock.lastCall?.[0];
/** Answers the last question. */
const answer = (isYes: boolean) => ask.mock.lastCall![isYes ? 2 : 3]!();

beforeEach(() => vi.clearAllMocks());
afterEach(() => group.close());

test('a line-up is kept as its figures stand, and one is taken into use', () => {
  const second = hero(2, { x: 200.5, y: 500 });
  const { btnSave, btnUse, txtCnt } = open([placed(1), second, placed(3, { isSelect: 2 })]);
  tap(second);
  tap(group.heroList[0]);
  tap(group.heroList[2]);
  expect([lastTip(), txtCnt.text]).toEqual(['这位英雄不愿离去，一定要参加战斗', '2/6']);
  btnUse.onClick!();
  expect(group.isChange).toBe(true);
  btnSave.onClick!();
  const positions = '1,u3,100,400|1,u2,200.5,500|';
  expect(sent.slice(1)).toMatchObject([
    { name: 'CG_COMBAT_POS_UPDATE', fields: { combatType: 0, positions, flag: 0 } },
    { name: 'CG_COMBAT_POS_UPDATE', fields: { combatType: 1, positions, flag: 0 } },
  ]);
  expect(group.isChange).toBe(false);
});

test('told again, a line-up stays as the player has placed it, and is changed where its saving got lost', () => {
  const [first, second] = [placed(1), placed(2)];
  const { txtCnt, btnSave } = open([first, second]);
  const save = () => asPartOf(++presses.count, () => btnSave.onClick!(), true);
  const tellAgain = (...kept: ReadyHero[]) => {
    cut()();
    group.coming = kept;
    push('GC_COMBAT_POS_QUERY', lineUp(1));
    return [txtCnt.text, group.isChange];
  };
  MsgSender.CG_COMBAT_POS_QUERY(1);
  push('GC_COMBAT_POS_QUERY', lineUp(1));
  tap(second);
  expect(tellAgain(placed(1), placed(2))).toEqual(['1/6', true]);
  save();
  expect(group.isChange).toBe(false);
  expect(tellAgain(placed(1), placed(2))).toEqual(['1/6', true]);
  save();
  expect(tellAgain(placed(1), hero(2))).toEqual(['1/6', false]);
});

test('a drag moves the figure alone, and the record keeps its place', () => {
  const [one] = open([placed(1)]) && group.heroList;
  const figures = group.ui.boxField.children[0].children[1];
  const role = figures.children[0] as unknown as { onChangeMode(): void; x: number; y: number };
  role.onChangeMode();
  stage.input.down(100, 380);
  stage.input.move(150, 380);
  stage.input.move(600, 100);
  stage.input.up(600, 100);
  expect([role.x, role.y, one.x, one.y, group.isChange]).toEqual([310, 340, 100, 400, true]);
});

test('whoever changes something is asked before another line-up comes, and loses nothing', () => {
  const one = hero(1);
  const { btnBack } = open([one]);
  tap(one);
  chooseTab(1);
  expect(sent.map(({ name }) => name)).toEqual(['CG_TALK_QUERY']);
  answer(true);
  expect(sent.slice(1)).toMatchObject([
    { name: 'CG_COMBAT_POS_UPDATE' },
    { name: 'CG_COMBAT_POS_QUERY', fields: { combatType: 9 } },
  ]);
  bring('GC_COMBAT_POS_QUERY', lineUp(9));
  expect([group.combatType, group.isChange]).toEqual([9, false]);
  tap(one);
  sent.length = 0;
  btnBack.onClick!();
  expect(group.isOpen).toBe(true);
  answer(false);
  expect([group.isOpen, sent]).toEqual([false, []]);
});

test('the question about free helpers comes before the saving, and a no keeps the screen open', () => {
  const { btnBack } = open([hero(1), hero(2)], [{ isLock: 0, heroSimple: null }]);
  tap(group.heroList[0]);
  btnBack.onClick!();
  answer(true);
  expect(ask.mock.lastCall![1]).toMatch(/是否确定保存？$/);
  answer(false);
  expect([group.isOpen, sent.at(-1)?.name]).toEqual([true, 'CG_TALK_QUERY']);
  btnBack.onClick!();
  answer(true);
  answer(true);
  expect([group.isOpen, sent.at(-1)?.name]).toEqual([false, 'CG_COMBAT_POS_UPDATE']);
});

test('a fill keeps the leader and who is fixed, up to six; a seventh is refused', () => {
  const heroes = [placed(1), placed(2, { isSelect: 2 }), ...[3, 4, 5, 6, 7, 8].map((id) => hero(id))];
  const { btnYJ, txtCnt } = open(heroes);
  btnYJ.onClick!();
  expect([txtCnt.text, heroes.map(({ isSelect }) => isSelect)]).toEqual(['6/6', [1, 2, 1, 1, 1, 1, 0, 0]]);
  tap(heroes[7]);
  expect(lastTip()).toBe('上阵人数已满');
});

test('who helps or is taken out leaves, even if he is fixed', () => {
  const heroes = [placed(1, { isSelect: 2 }), placed(2, { isSelect: 2 }), placed(3)];
  const { txtCnt } = open(heroes, [{ isLock: 0, heroSimple: null }]);
  push('GC_COMBAT_BACKUP_DO', { heroes: [heroes[0].heroSimple] });
  push('GC_COMBAT_BACKUP_DOWN', { heroUuid: 'other', heroID: 2, flag: 1 });
  push('GC_COMBAT_BACKUP_DOWN', { heroUuid: 'u3', heroID: 3, flag: 0 });
  expect([heroes.map(({ isSelect }) => isSelect), txtCnt.text]).toEqual([[3, 0, 1], '1/6']);
  frame.tick(600);
});

test('a line-up that comes after the player has closed the editor opens nothing, the next one does', () => {
  open([placed(1)]);
  chooseTab(1);
  group.close();
  push('GC_COMBAT_POS_QUERY', lineUp(9));
  expect(group.isOpen).toBe(false);
  bring('GC_COMBAT_POS_QUERY', lineUp(9));
  expect(group.isOpen).toBe(true);
});
