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

async function leaveHero() {
  await game.tap(({ HeroPanel }) => HeroPanel.ui.btnBack);
  await game.until(({ HeroListPanel, HeroPanel }) => HeroListPanel.visible && !HeroPanel.isOpen);
  expect(game.complaints).toEqual([]);
}

/** Lets the player see what a hero has gained. */
async function celebrate() {
  await game.until(({ CommonUpPanel }) => CommonUpPanel.inStage());
  // Its first moments take no press.
  await game.pause(2000);
  await game.tap(({ CommonUpPanel }) => CommonUpPanel.ui.txtTitle);
  await game.until(({ CommonUpPanel }) => !CommonUpPanel.isOpen);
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
  await celebrate();
  expect(await level()).toBe('40/60');
  await leaveHero();
});

test('a hero gains a star from those whom the player gives for it', async () => {
  await openHero('蟹将');
  await game.tap(({ HeroPanel }) => HeroPanel.ui.tab.tabs[2]);
  await game.until(({ HeroUpStar }) => HeroUpStar.inStage() && HeroUpStar.ui.boxTop.visible);
  const stars = () => game.read(({ HeroUpStar }) => HeroUpStar.ui.stars.data);
  expect(await stars()).toBe(3);
  // His double is there already, for nobody needs it.
  await game.tap(({ HeroUpStar }) => HeroUpStar.ui.costs.ui.item1);
  await game.tap(({ CommonSelectPanel }) => CommonSelectPanel.ui.list.cellOf(0));
  await game.tap(({ CommonSelectPanel }) => CommonSelectPanel.ui.btnOK);
  await game.tap(({ HeroUpStar }) => HeroUpStar.ui.btnUp);
  await celebrate();
  await expect.poll(stars).toBe(4);
  await leaveHero();
});

test('a saint takes over the level of the core hero to whom he is linked', async () => {
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp6);
  await openHero('混元圣尊');
  await game.tap(({ HeroDetail }) => HeroDetail.ui.headOwn);
  await game.tap(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.list.cellOf(0));
  await game.until(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.txtCore.text === '孙悟空');
  await game.tap(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.btnOK);
  await game.until(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.inStage());
  expect(await game.read(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.ui.txtLvUp.text)).toBe('+179');
  await game.read(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.onBgTouch());
  await expect.poll(level).toMatch(/^180/);
  await leaveHero();
});
