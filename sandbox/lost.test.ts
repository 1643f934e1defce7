import { beforeAll, expect, test, vi } from 'vitest';
import { panels } from '../src/core/panel';
import { asPartOf, presses } from '../src/engine/presses';
import { CombatManager } from '../src/module/combat/CombatManager';
import { CombatPlayer } from '../src/module/combat/CombatPlayer';
import { MsgSender } from '../src/net/MsgSender';
import * as player from './player';

// What the client says once, by itself, arrives though the line is lost with it. What costs something isn't said twice.

for (const method of ['error', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});

const said = (name: string) => player.said.filter((one) => one.name === name).length;

beforeAll(() => player.enter(), 120_000);

test.each(['at once', 'when nothing is heard any more'])(
  'the next team comes; the loss is noticed %s',
  async (when) => {
    await player.enterAs(when);
    player.command('teams 2');
    player.command('fight 9');
    await player.until(() => CombatManager.combatData);
    player.said.length = 0;
    await player.pass(3000);
    player.line.isDeaf = true;
    await player.until(() => said('CG_COMBAT_CLIENT_FINISH'), 200_000);
    if (when !== 'at once') await player.until(() => said('CG_ASK_LOGIN'), 40_000);
    player.line.isDeaf = false;
    player.cut();
    await player.pass(6000);
    expect(CombatManager.combatData?.teamIndex).toBe(2);
  },
);

test('the next wave is due until the server has heard of it', async () => {
  await player.enterAs('waves');
  CombatManager.ready(58, '', 0);
  await player.until(() => CombatPlayer.isInCombat);
  player.line.isDeaf = true;
  CombatPlayer.onEnd();
  await player.pass(12_000);
  expect([CombatManager.combatData, CombatManager.isPlaying]).toEqual([null, true]);
  player.line.isDeaf = false;
  player.cut();
  await player.pass(6000);
  expect(CombatManager.combatData?.combatType).toBe(58);
});

test('a skipped fight whose result is lost is fought once', async () => {
  await player.enterAs('skips');
  await player.openPage(2223);
  MsgSender.CG_JJC_LADDER_SET_QUICK(1);
  await player.pass(800);
  player.said.length = 0;
  player.line.latency = 3000;
  CombatManager.ready(41, 'r003', 0);
  await player.pass(200);
  player.cut();
  player.line.latency = 0;
  await player.pass(8000);
  expect(said('CG_COMBAT_READY')).toBe(1);
});

test('what is pressed while the line comes back is on top in the end, whatever was still to come', async () => {
  await player.enterAs('presses');
  const icon = (id: number, param = '') => asPartOf(++presses.count, () => MsgSender.CG_PANEL_OPEN(id, param), true);
  player.line.latency = 1500;
  icon(2100, '2035');
  player.cut();
  icon(1017);
  player.said.length = 0;
  await player.until(() => said('CG_ASK_LOGIN'));
  await player.pass(120);
  icon(2100, '2024');
  await player.pass(9000);
  player.line.latency = 0;
  expect(panels.FuliPanel.inSight).toBe(true);
});

test('where the device’s clock is set back, the page tells anew how long something takes', async () => {
  await player.enterAs('traveller');
  await player.openPage(1022);
  vi.setSystemTime(Date.now() - 3_600_000);
  player.said.length = 0;
  await player.pass(31_000);
  expect(said('CG_PANEL_OPEN')).toBe(1);
});
