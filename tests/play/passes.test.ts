import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { TowerKingItem } from '../../src/module/tower/TowerKingItem';
import type { ItemData, SuperFundListInfo, TowerKingTier } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const TOWER = 3;
const ask = () => game.read(({ MsgSender }, type: number) => MsgSender.CG_TOWER_KING_QUERY(type), TOWER);
const jade = () => game.read(({ BagModel }) => BagModel.getCountByID(102));
const jadeIn = (items: readonly ItemData[]) => items.reduce((sum, { id, cnt }) => sum + (id === 102 ? cnt : 0), 0);
const tiers = () => game.read(({ TowerKingPanel }) => TowerKingPanel.ui.list.array as readonly TowerKingTier[]);

/** The last tier that has been reached. */
const slot = ({ TowerKingPanel }: Panels, part: 'free' | 'paid1' | 'paid2') =>
  (TowerKingPanel.ui.list.cells[0] as TowerKingItem).ui[part];

test('a pass gives all free rewards with one press, and the paid ones once it is unlocked', async () => {
  await ask();
  await game.until(({ TowerKingPanel }) => TowerKingPanel.inStage() && TowerKingPanel.ui.list.cells.length > 0);
  const before = await jade();
  const free = jadeIn((await tiers()).flatMap(({ items, state }) => (state === 1 ? items : [])));
  await game.tapTwice(slot, 'free');
  await game.takeReward();
  expect([free > 0, (await jade()) - before]).toEqual([true, free]);
  await game.tap(({ TowerKingPanel }) => TowerKingPanel.ui.btnBuy);
  await game.tap(({ TowerKingRewardPanel }) => TowerKingRewardPanel.ui.price.children[0]);
  await game.takeReward();
  await game.until(({ TowerKingPanel, TowerKingRewardPanel }) => {
    return !TowerKingRewardPanel.isOpen && !TowerKingPanel.ui.btnBuy.visible;
  });
  const unlocked = await jade();
  const paid = jadeIn((await tiers()).flatMap(({ itemsBuy, stateBuy }) => (stateBuy === 1 ? itemsBuy : [])));
  await game.command('delay 60000 beats');
  await game.tap(slot, 'paid1');
  await game.tap(slot, 'paid2');
  // The pass comes three times: with the claim, and as often as it is asked for.
  for (const _again of [1, 2]) await ask();
  await game.command('delay 0');
  await game.takeReward();
  await game.until(({ TowerKingPanel }) => {
    const [{ ui }] = TowerKingPanel.ui.list.cells as TowerKingItem[];
    return [ui.free, ui.paid1, ui.paid2].every(({ marks }) => marks.select && !marks.glow);
  });
  await ask();
  expect([paid > 0, (await jade()) - unlocked]).toEqual([true, paid]);
  await game.tap(({ TowerKingPanel }) => TowerKingPanel.ui.btnBack);
});

test('a fund is bought, and pays out for the days that have gone', async () => {
  await game.read(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(2000, '2029'));
  await game.until(({ FundDay30 }) => FundDay30.inStage() && FundDay30.ui.list.cells.length > 0);
  await game.tap(({ FundDay30 }) => FundDay30.ui.btnBuy);
  await game.takeReward();
  const before = await jade();
  const days = await game.read(({ FundDay30 }) => FundDay30.ui.list.array as readonly SuperFundListInfo[]);
  const due = jadeIn(days.flatMap(({ item, isGet }) => (isGet === 2 ? item : [])));
  await game.tap(({ FundDay30 }) => FundDay30.ui.list.cells[0].childByName('grid'));
  await game.takeReward();
  expect([due > 0, (await jade()) - before]).toEqual([true, due]);
  await game.tap(({ FundPanel }) => FundPanel.ui.tabList.cells[1]);
  await game.until(({ FundDay7 }) => FundDay7.inStage());
  expect(game.complaints).toEqual([]);
});
