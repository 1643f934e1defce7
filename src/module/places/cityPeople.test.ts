import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SpineActor } from '../../core/actor/SpineActor';
import { frame } from '../../engine/frame';
import { CityIdlers } from './CityIdlers';
import { CityWalker } from './CityWalker';

/** The next numbers that chance gives; after them it gives the last one. */
function chance(...numbers: number[]) {
  const random = vi.spyOn(Math, 'random').mockReturnValue(numbers.at(-1)!);
  for (const number of numbers) random.mockReturnValueOnce(number);
}

function makeFigure(name = '1', x = 700) {
  const figure = new SpineActor();
  figure.name = name;
  figure.defaultStandAction = 'idle1';
  figure.setPos(x, 1350);
  figure.setWay(1);
  return figure;
}

let figure: SpineActor;
let walker: CityWalker;

beforeEach(() => {
  figure = makeFigure();
  walker = new CityWalker(figure);
});

afterEach(() => {
  vi.restoreAllMocks();
});

test('a walker goes its way, rests, and goes on', () => {
  // It walks, 500 pixels far, and looks about for half a second and 600 ms.
  chance(0.5, 0.25, 0.6);
  walker.update(1000);
  expect([figure.action, figure.x]).toEqual(['move', 700]);
  walker.update(3500);
  expect(figure.x).toBe(950);
  walker.update(6000);
  expect([figure.action, figure.x]).toEqual(['idle1', 1200]);
  walker.update(7100);
  expect(figure.action).toBe('idle1');
  chance(0.1, 0.9, 0.8);
  walker.update(7101);
  expect([figure.action, figure.isLoop, figure.x]).toEqual(['show1', false, 1200]);
});

test.each([
  { way: 1, x: 1300, back: 1439, turned: -1, street: 0.4, y: 1120 },
  { way: -1, x: 100, back: 1, turned: 1, street: 0.6, y: 1350 },
])('whoever leaves the city at $x comes back there', ({ way, x, back, turned, street, y }) => {
  figure.x = x;
  figure.setWay(way);
  chance(0.5, 0, 0, street);
  walker.update(1000);
  walker.update(5000);
  expect([figure.x, figure.y, figure.getWay(), figure.action]).toEqual([back, y, turned, 'idle1']);
  walker.update(5100);
  expect(figure.x).toBe(back);
});

test('some of the others act, one after the other, but never the one who only speaks', () => {
  const people = ['1', '2', '8006', '3', '4', '6005'].map((name) => makeFigure(name));
  const idlers = new CityIdlers(people);
  const acting = () => people.filter(({ action }) => action !== 0).map(({ name }) => name);
  // Three of them, always the first that is left.
  chance(0, 0);
  idlers.update(frame.now + 1);
  frame.tick(1);
  expect(acting()).toEqual(['1']);
  frame.tick(200);
  expect(acting()).toEqual(['1', '2']);
  frame.tick(1000);
  expect(acting()).toEqual(['1', '2', '6005']);
  expect(people[0].action).toBe('show');
});
