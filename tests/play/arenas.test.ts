/*
 * Plays the arenas in a browser with two players in one sandbox: ann, and bob whom she invites.
 * The tests build on one another and must run in order. The first is ann's alone, the second
 * brings both into the hall of teams, and the third starts from that hall, where ann has no team
 * since the last one was dissolved. Most steps need no wait of their own, because a tap waits
 * until its node can be pressed.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { DuelRow } from '../../src/module/comp/contest/DuelRow';
import type { PlayerRow } from '../../src/module/comp/contest/PlayerRow';
import type { JjcTeamBattleItem } from '../../src/module/jingji/jjcTeam/JjcTeamBattleItem';
import { Game } from './Game';

/**
 * Tiles are counted from 0 among the children of `spImg`; `HALL` and `FIELD` are places in the row
 * of tabs.
 */
const POINTS = 0;
const TEAMS = 2;
const [HALL, FIELD] = [1, 2];

let ann: Game;
let bob: Game;

beforeAll(async () => {
  ann = await Game.enter();
  bob = await ann.invite('bob');
});

// Bob needs no leave of his own: his page is in the same browser, which closes here.
afterAll(() => ann.leave());

/** From the hall of arenas to the one on a tile. */
async function enter(game: Game, tile: number) {
  if (!(await game.read(({ JingjiMainPanel }) => JingjiMainPanel.isOpen))) {
    await game.tap(({ MenuBar }) => MenuBar.ui.btn4);
  }
  // A look is sent to the page as source text and can't see variables of the test, so `tile` has
  // to go along as an argument.
  await game.tap(({ JingjiMainPanel }, index: number) => JingjiMainPanel.ui.spImg.children[index], tile);
}

test('the player loses a fight for points, wins the next one, and watches it again', async () => {
  await enter(ann, POINTS);
  const score = () => ann.read(({ JjcPanel }) => Number(JjcPanel.ui.txtScore.text));
  // The score is read once and all later ones are reckoned from it, so the screen must be there
  // first.
  await ann.until(({ JjcPanel }) => JjcPanel.inStage() && JjcPanel.ui.listTeam.cells.length > 0);
  const before = await score();
  // Each gain is counted from `before`, not from the previous fight: from 1500 the loss would lead
  // to 1482, and the win back to 1500.
  for (const [end, gain] of [
    ['lose', -18],
    ['win', 0],
  ] as const) {
    await ann.command(end);
    await ann.tap(({ JjcPanel }) => JjcPanel.ui.listTeam.cells[0].childByName('btnFight'));
    await ann.fight();
    await ann.until(({ JjcPanel }, wanted) => Number(JjcPanel.ui.txtScore.text) === wanted, before + gain);
  }

  await ann.tap(({ JjcPanel }) => JjcPanel.ui.btn3);
  const stamps = () =>
    ann.read(({ JjcLogPanel }) => JjcLogPanel.ui.list.cells.map((row) => (row as DuelRow).ui.txtLeft.text));
  await ann.until(({ JjcLogPanel }) => JjcLogPanel.inStage());
  // The latest fight stands first: the win, then the loss.
  expect((await stamps()).slice(0, 2)).toEqual(['胜', '败']);
  await ann.tap(({ JjcLogPanel }) => (JjcLogPanel.ui.list.cells[0] as DuelRow).ui.btnPlay);
  await ann.leaveFight();
  await ann.closeResult();
  // The log has to go first, since a tap on `btnClose` waits as long as another screen lies over
  // it.
  await ann.read(({ JjcLogPanel }) => JjcLogPanel.close());
  await ann.tap(({ JjcPanel }) => JjcPanel.ui.btnClose);
  expect(ann.complaints).toEqual([]);
});

const turn = (game: Game, tab: number) =>
  game.tap(({ JjcTeamMainPanel }, index: number) => JjcTeamMainPanel.ui.tab.tabs[index], tab);

async function found(game: Game, name: string) {
  await game.tap(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.btnCreate);
  await game.until(({ JjcTeamCreatePanel }) => JjcTeamCreatePanel.inStage());
  // `read` can change things in the page as well: the name is put straight into the field, without
  // any typing.
  await game.read(({ JjcTeamCreatePanel }, text: string) => {
    JjcTeamCreatePanel.ui.txtName.text = text;
  }, name);
  await game.tap(({ JjcTeamCreatePanel }) => JjcTeamCreatePanel.ui.btnOK);
  await game.until(
    ({ JjcTeamHallPanel, JjcTeamCreatePanel }, text) =>
      !JjcTeamCreatePanel.isOpen && JjcTeamHallPanel.ui.txtName.text === text,
    name,
  );
}

/**
 * Exactly `wanted` of the three places must be taken, and the team must be on show, before this is
 * done.
 */
const members = (game: Game, wanted: number) =>
  game.until(({ JjcTeamHallPanel }, count) => {
    const { boxTeam, item1, item2, item3 } = JjcTeamHallPanel.ui;
    return boxTeam.visible && [item1, item2, item3].filter(({ ui }) => ui.boxMember.visible).length === count;
  }, wanted);

test('a team is founded, joined by a friend, put into another order and dissolved', async () => {
  for (const game of [ann, bob]) {
    await enter(game, TEAMS);
    await turn(game, HALL);
    await game.until(({ JjcTeamHallPanel }) => JjcTeamHallPanel.inStage());
  }
  await found(ann, '逍遥九天');
  await bob.tap(({ JjcTeamHallPanel }) => {
    const { list } = JjcTeamHallPanel.ui;
    // Bob's hall was open before the team was founded, so it may not be in his list yet; undefined
    // makes the tap look again in the next frame.
    const index = list.array.findIndex((team) => (team as { teamName: string }).teamName === '逍遥九天');
    if (index < 0) return undefined;
    // The look runs in every frame, so the list is scrolled only while the row has no cell; a tap
    // needs a place that rests.
    if (!list.cellOf(index)) list.scrollTo(index);
    return list.cellOf(index)?.childByName('btnJoin');
  });
  await members(bob, 2);
  await members(ann, 2);

  const handle = (name: 'item1' | 'item2') =>
    ann.place(({ JjcTeamHallPanel }, item: 'item1') => JjcTeamHallPanel.ui[item].ui.btnDrag, name);
  const captain = () => ann.read(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.item2.ui.imgCaptain.visible);
  await ann.drag(await handle('item1'), await handle('item2'));
  await ann.until(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.item2.ui.imgCaptain.visible);
  // Looks a second time after 300 ms, so that an order which is shown and then taken back doesn't
  // pass.
  await ann.pause(300);
  expect(await captain()).toBe(true);

  await ann.tap(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.btnDissolve);
  await ann.tap(({ Alert }) => Alert.ui.btnYes);
  for (const game of [ann, bob]) await game.until(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.boxList.visible);
  expect([...ann.complaints, ...bob.complaints]).toEqual([]);
});

test('another one finds its members, signs up, and beats a team without watching', async () => {
  await found(ann, '扶摇直上');
  await ann.tap(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.item2.ui.txtCall);
  for (const count of [2, 3]) {
    await ann.tap(({ JjcTeamCallPanel }) => {
      return (JjcTeamCallPanel.ui.list.cells as PlayerRow[]).find(({ ui }) => ui.btn1.visible)?.ui.btn1;
    });
    // The next call waits until this member has come; otherwise the same row might be pressed
    // again.
    await members(ann, count);
  }
  await ann.read(({ JjcTeamCallPanel }) => JjcTeamCallPanel.close());
  await ann.tap(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.btnSignUp);
  await ann.tap(({ Alert }) => Alert.ui.btnYes);
  await ann.until(({ JjcTeamHallPanel }) => JjcTeamHallPanel.ui.imgSigned.visible);

  await turn(ann, FIELD);
  await ann.tap(({ JjcTeamBattlePanel }) => JjcTeamBattlePanel.ui.ckbSkip);
  await ann.tap(({ JjcTeamBattlePanel }) => (JjcTeamBattlePanel.ui.list.cells[0] as JjcTeamBattleItem)?.ui.lblFight);
  // With the fight skipped there is none to leave, so the result is closed without `leaveFight`.
  await ann.closeResult();
  await ann.until(({ JjcTeamBattlePanel }) => {
    // Without cells `row` is undefined and reading its `ui` throws, which `until` takes for "not
    // yet".
    const [row] = JjcTeamBattlePanel.ui.list.cells as JjcTeamBattleItem[];
    return JjcTeamBattlePanel.ui.txtScore.text === '1518' && row.ui.lblDone.visible;
  });
  expect(ann.complaints).toEqual([]);
});
