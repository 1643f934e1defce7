/*
 * Plays with slow answers and checks that impatient taps and late replies do no harm. One game,
 * entered before the first test, is shared by all of them, so they depend on their written order:
 * a delay set by one test stays in force until another delay command is sent. Each test taps or
 * sends messages through the page, waits for panels, and then compares what is visible or asks for
 * the complaints.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

let game: Game;

/** Every answer takes this long, as in a train. */
const DELAY = 1500;
const FRIENDS = 1037;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn1);
  await game.until(({ HeroListPanel }) => HeroListPanel.inStage());
  // Set only once the hero list is on stage, so the way there is not slowed.
  await game.command(`delay ${DELAY}`);
});

afterAll(() => game.leave());

const onTop = () =>
  game.read(({ HeroPanel, FriendPanel, HeroListPanel }) =>
    [HeroPanel, FriendPanel, HeroListPanel].map(({ visible }) => visible),
  );

test('a hero opens once above the list, and an impatient player pays once', async () => {
  await game.tapTwice(({ HeroListPanel }) => HeroListPanel.ui.list.owner.cells[0]);
  await game.until(({ HeroDetail }) => HeroDetail.inStage());
  await game.until(({ HeroListPanel }) => !HeroListPanel.visible);
  // The target is chosen anew for each tap: btnUp while it is visible, afterwards the background
  // of HeroPanel.
  for (let tap = 0; tap < 3; tap++)
    await game.tap(({ HeroDetail, HeroPanel }) =>
      HeroDetail.ui.btnUp.visible ? HeroDetail.ui.btnUp : HeroPanel.ui.objBg,
    );
  // Two delays, 3000 in all, leave room for the answer to the last tap before complaints are read.
  await game.pause(2 * DELAY);
  expect(await game.command('complaints')).toContain('none');
});

test('who goes back before the answer is left alone', async () => {
  await game.command('delay 60000 beats');
  await game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), FRIENDS);
  await game.tap(({ HeroPanel }) => HeroPanel.ui.btnBack);
  await game.command('delay 0');
  await game.pause(DELAY);
  expect(await onTop()).toEqual([false, false, true]);
  expect(game.complaints).toEqual([]);
});

test('heartbeats that come at once free no button: a peek is paid once', async () => {
  await game.read(({ MsgSender }) => MsgSender.CG_CAMPTOWER_KUITAN_QUERY());
  await game.at('TowerCampKuitanDialog');
  await game.command('delay 6000 beats');
  // Three taps 1500 apart take 4500, less than the delay of 6000, so all of them come before the
  // first answer.
  for (let tap = 0; tap < 3; tap++) {
    await game.tap(({ TowerCampKuitanDialog }) => TowerCampKuitanDialog.ui.btnDo);
    await game.pause(1500);
  }
  expect(await game.command('complaints')).toContain('none');
  await game.command('delay 0');
});

/** How many of those who fight can be seen. */
const figures = `import('/src/module/combat/CombatObj.ts').then(({ CombatObj }) => {
  return CombatObj.objList.filter(({ body }) => body).length;
})`;

test('what a fight begins with comes while the player places his heroes', async () => {
  await game.read(({ CombatReady }) => CombatReady.show(1, ''));
  await game.tap(({ CombatReady }) => CombatReady.ui.btnYJ);
  // Must come before the fight begins, or its files would already be on their way.
  await game.holdFiles();
  await game.beginFight();
  // Only the enemies' helper has not been seen before.
  await expect.poll(() => game.evaluate(figures)).toBeGreaterThanOrEqual(10);
  const isThere = await game.read(({ CombatPanel, GameMap, SceneLoading }) => {
    const { btnBack, btnSpeed } = CombatPanel.ui;
    return [GameMap.visible && !SceneLoading.parent, btnBack.visible && btnSpeed.visible];
  });
  expect(isThere).toEqual([true, true]);
});
