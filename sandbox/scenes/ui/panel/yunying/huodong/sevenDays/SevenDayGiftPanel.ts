import { box, brush, frame, image, ink, label, list, pale, tappable, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

const day = (number: number) =>
  box({
    ...{ var: `day${number}`, runtime: 'module/yunying/sevenDays/SevenDayItem', width: 96, height: 130 },
    ...{ x: 28 + 95 * (number - 1), bottom: 256, scaleX: 0.9, scaleY: 0.9 },
  });

const arrow = (name: string, x: number, scaleX: number) =>
  tappable({
    var: name,
    skin: 'res/image/com/huodong/sevenDayGift/left/1.png',
    x,
    y: 560,
    width: 60,
    height: 60,
    scaleX,
    anchorX: 0.5,
  });

export const scene = view(
  image('res/image/cn/huodong/sevenDayGift/1.jpg', { var: 'imgBg', width: 720, height: 1740, centerX: 0, centerY: 0 }),
  image('res/image/cn/huodong/sevenDayGift/font/1.png', {
    var: 'imgTitle',
    centerX: 0,
    y: 20,
    width: 420,
    height: 120,
  }),
  upTo('23天23时后结束', label('', { var: 'txtTime', y: 152, width: 720, align: 'center', color: pale.title })),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 700, scaleX: 0.9, scaleY: 0.9 }),
  arrow('btnLeft', 60, 1),
  arrow('btnRight', 660, -1),
  box(
    { var: 'boxTabs', x: 10, y: 196, width: 120, height: 200 },
    list(
      { var: 'tabList', width: 120, height: 340, spaceY: 6, repeatX: 1 },
      box(
        { width: 116, height: 128 },
        image('', { name: 'imgIcon', x: 18, y: 6, width: 80, height: 80 }),
        image('ui/com/common/cm_select_yuan.png', { name: 'spSelect', x: 10, y: -2, width: 96, height: 96 }),
        upTo(
          '七日灵侍',
          label('', {
            name: 'txtName',
            y: 94,
            width: 116,
            align: 'center',
            font: brush,
            fontSize: 24,
            color: pale.title,
          }),
        ),
        image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 84, y: 0 }),
      ),
    ),
  ),
  ...[1, 2, 3, 4, 5, 6, 7].map(day),
  frame('tip', { x: 24, width: 672, height: 212, bottom: 20 }),
  upTo(
    '开服第7天购买',
    label('', {
      var: 'txtTitle',
      x: 24,
      width: 672,
      bottom: 186,
      align: 'center',
      font: brush,
      fontSize: 30,
      color: ink.title,
    }),
  ),
  slotRow('items', 4, { x: 48, bottom: 46 }),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 520, bottom: 78, width: 150, height: 58 }),
);
