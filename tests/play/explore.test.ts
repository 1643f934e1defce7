/*
 * Explores three places in one shared game: a maze, an icy path and a wilderness where a second
 * player joins. Each place is asked for by its panel number through ask(), and then played by
 * pressing what its panels offer. The maze is a fixed route, in which every step relies on the one
 * before. In the wilderness both clients are read, because what one player does must show up on
 * the other's side.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

const MAZE = 2204;
const ICY_PATH = 1085;
const WILDERNESS = 2201;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const ask = (panelID: number) => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), panelID);

/** Touches a place of the maze, which lies on its floor among the others. */
const touch = (id: number) =>
  game.tap(({ MazePanel }, name) => MazePanel.ui.boxMap.childAt(0)?.childAt(1)?.childByName(name), String(id));

test('the player walks the maze to its end: past monsters, a spring, a merchant and a wish', async () => {
  await ask(MAZE);
  await game.tap(({ MazeDiffPanel }) => MazeDiffPanel.ui.boxHard);
  await game.tap(({ MazeDiffPanel }) => MazeDiffPanel.ui.btnOK);

  await touch(2);
  await game.tap(({ MazeFightPanel }) => MazeFightPanel.ui.btnGo);
  await game.fight();

  await touch(4);
  await game.tap(({ MazeRevivePanel }) => MazeRevivePanel.ui.list.owner.cells[0]);
  await game.tap(({ MazeRevivePanel }) => MazeRevivePanel.ui.btnOK);

  await touch(6);
  await game.tap(({ MazeShopPanel }) => MazeShopPanel.ui.btnGo);
  // The button's new label tells that the shop has been entered; only then is something bought.
  await game.until(({ MazeShopPanel }) => MazeShopPanel.ui.btnGo.label === '暂离');
  await game.tap(({ MazeShopPanel }) => MazeShopPanel.ui.list.cells[0].find('btnBuy'));
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  await game.read(({ CommonRewardPanel }) => CommonRewardPanel.close());
  await game.read(({ MazeShopPanel }) => MazeShopPanel.close());

  // The others are left to the heroes.
  const skip = async (id: number) => {
    // With the box ticked there is no fight to watch, so just the result has to be put away.
    await touch(id);
    await game.tap(({ MazeFightPanel }) => MazeFightPanel.ui.ckbSkip);
    await game.tap(({ MazeFightPanel }) => MazeFightPanel.ui.btnGo);
    await game.closeResult();
  };
  await skip(7);
  // The wish opens by itself after the fight at place 7, so no place is touched for it. The same
  // panel opens again at place 9, which is why its closing is awaited first.
  await game.tap(({ MazeWishPanel }) => MazeWishPanel.ui.buff2);
  await game.until(({ MazeWishPanel }) => !MazeWishPanel.isOpen);
  await touch(9);
  await game.tap(({ MazeWishPanel }) => MazeWishPanel.ui.buff1);
  await game.until(({ MazeWishPanel }) => !MazeWishPanel.isOpen);
  await skip(10);
  await game.until(({ MazePanel }) => MazePanel.visible && MazePanel.ui.boxPass.visible);

  await game.tap(({ MazePanel }) => MazePanel.ui.btnBack);
  await game.until(({ MazePanel }) => !MazePanel.isOpen);
  expect(game.complaints).toEqual([]);
});

test('on the icy path the first enemy falls, and the next one waits', async () => {
  await ask(ICY_PATH);
  await game.tap(({ IceSwordDoorPanel }) => IceSwordDoorPanel.ui.door1.find('btnGo'));
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.tap(({ IceSwordPanel }) => IceSwordPanel.ui.btnGo);
  await game.tap(({ IceSwordEnemyPanel }) => IceSwordEnemyPanel.ui.btnFight);
  await game.fight();
  // The enemies are the children of one layer of the map, and their names are their numbers.
  const enemies = () =>
    game.read(({ IceSwordPanel }) =>
      IceSwordPanel.ui.boxMap
        .childAt(0)!
        .childAt(2)!
        .children.map(({ name }) => name),
    );
  // Enemy 1 is gone and eight are left. Polling allows for the map being redrawn after the fight.
  await expect.poll(enemies).toEqual(['2', '3', '4', '5', '6', '7', '8', '9']);
  await game.tap(({ IceSwordPanel }) => IceSwordPanel.ui.btnBack);
  expect(game.complaints).toEqual([]);
});

test('two players meet in the wilderness, and one sees the other walk and go', async () => {
  const friend = await game.invite('wanderer');
  // Only objects with an id of 200 or more are counted. The player's own hero is not among them,
  // as the count must be 0 again once the friend has gone.
  const count = () => game.read(({ MmoRoom }) => MmoRoom.objList.filter(({ objID }) => objID >= 200).length);
  await ask(WILDERNESS);
  await game.until(({ MmoRoom }) => MmoRoom.hero);
  await friend.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), WILDERNESS);
  await expect.poll(count).toBe(1);

  // Gives the x of the first other player, or undefined as long as there is none; the poll below
  // waits for that to pass.
  const placeOfOther = () =>
    friend.read(({ MmoRoom }) => MmoRoom.objList.flatMap(({ objID, x }) => (objID >= 200 ? [x] : []))[0]);
  await expect.poll(placeOfOther).toBeDefined();
  const before = await placeOfOther();
  const ground = { x: 280, y: 420 };
  // A drag that ends where it began is a press on the ground.
  await game.drag(ground, ground);
  // The friend must see the walk: from x = 500, for example, the other hero has to get beyond 600.
  await expect.poll(placeOfOther).toBeGreaterThan(before + 100);

  await friend.tap(({ DevilMainPanel }) => DevilMainPanel.ui.btnBack);
  await expect.poll(count).toBe(0);
  expect([...game.complaints, ...friend.complaints]).toEqual([]);
});
