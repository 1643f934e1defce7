/*
 * Plays five small games in one shared game. Four are opened from the dungeon page by number, the
 * last directly by a message. Chance and timing decide much here, so the tests wait for a score, a
 * count or a panel to change instead of expecting fixed results. Most of them press the back
 * button at the end, to leave the dungeon page free for the next one.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

const [MARBLES, BALLS, FRUIT, CARDS] = [2202, 2203, 2205, 2206];

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.openDungeons();
});

afterAll(() => game.leave());

test('the player flicks a ball at monsters, as far as it goes, and sees how his run has ended', async () => {
  await game.enterDungeon(MARBLES);
  await game.tap(({ MarblePanel }) => MarblePanel.ui.btnStart);
  await game.until(({ MarblePanel }) => MarblePanel.ui.btnEnd.visible);
  // The ball is the third child of the field. Its place on the screen is needed, because the flick
  // starts there.
  const ball = await game.place(({ MarblePanel }) => MarblePanel.ui.field.children[2]);
  // The pull goes 4 to the side and 50 down, so the ball does not move on a perfectly straight
  // line.
  await game.drag(ball, { x: ball.x + 4, y: ball.y + 50 });
  // The run is ended only after a monster has been hit, so that there is a score.
  await game.until(({ MarblePanel }) => Number(MarblePanel.ui.txtScore.text) > 0);
  await game.tap(({ MarblePanel }) => MarblePanel.ui.btnEnd);
  await game.until(({ MarbleEndPanel }) => MarbleEndPanel.isReady && MarbleEndPanel.ui.txtVerdict.text === '再接再厉');
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.MarbleEndPanel.close())`);
  expect(await game.read(({ MarblePanel }) => MarblePanel.ui.btnStart.visible)).toBe(true);
  await game.tap(({ MarblePanel }) => MarblePanel.ui.btnBack);
});

test('he lets two balls of a column become one, and the next one waits for the answer', async () => {
  await game.enterDungeon(BALLS);
  await game.tap(({ Alert }) => Alert.ui.btnOK);
  await game.tap(({ Game2048Panel }) => Game2048Panel.ui.btnStart);
  await game.until(({ Game2048Panel }) => Game2048Panel.ui.next.visible);
  const { x, y } = await game.place(({ Game2048Panel }) => Game2048Panel.ui.board);
  // A drag without any distance is a press in one spot, so all balls go into the same column.
  const shoot = () => game.drag({ x, y }, { x, y });
  await shoot();
  await game.until(({ Game2048Panel }) => Game2048Panel.ui.board.children.length === 1);
  // The score stays at 0 until two balls have become one. How many shots that takes depends on the
  // balls, so the loop goes on until the text changes.
  while ((await game.read(({ Game2048Panel }) => Game2048Panel.ui.txtNow.text)) === '本轮积分：0') await shoot();
  await game.tap(({ Game2048Panel }) => Game2048Panel.ui.btnBack);
});

test('he slices fruit for half a minute, or until he has had enough', async () => {
  await game.enterDungeon(FRUIT);
  await game.tap(({ FruitNinjaPanel }) => FruitNinjaPanel.ui.btnStart);
  await game.tap(({ Alert }) => Alert.ui.btnOK);
  await game.until(({ FruitNinjaPanel }) => FruitNinjaPanel.ui.boxRun.visible);
  // Two long strokes, one to the right and one back lower down, are repeated until a fruit has
  // been hit. A single stroke may meet nothing.
  while ((await game.read(({ FruitNinjaPanel }) => FruitNinjaPanel.ui.txtScore.text)) === '本轮积分：0') {
    await game.drag({ x: 20, y: 300 }, { x: 340, y: 330 });
    await game.drag({ x: 340, y: 400 }, { x: 20, y: 420 });
  }
  await game.tap(({ FruitNinjaPanel }) => FruitNinjaPanel.ui.btnEnd);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ FruitNinjaEndPanel }) => FruitNinjaEndPanel.isReady && FruitNinjaEndPanel.isOpen);
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.FruitNinjaEndPanel.close())`);
  await game.tap(({ FruitNinjaPanel }) => FruitNinjaPanel.ui.btnBack);
});

test('he finds a pair below the whirlpools', async () => {
  await game.enterDungeon(CARDS);
  const flip = (place: number) =>
    game.tap(({ FanpaiPanel }, index: number) => FanpaiPanel.ui.board.children[index], place);
  const count = () => game.read(({ FanpaiPanel }) => FanpaiPanel.ui.board.children.length);
  const searches = () => game.read(({ FanpaiPanel }) => FanpaiPanel.ui.txtCount.text);
  await game.until(({ FanpaiPanel }) => FanpaiPanel.ui.board.children.length > 0);
  // The text is kept as it is and only compared for a change, so its wording does not matter.
  const before = await searches();
  await flip(0);
  await expect.poll(searches).not.toBe(before);
  // The board must be at rest before the second card is turned; a press during the movement might
  // be lost.
  await game.until(({ FanpaiPanel }) => !FanpaiPanel.ui.board.isMoving);
  await flip(7);
  // The two cards of a pair leave the board, and 14 must remain.
  await expect.poll(count).toBe(14);
  await game.tap(({ FanpaiPanel }) => FanpaiPanel.ui.btnBack);
});

test('he flies until he meets a pillar, and is offered another try', async () => {
  await game.read(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(2401, '2302'));
  await game.tap(({ FlappyBirdPanel }) => FlappyBirdPanel.ui.btnStart);
  // Nothing is pressed during the flight, so the run comes to its end by itself.
  await game.until(({ FlappyBirdEndPanel }) => FlappyBirdEndPanel.isReady && FlappyBirdEndPanel.isOpen);
  await game.tap(({ FlappyBirdEndPanel }) => FlappyBirdEndPanel.ui.btnAgain);
  // Another try must start a run at once, without the start button.
  await game.until(({ FlappyBirdPanel }) => FlappyBirdPanel.ui.field.run);
  // The complaints of the shared game are looked at in this last test, after all five games.
  expect(game.complaints).toEqual([]);
});
