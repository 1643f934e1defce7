/*
 * Builds small scenes in memory and checks which layout faults are reported for them. The table
 * holds scenes with one flaw each, the last test scenes that must give an empty list. Texts are
 * empty here because the check itself fills in the longest ones.
 */
import { expect, test } from 'vitest';
import { buildScene } from '../../../src/engine/scene/build';
import { element } from '../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../src/engine/scene/format';
import { button, frame, label, part, view } from '../frames';
import { inOnePlace, upTo } from '../hints';
import { layoutFaults } from './faults';

const faults = (scene: SceneEntry) => layoutFaults(buildScene(scene));
/**
 * The name is filled with seven characters, 154 px wide and 24 high, so at x 0 it runs 34 px into
 * a label at 120.
 */
const name = (x: number, width?: number) => label('', { var: 'txtName', x, y: 40, ...(width && { width }) });
const press = (text: string, x: number) => button('btn', text, { x, y: 30, width: 150, height: 58 });

test.each([
  ['texts that run into each other', view(name(0), label('100级', { x: 120, y: 40 })), 'overlap by 34 x 24 px'],
  ['a text that runs into a button', view(name(0), press('领取', 140)), 'overlap by 14 x 24 px'],
  ['buttons in one place', view(press('领取', 0), press('购买', 20)), 'overlap by 130 x 58 px'],
  ['a text that its box cuts', view(name(0, 100)), '54 px wider than its box'],
  ['a text that its frame is too small for', view(frame('row', { width: 140, height: 100 }), name(4)), '18 px out of'],
  ['a text that leaves the screen', view(name(600)), '34 px out of the scene'],
  ['a button that leaves its row', part(300, 100, press('领取', 200)), '50 px out of the scene'],
  ['a list whose rows lie in each other', view(listOf(part(300, 15, name(0)))), 'overlap'],
])('finds %s', (_, scene, fault) => {
  // Equal messages are merged, so many colliding rows still give one fault.
  expect(faults(scene)).toEqual([expect.stringContaining(fault)]);
});

/**
 * Must stay a hoisted declaration: the table above calls it while the module loads.
 */
function listOf(row: SceneEntry) {
  return element('List', { width: 300, height: 400, repeatX: 1 }, row);
}

test('leaves alone what is meant', () => {
  const hidden = label('未解锁', { x: 0, y: 40, visible: false });
  expect(faults(view(name(0), hidden))).toEqual([]);
  expect(faults(view(...inOnePlace(press('领取', 0), [press('购买', 20), name(180)])))).toEqual([]);
  // Two characters end at 64, within the button's 150; the usual seven would end at 174.
  expect(faults(view(press('', 0), upTo('剑仙', name(20))))).toEqual([]);
  expect(faults(view(listOf(part(300, 60, name(0)))))).toEqual([]);
});
