import { packShop } from '../../../draws';
import { box, brush, image, label, pale } from '../../../frames';

const word = { font: brush, fontSize: 72, color: pale.title, stroke: 4, strokeColor: '#3a2418' } as const;

export const scene = packShop(
  image('ui/com/drawGift/t_ftt_bg.jpg', { var: 'imgGround', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { var: 'boxTitle', x: 60, y: 150, width: 420, height: 110 },
    label('探宝', word),
    label('礼包 ', { ...word, x: 170 }),
  ),
  image('ui/com/drawGift/t_frame_djsdi.png', { var: 'imgTime', x: 30, y: 304, width: 460, height: 48 }),
);
