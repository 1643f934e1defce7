import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Alert } from '../../../core/ui/Alert';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import './FruitNinjaDispatch';
import { FruitNinjaEndPanel } from './FruitNinjaEndPanel';
import { FruitNinjaPanel } from './FruitNinjaPanel';
import type { FruitRun } from './FruitRun';

const { sent, push } = fakeServer();
const panel = showBlank(FruitNinjaPanel);
const alert = showBlank(Alert, 1, '');
const { btnStart, btnBack, boxRun } = panel.ui;

const names = () => sent.map(({ name }) => name);
const runOf = () => (panel as unknown as { run: FruitRun }).run;
const wait = (ms: number) => {
  for (let time = 0; time < ms; time += 1000 / 60) frame.tick();
};
const query = (dailyPoint = 0) =>
  push('GC_FRUIT_NINJA_QUERY', {
    dailyPoint,
    weapons: [{ weaponID: 2, weaponName: 'blade', price: 50, pointRate: 10_000 }],
    nowWeaponID: 2,
  });
const begin = () =>
  push('GC_FRUIT_NINJA_GAME_START', { nowWeaponID: 2, fruitConfs: [{ id: 1, score: 10, weight: 1, radius: 90 }] });

beforeEach(() => {
  panel.close();
  // Nobody waits for an answer to the test before.
  frame.tick(12_000);
  push('GC_FRUIT_NINJA_GAME_STOP', {});
  panel.open();
  query();
  sent.length = 0;
});

test('a weapon is paid for once, however often the start is pressed', () => {
  btnStart.emit('click');
  alert.ui.btnOK.emit('click');
  btnStart.emit('click');
  alert.ui.btnOK.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_FRUIT_NINJA_GAME_START', fields: { weaponID: 2 } }]);
});

test('a run that comes when the player has left waits for him, and is paid for once', () => {
  btnStart.emit('click');
  alert.ui.btnOK.emit('click');
  panel.close();
  begin();
  expect(runOf()).toBeUndefined();
  panel.open();
  btnStart.emit('click');
  expect([runOf() !== undefined, alert.isOpen, names()]).toEqual([true, false, ['CG_FRUIT_NINJA_GAME_START']]);
});

test('news of the day leaves the run alone', () => {
  begin();
  const run = runOf();
  query(500);
  expect(runOf()).toBe(run);
  expect([panel.ui.txtPoint.text, boxRun.visible]).toEqual(['500', true]);
});

test('whoever wants to leave is asked, also before the start; until he answers nothing moves', () => {
  begin();
  wait(500);
  btnBack.emit('click');
  expect([panel.isOpen, alert.isOpen]).toEqual([true, true]);
  wait(3000);
  expect(runOf().fruits).toHaveLength(0);
  alert.ui.btnNo.emit('click');
  wait(1300);
  expect(runOf().fruits.length).toBeGreaterThan(0);
  btnBack.emit('click');
  alert.ui.btnYes.emit('click');
  expect(names()).toEqual(['CG_FRUIT_NINJA_GAME_STOP']);
  expect([panel.isOpen, boxRun.visible]).toEqual([true, false]);
});

test('a run that the page is closed in counts; before the next one is paid for, the page is there again', () => {
  begin();
  wait(2000);
  const [fruit] = runOf().fruits;
  panel.ui.field.emit('blade', fruit.x, fruit.y);
  panel.close();
  expect(sent).toMatchObject([{ name: 'CG_FRUIT_NINJA_GAME_STOP', fields: { nowScore: 10 } }]);
  showBlank(FruitNinjaEndPanel).ui.btnAgain.emit('click');
  expect(sent[1]).toMatchObject({ name: 'CG_PANEL_OPEN', fields: { panelID: 2205 } });
});
