import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { complete } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { frame } from '../../../engine/frame';
import { asPartOf, presses } from '../../../engine/presses';
import { stage } from '../../../engine/stage';
import { MsgSender } from '../../../net/MsgSender';
import {
  type BackupSlot,
  BossSpecInfo,
  type CombatReadyInfo,
  type ReadyHero,
  StarCond,
  TalkInfo,
} from '../../../net/wire/records';
import '../../assistan/pet/PetMiniSelect';
import '../../hero/zhuZhen/ZhuZhenPanel';
import '../CombatDispatch';
import { type CombatData, CombatManager } from '../CombatManager';
import { CombatObj } from '../CombatObj';
import { readyHero as hero } from '../lineUp/testHeroes';
import { CombatReady } from './CombatReady';

const { sent, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const ready = CombatReady.getInstance();
const area1 = [200, 750, 460, 1110];

stage.addChild(CombatObj.layer);

function info(fields: object = {}) {
  const plain = { readyType: 0, mode: 0, modeCnt: 1, enemys: [], objPet: [], backup: [] };
  const base = { ...plain, combatType: 1, maxNums: [6, 6, 6], area1, params: 'p' };
  return complete('GC_COMBAT_READY', { info: { ...base, ...fields } }).info as unknown as CombatReadyInfo;
}

function open(heroes: readonly ReadyHero[], fields: object = {}) {
  ready.objList = heroes;
  showBlank(CombatReady, info(fields));
  sent.length = 0;
  return ready.ui;
}

const placed = (id: number, fields: object = {}) => hero(id, { isSelect: 1, teamIndex: 1, x: 300, y: 900, ...fields });
const tap = (one: ReadyHero) => ready.ui.heads.onTap!(one, 0);
const inTeam = () => ready.teamData[ready.teamIndex].heroes.map(({ heroSimple }) => heroSimple.id);
const names = () => sent.map(({ name }) => name);
const lastTip = () => tips.mock.lastCall?.[0];

/** Drags from place to place on the stage. */
function drag(...places: [x: number, y: number][]) {
  const [first, ...rest] = places;
  stage.input.down(...first);
  for (const place of rest) stage.input.move(...place);
  stage.input.up(...places.at(-1)!);
}

function figure(id: number) {
  const role = CombatObj.getObjBySubID(id)!;
  // It takes presses once its body is there.
  role.onChangeMode();
  return role;
}

beforeEach(() => {
  CombatManager.combatData = null;
  vi.clearAllMocks();
  frame.tick(3000);
});
afterEach(() => ready.close());

test('heroes are tapped in and out, dragged within their area, and sent as they stand', () => {
  const [first, second] = [placed(1), hero(2)];
  const { btnStart, txtCnt } = open([first, second]);
  frame.tick(400);
  tap(second);
  expect(names()).toEqual(['CG_TALK_QUERY']);
  expect([inTeam(), txtCnt.text]).toEqual([[1, 2], '2/6']);

  figure(1);
  drag([300, 850], [305, 850], [340, 800]);
  expect([first.x, first.y]).toEqual([340, 850]);
  drag([340, 800], [1000, 2000]);
  expect([first.x, first.y]).toEqual([460, 1110]);
  Object.assign(second, { x: 210.4, y: 800 });
  btnStart.onClick!();
  btnStart.onClick!();
  const positions = '1,u1,460,1110|1,u2,210,800|@';
  expect(sent.slice(1)).toMatchObject([{ name: 'CG_COMBAT_START', fields: { combatType: 1, positions, params: 'p' } }]);

  // A slip of the finger is a tap.
  drag([460, 1080], [465, 1080]);
  expect(inTeam()).toEqual([2]);
  tap(second);
  expect([inTeam(), second.teamIndex]).toEqual([[], 0]);
});

test('every refusal leaves the line-up as it is', () => {
  const linked = hero(7, { hero: { linkHeroUuid: 'u2' } });
  const injured = hero(8, { hero: { hp: 0 } });
  const double = hero(2, { hero: { heroUuid: 'double' } });
  const fixed = placed(3, { isSelect: 2 });
  open([placed(2), fixed, double, linked, injured, hero(9), hero(10)], { maxNums: [3] });
  const refused = [double, linked, injured, fixed].map((one) => {
    tap(one);
    return lastTip();
  });
  expect(refused).toEqual([
    '不能上阵相同英雄',
    '链接英雄已上阵',
    '英雄受伤严重，已无法上场',
    '这位英雄不愿离去，一定要参加战斗',
  ]);
  tap(ready.objList[5]);
  tap(ready.objList[6]);
  expect([lastTip(), inTeam()]).toEqual(['上阵人数已满', [2, 3, 9]]);
});

test('a fill keeps who is fixed and the chosen camp, and the enemies come in spite of it', () => {
  const heroes = [placed(1, { isSelect: 2 }), placed(2), ...[3, 4, 5].map((id) => hero(id, { hero: { camp: id } }))];
  const { camps, btnYJ } = open(heroes, { enemys: [{ ...hero(50, { hero: { hp: 0 } }), teamIndex: 1 }] });
  camps.selectedIndex = 1;
  btnYJ.onClick!();
  expect(inTeam()).toEqual([1, 4]);
  frame.tick(400);
  // Whatever health the server tells of them.
  expect(CombatObj.getObjBySubID(50, 2)?.action).toBe('jump1');
});

test('who looks for a camp here finds his list of heroes as he left it', () => {
  HeroData.selectCamp = 5;
  const { camps, heads } = open([4, 5].map((camp) => hero(camp, { hero: { camp } })));
  camps.selectedIndex = 1;
  expect([heads.list.array.length, HeroData.selectCamp]).toEqual([1, 5]);
});

test('teams are saved one after the other, and none can be empty on the way', () => {
  const heroes = [placed(1), placed(2, { teamIndex: 2 }), hero(3)];
  const { btnStart, heads } = open(heroes, { combatType: 9, readyType: 1, mode: 1, modeCnt: 2 });
  expect([btnStart.label, heads.list.array.length]).toEqual(['下一队', 2]);
  tap(heroes[0]);
  btnStart.onClick!();
  expect(lastTip()).toBe('第1队至少选择1个英雄出战');
  tap(Object.assign(heroes[2], { x: 250, y: 800 }));
  btnStart.onClick!();
  expect([btnStart.label, inTeam()]).toEqual(['保存', [2]]);
  btnStart.onClick!();
  const fields = { combatType: 9, positions: '1,u3,250,800|@1,u2,300,900|@', flag: 1 };
  expect(sent.at(-1)).toMatchObject({ name: 'CG_COMBAT_POS_UPDATE', fields });
  expect(ready.isOpen).toBe(true);
  const hidden = vi.spyOn(CombatManager, 'hidden');
  ready.close();
  expect(hidden).toHaveBeenCalledOnce();
});

test('who helps leaves every team, and is asked for before he can fight', () => {
  const slots = [0, 1].map((): Partial<BackupSlot> => ({ isLock: 0, heroSimple: null }));
  const heroes = [placed(1), placed(2, { teamIndex: 2 }), hero(3)];
  const { btnStart } = open(heroes, { backup: slots, mode: 1, modeCnt: 2 });
  btnStart.onClick!();
  expect(ask.mock.lastCall![1]).toMatch(/是否确定开战？$/);
  expect(sent).toEqual([]);
  push('GC_COMBAT_BACKUP_DO', { heroes: [heroes[1].heroSimple, heroes[2].heroSimple] });
  expect(heroes.map(({ isSelect, teamIndex }) => [isSelect, teamIndex])).toEqual([
    [1, 1],
    [3, 0],
    [4, 0],
  ]);
  expect(ready.teamData[1].heroes).toEqual([]);
  tap(heroes[1]);
  expect([inTeam(), ask.mock.lastCall![1]]).toEqual([[1], expect.stringContaining('是否先将该英雄从助阵中下阵')]);
  ask.mock.lastCall![2]!();
  expect(sent.at(-1)).toMatchObject({ name: 'CG_COMBAT_BACKUP_DO', fields: { heroUuids: 'u3' } });
  btnStart.onClick!();
  expect(names().at(-1)).toBe('CG_COMBAT_START');
});

// What each kind of fight tells, and what it does otherwise

const star = Object.assign(new StarCond(), { desc: '通关', isActive: 1 });
const boss = Object.assign(new BossSpecInfo(), { tip: '惧火|狂暴' });

/** What is seen of the rules. */
function look() {
  const { ui } = ready;
  const boxes = {
    boxStars: ui.txtStar1.text,
    boxCamp: ui.txtCamp.text,
    boxRule: ui.htmlRule.html,
    boxBonus: ui.txtBonus1.text,
  };
  const shown = Object.entries(boxes).filter(([name]) => ui[name as keyof typeof boxes].visible);
  return {
    label: ui.btnStart.label,
    ...Object.fromEntries(shown),
    ...(!ui.boxCnt.visible && { wave: ui.htmlWave.html }),
  };
}

test.each<[kind: number, tell: () => void, seen: object]>([
  [1, () => {}, {}],
  [2, () => ready.towerReady([star]), { boxStars: '通关' }],
  [9, () => ready.GC_CAMPTOWER_READY_LIMIT(4), {}],
  [25, () => {}, { label: '开战' }],
  [29, () => {}, {}],
  [30, () => ready.GC_CAMPTOWER_READY_LIMIT(4), { boxCamp: '只能上阵天族英雄' }],
  [34, () => {}, { label: '开战' }],
  [52, () => {}, { boxBonus: '上阵限制' }],
  [58, () => ready.GC_QINGSHI_READY(1, 5, '攻击', 4), { boxBonus: '关卡加成', wave: expect.stringContaining('>4<') }],
  [60, () => ready.GC_SPRING_BOSS_FIGHT_INFO(boss, null), { boxRule: '惧火<br/>狂暴<br/>' }],
  [66, () => ready.GC_CAMPTOWER_READY_LIMIT(4), { boxRule: expect.stringMatching(/^只能上阵仙家或圣尊英雄（.*3名/) }],
  [68, () => ready.GC_CAMPTOWER_READY_LIMIT(6), { boxRule: '只能上阵圣尊英雄' }],
])('kind %i tells its rules, whether they come before the opening or after it', (combatType, tell, seen) => {
  const fields = { combatType, readyType: 1 };
  tell();
  open([], fields);
  expect(look()).toEqual({ label: '保存', ...seen });
  ready.close();
  open([], fields);
  tell();
  expect(look()).toEqual({ label: '保存', ...seen });
});

test('a camp tower refuses other camps and a fourth saint', () => {
  const saints = [1, 2, 3, 4].map((id) => hero(id, { hero: { camp: 6 } }));
  ready.GC_CAMPTOWER_READY_LIMIT(4);
  const { camps, btnYJ } = open([...saints, hero(5)], { combatType: 66 });
  camps.selectedIndex = 4;
  camps.selectedIndex = 2;
  expect([lastTip(), camps.selectedIndex]).toEqual(['该阵营不可上阵', 4]);
  btnYJ.onClick!();
  expect(inTeam()).toEqual([1, 2, 3]);
  tap(saints[3]);
  expect(lastTip()).toBe('最多只能上阵3个圣尊英雄');
});

test('a team of kind 34 fills itself, and the player is asked before he leaves it', () => {
  const leave = vi.spyOn(panels.Alert, 'open2').mockImplementation(() => {});
  const { btnBack } = open(
    [1, 2, 3].map((id) => hero(id)),
    { combatType: 34 },
  );
  expect(inTeam()).toEqual([1, 2, 3]);
  btnBack.onClick!();
  expect(names()).toEqual([]);
  leave.mock.lastCall![4]!();
  expect([names(), ready.isOpen]).toEqual([['CG_COMBAT_READY_CLOSE'], false]);
});

// Late, and in the middle of something

test('what was to be said before the opening is said once, when everybody is there', () => {
  ready.GC_TALK_QUERY(Object.assign(new TalkInfo(), { op: 1, id: 1, content1: '上！' }));
  open([placed(1)]);
  frame.tick(100);
  const talk = vi.spyOn(figure(1), 'talk');
  frame.tick(1500);
  expect(talk).toHaveBeenCalledExactlyOnceWith('上！', 1500);
});

test('leaving in the middle of a drag or of the entrances leaves nobody behind', () => {
  open([placed(1), placed(2), placed(3)]);
  frame.tick(100);
  figure(1);
  stage.input.down(300, 850);
  stage.input.move(340, 800);
  ready.ui.btnBack.onClick!();
  stage.input.move(350, 800);
  stage.input.up(350, 800);
  frame.tick(2000);
  expect(CombatObj.objList).toEqual([]);
});

test('a tap on the place of a pet opens the pets, of which the server tells in two parts', () => {
  open([placed(1)]);
  asPartOf(++presses.count, () => MsgSender.CG_COMBAT_PET_QUERY(), true);
  push('GC_COMBAT_PET_QUERY');
  push('GC_COMBAT_PET_LIST');
  expect(panels.PetMiniSelect.isOpen).toBe(true);
  panels.PetMiniSelect.close();
});

test('a preparation that can not be had leaves nobody alone on the stage', () => {
  const leave = vi.spyOn(CombatManager, 'hidden');
  open([placed(1)]);
  ready.onErr();
  expect([ready.isOpen, leave.mock.calls.length, names()]).toEqual([false, 1, ['CG_COMBAT_READY_CLOSE']]);
  open([placed(1)]);
  CombatManager.combatData = {} as CombatData;
  ready.onErr();
  expect([ready.isOpen, leave.mock.calls.length, names()], 'the server has begun a fight').toEqual([false, 1, []]);
});

test('the fight takes over the stage while the controls slide away, and the next preparation has them back', () => {
  const { boxList } = open([placed(1)]);
  const rest = boxList.y;
  CombatManager.combatData = { combatType: 1 } as never;
  MsgSender.CG_COMBAT_PET_QUERY();
  ready.tweenClose();
  CombatObj.clear();
  const fighter = CombatObj.createRole(placed(9), 1);
  frame.tick(200);
  ready.ui.btnBack.onClick!();
  frame.tick(200);
  expect([ready.isOpen, CombatObj.objList]).toEqual([false, [fighter]]);
  panels.PetMiniSelect.GC_COMBAT_PET_LIST([]);
  expect(panels.PetMiniSelect.isOpen, 'a dialog of the preparation comes too late').toBe(false);
  CombatManager.combatData = null;
  open([placed(1)]);
  expect([boxList.y, ready.mouseEnabled]).toEqual([rest, undefined]);
});
