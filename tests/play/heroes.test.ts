/*
 * Improves heroes in one shared game: levels, stars, a link to a core hero, treasures and a skin.
 * Each test opens a hero from the list with openHero() and goes back with leaveHero(), which also
 * checks that the game had nothing to complain about. That way back matters, because the next test
 * starts from the list. Results are read from the panels, often by polling, as they follow the
 * server's answer.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { FabaoDetail, HeroSimple } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn1);
  await game.until(({ HeroListPanel }) => HeroListPanel.inStage());
});

afterAll(() => game.leave());

/**
 * The two texts are joined and read as one, such as "30/40" for level 30 of at most 40.
 */
const level = () => game.read(({ HeroDetail: { ui } }) => ui.txtLv.text + ui.txtMaxLv.text);

async function openHero(name: string) {
  // The card is looked up by the hero's name among the cells of the list, so the order does not
  // matter. The right camp must be chosen first if the list does not show him.
  await game.tap(({ HeroListPanel }, wanted: string) => {
    const { cells } = HeroListPanel.ui.list.owner;
    return cells.find((card) => (card.dataSource as HeroSimple).name === wanted);
  }, name);
  // The lower box has to be visible too, because the buttons are pressed next.
  await game.until(({ HeroDetail }) => HeroDetail.inStage() && HeroDetail.ui.boxBottom.visible);
}

async function leaveHero() {
  await game.tap(({ HeroPanel }) => HeroPanel.ui.btnBack);
  // Both are needed: the hero's panel is gone and the list can be seen again.
  await game.until(({ HeroListPanel, HeroPanel }) => HeroListPanel.visible && !HeroPanel.isOpen);
  expect(game.complaints).toEqual([]);
}

test('the player finds a hero, levels him up and breaks through', async () => {
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp1);
  await openHero('云游散仙');
  expect(await level()).toBe('30/40');

  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnUp);
  // One press gives one level, while the next button goes up to the limit of 40 in one go.
  await expect.poll(level).toBe('31/40');
  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnOneKey);
  await expect.poll(level).toBe('40/40');

  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnTupo);
  await game.tap(({ HeroBeforeBreakPanel }) => HeroBeforeBreakPanel.ui.btnOk);
  await game.celebrate();
  // Breaking through raises the limit from 40 to 60 and leaves the level as it is.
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
  await game.celebrate();
  // The star count must go from 3 to 4 after one hero has been given.
  await expect.poll(stars).toBe(4);
  await leaveHero();
});

test('a saint takes over the level of the core hero to whom he is linked', async () => {
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp6);
  await openHero('混元圣尊');
  await game.tap(({ HeroDetail }) => HeroDetail.ui.headOwn);
  await game.tap(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.list.cellOf(0));
  // The name shows that the choice has arrived, so the link is confirmed with the right core hero.
  await game.until(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.txtCore.text === '孙悟空');
  await game.tap(({ FaxiangLinkPanel }) => FaxiangLinkPanel.ui.btnOK);
  await game.until(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.inStage());
  // The gain is the difference between the levels: from 1 to 180 makes 179.
  expect(await game.read(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.ui.txtLvUp.text)).toBe('+179');
  await game.read(({ FaxiangLinkRetPanel }) => FaxiangLinkRetPanel.onBgTouch());
  // Only the start of the text is checked, so the limit after the slash may be anything.
  await expect.poll(level).toMatch(/^180/);
  await leaveHero();
});

test('a hero wears treasures, takes one from another hero and puts on a whole preset', async () => {
  // An empty slot gives an empty text, so the result has three entries in any case.
  const worn = () =>
    game.read(({ HeroEquip }) => {
      const { equip1, equip2, equip3 } = HeroEquip.ui;
      return [equip1, equip2, equip3].map((slot) => slot.data?.faPaoBase.name ?? '');
    });
  const openTreasures = async (name: string) => {
    await openHero(name);
    await game.tap(({ HeroPanel }) => HeroPanel.ui.tab.tabs[0]);
    await game.until(({ HeroEquip }) => HeroEquip.inStage());
  };
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp1);
  await openTreasures('哪吒');
  await game.tap(({ HeroEquip }) => HeroEquip.ui.btnWear);
  // One press has to fill all three slots, so no empty text may be left.
  await expect.poll(worn).not.toContain('');
  await leaveHero();

  // Only one hero may wear it.
  await openTreasures('唐三藏');
  await game.tap(({ HeroEquip }) => HeroEquip.ui.equip1);
  const rowOf = (name: string) =>
    game.tap(({ FabaoChangePanel: { ui } }, wanted: string) => {
      // The row is found in the data first, and its index then leads to the cell to press.
      const index = ui.list.array.findIndex((entry) => (entry as FabaoDetail).faPaoBase.name === wanted);
      return ui.list.cellOf(index);
    }, name);
  await rowOf('太极图');
  // Another hero wears this treasure, so a second panel asks from whom to take it.
  await game.tap(({ FabaoGrabPanel }) => FabaoGrabPanel.ui.list.cells[0].find('btnGrab'));
  // It lands in the first slot, the one that was pressed, and the other two stay empty.
  await expect.poll(worn).toEqual(['太极图', '', '']);
  await game.read(({ FabaoChangePanel }) => FabaoChangePanel.onBgTouch());

  await game.tap(({ HeroEquip }) => HeroEquip.ui.btnPreset);
  await game.tap(({ FabaoPresetPanel }) => FabaoPresetPanel.ui.btnCreate1);
  await game.tap(({ FabaoEditPanel }) => FabaoEditPanel.ui.list.cellOf(0));
  // The second slot is chosen before the list is pressed again, so the next treasure goes there
  // and does not replace the first.
  await game.tap(({ FabaoEditPanel }) => FabaoEditPanel.ui.equip2);
  await game.tap(({ FabaoEditPanel }) => FabaoEditPanel.ui.list.cellOf(0));
  await game.tap(({ FabaoEditPanel }) => FabaoEditPanel.ui.btnOK);
  // The preset must be stored and the editor closed before the new row can be pressed.
  await game.until(({ FabaoPresetPanel, FabaoEditPanel }) => {
    return !FabaoEditPanel.isOpen && FabaoPresetPanel.ui.list.array.length === 1;
  });
  await game.tap(({ FabaoPresetPanel }) => FabaoPresetPanel.ui.list.cellOf(0)?.find('txtName'));
  await game.tap(({ FabaoPresetPanel }) => FabaoPresetPanel.ui.btnUse);
  // The preset replaces everything the hero wore: the treasure he took is gone from the first
  // slot, and the third stays empty because the preset has only two.
  await expect.poll(worn).toEqual(['东皇钟', '九龙神火罩', '']);
  await game.read(({ FabaoPresetPanel }) => FabaoPresetPanel.onBgTouch());
  await leaveHero();
});

test('a hero puts on a skin', async () => {
  await game.tap(({ HeroListPanel }) => HeroListPanel.ui.camps.ui.btnCamp5);
  await openHero('孙悟空');
  await game.tap(({ HeroDetail }) => HeroDetail.ui.btnSkin);
  await game.tap(({ SkinSelectPanel }) => SkinSelectPanel.ui.list.cellOf(0));
  await game.tap(({ SkinSelectPanel }) => SkinSelectPanel.ui.btnPutOn);
  await game.celebrate();
  // The hero's panel must still be open after the celebration, since leaveHero() presses its back
  // button.
  expect(await game.read(({ HeroPanel }) => HeroPanel.isOpen)).toBe(true);
  await leaveHero();
});
