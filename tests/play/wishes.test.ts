import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

beforeEach(() =>
  game.read(({ HuodongPanel, FuliPanel }) => {
    HuodongPanel.close();
    FuliPanel.close();
  }),
);

const ask = (panelID: number, param: number) =>
  game.read(({ MsgSender }, id: number, text: string) => MsgSender.CG_PANEL_OPEN(id, text), panelID, String(param));

/** The heroes have been seen. */
async function seeHeroes() {
  await game.until(({ DrawCardList }) => DrawCardList.inStage());
  await game.read(({ DrawCardList, HeroTip }) => {
    HeroTip.close();
    DrawCardList.close();
  });
}

test('of five groups of heroes one is given up, and one is kept for good', async () => {
  await ask(2100, 2104);
  for (const _draw of [4, 5]) {
    await game.tap(({ ThousandRafflePanel }) => ThousandRafflePanel.ui.btnDraw);
    await seeHeroes();
  }
  // The choice comes by itself.
  await game.tap(({ ThousanRaffleReplace }) => ThousanRaffleReplace.ui.item2.ui.btnReplace);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.until(({ ThousanRaffleReplace }) => ThousanRaffleReplace.ui.item5.ui.imgEmpty.visible);
  await game.read(({ ThousanRaffleReplace }) => ThousanRaffleReplace.close());
  await game.tap(({ ThousandRafflePanel }) => ThousandRafflePanel.ui.item2.ui.btnChoose);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await seeHeroes();
  await game.until(({ ThousandRafflePanel }) => ThousandRafflePanel.ui.item2.ui.imgChosen.visible);
  expect(game.complaints).toEqual([]);
});

test('a wish is made once more from where its prizes are seen', async () => {
  await ask(2402, 2301);
  await game.tap(({ WishCallPanel }) => WishCallPanel.ui.btnTen);
  for (const _draw of [1, 2]) {
    // Heroes are presented first, if some were won.
    await game.until(({ HeroTip, CommonRewardPanel }) => {
      HeroTip.close();
      return CommonRewardPanel.inStage();
    });
    await game.tap(({ CommonRewardPanel }) => CommonRewardPanel.ui.btn2);
  }
  expect(game.complaints).toEqual([]);
});
