import { redDot } from '../../../assistants';
import { brush, frame, image, label, pale, part } from '../../../frames';
import { upTo } from '../../../hints';

const text = { width: 96, align: 'center', fit: true } as const;

export const scene = part(
  96,
  138,
  image('client/com/drawGift/icon_huodong.png', { x: 6, width: 84, height: 84 }),
  frame('field', { x: -8, y: 80, width: 112, height: 32 }),
  upTo('限时探宝', label('', { var: 'txtName', y: 81, font: brush, fontSize: 24, color: pale.title, ...text })),
  upTo(
    '23时59分',
    label('', { var: 'txtTime', y: 114, fontSize: 20, color: '#2d5f45', stroke: 3, strokeColor: '#efe6cf', ...text }),
  ),
  redDot('red', { x: 70, y: -4 }),
);
