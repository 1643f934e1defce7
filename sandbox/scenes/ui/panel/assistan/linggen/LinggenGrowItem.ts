import { redDot } from '../../../../assistants';
import { brush, frame, image, label, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

/** Both texts are put into the middle together. */
const bonus = (name: string, text: string, color: string) =>
  upTo(text, label('', { var: name, x: 16, y: 198, fontSize: 22, color }));

export const scene = part(
  184,
  230,
  box('boxPicture', { x: 27, y: 24, width: 130, height: 130 }, image('', { var: 'imgLamp', width: 130, height: 130 })),
  redDot('imgRed', { x: 118, y: 26 }),
  frame('strip', { var: 'imgBase', y: 192, width: 184, height: 36 }),
  upTo(
    '清净莲灯',
    label('', { var: 'txtName', y: 158, width: 184, align: 'center', font: brush, fontSize: 28, color: pale.title }),
  ),
  ...inOnePlace(bonus('txtAttr', '魔法防御', pale.text), bonus('txtValue', '+1234', '#8fc99a')),
);
