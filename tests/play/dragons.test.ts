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
  await game.pause(400);
  for (const index of [0, 1, 2]) {
    await game.tap(({ DragonPkSelectPanel }, place: number) => DragonPkSelectPanel.ui.heads.owner.cells[place], index);
  }
  await game.tap(({ DragonPkSelectPanel }) => DragonPkSelectPanel.ui.btnOK);
  await game.until(({ DragonPkSelectPanel }) => !DragonPkSelectPanel.isOpen);
}

/** Two quick taps find one opponent. The fight is skipped, and its result put away. */
async function fight() {
  await game.until(({ DragonPkPanel }) => DragonPkPanel.inStage() && DragonPkPanel.visible);
  await game.pause(400);
  const start = await game.place(({ DragonPkPanel }) => DragonPkPanel.ui.btnStart);
  for (const _tap of [1, 2]) await game.drag(start, start);
  await game.until(({ CombatPlayer }) => CombatPlayer.isInCombat && CombatPlayer.frameIndex > 0);
  await game.tap(({ CombatPanel }) => CombatPanel.ui.btnBack);
  await game.until(({ CombatEndPanel }) => CombatEndPanel.inStage() && CombatEndPanel.ui.boxContent.visible);
  await game.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnClose);
  await game.until(({ DragonPkPanel }) => DragonPkPanel.visible);
}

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
  await game.pause(400);
  await chooseTeam();
  await game.command('win');
  await fight();
  await until(1, 1);

  await game.tap(({ DragonPkPanel }) => DragonPkPanel.ui.btnBox);
  await game.tap(({ DragonPkRewardPanel }) => (DragonPkRewardPanel.ui.list.cells[0] as RewardRow).ui.claim);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  await game.pause(600);
  await game.tap(({ CommonRewardPanel }) => CommonRewardPanel.ui.txtDes);
  await game.tap(({ DragonPkRewardPanel }) => DragonPkRewardPanel.ui.btnBack);

  await game.command('lose');
  for (const losses of [1, 2, 3]) {
    await fight();
    await until(1 + losses, 1);
  }
  await game.until(({ DragonPkPanel }) => DragonPkPanel.ui.txtTalk.text.includes('挑战失败'));
  await game.pause(400);
  await game.tap(({ DragonPkPanel }) => DragonPkPanel.ui.btnStart);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await until(0, 0);
  expect(game.complaints).toEqual([]);
});
