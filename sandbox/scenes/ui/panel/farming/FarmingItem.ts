import { box, image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const outline = { stroke: 3, strokeColor: '#231a12', color: '#fff6dc', align: 'center' } as const;

export const scene = part(
  150,
  150,
  image('ui/com/farming/img_tudi.png', { y: 84, width: 150, height: 66 }),
  ...inOnePlace(
    image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 55, y: 88, width: 40, height: 46 }),
    image('ui/com/farming/img_cao.png', { var: 'imgGrass', x: 35, y: 66, width: 80, height: 56 }),
    box(
      { var: 'boxBubble', x: 36, y: 4, width: 78, height: 78 },
      image('ui/com/farming/img_qipao.png', { var: 'imgBubble', width: 78, height: 78 }),
      image('ui/com/farming/img_jindu.png', { var: 'imgRing', width: 78, height: 78 }),
      image('res/image/com/item/501.png', { x: 12, y: 12, width: 54, height: 54 }),
      upTo('12', label('', { var: 'txtCnt', x: 34, y: 50, width: 40, fontSize: 22, ...outline })),
    ),
    upTo('23时59分', label('', { var: 'txtTime', y: 104, width: 150, fontSize: 20, ...outline })),
  ),
);
