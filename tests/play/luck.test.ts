import { afterAll, beforeAll, expect, test } from 'vitest';
import type { SMNode } from '../../src/module/yunying/huodong/shenmiao/SMNode';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const ask = (panelID: number, param: number) =>
  game.read(({ MsgSender }, id: number, text: string) => MsgSender.CG_PANEL_OPEN(id, text), panelID, String(param));

test('five pieces are turned at once, the great prize leads to the next board, and that can be played', async () => {
  const hidden = (count: number) =>
    game.until(({ ShenmiaoPanel }, wanted: number) => {
      const pieces = ShenmiaoPanel.ui.board.children as SMNode[];
      return pieces.filter(({ back }) => back.visible && back.alpha === 1).length === wanted;
    }, count);
  await ask(2401, 2318);
  await hidden(23);
  await game.tap(({ ShenmiaoPanel }) => ShenmiaoPanel.ui.btnFive);
  await hidden(18);
  // The great prize comes second: the run ends there.
  await game.tap(({ ShenmiaoPanel }) => ShenmiaoPanel.ui.btnFive);
  await game.tap(({ ShenmiaoPanel }) => (ShenmiaoPanel.ui.board.children as SMNode[]).find(({ next }) => next.visible));
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ ShenmiaoPanel }) => ShenmiaoPanel.ui.txtLevel.text === '第\n3\n局');
  await hidden(25);
  await game.tap(({ ShenmiaoPanel }) => (ShenmiaoPanel.ui.board.children as SMNode[])[12].back);
  await hidden(24);
  expect(game.complaints).toEqual([]);
});

test('the strip of prizes runs, brakes, and drifts on once the prize has been seen', async () => {
  await ask(2330, 0);
  await game.tap(({ OpenServerGiftPanel }) => OpenServerGiftPanel.ui.btnOne);
  await game.until(({ WukuRewardPanel }) => WukuRewardPanel.inStage());
  const place = () => game.read(({ OpenServerGiftPanel }) => OpenServerGiftPanel.ui.strip.children[0].x);
  const rests = await place();
  expect(await place()).toBe(rests);
  await game.tap(({ WukuRewardPanel }) => WukuRewardPanel.ui.txtDes);
  await game.until(({ OpenServerGiftPanel }, was: number) => OpenServerGiftPanel.ui.strip.children[0].x !== was, rests);
  await game.tap(({ OpenServerGiftPanel }) => OpenServerGiftPanel.ui.btnBack);
  expect(game.complaints).toEqual([]);
});

test('the wheel of the dragon palace stops at what was won, and turns on', async () => {
  await ask(2411, 2387);
  await game.tap(({ LonggongRoundPanel }) => LonggongRoundPanel.ui.btnSpin);
  await game.takeReward();
  const angle = await game.read(({ LonggongRoundPanel }) => LonggongRoundPanel.ui.wheel.angle);
  await game.until(({ LonggongRoundPanel }, was: number) => LonggongRoundPanel.ui.wheel.angle !== was, angle);
  expect(game.complaints).toEqual([]);
});

test('an arsenal gives what was drawn, and draws again from there', async () => {
  await ask(2317, 0);
  await game.until(({ HuangshenWuku }) => HuangshenWuku.inStage());
  await game.tap(({ HuangshenWuku }) => HuangshenWuku.ui.btnOne);
  await game.until(({ WukuRewardPanel }) => WukuRewardPanel.inStage());
  const price = () => game.read(({ WukuRewardPanel }) => WukuRewardPanel.ui.txtTen.text);
  const before = await price();
  await game.tap(({ WukuRewardPanel }) => WukuRewardPanel.ui.btn2);
  await expect.poll(price).not.toBe(before);
  await game.tap(({ WukuRewardPanel }) => WukuRewardPanel.ui.txtDes);
  await game.until(({ WukuRewardPanel, HuangshenWuku }) => !WukuRewardPanel.isOpen && HuangshenWuku.visible);
  expect(game.complaints).toEqual([]);
});
