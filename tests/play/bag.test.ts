import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

const GOLD = 101;
const HERO_EXP = 202;
const CHOICE_BOX = 4001;
const PILL = 4005;
const FRAGMENT = 3014;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ TiangongPanel }) => TiangongPanel.ui.btnBag);
  await game.until(({ BagPanel }) => BagPanel.inStage());
});

afterAll(() => game.leave());

const count = (id: number) => game.read(({ BagModel }, item: number) => BagModel.getCountByID(item), id);

const tapItem = (id: number) =>
  game.tap(({ BagPanel }, item: number) => {
    return BagPanel.ui.gridList.list.cells.find((cell) => (cell.dataSource as { id: number }).id === item);
  }, id);

const tapAction = (label: string) =>
  game.tap(({ ItemTip }, text: string) => {
    const { btn1, btn2, btn3 } = ItemTip.ui;
    return [btn1, btn2, btn3].find((button) => button.visible && button.label === text);
  }, label);

test('the player uses, sells, opens and composes, and sees what he wins', async () => {
  const [pills, exp, gold] = [await count(PILL), await count(HERO_EXP), await count(GOLD)];
  await tapItem(PILL);
  await tapAction('使用');
  await game.tap(({ CommonUsePanel }) => CommonUsePanel.ui.numStep.ui.btnAdd);
  await game.tap(({ CommonUsePanel }) => CommonUsePanel.ui.btnBuy);
  expect(await game.takeReward()).toEqual(['英雄经验']);
  expect([await count(PILL), await count(HERO_EXP)]).toEqual([pills - 2, exp + 20_000]);

  await tapItem(PILL);
  await tapAction('出售');
  await game.tap(({ CommonUsePanel }) => CommonUsePanel.ui.btnBuy);
  await game.until(({ CommonUsePanel }) => !CommonUsePanel.isOpen);
  await expect.poll(() => count(GOLD)).toBe(gold + 400);

  await tapItem(CHOICE_BOX);
  await game.tap(({ ItemGiftUse }) => ItemGiftUse.ui.list.cellOf(1)?.childByName('txtName'));
  await game.tap(({ ItemGiftUse }) => ItemGiftUse.ui.btnBuy);
  expect(await game.takeReward()).toEqual(['天尊符']);

  await game.tap(({ BagPanel }) => BagPanel.ui.tab.owner.childAt(2));
  await tapItem(FRAGMENT);
  await tapAction('合成');
  await game.tap(({ HeroSuipianUse }) => HeroSuipianUse.ui.btnBuy);
  await game.until(({ HeroTip }) => HeroTip.inStage());
  expect(await game.read(({ HeroTip }) => HeroTip.ui.txtNickName.text)).toBe('哪吒');
  expect(game.complaints).toEqual([]);
});
