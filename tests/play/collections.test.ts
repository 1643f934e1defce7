import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn2);
  await game.until(({ AssistancePanel }) => AssistancePanel.inStage());
});

afterAll(() => game.leave());

test('a player rerolls a dragon soul until a line of the highest quality comes, and takes it', async () => {
  const BEST = '#BD942D';
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnDragon);
  await game.until(({ DragonSoulWearPanel }) => DragonSoulWearPanel.inStage());
  await game.tap(({ DragonSoulMainPanel }) => DragonSoulMainPanel.ui.tab.tabs[3]);
  await game.tap(({ DragonSoulXilianPanel }) => DragonSoulXilianPanel.ui.btnAuto);

  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnColor);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.color6);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.now3.ui.imgLock);
  const locked = await game.read(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.now3.ui.txtValue.text);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnStart);

  await game.until(({ DragonSoulXilianAttrNew }) => DragonSoulXilianAttrNew.inStage());
  const offered = await game.read(({ DragonSoulXilianAttrNew: { ui } }) =>
    [ui.next1, ui.next2, ui.next3, ui.next4, ui.next5].map((line) => [line.ui.txtValue.text, line.ui.txtName.color]),
  );
  expect(offered[2][0]).toBe(locked);
  expect(offered.map(([, color]) => color)).toContain(BEST);
  expect(await game.read(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnStart.label)).toBe('开始');

  await game.tap(({ DragonSoulXilianAttrNew }) => DragonSoulXilianAttrNew.ui.btnReplace);
  await game.until(({ DragonSoulXilianAttrNew }) => !DragonSoulXilianAttrNew.isOpen);
  const kept = () =>
    game.read(({ DragonSoulXilianPanel: { ui } }) =>
      [ui.now1, ui.now2, ui.now3, ui.now4, ui.now5].map((line) => line.ui.txtValue.text.slice(1)),
    );
  await expect.poll(kept).toEqual(offered.map(([value]) => value));
  expect(game.complaints).toEqual([]);
});
