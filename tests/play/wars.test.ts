import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { BasePanel } from '../../src/core/ui/BasePanel';
import { Game } from './Game';

/** What has just come up takes no press yet. */
const REST = 400;
const [CITIES, THRONE] = [2226, 2228];

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/** Waits until a screen is there and can be pressed. */
async function at(name: keyof Panels) {
  await game.until((client, name: keyof Panels) => (client[name] as BasePanel).inStage(), name);
  await game.pause(REST);
}

/** Fights with the heroes as they stand, and leaves the result. */
async function win() {
  await game.until(({ CombatReady }) => CombatReady.inStage() && CombatReady.ui.btnStart.label !== '');
  await game.pause(REST);
  await game.tap(({ CombatReady }) => CombatReady.ui.btnStart);
  await game.until(({ CombatPanel }) => CombatPanel.inStage());
  // On a busy machine the fight is over before anybody can leave it.
  await game.tap(({ CombatPanel, CombatEndPanel }) =>
    CombatEndPanel.inStage() ? CombatEndPanel.ui.boxContent : CombatPanel.ui.btnBack,
  );
  await game.until(({ CombatEndPanel }) => CombatEndPanel.inStage() && CombatEndPanel.ui.boxContent.visible);
  await game.pause(REST);
  await game.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnClose);
  await game.until(({ CombatPanel }) => !CombatPanel.isOpen);
}

const ask = (panelID: number) => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), panelID);

test('a won fight takes a city for the camp', async () => {
  await game.command('phase city 3');
  await ask(CITIES);
  await at('GcldMainPanel');
  const city = await game.evaluate(`(async () => {
    const { GcldData } = await import('/src/module/gcld/GcldData.ts');
    const { targetsOf } = await import('/src/module/gcld/GcldRoads.ts');
    return targetsOf(GcldData.cityBaseDatas.get(GcldData.myId))[0].id;
  })()`);
  await game.read(({ GcldCityPanel }, id: number) => GcldCityPanel.show(id), city);
  await at('GcldCityPanel');
  await game.tap(({ GcldCityPanel }) => GcldCityPanel.ui.btnAct);
  await win();
  await game.until(({ GcldCityPanel }) => GcldCityPanel.ui.btnAct.label === '驻守');
  await game.tap(({ GcldCityPanel }) => GcldCityPanel.ui.btnBack);
  await at('GcldMainPanel');
  await game.tap(({ GcldMainPanel }) => GcldMainPanel.ui.btnBack);
});

test('whoever wins against the holder of a seat sits on it', async () => {
  await ask(THRONE);
  await at('ZddPanel');
  await game.tap(({ ZddPanel }) => ZddPanel.ui.seat1.ui.txtName);
  await at('ZddDetailPanel');
  await game.tap(({ ZddDetailPanel }) => ZddDetailPanel.ui.btnFight);
  await win();
  await game.until(({ ZddPanel }) => ZddPanel.inStage() && ZddPanel.idMy === 1);
  expect(game.complaints).toEqual([]);
});
