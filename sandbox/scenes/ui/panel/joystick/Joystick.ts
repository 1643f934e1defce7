import { image, part } from '../../../frames';

export const scene = part(
  231,
  231,
  image('ui/com/joystick/di.png', { width: 231, height: 231 }),
  image('ui/com/joystick/yuan.png', { var: 'spBall', x: 115, y: 115, width: 74, height: 74, pivotX: 37, pivotY: 37 }),
);
