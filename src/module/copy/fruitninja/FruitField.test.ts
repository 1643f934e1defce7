import { expect, test } from 'vitest';
import { stage } from '../../../engine/stage';
import { FruitField } from './FruitField';

test('a blade meets all that lies between two places of a quick finger, and nothing between two strokes', () => {
  const field = stage.addChild(new FruitField()).setSize(720, 880);
  const met: number[] = [];
  field.on('blade', (x: number) => met.push(x));
  stage.input.down(100, 400);
  stage.input.move(300, 400);
  expect(met).toEqual([140, 180, 220, 260, 300]);
  stage.input.up(300, 400);
  stage.input.down(700, 400);
  stage.input.move(690, 400);
  expect(met.slice(5)).toEqual([690]);
  field.destroy();
});
