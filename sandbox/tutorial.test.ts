import { beforeAll, expect, test, vi } from 'vitest';
import type { EffectActor } from '../src/core/actor/EffectActor';
import { panels } from '../src/core/panel';
import { RoleData } from '../src/data/RoleData';
import { stage } from '../src/engine/stage';
import { GuideManager } from '../src/module/guide/GuideManager';
import { tutorial } from './game/world/tutorial';
import * as player from './player';

// A new player who does what the hand shows gets through the tutorial, whatever his line loses on the way.

for (const method of ['error', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});

const step = () => GuideManager.data?.id ?? 0;

async function press(x: number, y: number) {
  stage.input.down(x, y);
  await player.pass(40);
  stage.input.up(x, y);
}

/** Presses what the hand shows, or what is there to be pressed. */
async function obey() {
  const { NpcDialogPanel, CreateRolePanel } = panels;
  const hand = GuideManager.guide!.children[0] as EffectActor;
  if (NpcDialogPanel.inStage()) await press(360, 1080);
  else if (CreateRolePanel.inStage()) await player.tap(CreateRolePanel.ui.btnOK);
  else if (hand.runing) await press(hand.x, hand.y);
  await player.pass(440);
}

async function obeyUntil(holds: () => boolean, seconds: number) {
  for (let tries = 0; !holds() && tries < 2 * seconds; tries++) await obey();
}

/** The steps that end with a press of his. */
const pressed = tutorial.filter(({ says, targetPath, id }) => says || targetPath || id === 2).map(({ id }) => id);

beforeAll(() => player.enter(), 120_000);

test.each([
  ['what a press says', { isDeaf: true }],
  ['what the server says to it', { latency: 3000 }],
])(
  '%s is lost with the line, at any step',
  async (what, fault) => {
    const stuck: string[] = [];
    for (const id of pressed) {
      await player.enterAs(`new ${what} ${id}`);
      await obeyUntil(() => step() === id, 100);
      player.said.length = 0;
      Object.assign(player.line, fault);
      await obeyUntil(() => player.said.some(({ name }) => name === 'CG_GUIDE_STEP_FINISH'), 10);
      player.cut();
      Object.assign(player.line, { isDeaf: false, latency: 0 });
      await obeyUntil(() => !step(), 100);
      await player.pass(1000);
      const hasName = RoleData.data?.name === panels.CreateRolePanel.ui.input.text;
      if (step() || !hasName || !player.isInReach(panels.TiangongPanel.ui.btnBag)) stuck.push(`${id}: ${step()}`);
    }
    expect(stuck).toEqual([]);
  },
  120_000,
);

test('the line is dead as the first fight ends, for so long that the player closes its result', async () => {
  await player.enterAs('new dead line');
  const end = panels.CombatEndPanel;
  await obeyUntil(() => end.inStage(), 100);
  player.line.isDeaf = true;
  await player.pass(11_000);
  await player.tap(end.ui.btnClose);
  player.line.isDeaf = false;
  player.cut();
  await obeyUntil(() => !step(), 100);
  expect([end.isOpen, step()]).toEqual([false, 0]);
});
