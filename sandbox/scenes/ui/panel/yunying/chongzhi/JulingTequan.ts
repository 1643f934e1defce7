import { box, brush, frame, image, label, list, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = view(
  image('', { var: 'imgBanner', x: 24, width: 672, height: 230 }),
  frame('tip', { x: 24, y: 240, width: 672, height: 170 }),
  label('激活立得', { x: 50, y: 254, font: brush, fontSize: 24, color: pale.title }),
  slotRow('items', 4, { x: 46, y: 292, scaleX: 0.9, scaleY: 0.9 }),
  ...inOnePlace(
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 516, y: 300 }),
    label('已激活', {
      var: 'imgActive',
      x: 516,
      y: 306,
      width: 150,
      align: 'center',
      font: brush,
      fontSize: 34,
      color: '#8fc99a',
    }),
  ),
  upTo(
    '特权时间：23天23时',
    label('', { var: 'txtTime', x: 430, y: 256, width: 226, align: 'right', fontSize: 20, color: pale.text }),
  ),
  list(
    { var: 'list', x: 40, width: 640, top: 420, bottom: 10, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/yunying/chongzhi/JulingItem', width: 640, height: 84 }),
  ),
);
