/*
 * Walks the whole way in from the login screen: the notice is closed, a server is picked, the
 * agreement is ticked, and the city is entered. After that the tabs of the menu are pressed one by
 * one, and each must bring its page onto the stage.
 */
import { expect, test } from 'vitest';
import { Game } from './Game';

test('from the page to the city: the player chooses a server, agrees, enters and looks around', async () => {
  const game = await Game.open('?TARGET_SERVER_ID=4');
  await game.until(({ LoginPanel }) => LoginPanel.inStage());
  await game.until(({ ServerNoticePanel }) => ServerNoticePanel.inStage());
  await game.read(({ ServerNoticePanel }) => ServerNoticePanel.close());

  await game.tap(({ LoginPanel }) => LoginPanel.ui.boxServer);
  await game.tap(({ ServerSelectPanel }) => ServerSelectPanel.ui.list.cellOf(1));
  await game.until(({ LoginPanel }) => LoginPanel.ui.txtServer.text === '三界三区');

  await game.tap(({ LoginPanel }) => LoginPanel.ui.btnEnter);
  // The first press comes before the agreement is ticked, so it must give this one hint and not
  // enter.
  expect(await game.tips()).toEqual(['请先同意用户协议及隐私政策']);
  await game.tap(({ LoginPanel }) => LoginPanel.ui.ckbAgree);
  await game.tap(({ LoginPanel }) => LoginPanel.ui.btnEnter);
  await game.untilEntered();
  expect(await game.read(({ LoginPanel }) => LoginPanel.isOpen)).toBe(false);

  const pages = { btn1: 'HeroListPanel', btn2: 'AssistancePanel', btn3: 'CopyMainPanel', btn5: 'YouliPanel' } as const;
  for (const [tab, page] of Object.entries(pages)) {
    await game.tap(({ MenuBar }, name: 'btn1') => MenuBar.ui[name], tab);
    await game.until((panels, name: 'HeroListPanel') => panels[name].inStage(), page);
  }
  // The city comes last, so that the tab has another page to lead back from.
  await game.tap(({ MenuBar }) => MenuBar.ui.btn0);
  await game.until(({ TiangongPanel }) => TiangongPanel.inStage());
  expect(game.complaints).toEqual([]);
  await game.leave();
});
