import { box, brush, closeHint, image, ink, label, view } from '../../../../../frames';
import { slotList } from '../../../../../items';

export const scene = view(
  closeHint(),
  box(
    { width: 640, height: 720, centerX: 0, centerY: 0 },
    image('res/image/com/huodong/supremacy/buy/0.png', { var: 'imgBg', width: 640, height: 720 }),
    image('res/image/cn/huodong/supremacy/buy/0.png', { var: 'imgTitle', x: 130, y: 40, width: 380, height: 90 }),
    label('解锁后总共可获得', {
      ...{ y: 156, width: 640, align: 'center', font: brush, fontSize: 28, color: ink.title },
    }),
    slotList('list', { x: 60, y: 204, width: 520, height: 370, spaceX: 26 }),
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 245, y: 610, width: 150, height: 58 }),
  ),
);
