/*
 * Works through the forge in one shared game: wearing and strengthening gear, collecting what was
 * gathered, taking gear apart, and the furnace. The tests read amounts from the bag with count()
 * before and after a step and compare them, so they need no fixed starting amount. What stands on
 * the gear places is read from the screen with shownAt(). Panels that cover others are closed
 * before the next press.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

const GOLD = 101;
const CROWN = 2611;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const count = (id: number) => game.read(({ BagModel }, item: number) => BagModel.getCountByID(item), id);

/**
 * Places are counted from 1 and children from 0, so place 12 is child 11.
 */
const tapPlace = (place: number) =>
  game.tap(({ StoveQianghua2 }, index: number) => StoveQianghua2.ui.boxPlaces.childAt(index), place - 1);

/** What a place shows: the item's id and the text at its foot. */
const shownAt = (place: number) =>
  game.read(({ StoveQianghua2 }, index: number) => {
    // The slot is found by name and has no type of its own here, so the cast names just the two
    // parts that are read.
    const slot = StoveQianghua2.ui.boxPlaces.childAt(index)?.childByName('grid') as unknown as {
      data: { id: number } | null;
      ui: { txtCnt: { text: string } };
    };
    // An empty place gives [undefined, ''], a worn piece without a level gives its id and ''.
    return [slot.data?.id, slot.ui.txtCnt.text];
  }, place - 1);

test('the player changes a piece, puts on the best, and strengthens all places with one key', async () => {
  await game.tap(({ TiangongPanel }) => TiangongPanel.ui.btnBag);
  await game.tap(({ BagPanel }) => BagPanel.ui.tab.owner.childAt(1));
  await game.tap(({ BagPanel }) => BagPanel.ui.gridList.list.cells[0]);
  // The tip has three buttons whose use varies, so the right one is found by its label. It must be
  // visible too, since a hidden button may still carry a label.
  await game.tap(({ ItemTip }) => {
    const { btn1, btn2, btn3 } = ItemTip.ui;
    return [btn1, btn2, btn3].find((button) => button.visible && button.label === '装备');
  });

  await tapPlace(1);
  // The piece is looked up by its id, not by its position, so the order of the list does not
  // matter.
  await game.tap(({ EquipChangePanel }, id: number) => {
    return EquipChangePanel.ui.list.list.cells.find((cell) => (cell.dataSource as { id: number }).id === id);
  }, CROWN);
  // The label changes to this word once the choice has been taken in; pressing earlier could act
  // on no choice.
  await game.until(({ EquipChangePanel }) => EquipChangePanel.ui.btnDo.label === '替换');
  await game.tap(({ EquipChangePanel }) => EquipChangePanel.ui.btnDo);
  await game.until(({ EquipChangePanel }) => !EquipChangePanel.isOpen);
  await expect.poll(() => shownAt(1)).toEqual([CROWN, '']);

  // The last place is still empty here, which gives the next press something to fill.
  expect(await shownAt(12)).toEqual([undefined, '']);
  await game.tap(({ StoveQianghua2 }) => StoveQianghua2.ui.btnWear);
  await game.until(({ StoveQianghua2 }) => !StoveQianghua2.ui.redWear.visible);
  expect(await shownAt(12)).not.toContain(undefined);

  await game.tap(({ ForgePanel }) => ForgePanel.ui.tab.owner.childAt(1));
  // On the second tab the foot of a place shows its level. Only the second value is compared,
  // because the id of the piece does not matter.
  await expect.poll(() => shownAt(12).then(([, level]) => level)).toBe('+3');
  await game.tap(({ StoveQianghua2 }) => StoveQianghua2.ui.btnUpAll);
  // One press lifts the place by one level, from +3 to +4.
  await expect.poll(() => shownAt(12).then(([, level]) => level)).toBe('+4');
  // The new levels may be told before the light has gone over all places; until then both buttons rest.
  await game.place(({ StoveQianghua2 }) => StoveQianghua2.ui.imgSelect);
  await game.tap(({ StoveQianghua2 }) => StoveQianghua2.ui.btnUpAll);
  await game.until(({ StoveQianghuaMaster }) => StoveQianghuaMaster.inStage());
  expect(await game.read(({ StoveQianghuaMaster }) => StoveQianghuaMaster.ui.txtNext.text)).toBe('1');
  await game.tap(({ StoveQianghuaMaster }) => StoveQianghuaMaster.ui.box);
  await game.until(({ StoveQianghuaMaster }) => !StoveQianghuaMaster.isOpen);
  await game.tap(({ ForgePanel }) => ForgePanel.ui.btnBack);
  expect(game.complaints).toEqual([]);
});

test('he collects what was gathered, and gathers more at once', async () => {
  await game.evaluate(`import('/src/net/MsgSender.ts').then(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(1020, ''))`);
  await game.until(({ StoveJuling }) => StoveJuling.ui.list.list.array.length > 0);
  // The reward must be closed completely before the amounts are read or another button is pressed.
  const collect = async () => {
    await game.tap(({ StoveRewardPanel }) => StoveRewardPanel.ui.imgBar);
    await game.until(({ StoveRewardPanel }) => !StoveRewardPanel.isOpen);
  };

  // This amount is read before the press, so that the gain can be seen as a difference.
  const gold = await count(GOLD);
  await game.tap(({ StoveJuling }) => StoveJuling.ui.btnGet);
  await collect();
  expect(await count(GOLD)).toBeGreaterThan(gold);
  // Collecting also empties the list, so nothing can be fetched twice.
  expect(await game.read(({ StoveJuling }) => StoveJuling.ui.list.list.array)).toEqual([]);

  await game.tap(({ StoveJuling }) => StoveJuling.ui.btnQuick);
  // The amounts are read anew, because the first collection has already added gold.
  const [before, jade] = [await count(GOLD), await count(102)];
  await game.tap(({ StoveJulingView }) => StoveJulingView.ui.btnFree);
  await collect();
  // The gold grows while the count of item 102 stays the same: this round costs nothing.
  // Afterwards the paid button takes its turn.
  expect([(await count(GOLD)) > before, await count(102)]).toEqual([true, jade]);
  await game.until(({ StoveJulingView }) => StoveJulingView.ui.btnPaid.visible);
  // Other popups wait for this one to end.
  await game.read(({ StoveJulingView }) => StoveJulingView.close());
  expect(game.complaints).toEqual([]);
});

test('he takes gear apart, and has a set made of what the server offers', async () => {
  await game.evaluate(`import('/src/net/MsgSender.ts').then(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(1099, ''))`);
  await game.until(({ StoveFenjie2 }) => StoveFenjie2.inStage());
  // The test takes whatever piece the server lists first and remembers its id for the counts.
  const item = await game.read(({ StoveFenjie2 }) => (StoveFenjie2.ui.list.list.array[0] as { id: number }).id);
  const [pieces, gold] = [await count(item), await count(GOLD)];
  await game.tap(({ StoveFenjie2 }) => StoveFenjie2.ui.list.list.cells[0]);
  // One step down keeps one piece back. With 5 pieces, for example, 4 are taken apart and 1 stays
  // in the bag.
  await game.tap(({ FenjieCntPanel }) => FenjieCntPanel.ui.numStep.ui.btnReduce);
  await game.tap(({ FenjieCntPanel }) => FenjieCntPanel.ui.btnBuy);
  await game.until(({ StoveFenjie2 }) => StoveFenjie2.ui.boxReturns.visible);
  await game.tap(({ StoveFenjie2 }) => StoveFenjie2.ui.btnDo);
  await game.takeReward();
  expect([await count(item), (await count(GOLD)) > gold]).toEqual([1, true]);
  // With a single piece the count of 1 above would prove nothing, so there must have been more.
  expect(pieces).toBeGreaterThan(1);

  // The offer is pushed by the server, so its panel opens without a press in the game.
  await game.command('push EQUIP_HECHENG_QUICK_QUERY {"equipPos": 3, "needJinbi": 1200}');
  await game.tap(({ SEquipHeChengPanel }) => SEquipHeChengPanel.ui.btnYes);
  await game.tap(({ SEquipHeChengPanel }) => SEquipHeChengPanel.ui.btnNo);
  await game.tap(({ ForgePanel }) => ForgePanel.ui.btnBack);
  expect(game.complaints).toEqual([]);
});

/** Closes what the furnace shows in the end, and tells how many things it has given. */
async function takeResult() {
  // The list must be visible as well, since its length is read right afterwards.
  await game.until(({ StoveHeroHuituiResult: result }) => result.inStage() && result.ui.list.visible);
  const given = await game.read(({ StoveHeroHuituiResult }) => StoveHeroHuituiResult.ui.list.array.length);
  await game.tap(({ StoveHeroHuituiResult }) => StoveHeroHuituiResult.ui.spFx);
  await game.until(({ StoveHeroHuituiResult }) => !StoveHeroHuituiResult.isOpen);
  return given;
}

test('in the furnace he raises a hero, rolls one back and refines a fragment', async () => {
  await game.evaluate(`import('/src/net/MsgSender.ts').then(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(1103, ''))`);
  await game.tap(({ StovePanel }) => StovePanel.ui.list.owner.cells[0]);
  // Both costs are filled through the same selection panel, so it has to be closed before the
  // second slot is pressed.
  for (const slot of ['item1', 'item2'] as const) {
    await game.tap(({ StovePanel }, name: 'item1') => StovePanel.ui.costs.ui[name], slot);
    await game.tap(({ CommonSelectPanel }) => CommonSelectPanel.ui.list.cells[0]);
    await game.tap(({ CommonSelectPanel }) => CommonSelectPanel.ui.btnOK);
    await game.until(({ CommonSelectPanel }) => !CommonSelectPanel.isOpen);
  }
  await game.tap(({ StovePanel }) => StovePanel.ui.btnStar);
  // Raising gives exactly one thing, the hero himself; rolling back further down must give more
  // than one.
  expect(await takeResult()).toBe(1);

  await game.tap(({ StovePanel }) => StovePanel.ui.tab.ui.list.cells[1]);
  // Reads the id of the first hero in the list, which is also the one pressed below.
  const oldest = () => game.read(({ StovePanel }) => (StovePanel.ui.list.owner.array[0] as { id: number }).id);
  const hero = await oldest();
  await game.tap(({ StovePanel }) => StovePanel.ui.list.owner.cells[0]);
  await game.until(({ StovePanel }) => StovePanel.ui.boxPrice.visible);
  await game.tap(({ StovePanel }) => StovePanel.ui.btnRollback);
  await game.tap(({ StoveHeroHuitui }) => StoveHeroHuitui.ui.btnYes);
  expect(await takeResult()).toBeGreaterThan(1);
  // The hero who was rolled back must no longer stand first.
  expect(await oldest()).not.toBe(hero);

  await game.tap(({ StovePanel }) => StovePanel.ui.tab.ui.list.cells[3]);
  await game.until(({ StovePetPanel }) => StovePetPanel.inStage());
  const fragment = await game.read(({ StovePetPanel }) => (StovePetPanel.ui.list.list.array[0] as { id: number }).id);
  const fragments = await count(fragment);
  await game.tap(({ StovePetPanel }) => StovePetPanel.ui.list.list.cells[0]);
  // The gain is filled in after the choice, so the button is pressed only when there is something
  // to make.
  await game.until(({ StovePetPanel }) => StovePetPanel.ui.gain.data !== null);
  await game.tap(({ StovePetPanel }) => StovePetPanel.ui.btnDo);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  // Exactly one fragment is used up. The bag is polled because its count may change later than the
  // reward appears.
  await expect.poll(() => count(fragment)).toBe(fragments - 1);
  expect(game.complaints).toEqual([]);
});
