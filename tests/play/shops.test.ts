import { afterAll, beforeAll, expect, test } from 'vitest';
import type { GoodsRow } from '../../src/module/comp/feature/GoodsRow';
import type { ShopItemInfo } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const ask = (panelID: number, param: string) =>
  game.read(({ MsgSender }, id: number, text: string) => MsgSender.CG_PANEL_OPEN(id, text), panelID, param);

test('goods are marked, the shop is refreshed, and the last one is sold out', async () => {
  await ask(1017, '22');
  await game.until(({ ShopPanel }) => ShopPanel.inStage() && ShopPanel.ui.list.cells.length > 0);
  // A tap on what the shopkeeper offers takes it.
  await game.tap(({ ShopPanel }) => ShopPanel.ui.gifts.list[0]);
  await game.takeReward();
  await game.tap(({ ShopPanel }) => ShopPanel.ui.btnAuto);
  await game.until(({ ShopAutoBuy }) => ShopAutoBuy.inStage() && ShopAutoBuy.ui.list.cells.length > 0);
  await game.tap(({ ShopAutoBuy }) => ShopAutoBuy.ui.list.cells[0].childByName('ckb'));
  await game.tap(({ ShopAutoBuy }) => ShopAutoBuy.ui.btnSave);
  await game.until(({ ShopAutoBuy }) => !ShopAutoBuy.isOpen);
  await game.tap(({ ShopPanel }) => ShopPanel.ui.ckbAuto);
  await game.until(({ ShopPanel }) => ShopPanel.ui.ckbAuto.selected);

  // Something was marked and not bought.
  await game.tap(({ ShopPanel }) => ShopPanel.ui.btnFree);
  await game.until(({ Alert }) => Alert.inStage());
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ ShopPanel }) => ShopPanel.ui.btnFree.label.includes('1/2'));

  // There is only one of these.
  await game.tap(({ ShopPanel }) => (ShopPanel.ui.list.cells[0] as GoodsRow).ui.price.children[0]);
  await game.until(({ CommonBuyPanel }) => CommonBuyPanel.inStage());
  await game.tap(({ CommonBuyPanel }) => CommonBuyPanel.ui.btnBuy);
  await game.takeReward();
  await game.until(({ ShopPanel }) => (ShopPanel.ui.list.array[0] as ShopItemInfo).nowBuy === 1);
  await game.tap(({ ShopPanel }) => ShopPanel.ui.btnBack);
  expect(game.complaints).toEqual([]);
});

test('a payment raises the VIP level, whose gift can be claimed', async () => {
  await ask(2000, '2001');
  await game.until(({ ChongzhiPanel }) => ChongzhiPanel.inStage() && ChongzhiPanel.ui.list.cells.length > 6);
  await game.tap(({ ChongzhiPanel }) => ChongzhiPanel.ui.list.cells[6]);
  await game.until(({ VipLvupPanel }) => VipLvupPanel.inStage());
  await game.read(({ VipLvupPanel }) => VipLvupPanel.close());
  await game.takeReward();
  await ask(2000, '1062');
  await game.until(({ Vip }) => Vip.inStage() && Vip.ui.txtLv.text === '六级');
  await game.tap(({ Vip }) => Vip.ui.claim.children[0]);
  await game.takeReward();
  await game.until(({ Vip }) => !Vip.ui.claim.children[0].visible);
  expect(game.complaints).toEqual([]);
});
