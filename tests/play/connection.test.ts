import { expect, test } from 'vitest';
import { Game } from './Game';

test('a connection that breaks on the way in leads to the city all the same, a kick to the login screen', async () => {
  const game = await Game.open('?TARGET_SERVER_ID=6');
  await game.until(({ MainCityScene }) => MainCityScene.isOpen);
  await game.command('cut');
  await game.untilEntered();
  expect(await game.read(({ MainCityScene }) => MainCityScene.isReady)).toBe(true);

  // The city stands while the client still comes back to the server.
  while ((await game.command('kick 8')) !== 'kick 8 ✓') await game.pause(100);
  await game.tap(({ Alert }) => Alert.ui.btnOK);
  // This server is entered without a press, but only once.
  await game.tap(({ LoginPanel }) => (LoginPanel.ui.btnEnter.visible ? LoginPanel.ui.btnEnter : null));
  await game.untilEntered();
  expect(game.complaints).toEqual([]);
  await game.leave();
});
