import { afterAll, beforeAll, expect, test } from 'vitest';
import type { CombatObj as Field } from '../../src/module/combat/CombatObj';
import { Game } from './Game';

/** What the page keeps for everybody. */
declare const CombatObj: typeof Field;

const ARENA = 9;
const TOWER = 33;
const LEADING = 1014;
const SECOND = 2014;
const MONK = 3010;
const BIRD = 2007;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/** The figure of a hero in a line-up, once everybody has arrived. */
const figure = (id: number) =>
  game.place((_, heroID: number) => {
    const own = CombatObj.objList.filter((role) => 'side' in role && role.side === 1);
    return own.every((role) => 'bloodBar' in role && role.bloodBar) ? CombatObj.getObjBySubID(heroID) : null;
  }, id);

const head = (id: number) =>
  game.place(({ CombatReady }, heroID: number) => {
    const { cells } = CombatReady.ui.heads.list;
    return cells.find(({ dataSource }) => (dataSource as { heroSimple: { id: number } }).heroSimple.id === heroID);
  }, id);

const spots = () =>
  game.read(({ CombatReady }) => {
    const heroes = CombatReady.teamData[0].heroes.map(({ heroSimple, x, y }) => [heroSimple.id, { x, y }]);
    return Object.fromEntries(heroes) as Record<number, { x: number; y: number }>;
  });

async function prepare(mode: number, kind = ARENA) {
  await game.read(({ CombatReady }, type: number, wanted: number) => CombatReady.show(type, '', wanted), kind, mode);
  await game.until(({ CombatReady }) => CombatReady.inStage() && CombatReady.ui.btnStart.label !== '');
}

test('the player drags a hero in, swaps two, saves, and fights as he has placed them', async () => {
  await prepare(1);
  const [leading, second, monk] = [await figure(LEADING), await figure(SECOND), await figure(MONK)];
  const before = await spots();
  await game.drag(monk, { x: monk.x + 3, y: monk.y });
  await game.until(({ CombatReady }) => CombatReady.teamData[0].heroes.length === 4);
  await game.drag(await head(BIRD), monk);
  // In front of the others, where nobody stands.
  const aside = { x: second.x - 55, y: second.y + 12 };
  await game.drag(leading, aside);
  await game.drag(second, leading);
  await game.drag(aside, second);

  const after = await spots();
  expect(Object.keys(after).map(Number)).toEqual(expect.arrayContaining([BIRD, LEADING, SECOND]));
  expect(after).not.toHaveProperty(String(MONK));
  for (const [one, other] of [
    [LEADING, SECOND],
    [SECOND, LEADING],
  ]) {
    expect(Math.hypot(after[one].x - before[other].x, after[one].y - before[other].y)).toBeLessThan(5);
  }
  await game.tap(({ CombatReady }) => CombatReady.ui.btnStart);
  // The monk could help. Nobody wants to hear that twice.
  await game.tap(({ Alert }) => Alert.ui.ckbNone);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ tips }) => tips.includes('阵容已保存'));
  await game.tap(({ CombatReady }) => CombatReady.ui.btnBack);
  await game.until(({ CombatReady }) => !CombatReady.isOpen);

  await prepare(0);
  const kept = await spots();
  expect(kept).toEqual(
    Object.fromEntries(Object.entries(after).map(([id, { x, y }]) => [id, { x: Math.round(x), y: Math.round(y) }])),
  );
  await game.tap(({ CombatReady }) => CombatReady.ui.btnStart);
  await game.until(({ CombatManager }) => CombatManager.combatData);
  const units = await game.read(({ CombatManager }) => {
    return CombatManager.combatData!.objList.filter(({ side, objType }) => side === 1 && objType !== 13);
  });
  expect(units.map(({ x, y }) => ({ x, y }))).toEqual(expect.arrayContaining(Object.values(kept)));
  await game.leaveFight();
  await game.closeResult();
  expect(await game.read(({ CombatReady }) => CombatReady.isOpen)).toBe(false);
  expect(game.complaints).toEqual([]);
});

/** Begins the fight that is prepared, and lets it end at once. */
async function fight() {
  await game.beginFight();
  await game.leaveFight();
}

test('who wins goes on to the next floor, and who loses may try again or leave', async () => {
  await prepare(0, TOWER);
  await fight();
  await game.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnNextCopy);
  await game.until(({ CombatReady }) => CombatReady.inStage());
  await game.command('lose');
  await fight();
  await game.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnBackTo);
  await game.until(({ CombatReady }) => CombatReady.inStage());
  await fight();
  await game.closeResult();
  await game.until(({ TiangongPanel }) => TiangongPanel.visible);
  expect(game.complaints).toEqual([]);
});
