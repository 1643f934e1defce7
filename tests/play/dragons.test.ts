/*
 * Plays one contest from the choice of heroes to the third defeat, in a game that is entered once
 * and left at the end. The test sets the outcome by command, lets fight() run and skip the fight,
 * and then waits with until() for the two counters on the panel. The steps build on one another,
 * because the counters go on from fight to fight.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { RewardRow } from '../../src/module/comp/feature/RewardRow';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/** Picks the first heroes that the points allow. */
async function chooseTeam() {
  await game.tap(({ DragonPkPanel }) => DragonPkPanel.ui.btnStart);
  await game.until(({ DragonPkSelectPanel }) => DragonPkSelectPanel.inStage());
  for (const index of [0, 1, 2]) {
    await game.tap(({ DragonPkSelectPanel }, place: number) => DragonPkSelectPanel.ui.heads.owner.cells[place], index);
  }
  await game.tap(({ DragonPkSelectPanel }) => DragonPkSelectPanel.ui.btnOK);
  await game.until(({ DragonPkSelectPanel }) => !DragonPkSelectPanel.isOpen);
}

/** Two quick taps find one opponent. The fight is skipped, and its result put away. */
async function fight() {
  await game.tapTwice(({ DragonPkPanel }) => DragonPkPanel.ui.btnStart);
  await game.leaveFight();
  await game.closeResult();
}

/**
 * Both texts are turned into numbers and must fit in the same look at the panel, so a half-updated
 * pair does not pass.
 */
const until = (fights: number, wins: number) =>
  game.until(
    ({ DragonPkPanel: { ui } }, total: number, won: number) =>
      Number(ui.txtTotal.text) === total && Number(ui.txtWins.text) === won,
    fights,
    wins,
  );

test('a contest goes from the choice of heroes to its reward, and ends with the third defeat', async () => {
  await game.read(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(2213, ''));
  await game.until(({ DragonPkPanel }) => DragonPkPanel.inStage());
  await chooseTeam();
  await game.command('win');
  await fight();
  await until(1, 1);

  await game.tap(({ DragonPkPanel }) => DragonPkPanel.ui.btnBox);
  await game.tap(({ DragonPkRewardPanel }) => (DragonPkRewardPanel.ui.list.cells[0] as RewardRow).ui.claim);
  await game.takeReward();
  await game.tap(({ DragonPkRewardPanel }) => DragonPkRewardPanel.ui.btnBack);

  await game.command('lose');
  // The victory stays in the total: after the second defeat the panel must show 1 + 2 = 3 fights
  // and still 1 win.
  for (const losses of [1, 2, 3]) {
    await fight();
    await until(1 + losses, 1);
  }
  await game.until(({ DragonPkPanel }) => DragonPkPanel.ui.txtTalk.text.includes('挑战失败'));
  await game.tap(({ DragonPkPanel }) => DragonPkPanel.ui.btnStart);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  // Agreeing to the question clears both counters, so the next contest starts from nothing.
  await until(0, 0);
  expect(game.complaints).toEqual([]);
});
