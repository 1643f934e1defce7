import { afterAll, beforeAll, expect, test } from 'vitest';
import { MsgSender } from '../../../src/net/MsgSender';
import { startSandbox } from '../../server';
import { answer, enter, exchange, heard } from '../../testClient';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => {
  MsgSender.giveUp();
  sandbox.close();
});

test('in the shared room others walk about, and the own way comes back', async () => {
  await enter(sandbox.socket, '3-room', 'GC_ENTER_SCENE');
  await exchange(() => MsgSender.CG_PANEL_OPEN(2201, ''), 'GC_MMO_SCENE_ENTER');
  const [, self] = await answer('GC_MMO_SCENE_ENTER');

  await exchange(() => MsgSender.CG_MMO_SCENE_ENTER_OK(), 'GC_MMO_OBJ_ROUTE');
  const added = heard.filter(({ name }) => name === 'GC_MMO_OBJ_ADD');
  expect(added).toHaveLength(15);

  // Nobody else is on his way once this has been answered.
  MsgSender.CG_MMO_LEAVE();
  await exchange(() => MsgSender.CG_HEART_BEAT(), 'GC_HEART_BEAT');
  await exchange(() => MsgSender.CG_MMO_OBJ_ROUTE([700, 800, 900, 950]), 'GC_MMO_OBJ_ROUTE');
  const [stamp, objID, route] = await answer('GC_MMO_OBJ_ROUTE');
  expect([objID, route]).toEqual([self.objID, [700, 800, 900, 950]]);
  expect(Math.abs(stamp - Date.now())).toBeLessThan(5000);
});
