import { redDot } from '../../../../assistants';
import { brush, frame, image, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

const text = { height: 50, y: 6, valign: 'middle' } as const;

export const scene = part(
  120,
  62,
  image('', { var: 'imgBg', width: 120, height: 62 }),
  box('imgSelect', { width: 120, height: 62 }, frame('row', { width: 120, height: 62 })),
  ...inOnePlace(
    upTo('12', label('', { var: 'txtNum', x: 30, font: brush, fontSize: 30, ...text })),
    label('阶', { var: 'txtJie', x: 66, fontSize: 24, ...text }),
  ),
  redDot('red', { x: 92, y: -2 }),
);
