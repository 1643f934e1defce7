/*
 * Walks one player through the rewards of the day: a task, a chest, then the growth plan, each
 * claimed and checked on screen. The order matters, because each step continues on the panels that
 * the step before left open.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { RewardRow } from '../../src/module/comp/feature/RewardRow';
import type { DailyTaskItem } from '../../src/module/dailyTtask/DailyTaskItem';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

test('the player claims a task of the day, opens a chest and goes on to his growth plan', async () => {
  await game.tap(({ TiangongPanel }) => TiangongPanel.ui.btnTask);
  await game.until(({ DailyTaskPanel }) => DailyTaskPanel.inStage());
  // Turned into a number so that the gain can be added: 40 before the claim means 60 after it.
  const liveness = () => game.read(({ DailyTaskPanel }) => Number(DailyTaskPanel.ui.txtLiveness.text));
  const before = await liveness();
  await game.tap(({ DailyTaskPanel }) => (DailyTaskPanel.ui.list.cells[0] as DailyTaskItem).ui.claim);
  await game.takeReward();
  expect(await liveness()).toBe(before + 20);

  await game.tap(({ DailyTaskPanel }) => DailyTaskPanel.ui.chests.chestAt(1)!);
  await game.takeReward();
  // Boolean reduces the child, or its absence, to a plain value that the page can hand back.
  expect(
    await game.read(({ DailyTaskPanel }) => Boolean(DailyTaskPanel.ui.chests.chestAt(1)?.childByName('got'))),
  ).toBe(true);

  await game.tap(({ DailyTaskMainPanel }) => DailyTaskMainPanel.ui.tabList.cells[0]);
  // Waits for rows too, since the first cell is tapped next.
  await game.until(({ BiographyPanel }) => BiographyPanel.inStage() && BiographyPanel.ui.list.array.length > 0);
  await game.tap(({ BiographyPanel }) => (BiographyPanel.ui.list.cells[0] as RewardRow).ui.claim);
  await game.takeReward();
  expect(await game.read(({ BiographyPanel }) => BiographyPanel.ui.tab1.ui.txtCnt.text)).toBe('1/5');

  await game.tap(({ DailyTaskMainPanel }) => DailyTaskMainPanel.ui.btnBack);
  // Going back on the main panel must close the plan along with it.
  expect(await game.read(({ BiographyPanel }) => BiographyPanel.isOpen)).toBe(false);
  expect(game.complaints).toEqual([]);
});
