/*
 * Draws heroes twice, ten at a time, and then uses the hero book to raise an entry and wake a
 * bond. The first test counts tickets before and after and turns the cards with a helper that
 * reports how many heroes had to be looked at. It leaves the reward panel open, and the second
 * test begins by closing that before it goes on through the menu.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { HeroCard } from '../../src/module/comp/card/HeroCard';
import type { JibanLevel } from '../../src/module/hero/book/JibanLevel';
import { Game } from './Game';

const TICKET = 501;
const STELE = 1004;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), STELE);
  await game.until(({ DrawCardPanel }) => DrawCardPanel.inStage());
});

afterAll(() => game.leave());

const tickets = () => game.read(({ BagModel }, id: number) => BagModel.getCountByID(id), TICKET);

/** Taps until every hero has been seen: below the cards, where nothing else is. */
async function turnAll() {
  let heroes = 0;
  // Either sign will do: the hint to tap means a hero is waiting, the bar that none is left. A
  // draw with no hero to show would thus return 0.
  await game.until(({ DrawCardList: { ui } }) => ui.txtTap.visible || ui.boxBar.visible);
  while (await game.read(({ DrawCardList }) => DrawCardList.ui.txtTap.visible)) {
    await game.tap(({ DrawCardList }) => DrawCardList.ui.boxTen);
    // Nobody leaves before his whole name has come in.
    await game.tap(({ HeroTip }) => HeroTip.ui.txtName);
    // The hint is read again only after the hero has closed; otherwise the loop could count him
    // twice.
    await game.until(({ HeroTip }) => !HeroTip.isOpen);
    heroes++;
  }
  return heroes;
}

test('the player summons ten without the long beginning, turns the good ones, draws again and leaves', async () => {
  const before = await tickets();
  await game.tap(({ DrawCardPanel }) => DrawCardPanel.ui.ckbSkip);
  await game.until(({ DrawCardPanel }) => DrawCardPanel.ui.ckbSkip.selected);
  await game.tap(({ DrawCardPanel }) => DrawCardPanel.ui.btnTen);
  await game.until(({ DrawCardList }) => DrawCardList.inStage());
  expect(await turnAll()).toBe(2);

  await game.tap(({ DrawCardList }) => DrawCardList.ui.btnAgain);
  // The bar of the first draw has to go first. If it were still there, turnAll would take the new
  // draw for finished and return 0.
  await game.until(({ DrawCardList }) => !DrawCardList.ui.boxBar.visible);
  expect(await turnAll()).toBe(2);
  // Two draws of ten: starting with 100 tickets, 80 would be left.
  expect(await tickets()).toBe(before - 20);

  await game.tap(({ DrawCardList }) => DrawCardList.ui.btnOK);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  expect(await game.read(({ CommonRewardPanel }) => CommonRewardPanel.ui.txtDes.html)).toBe('（良品英雄自动分解）');
  expect(game.complaints).toEqual([]);
});

test('an entry of the book rises to its top, and a bond wakes', async () => {
  await game.read(({ CommonRewardPanel, DrawCardMainPanel }) => {
    CommonRewardPanel.close();
    DrawCardMainPanel.close();
  });
  await game.tap(({ MenuBar }) => MenuBar.ui.btn1);
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.tab.tabs[1]);
  // The list moves to the first entry that waits.
  await game.until(({ HeroListPanel }) => HeroListPanel.ui.book.scrollValue > 0);
  await game.tap(({ HeroListPanel }) => {
    const { cells } = HeroListPanel.ui.book6.ui.list;
    // Only cards that have a cell now can be found, and a cell may have no data.
    return cells.find((card) => (card as HeroCard).data?.name === '哪吒');
  });
  await game.tap(({ HeroBookLvupPanel }) => HeroBookLvupPanel.ui.btnUp);
  // The top is reached when there is nothing left to press and the full attributes are shown
  // instead.
  await game.until(({ HeroBookLvupPanel: { ui } }) => !ui.btnUp.visible && ui.attrAll.visible);
  await game.read(({ HeroBookLvupPanel }) => HeroBookLvupPanel.onBgTouch());

  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.tab.tabs[2]);
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.bonds.cellOf(0)?.childByName('txtName2'));
  await game.tap(({ JibanUpgradePanel }) => (JibanUpgradePanel.ui.levels.cellOf(0) as JibanLevel).ui.btnActive);
  await game.until(({ JibanUpgradePanel }) => JibanUpgradePanel.ui.txtLv.text === '1级');
  expect(game.complaints).toEqual([]);
});
