import { afterAll, beforeAll, expect, test } from 'vitest';
import type { HeroSimple } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn1);
  await game.until(({ HeroListPanel }) => HeroListPanel.inStage());
});

afterAll(() => game.leave());

const level = () => game.read(({ HeroDetail: { ui } }) => ui.txtLv.text + ui.txtMaxLv.text);

async function openHero(name: string) {
  await game.tap(({ HeroListPanel }, wanted: string) => {
    const { cells } = HeroListPanel.ui.list.owner;
    return cells.find((card) => (card.dataSource as HeroSimple).name === wanted);
  }, name);
  await game.until(({ HeroDetail }) => HeroDetail.inStage() && HeroDetail.ui.boxBottom.visible);
}

test('the player finds a hero, levels him up and breaks through', async () => {
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp1);
  await openHero('云游散仙');
  expect(await level()).toBe('30/40');

  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnUp);
  await expect.poll(level).toBe('31/40');
  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnOneKey);
  await expect.poll(level).toBe('40/40');

  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnTupo);
  await game.tap(({ HeroBeforeBreakPanel }) => HeroBeforeBreakPanel.ui.btnOk);
  await game.until(({ CommonUpPanel }) => CommonUpPanel.inStage());
  // Its first moments take no press.
  await game.pause(2000);
  await game.tap(({ CommonUpPanel }) => CommonUpPanel.ui.txtTitle);
  await game.until(({ CommonUpPanel }) => !CommonUpPanel.isOpen);
  expect(await level()).toBe('40/60');

  await game.tap(({ HeroPanel }) => HeroPanel.ui.btnBack);
  await game.until(({ HeroListPanel, HeroPanel }) => HeroListPanel.visible && !HeroPanel.isOpen);
  expect(game.complaints).toEqual([]);
});
