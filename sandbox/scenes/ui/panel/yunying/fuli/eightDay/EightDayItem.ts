import { redDot } from '../../../../../assistants';
import { box, image, ink, label, part } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';

const day = (name: string, fontSize: number) =>
  upTo('第7天', label('', { var: name, x: 14, width: 90, height: 74, valign: 'middle', fontSize, color: ink.title }));

export const scene = part(
  290,
  74,
  image('client/com/fuli/eightDay/q_frame_weilingqu.png', {
    var: 'imgFrame',
    width: 290,
    height: 74,
    sizeGrid: '24,24,24,24',
  }),
  ...inOnePlace(
    box({ var: 'boxLarge', width: 110, height: 74 }, day('txtLarge', 30)),
    box({ var: 'boxSmall', width: 110, height: 74 }, day('txtSmall', 24)),
  ),
  ...inOnePlace(
    image('', { var: 'imgIcon', x: 116, y: 7, width: 60, height: 60 }),
    image('res/image/com/head/12007.png', { var: 'imgHero', x: 116, y: 7, width: 60, height: 60 }),
  ),
  upTo('x20000', label('', { var: 'txtCnt', x: 186, y: 24, width: 92, color: ink.text })),
  redDot('red', { x: 266, y: -6 }),
);
