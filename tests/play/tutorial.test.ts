import { expect, test } from 'vitest';
import type { Point } from '../../src/engine/geometry';
import { Game } from './Game';

/**
 * The present step, and where a player would tap as soon as a press counts: where the finger points, on the words of
 * somebody who speaks, or to take the name that he is offered.
 */
const look = `(async () => {
  const { GuideManager } = await import('/src/module/guide/GuideManager.ts');
  const { panels } = await import('/src/core/panel.ts');
  const { stage } = await import('/src/engine/stage.ts');
  const { hitTest } = await import('/src/engine/input.ts');
  const { isFresh } = await import('/src/core/ui/freshPages.ts');
  const { data, guide } = GuideManager;
  const finger = guide?.children[0];
  const speaks = panels.NpcDialogPanel.inStage() && { x: 360, y: 1080 };
  const { btnOK, input } = panels.CreateRolePanel.inStage() ? panels.CreateRolePanel.ui : {};
  const isNamed = input?.text && btnOK.toStage({ x: btnOK.width / 2, y: btnOK.height / 2 });
  const points = finger?.runing && { x: finger.x, y: finger.y };
  const at = speaks || isNamed || points;
  const counts = at && !isFresh(hitTest(stage, at) ?? stage, at);
  return { step: data?.id, at: counts && stage.toScreen(at) };
})()`;

test('a new player follows the hand, from the story to the end of his first chapter', async () => {
  const game = await Game.open('?TARGET_SERVER_ID=6&ACCOUNT=newcomer');
  await game.until(({ CreateRolePanel }) => CreateRolePanel.inStage());
  const steps = new Set<number>();
  for (;;) {
    const { step, at } = (await game.evaluate(look)) as { step?: number; at?: Point };
    if (!step) break;
    steps.add(step);
    if (at) await game.drag(at, at);
    await game.pause(100);
  }
  expect(steps.size).toBeGreaterThan(20);
  await game.until(({ TiangongPanel }) => TiangongPanel.inStage());
  expect(game.complaints).toEqual([]);
  await game.leave();
});
