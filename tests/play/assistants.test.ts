/*
 * Plays one player through his pets and then his spirits, in a single browser that both tests
 * share. Both set out from `AssistancePanel`, which is opened beforehand. The first ends with
 * `PetMainPanel` still open, and the second closes it before it goes on, so their order matters.
 * The names, levels and seals expected here depend on what the sandbox gives the player at the
 * start.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { SealRow } from '../../src/module/assistan/lingshi/SealRow';
import type { PetListItem } from '../../src/module/assistan/pet/PetListItem';
import type { PetListEntry, TutengInfo } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn2);
  await game.until(({ AssistancePanel }) => AssistancePanel.inStage());
});

afterAll(() => game.leave());

test('the player wakes a guardian pet, raises one by level and star, and links a divine one to it', async () => {
  const tapPet = (name: string, part: 'boxWake' | 'imgHead') =>
    game.tap(
      ({ PetListPanel }, wanted: string, place: 'boxWake' | 'imgHead') => {
        const { cells } = PetListPanel.ui.list;
        // Only pets that have a cell are found, as nothing is scrolled here. Without one, reading
        // `ui` of undefined throws, and the tap tries again in the next frame until its patience
        // ends.
        const row = cells.find((cell) => (cell.dataSource as PetListEntry).petBase.name === wanted);
        return (row as PetListItem).ui[place];
      },
      name,
      part,
    );
  const leave = async () => {
    await game.tap(({ PetDetailPanel }) => PetDetailPanel.ui.btnBack);
    // The next pet is tapped in the list, so the details must be gone and the main pet screen
    // visible again.
    await game.until(({ PetDetailPanel, PetMainPanel }) => !PetDetailPanel.isOpen && PetMainPanel.visible);
  };

  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnPet);
  await game.until(({ PetListPanel }) => PetListPanel.inStage());
  await tapPet('驺吾', 'boxWake');
  await game.until(({ PetNewPanel }) => PetNewPanel.inStage());
  expect(await game.read(({ PetNewPanel }) => PetNewPanel.ui.txtName.text)).toBe('驺吾');
  await game.tap(({ PetNewPanel }) => PetNewPanel.ui.txtName);
  await game.until(({ PetListPanel }) => {
    const entries = PetListPanel.ui.list.array as PetListEntry[];
    // A pet that is awake has no `activeCost` left; the wait lasts until the list has learnt of
    // it.
    return entries.some(({ petBase, activeCost }) => petBase.name === '驺吾' && !activeCost);
  });

  const levels = () => game.read(({ PetDetailPanel: { ui } }) => `${ui.txtLv.text} ${ui.txtNextLv.text}`);
  await tapPet('玄武', 'imgHead');
  await game.until(({ PetDetailPanel }) => PetDetailPanel.inStage());
  expect(await levels()).toBe('41 42');
  await game.tap(({ PetDetailPanel }) => PetDetailPanel.ui.btnAction);
  // The new level comes only with the server's answer, so the text is read again and again until
  // 41 42 has become 42 43.
  await expect.poll(levels).toBe('42 43');
  await game.tap(({ PetDetailPanel }) => PetDetailPanel.ui.tab.tabs[1]);
  // The same button serves both tabs. Pressed before its label has changed, it could still raise
  // the level instead of the star.
  await game.until(({ PetDetailPanel }) => PetDetailPanel.ui.btnAction.label === '升星');
  await game.tap(({ PetDetailPanel }) => PetDetailPanel.ui.btnAction);
  await game.celebrate();
  await leave();

  await tapPet('九尾灵狐', 'imgHead');
  await game.tap(({ PetDetailPanel }) => PetDetailPanel.ui.imgAdd);
  await game.until(({ ShenweiLinkPanel }) => ShenweiLinkPanel.inStage());
  await game.tap(({ ShenweiLinkPanel }) => ShenweiLinkPanel.ui.list.cells[0]);
  // The second skill shows that the choice has been taken in; only then is the link pressed.
  await game.until(({ ShenweiLinkPanel }) => ShenweiLinkPanel.ui.skill2.visible);
  await game.tap(({ ShenweiLinkPanel }) => ShenweiLinkPanel.ui.btnLink);
  await game.until(({ ShenweiLinkRetPanel }) => ShenweiLinkRetPanel.inStage());
  await game.tap(({ ShenweiLinkRetPanel }) => ShenweiLinkRetPanel.ui.pet1);
  await game.until(({ ShenweiLinkRetPanel, PetDetailPanel }) => !ShenweiLinkRetPanel.isOpen && PetDetailPanel.visible);
  expect(await game.read(({ PetDetailPanel: { ui } }) => [ui.petLinked.visible, ui.txtName.text])).toEqual([
    true,
    '九尾灵狐',
  ]);
  await leave();
  expect(game.complaints).toEqual([]);
});

test('he wakes a spirit, gives one a star, and fits it with seals', async () => {
  const tapSpirit = (name: string) =>
    game.tap(({ LingshiListPanel }, wanted: string) => {
      // While no cell bears the name this gives undefined, and the tap goes on waiting.
      return LingshiListPanel.ui.list.cells.find((cell) => (cell.dataSource as TutengInfo).base.name === wanted);
    }, name);

  // The pet screen would lie over `btnFL`, and a tap waits until nothing does, so it is closed by
  // its own method.
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.PetMainPanel.close())`);
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnFL);
  await game.until(({ LingshiListPanel }) => LingshiListPanel.inStage());
  await tapSpirit('应龙');
  await game.until(({ LingshiGetPanel }) => LingshiGetPanel.inStage());
  expect(await game.read(({ LingshiGetPanel }) => LingshiGetPanel.ui.txtName.text)).toBe('应龙');
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.LingshiGetPanel.onBgTouch())`);
  await game.until(({ LingshiGetPanel }) => !LingshiGetPanel.isOpen);

  // Here the same press opens `LingshiPanel`, where 应龙 brought up `LingshiGetPanel`.
  await tapSpirit('烛龙');
  await game.until(({ LingshiPanel }) => LingshiPanel.inStage() && LingshiPanel.ui.btnAction.label === '升星');
  await game.tap(({ LingshiPanel }) => LingshiPanel.ui.btnAction);
  await game.celebrate();

  // An empty slot has no data and gives undefined, so the result always has two entries, in the
  // order of the slots.
  const worn = () =>
    game.read(({ LingshiPanel: { ui } }) => [ui.slot1, ui.slot2].map((slot) => slot.ui.grid.data?.name));
  await game.tap(({ LingshiPanel }) => LingshiPanel.ui.tab.tabs[2]);
  await game.tap(({ LingshiPanel }) => LingshiPanel.ui.slot1);
  await game.tap(({ LingshiEquipPuton }) => (LingshiEquipPuton.ui.list.cells[0] as SealRow).ui.btnDo);
  await expect.poll(worn).toEqual(['极品天枢印', undefined]);
  // The choice of seals has to be closed before `btnPutOn` can be pressed.
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.LingshiEquipPuton.onBgTouch())`);
  await game.tap(({ LingshiPanel }) => LingshiPanel.ui.btnPutOn);
  // The button fills the second slot and leaves the seal in the first one where it is.
  await expect.poll(worn).toEqual(['极品天枢印', '极品瑶光印']);
  await game.tap(({ LingshiPanel }) => LingshiPanel.ui.btnBack);
  await game.until(({ LingshiListPanel }) => LingshiListPanel.inStage());
  // The list of complaints is never emptied, so this covers both tests and the opening before
  // them.
  expect(game.complaints).toEqual([]);
});
