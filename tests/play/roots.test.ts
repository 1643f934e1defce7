import { afterAll, beforeAll, expect, test } from 'vitest';
import type { LinggenPutonRow } from '../../src/module/assistan/linggen/LinggenPutonRow';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn2);
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnLG);
  await game.until(({ LinggenListPanel }) => LinggenListPanel.inStage());
});

afterAll(() => game.leave());

const turnTo = (index: number) =>
  game.tap(({ LinggenMainPanel }, tab: number) => LinggenMainPanel.ui.tab.tabs[tab], index);

test('the player drags a hero to another place, and changes what is worn', async () => {
  const place = (number: 'place1' | 'place2' | 'place4') =>
    game.place(({ LinggenPutonPanel: { ui } }, name: 'place1') => ui[name].ui.imgBg, number);
  const heroes = () =>
    game.read(({ LinggenPutonPanel: { ui } }) =>
      [ui.place1, ui.place2, ui.place4].map((one) => one.place?.hero?.heroUuid),
    );
  await turnTo(2);
  await game.at('LinggenPutonPanel');
  const [first, second, none] = await heroes();
  expect(none).toBeUndefined();
  await game.drag(await place('place1'), await place('place2'));
  await expect.poll(heroes).toEqual([second, first, undefined]);
  await game.drag(await place('place2'), await place('place4'));
  await expect.poll(heroes).toEqual([second, undefined, first]);

  const worn = () => game.read(({ LinggenPutonPanel: { ui } }) => ui.slot3.ui.grid.visible);
  expect(await worn()).toBe(false);
  await game.tap(({ LinggenPutonPanel }) => LinggenPutonPanel.ui.slot3);
  await game.tap(({ LinggenPutonDialog }) => {
    const rows = LinggenPutonDialog.ui.list.cells as LinggenPutonRow[];
    return rows.find(({ ui }) => ui.btnChange.label === '佩戴')?.ui.btnChange;
  });
  await expect.poll(worn).toBe(true);
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.LinggenPutonDialog.onBgTouch())`);
  expect(game.complaints).toEqual([]);
});

test('he lights all lamps, advances the roots, and gives one of them a star', async () => {
  await turnTo(1);
  await game.tap(({ LinggenGrowPanel }) => LinggenGrowPanel.ui.btnLight);
  await game.tap(({ LinggenGrowDialog }) => LinggenGrowDialog.ui.btnYes);
  await game.until(({ LinggenGrowPanel }) => !LinggenGrowPanel.ui.imgRed.visible);
  const stage = () => game.read(({ LinggenGrowPanel }) => LinggenGrowPanel.ui.txtStage.text);
  expect(await stage()).toBe('2阶');
  await game.tap(({ LinggenGrowPanel }) => LinggenGrowPanel.ui.btnAdvance);
  await game.celebrate();
  await expect.poll(stage).toBe('3阶');

  await turnTo(0);
  await game.tap(({ LinggenListPanel }) => LinggenListPanel.ui.slot1);
  await game.until(({ LinggenPanel }) => LinggenPanel.inStage() && LinggenPanel.ui.txtName.text === '明眸莲根');
  await game.tap(({ LinggenPanel }) => LinggenPanel.ui.btnUp);
  await game.at('LinggenStarUpDialog');
  expect(await game.read(({ LinggenStarUpDialog }) => LinggenStarUpDialog.ui.stars.data)).toBe(4);
  expect(game.complaints).toEqual([]);
});

test('he wishes for a root, and draws ten things from the realm', async () => {
  await game.evaluate(
    `import('/src/core/panel.ts').then(({ panels }) => [panels.LinggenStarUpDialog, panels.LinggenPanel].map((one) => one.close()))`,
  );
  const tab = (index: number) =>
    game.place(({ LinggenMainPanel }, wanted: number) => LinggenMainPanel.ui.tab.tabs[wanted], index);
  await game.drag(await tab(2), await tab(0));
  await turnTo(3);
  await game.until(({ LinggenDrawPanel }) => LinggenDrawPanel.inStage() && LinggenDrawPanel.ui.txtLeft.text !== '');
  const wish = () => game.read(({ LinggenDrawPanel }) => LinggenDrawPanel.ui.wish.data?.name);
  expect(await wish()).toBe('不坏松根残片');
  await game.tap(({ LinggenDrawPanel }) => LinggenDrawPanel.ui.btnChange);
  await game.until(({ LinggenDrawSelectDialog }) => LinggenDrawSelectDialog.inStage());
  await game.tap(({ LinggenDrawSelectDialog }) => LinggenDrawSelectDialog.ui.list.cells[5]);
  await game.tap(({ LinggenDrawSelectDialog }) => LinggenDrawSelectDialog.ui.btnOK);
  await expect.poll(wish).toBe('澄心菩提残片');

  const left = () => game.read(({ LinggenDrawPanel }) => Number(LinggenDrawPanel.ui.txtLeft.text));
  const before = await left();
  await game.tap(({ LinggenDrawPanel }) => LinggenDrawPanel.ui.btnDraw2);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  expect(await left()).toBe(before - 10);
  expect(game.complaints).toEqual([]);
});
