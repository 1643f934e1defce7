import { expect, test } from 'vitest';
import { Node } from '../engine/node';
import { classes } from '../engine/scene/classes';
import { Script } from '../engine/script';
import { registerClasses } from './registry';

test('a class is known by the path of its file, and by the odd spelling of some scenes', () => {
  class Grid extends Node {}
  class Marble extends Node {}
  class InputFocus extends Script {}
  registerClasses({
    './module/comp/grid/Grid.ts': { Grid, size: 110 },
    './module/copy/marble/Marble.ts': { Marble },
    './module/comp/base/InputFocus.ts': { InputFocus },
    './module/hero/HeroDispatch.ts': { HeroDispatch: {} },
  });
  const keys = ['module/comp/grid/Grid', 'module/copy/marble//Marble', 'module/comp/base/Input'];
  expect(keys.map((key) => classes.get(key))).toEqual([Grid, Marble, InputFocus]);
  expect(classes.has('module/hero/HeroDispatch')).toBe(false);
});
