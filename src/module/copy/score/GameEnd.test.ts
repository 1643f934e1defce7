import { expect, test } from 'vitest';
import { guardFreshPages } from '../../../core/ui/freshPages';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { MerryGameInfo } from '../../../net/wire/records';
import { BirdField } from '../flappybird/BirdField';
import { FlappyBirdEndPanel } from '../flappybird/FlappyBirdEndPanel';

const tapBeside = () => {
  stage.input.down(20, 900);
  stage.input.up(20, 900);
};

test('thumbs that take turns all lift the bird, and none of their last taps puts the result away', () => {
  stage.resize(720, 1280);
  guardFreshPages();
  const field = stage.addChild(new BirdField()).setSize(720, 1280);
  field.begin({ gaps: [], score: () => {}, over: () => {} });
  for (let time = 0; time < 2000; time += 20) frame.tick(20);
  const lift = (press: () => void) => {
    field.run!.velocity = 300;
    press();
    return field.run!.velocity;
  };
  stage.input.down(100, 600);
  expect(lift(() => stage.input.finger(600, 600))).toBeLessThan(0);
  stage.input.up(100, 600);
  field.removeSelf();

  const end = showBlank(FlappyBirdEndPanel);
  end.show(new MerryGameInfo(), 7, 0, undefined as never);
  for (let time = 0; time < 900; time += 150) {
    tapBeside();
    frame.tick(150);
  }
  expect(end.isOpen).toBe(true);
  frame.tick(200);
  tapBeside();
  expect(end.isOpen).toBe(false);
});
