/*
 * Plays the same fight at different speeds, through a lost connection and with a skip. A script
 * put into the page notes the state of all units when a fight ends, and play() starts a fight and
 * brings that note back. The notes are compared as lines of text, so a difference in any noted
 * value makes the test fail.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

/** What the page keeps for the test: everybody's state when the last fight ended. */
declare const ended: { units: unknown[] };

/** Runs once in the page: time passes faster, and the end of each fight is written down. */
const prepare = `(async () => {
  const { frame } = await import('/src/engine/frame.ts');
  const { CombatPlayer } = await import('/src/module/combat/CombatPlayer.ts');
  const { CombatObj } = await import('/src/module/combat/CombatObj.ts');
  const display = frame.display.bind(frame);
  const start = performance.now();
  frame.display = (stamp) => display(start + (stamp - start) * 4);
  globalThis.ended = { units: [] };
  const { stop } = CombatPlayer;
  CombatPlayer.stop = () => {
    const units = CombatObj.objList.filter(({ objID }) => objID).sort((a, b) => a.objID - b.objID);
    if (CombatPlayer.endFlag && units.length) ended.units = units.map(look);
    stop();
  };
  const look = ({ objID, hp, hpMax, mp, x, y, state, visible, buffList }) =>
    [objID, hp, hpMax, mp, x, y, state === 99, visible, buffList.length].join();
})()`;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  // This has to come before the first play(), which writes to the object the script creates. From
  // then on the display clock runs four times as fast: a stamp 100 ms after the start is shown as
  // 400 ms.
  await game.evaluate(prepare);
});

afterAll(() => game.leave());

async function play(speed: number, meanwhile = async () => {}) {
  // The old note is emptied first, or a fight that ended without one would pass with the units of
  // the fight before.
  await game.read(() => (ended.units = []));
  await game.command(`fight 1`);
  // The speed is set only after the first frame, when the fight is really running.
  await game.until(({ CombatPlayer }) => CombatPlayer.isInCombat && CombatPlayer.frameIndex > 0);
  await game.read(({ CombatPlayer }, setting: number) => CombatPlayer.setCombatSpeed(setting), speed);
  await meanwhile();
  await game.until(({ CombatManager }) => !CombatManager.combatData);
  return game.read(() => ended.units);
}

test('a fight ends alike at any speed, and over a lost connection', async () => {
  const watched = await play(1);
  expect(watched).toHaveLength(11);
  expect(await play(4)).toEqual(watched);

  const afterCut = await play(2, async () => {
    await game.command('cut');
    // Passing frame 60 shows that the playback goes on after the cut.
    await game.until(({ CombatPlayer }) => CombatPlayer.frameIndex > 60);
  });
  expect(afterCut).toEqual(watched);
  expect(game.complaints).toEqual([]);
});

test('a press skips it, and the player is free for the next one', async () => {
  // Even a skipped fight must reach its proper end, for the note is taken only when the end flag
  // is set.
  const units = await play(1, () => game.tap(({ CombatPanel }) => CombatPanel.ui.btnBack));
  expect(units).toHaveLength(11);
  const left = await game.read(({ CombatManager, CombatPlayer }) => [
    CombatManager.combatData,
    CombatPlayer.isInCombat,
  ]);
  expect(left).toEqual([null, false]);
  expect(game.complaints).toEqual([]);
});
