import { afterAll, beforeAll, expect, test } from 'vitest';
import type { TopupInfo } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

type Hub = 'HuodongPanel' | 'ChongzhiMainPanel';

/** As icons and buttons elsewhere do it. */
const ask = (panelID: number, page = '') =>
  game.read(({ MsgSender }, id: number, param: string) => MsgSender.CG_PANEL_OPEN(id, param), panelID, page);

const tapTab = (hub: Hub, index: number) =>
  game.tap((panels, name: Hub, place: number) => panels[name].ui.tabList.cells[place], hub, index);

/** The page that belongs to the lit tab is the only one in the hub; "" if that one isn't built. */
const pageOfTab = (hub: Hub) =>
  game.evaluate(`(async () => {
    const { panels } = await import('/src/core/panel.ts');
    const { HuodongPageFactory } = await import('/src/module/comp/activity/HuodongPageFactory.ts');
    const { tabList, right } = panels.${hub}.ui;
    const lit = tabList.cells.filter((cell) => cell.childByName('spSelect').visible);
    const page = HuodongPageFactory.getPage(Number(lit[0].name.slice(3)));
    const isAlone = lit.length === 1 && right.children.every((child) => child === page);
    return isAlone && Boolean(page?.inStage()) === Boolean(page);
  })()`);

async function turnThrough(hub: Hub) {
  await game.until((panels, name: Hub) => panels[name].inStage() && panels[name].ui.tabList.cells.length > 4, hub);
  const count = await game.read((panels, name: Hub) => panels[name].ui.tabList.cells.length, hub);
  for (let index = 0; index < count - 1; index++) await tapTab(hub, index);
  await tapTab(hub, 1);
  await game.command('delay 0');
  await expect.poll(() => pageOfTab(hub)).toBe(true);
}

test('a pack of the list is paid for once, and brings what it says', async () => {
  await ask(2000, '2001');
  await game.until(({ ChongzhiPanel }) => ChongzhiPanel.inStage() && ChongzhiPanel.ui.list.array.length > 0);
  const jade = () => game.read(({ BagModel }) => BagModel.getCountByID(102));
  const before = await jade();
  const buyID = await game.read(
    ({ ChongzhiPanel }) => (ChongzhiPanel.ui.list.array[1] as TopupInfo).topupItem.buyItem.buyID,
  );
  await game.tap(({ ChongzhiPanel }) => ChongzhiPanel.ui.list.cells[1]);
  await game.command(`push BUY_CHECK {"buyItem":{"buyID":${buyID}}}`);
  await game.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  // As long as another payment would take.
  await game.pause(1500);
  expect((await jade()) - before).toBe(300);
  await game.tap(({ CommonRewardPanel }) => CommonRewardPanel.ui.txtDes);
  await game.until(({ CommonRewardPanel }) => !CommonRewardPanel.isOpen);
});

test('however fast the player turns through the tabs, the page is that of the lit one', async () => {
  await game.command('delay 1200');
  await turnThrough('ChongzhiMainPanel');
  await game.tap(({ ChongzhiMainPanel }) => ChongzhiMainPanel.ui.btnBack);
  await ask(2391);
  await game.command('delay 1200');
  await turnThrough('HuodongPanel');
  await game.tap(({ HuodongPanel }) => HuodongPanel.ui.btnBack);
  await game.pause(1000);
  expect(
    await game.read(({ HuodongPanel, ChongzhiMainPanel }) => HuodongPanel.isOpen || ChongzhiMainPanel.isOpen),
  ).toBe(false);
  expect(game.complaints).toEqual([]);
});
