/*
 * Plays the clan war from signing up to the end of a round, then a fight for a seat of the throne.
 * All tests share one game and run in order, each moving the server on with a phase command and
 * starting from the panel on which the one before it stopped. The way leads from the sign-up tab
 * to the map, into a city and its slots, to the log and back to the hall. Small helpers find
 * cities and buttons by place or name, so that they are looked up afresh in the page on each use.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { TileMapView } from '../../src/module/places/TileMapView';
import type { XmWarCityItem } from '../../src/module/xmWar/XmWarCityItem';
import type { XmWarMapBtn } from '../../src/module/xmWar/XmWarMapBtn';
import { Game } from './Game';

const [HALL, THRONE] = [2249, 2228];
/** An own city, and one of others that is fought over. */
const [OWN, TARGET] = ['4', '7'];

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/**
 * Sends the request for a panel directly instead of tapping the way to it; the number goes along
 * as an argument because the callback runs in the page.
 */
const ask = (panelID: number) => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), panelID);

const tapCity = (id: string) =>
  game.tap(({ XmWarMapPanel }, id: string) => {
    const [map] = XmWarMapPanel.ui.boxMap.children as [TileMapView];
    // Cities are found by name, the id as a string, in the first layer of the map. Without that
    // layer the result is undefined.
    return map.content.childAt(0)?.childByName(id);
  }, id);

/** Attacks a team of a city, or sends one away. */
const buttonOf = ({ XmWarCityPanel }: Panels, place: number) =>
  (XmWarCityPanel.ui.listSlots.cells[place] as XmWarCityItem).ui.btnAct;
const act = (place: number) => game.tap(buttonOf, place);

const defenders = () =>
  game.read(({ XmWarCityPanel }) => XmWarCityPanel.ui.listSlots.array.filter((member) => member).length);

test('the clan signs up, and its reward is there once', async () => {
  await game.command('phase sumeru 1');
  await ask(HALL);
  await game.at('XmWarSignUpTab');
  await game.tap(({ XmWarSignUpTab }) => XmWarSignUpTab.ui.btnSign);
  await game.until(({ XmWarSignUpTab }) => XmWarSignUpTab.ui.btnGet.visible);
  await game.tap(({ XmWarSignUpTab }) => XmWarSignUpTab.ui.btnGet);
  await game.at('CommonRewardPanel');
  await game.read(({ CommonRewardPanel }) => CommonRewardPanel.close());
  // Once the reward is taken, neither button may be left to press.
  expect(await game.read(({ XmWarSignUpTab: { ui } }) => [ui.btnGet.visible, ui.btnSign.visible])).toEqual([
    false,
    false,
  ]);
});

test('a team is placed in a city, and leaves it once, however often that is pressed', async () => {
  await game.command('phase sumeru 2');
  await game.tap(({ XmWarSignUpTab }) => XmWarSignUpTab.ui.btnMap);
  await game.at('XmWarMapPanel');
  await tapCity(OWN);
  await game.at('XmWarCityPanel');
  // Serves as a count and as an index: with 2 teams in slots 0 and 1, slot 2 is the next free one.
  // This holds as long as the teams fill the slots from the front.
  const before = await defenders();
  await game.tap(({ XmWarCityPanel }, place: number) => XmWarCityPanel.ui.listSlots.cells[place], before);
  await game.at('XmWarBfSelPanel');
  await game.tap(({ XmWarBfSelPanel }) => XmWarBfSelPanel.ui.list.cells[0]);
  await game.tap(({ XmWarBfSelPanel }) => XmWarBfSelPanel.ui.btnOK);
  await game.until(
    ({ XmWarCityPanel: { ui } }, count: number) => ui.listSlots.array.filter((member) => member).length === count,
    before + 1,
  );
  await game.command('delay 1500');
  // The position is read once, so both presses land on the same spot whatever the slot shows by
  // then.
  const button = await game.place(buttonOf, before);
  // A drag that ends where it began is a plain press at that point.
  await game.drag(button, button);
  // The team has left, but the page doesn't know yet.
  await game.pause(1900);
  await game.drag(button, button);
  // Longer than two delays, 3000, so the answers to both presses can arrive before the teams are
  // counted.
  await game.pause(4000);
  await game.command('delay 0');
  // One team was added and one has left. Had the second press counted as well, the number would be
  // one lower.
  expect(await defenders()).toBe(before);
  await game.read(({ XmWarBfSelPanel }) => XmWarBfSelPanel.close());
  await game.tap(({ XmWarCityPanel }) => XmWarCityPanel.ui.btnBack);
  await game.at('XmWarMapPanel');
  // Returns to the sign-up tab, where the next test looks for its fight button.
  await game.tap(({ XmWarMapPanel }) => XmWarMapPanel.ui.btnBack);
});

test('a city falls with its last team, and the log tells of it', async () => {
  await game.command('phase sumeru 3');
  await game.tap(({ XmWarSignUpTab }) => XmWarSignUpTab.ui.btnFight);
  await game.at('XmWarMapPanel');
  // Moves the map by 50 across and 160 along before the target is tapped.
  await game.drag({ x: 180, y: 300 }, { x: 230, y: 460 });
  await tapCity(TARGET);
  // Tapping a city puts its button box on the map as the last child of the content, and the button
  // in it leads into the city.
  await game.tap(({ XmWarMapPanel }) => {
    const [map] = XmWarMapPanel.ui.boxMap.children as [TileMapView];
    return (map.content.children.at(-1) as XmWarMapBtn).ui.btnAct;
  });
  await game.at('XmWarCityPanel');
  // The first fight is played through. With ckbSkip ticked after it, the other two only need their
  // results closed.
  await act(0);
  await game.fight();
  await game.until(({ XmWarCityPanel }) => XmWarCityPanel.ui.txtBeaten1.text === '1');
  await game.tap(({ XmWarCityPanel }) => XmWarCityPanel.ui.ckbSkip);
  for (const place of [1, 2]) {
    await act(place);
    await game.closeResult();
  }
  await game.until(({ XmWarCityPanel }) => XmWarCityPanel.ui.btnAll.visible);
  // Read before leaving the city, because the log entry is compared with this name.
  const city = await game.read(({ XmWarCityPanel }) => XmWarCityPanel.ui.txtTitle.text);
  await game.tap(({ XmWarCityPanel }) => XmWarCityPanel.ui.btnBack);
  await game.at('XmWarMapPanel');
  await game.tap(({ XmWarMapPanel }) => XmWarMapPanel.ui.btnLog);
  await game.at('XmWarLogPanel');
  const tells = (words: string) =>
    game.until(({ XmWarLogPanel }, words: string) => {
      const [log] = XmWarLogPanel.ui.boxLog.children as unknown as [{ entries: { html: string }[] }];
      // Tags are removed first, since markup inside the entry would split the words: <b>AB</b>C
      // has to match ABC. While the log is empty the result is undefined, and the wait goes on.
      return log.entries[0]?.html.replace(/<[^>]*>/g, '').includes(words);
    }, words);
  await tells(`占领了${city}`);
  await game.tap(({ XmWarLogPanel }) => XmWarLogPanel.ui.tab.tabs[1]);
  await tells('进攻记录');
});

test('the end of a round leads back to the hall, whatever is open', async () => {
  // The map and the log are still open from the test before; both must be gone at the end.
  await game.command('push GC_XMWAR_COMBAT_UNION_TIP');
  for (const name of ['XmWarEnd1Panel', 'XmWarEnd2Panel'] as const) {
    await game.at(name);
    await game.drag({ x: 180, y: 620 }, { x: 180, y: 620 });
  }
  await game.at('XmWarMainPanel');
  expect(await game.read(({ XmWarMapPanel, XmWarLogPanel }) => [XmWarMapPanel.isOpen, XmWarLogPanel.isOpen])).toEqual([
    false,
    false,
  ]);
  await game.tap(({ XmWarMainPanel }) => XmWarMainPanel.ui.btnBack);
});

test('a seat of the throne is won in a fight, and lost to others', async () => {
  // Starts and ends on ZddPanel, so it can be called again at once.
  const challenge = async () => {
    await game.tap(({ ZddPanel }) => ZddPanel.ui.seat1.ui.txtName);
    await game.at('ZddDetailPanel');
    await game.tap(({ ZddDetailPanel }) => ZddDetailPanel.ui.btnFight);
    await game.fight();
    await game.at('ZddPanel');
  };
  // Reads the three values in one call, so they belong to the same moment. Holding no seat gives
  // 0, false, true; holding the first gives 1, true, false.
  const seat = () =>
    game.read(({ ZddPanel: { idMy, ui } }) => [idMy, ui.btnApply.visible, ui.seat1.ui.imgFight.visible]);
  await ask(THRONE);
  await game.at('ZddPanel');
  // The outcome is settled before the fight starts, here and again for the win.
  await game.command('lose');
  await challenge();
  expect(await seat()).toEqual([0, false, true]);
  await game.command('win');
  await challenge();
  // The new seat may become known only after the panel is back, so it is waited for before
  // comparing. After the lost fight nothing has changed and no wait is needed.
  await game.until(({ ZddPanel }) => ZddPanel.idMy === 1);
  expect(await seat()).toEqual([1, true, false]);
  await game.command('phase throne 0');
  await game.until(({ ZddPanel }) => ZddPanel.idMy === 0);
  expect(await seat()).toEqual([0, false, true]);
  expect(game.complaints).toEqual([]);
});
