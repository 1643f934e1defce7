/*
 * Plays three kinds of dungeon in one shared game, each opened from the dungeon page by its
 * number. The usual path is to press the fight button of the dungeon's panel, go through fight(),
 * and choose with leave() where the end panel leads. Each test then waits for the dungeon's own
 * panel to show the progress, and the first two also close it, so that the next dungeon can be
 * opened.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { CombatEndPanel } from '../../src/module/combat/end/CombatEndPanel';
import type { RewardRow } from '../../src/module/comp/feature/RewardRow';
import { Game } from './Game';

const TOWER = 1057;
const STAR_MAP = 1002;
const WAVES = 2200;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.openDungeons();
});

afterAll(() => game.leave());

/** Fights, and does not watch. */
async function fight() {
  await game.beginFight();
  await game.leaveFight();
}

/**
 * The name is handed over as an argument. The literal type inside only gives the lookup one fixed
 * button type; at run time it is whichever button the caller named.
 */
const leave = (button: keyof CombatEndPanel['ui']) =>
  game.tap(({ CombatEndPanel }, name: 'btnNextCopy') => CombatEndPanel.ui[name], button);

test('the player climbs three floors of the tower, one fight after the other, and is back where he was', async () => {
  await game.enterDungeon(TOWER);
  const floor = () => game.read(({ PataPanel }) => PataPanel.ui.txtFloor.text);
  await game.until(({ PataPanel }) => PataPanel.inStage());
  expect(await floor()).toBe('第37层');
  await game.tap(({ PataPanel }) => PataPanel.ui.btnFight);
  await fight();
  // This button leads straight into the next fight, so the tower panel is not pressed again. Three
  // victories take the player from floor 37 to floor 40.
  await leave('btnNextCopy');
  await fight();
  await leave('btnNextCopy');
  await fight();
  await leave('btnClose');
  await game.until(({ PataPanel }) => PataPanel.visible && PataPanel.ui.txtFloor.text === '第40层');

  await game.tap(({ PataPanel }) => PataPanel.ui.btnBack);
  await game.until(({ PataPanel, CopyMainPanel }) => !PataPanel.isOpen && CopyMainPanel.visible);
  expect(game.complaints).toEqual([]);
});

test('he fights the last waves of a level: one by one, then in the background, where the choice of a buff is made for him', async () => {
  // The counter alone is not enough: the fight must also run and its panel be on the stage, or the
  // skip that follows would have nothing to press.
  const wave = (count: number) =>
    game.until(
      ({ CombatPlayer, CombatPanel }, wanted) =>
        CombatPlayer.qingshiCnt === wanted && CombatPlayer.isInCombat && CombatPanel.inStage(),
      count,
    );
  const skip = () => game.tap(({ CombatPanel }) => CombatPanel.ui.btnBack);
  await game.enterDungeon(WAVES);
  await game.until(({ QingshiMain }) => QingshiMain.inStage() && QingshiMain.ui.txtLevel.text === '3');
  await game.tap(({ QingshiMain }) => QingshiMain.ui.btnFight);
  await game.beginFight();
  await wave(10);
  await skip();
  await wave(11);
  // Leaving for another page does not end the fight: number 58 must still be there while the
  // dungeon page is shown.
  await game.tap(({ MenuBar }) => MenuBar.ui.btn3);
  await game.until(({ CopyMainPanel, CombatManager }) => CopyMainPanel.inStage() && CombatManager.hasCombat(58));
  // Nobody presses anything between wave 11 and wave 12, so reaching 12 shows that the fight went
  // on by itself.
  await game.until(({ CombatPlayer, CombatManager }) => CombatPlayer.qingshiCnt === 12 && CombatManager.hasCombat(58));
  expect(await game.read(({ QingshiBuffSelect }) => QingshiBuffSelect.isOpen)).toBe(false);
  await game.tap(({ MenuBar }) => MenuBar.ui.btn5);
  await game.leaveFight();
  await leave('btnBackTo');
  await game.until(({ QingshiMain }) => QingshiMain.visible && QingshiMain.ui.btnFight.label === '下一关');

  await game.tap(({ QingshiMain }) => QingshiMain.ui.btnBack);
  await game.until(({ QingshiMain }) => !QingshiMain.isOpen);
  expect(game.complaints).toEqual([]);
});

test('he turns back a heaven, claims its chests, and fights the next star of his own', async () => {
  await game.enterDungeon(STAR_MAP);
  await game.until(({ JiuTianPanel }) => JiuTianPanel.inStage() && JiuTianPanel.chapterID === 2);
  await game.tap(({ JiuTianPanel }) => JiuTianPanel.ui.btnPrev);
  await game.until(({ JiuTianPanel }) => JiuTianPanel.ui.txtName.text === '一重天');
  await game.tap(({ JiuTianPanel }) => JiuTianPanel.ui.chests.chestAt(0)!);
  // The press goes to the first child inside the claim box of the first row, not to the box
  // itself.
  await game.tap(({ JiuTianRewardPanel }) => {
    const [row] = JiuTianRewardPanel.ui.list.cells;
    return (row as RewardRow).ui.claim.children[0];
  });
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.CommonRewardPanel.close())`);
  // Tells for the first three chests whether they carry a child named "red". A chest that is not
  // found counts as false too.
  const chests = () =>
    game.read(({ JiuTianPanel: { ui } }) =>
      [0, 1, 2].map((index) => Boolean(ui.chests.chestAt(index)?.childByName('red'))),
    );
  // One row was claimed, yet none of the three may keep its mark. The marks are polled because
  // they may go out a little later than the reward appears.
  await expect.poll(chests).toEqual([false, false, false]);
  await game.evaluate(`import('/src/core/panel.ts').then(({ panels }) => panels.JiuTianRewardPanel.close())`);

  await game.tap(({ JiuTianPanel }) => JiuTianPanel.ui.btnNext);
  await game.until(({ JiuTianPanel }) => JiuTianPanel.ui.txtName.text === '二重天');
  expect(await game.read(({ JiuTianPanel }) => JiuTianPanel.ui.txtLevel.text)).toBe('玉衡宫');
  await game.tap(({ JiuTianPanel }) => JiuTianPanel.ui.btnFight);
  await fight();
  await leave('btnClose');
  // The star's name has moved on from the one read before the fight, which shows that the victory
  // was counted.
  await game.until(({ JiuTianPanel }) => JiuTianPanel.visible && JiuTianPanel.ui.txtLevel.text === '开阳宫');
  expect(game.complaints).toEqual([]);
});
