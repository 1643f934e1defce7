import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const ask = (panelID: number, param: number) =>
  game.read(({ MsgSender }, id: number, text: string) => MsgSender.CG_PANEL_OPEN(id, text), panelID, String(param));

test('the wheel of the dragon palace stops at what was won, and turns on', async () => {
  await ask(2411, 2387);
  await game.until(({ LonggongRoundPanel }) => LonggongRoundPanel.inStage());
  await game.pause(400);
  await game.tap(({ LonggongRoundPanel }) => LonggongRoundPanel.ui.btnSpin);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  await game.pause(400);
  await game.tap(({ CommonRewardPanel }) => CommonRewardPanel.ui.txtDes);
  await game.until(({ CommonRewardPanel }) => !CommonRewardPanel.isOpen);
  const angle = await game.read(({ LonggongRoundPanel }) => LonggongRoundPanel.ui.wheel.angle);
  await game.until(({ LonggongRoundPanel }, was: number) => LonggongRoundPanel.ui.wheel.angle !== was, angle);
  expect(game.complaints).toEqual([]);
});

test('an arsenal gives what was drawn, and draws again from there', async () => {
  await ask(2317, 0);
  await game.until(({ HuangshenWuku }) => HuangshenWuku.inStage());
  await game.tap(({ HuangshenWuku }) => HuangshenWuku.ui.btnOne);
  await game.until(({ WukuRewardPanel }) => WukuRewardPanel.inStage());
  await game.tap(({ WukuRewardPanel }) => WukuRewardPanel.ui.btn2);
  await game.pause(1500);
  await game.tap(({ WukuRewardPanel }) => WukuRewardPanel.ui.txtDes);
  await game.until(({ WukuRewardPanel, HuangshenWuku }) => !WukuRewardPanel.isOpen && HuangshenWuku.visible);
  expect(game.complaints).toEqual([]);
});
