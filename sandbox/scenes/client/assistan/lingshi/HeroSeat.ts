import { redDot } from '../../../assistants';
import { box, image, label, part } from '../../../frames';

export const scene = part(
  88,
  130,
  image('', { var: 'imgFrame', width: 88, height: 88 }),
  box({
    ...{ var: 'head', runtime: 'module/comp/head/HeroHead', width: 130, height: 140 },
    ...{ x: -1, y: -1, scaleX: 0.69, scaleY: 0.69 },
  }),
  label('', {
    var: 'txtLock',
    y: 62,
    width: 88,
    height: 24,
    align: 'center',
    fontSize: 18,
    color: '#e8e4da',
    fit: true,
  }),
  redDot('imgRed', { x: 68, y: -6 }),
  image('client/com/assistan/lingshi/icon_yuming_on.png', { var: 'imgCommand', x: 27, y: 94, width: 34, height: 34 }),
);
