import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

const BELL = 2211;
const TICKET = 503;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const count = (id: number) => game.read(({ BagModel }, item: number) => BagModel.getCountByID(item), id);

/** Fills a dialog of materials with one key, and takes them. */
async function giveAll(dialog: 'FBCaiLiaoPanel' | 'FBLianHuaPanel') {
  await game.tap((panels, name: 'FBCaiLiaoPanel') => panels[name].ui.btnAll, dialog);
  await game.tap((panels, name: 'FBCaiLiaoPanel') => panels[name].ui.btnOK, dialog);
  await game.until((panels, name: 'FBCaiLiaoPanel') => !panels[name].isOpen, dialog);
}

test('a treasure is looked up among those of its quality and strengthened with others', async () => {
  await game.tap(({ MenuBar }) => MenuBar.ui.btn2);
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnFaBao);
  await game.tap(({ FaBaoLoftPanel }) => FaBaoLoftPanel.ui.tab.owner.childAt(1));
  await game.until(({ FaBaoLoftPanel }) => FaBaoLoftPanel.ui.tab.selectedIndex === 1);
  await game.tap(({ FaBaoLoftPanel }) => FaBaoLoftPanel.ui.list.cells[2]);
  const bells = await game.until(({ FaBaoPanel }) => FaBaoPanel.inStage()).then(() => count(BELL));
  for (const slot of ['grid1', 'grid2'] as const) {
    await game.tap(({ FaBaoPanel }, name: 'grid1') => FaBaoPanel.ui[name], slot);
    await giveAll('FBCaiLiaoPanel');
  }
  await game.tap(({ FaBaoPanel }) => FaBaoPanel.ui.btnDo);
  await game.until(({ FaBaoUpResultPanel }) => FaBaoUpResultPanel.inStage());
  expect(await game.read(({ FaBaoUpResultPanel }) => FaBaoUpResultPanel.ui.txtLv.text)).toBe('+6');
  expect(await count(BELL)).toBeLessThan(bells);
  await game.tap(({ FaBaoUpResultPanel }) => FaBaoUpResultPanel.ui.boxTalk);
  await game.until(({ FaBaoUpResultPanel }) => !FaBaoUpResultPanel.isOpen);
  expect(await game.read(({ FaBaoPanel }) => FaBaoPanel.ui.txtName.text)).toBe('紫金铃+6');
  await game.read(({ FaBaoPanel }) => FaBaoPanel.close());
  expect(game.complaints).toEqual([]);
});

test('treasures of all qualities are refined for the next level', async () => {
  await game.tap(({ FaBaoMainPanel }) => FaBaoMainPanel.ui.tab.tabs[1]);
  for (const place of [0, 1, 2, 3]) {
    await game.tap(({ FaBaoJiePanel }, index: number) => FaBaoJiePanel.ui.boxLevels.childAt(index), place);
    await giveAll('FBLianHuaPanel');
  }
  await game.tap(({ FaBaoJiePanel }) => FaBaoJiePanel.ui.btnDo);
  await game.until(({ FaBaoJiePanel }) => FaBaoJiePanel.ui.txtHead.text === '炼星阶数:2阶7级');
  expect(game.complaints).toEqual([]);
});

test('ten treasures are drawn from the vault, and another wish counts from then on', async () => {
  await game.tap(({ FaBaoMainPanel }) => FaBaoMainPanel.ui.tab.tabs[2]);
  const tickets = await game.until(({ TianZunPanel }) => TianZunPanel.inStage()).then(() => count(TICKET));
  await game.tap(({ TianZunPanel }) => TianZunPanel.ui.btnDraw2);
  await game.takeReward();
  expect(await count(TICKET)).toBe(tickets - 10);
  await game.until(({ TianZunPanel }) => TianZunPanel.ui.txtProgress.text === '56/80');

  await game.tap(({ TianZunPanel }) => TianZunPanel.ui.btnChange);
  await game.tap(({ TianZunAutoPanel }) => TianZunAutoPanel.ui.txtName3);
  await game.tap(({ TianZunAutoPanel }) => TianZunAutoPanel.ui.btnOK);
  await game.until(({ TianZunPanel }) => TianZunPanel.ui.wish.data?.name === '诛仙剑');
  await game.tap(({ FaBaoMainPanel }) => FaBaoMainPanel.ui.btnBack);
  await game.until(({ FaBaoMainPanel }) => !FaBaoMainPanel.isOpen);
  expect(game.complaints).toEqual([]);
});
