import { box, brush, closeHint, image, ink, label, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotList } from '../../../../../items';

const caption = { width: 640, align: 'center', font: brush, fontSize: 28, color: ink.title } as const;

export const scene = view(
  closeHint(),
  box(
    { width: 640, height: 860, centerX: 0, centerY: 0 },
    image('res/image/com/huodong/themetoken/buyBg_1.png', { var: 'imgBg', width: 640, height: 860 }),
    upTo('剩余时间：23天23时', label('', { var: 'txtTime', y: 36, width: 640, align: 'center' })),
    upTo('解锁仙令即可获得', label('', { var: 'txtNow', y: 84, ...caption })),
    slotList('now', { y: 128, width: 640, height: 110, repeatY: 1, direction: 'horizontal' }),
    upTo('解锁仙令后，累计积分共获得', label('', { var: 'txtLater', y: 270, ...caption })),
    slotList('later', { x: 55, y: 316, width: 530, height: 350, spaceX: 30 }),
    upTo('新服额外补偿： ', label('', { var: 'txtBonus', x: 100, y: 692, width: 220, align: 'right' })),
    upTo('8888仙令积分 ', label('', { var: 'txtPoints', x: 324, y: 692, width: 220, color: '#bd4b50' })),
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 245, y: 744, width: 150, height: 58 }),
  ),
);
