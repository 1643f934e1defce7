import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { box, frame, image, label, pale } from '../../../../../frames';
import { amount, packList } from '../../../../../shops';

export const scene = eventPage(
  '折扣商店',
  'res/image/com/huodong/discountShop/1.jpg',
  timeLine(),
  image('', { var: 'imgBanner', x: 24, y: 146, width: 420, height: 130 }),
  amount('num', { x: 545, y: 142 }),
  box(
    { var: 'boxGift', x: 560, y: 190, width: 120, height: 108 },
    image('ui/com/fuli/hdShop/icon_meirizengli.png', { x: 22, width: 76, height: 76 }),
    frame('strip', { y: 80, width: 120, height: 28 }),
    label('每日礼包', { y: 84, width: 120, align: 'center', fontSize: 20, color: pale.title }),
    redDot('redGift', { x: 86, y: -6 }),
  ),
  packList(306),
);
