import { afterAll, beforeAll, expect, test } from 'vitest';
import type { DayCell } from '../../src/module/comp/feature/DayCell';
import type { TargetItem } from '../../src/module/yunying/sevenDays/TargetItem';
import type { ItemData } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/** As icons and buttons elsewhere do it. */
const ask = (panelID: number, page = '') =>
  game.read(({ MsgSender }, id: number, param: string) => MsgSender.CG_PANEL_OPEN(id, param), panelID, page);

const TODAY = 7;
const tapToday = () => game.tap(({ SignInPanel2 }, day: number) => SignInPanel2.ui.list.cellOf(day), TODAY);
/** What the day promises, and how much of it the player has. */
const prizeOfToday = () =>
  game.read(({ BagModel, SignInPanel2 }, day: number) => {
    const { id, cnt } = (SignInPanel2.ui.list.cellOf(day) as DayCell).ui.grid.data as ItemData;
    return { cnt, owned: BagModel.getCountByID(id) };
  }, TODAY);
const markOfToday = () =>
  game.read(({ SignInPanel2 }, day: number) => (SignInPanel2.ui.list.cellOf(day) as DayCell).ui.txtMark.text, TODAY);

async function openSignIn() {
  await ask(2100, '2101');
  await game.until(({ SignInPanel2 }) => SignInPanel2.inStage() && SignInPanel2.ui.list.array.length > 0);
}

test('the player signs in, and once more after he has paid', async () => {
  await openSignIn();
  const before = await prizeOfToday();
  await tapToday();
  await game.takeReward();
  await expect.poll(markOfToday).toBe('可再领');

  await tapToday();
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ SignInPanel2, FuliPanel }) => !SignInPanel2.isOpen && FuliPanel.isOpen);
  await game.command('paid');
  await game.takeReward();
  await openSignIn();
  expect(await markOfToday()).toBe('');
  await tapToday();
  await game.takeReward();
  expect(await prizeOfToday()).toEqual({ ...before, owned: before.owned + 2 * before.cnt });
  await game.tap(({ FuliPanel }) => FuliPanel.ui.btnBack);
});

const claimTarget = () =>
  game.tap(({ SevenDayTargetPanel }) => (SevenDayTargetPanel.ui.list.cells[0] as TargetItem).ui.claim);

test('what he harvests completes a target, and all of them complete the day', async () => {
  await ask(2100, '2400');
  await game.until(({ SevenDayTargetPanel }) => SevenDayTargetPanel.inStage());
  await claimTarget();
  await game.takeReward();
  const harvest = () =>
    game.tap(({ SevenDayTargetPanel }) => {
      const rows = SevenDayTargetPanel.ui.list.cells as readonly TargetItem[];
      return rows.find((row) => row.ui.txtTitle.html.startsWith('收获灵圃'))?.ui.claim;
    });
  await harvest();
  await game.until(({ FarmingPanel }) => FarmingPanel.inStage());
  await game.tap(({ FarmingPanel }) => FarmingPanel.ui.btnGet);
  await game.takeReward();
  expect(await game.read(({ FarmingPanel }) => FarmingPanel.ui.redGet.visible)).toBe(false);
  await game.tap(({ FarmingPanel }) => FarmingPanel.ui.btnBack);

  // The targets are there again, and told anew.
  await game.until(({ SevenDayTargetPanel }) => {
    const rows = SevenDayTargetPanel.ui.list.cells as readonly TargetItem[];
    return rows.find((row) => row.ui.txtTitle.html.startsWith('收获灵圃'))?.ui.claim.children[0].visible;
  });
  await harvest();
  await game.takeReward();
  await game.tap(({ SevenDayTargetPanel }) => SevenDayTargetPanel.ui.tabList.cells[1]);
  await claimTarget();
  await game.takeReward();
  const isComplete = () =>
    game.read(({ SevenDayTargetPanel }) => SevenDayTargetPanel.ui.dayList.cells[0].childByName('imgDone')?.visible);
  await expect.poll(isComplete).toBe(true);
  expect(game.complaints).toEqual([]);
});
