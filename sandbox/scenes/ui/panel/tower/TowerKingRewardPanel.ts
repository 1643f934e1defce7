import { box, brush, closeHint, image, ink, label, view } from '../../../frames';
import { slotList } from '../../../items';

const caption = { width: 640, align: 'center', font: brush, fontSize: 26, color: ink.title } as const;

export const scene = view(
  closeHint(),
  box(
    { width: 640, height: 700, centerX: 0, centerY: 0 },
    image('ui/com/zhanling/style_2_buy.png', { var: 'imgBg', x: -19, y: -88 }),
    label('', { var: 'txtTitle', y: 42, ...caption, fontSize: 40 }),
    box(
      { var: 'boxNow', y: 120, width: 640, height: 180 },
      label('解锁即可获得', caption),
      slotList('now', { y: 48, width: 640, height: 110, repeatY: 1, direction: 'horizontal', spaceX: 10 }),
    ),
    box(
      { var: 'boxTotal', y: 318, width: 640, height: 180 },
      label('解锁后总共可获得', caption),
      slotList('total', { y: 48, width: 640, height: 110, repeatY: 1, direction: 'horizontal', spaceX: 10 }),
    ),
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 245, y: 540, width: 150, height: 58 }),
  ),
);
