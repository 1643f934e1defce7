import { expect, test, vi } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Joystick } from './Joystick';

test('the stick tells its direction as long as a finger is near', () => {
  const stick = stage.addChild(blankWidget(Joystick)).setSize(231, 231);
  const heard = vi.fn();
  stick.onJoystick = heard;
  const move = (x: number, y: number) => {
    heard.mockClear();
    stage.input.move(x, y);
    frame.tick();
    return [heard.mock.calls.flat()[0], stick.ui.spBall.x, stick.ui.spBall.y];
  };
  expect(stick.alpha).toBe(0);
  stage.input.down(115, 115);
  expect(move(115, 115)).toEqual([undefined, 0, 0]);
  expect(move(145, 115)).toEqual([0, 145, 115]);
  expect(move(115, 215)).toEqual([Math.PI / 2, 115, 170]);
  expect(move(515, 115)).toEqual([undefined, 115, 170]);
  expect(stick.alpha).toBe(1);
  stage.input.up(515, 115);
  expect([stick.alpha, ...move(145, 115)]).toEqual([0, undefined, 115, 170]);
});
