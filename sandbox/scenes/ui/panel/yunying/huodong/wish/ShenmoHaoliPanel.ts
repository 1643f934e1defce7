import { element } from '../../../../../../../src/engine/scene/builder';
import { eventPage, timeLine } from '../../../../../days';
import { box, brush, frame, label, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

const arrow = (name: string, x: number, scaleX: number) =>
  element('Button', {
    ...{ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', x, y: 850, width: 44, height: 38, scaleX },
  });

export const scene = eventPage(
  '圣尊豪礼',
  'res/image/com/huodong/guoQing/4.jpg',
  box({ x: 360, y: 640, scaleX: 0.64, scaleY: 0.64 }, box({ var: 'figure', runtime: 'module/comp/role/FigureView' })),
  timeLine(),
  frame('strip', { x: 0, y: 650, width: 720, height: 150 }),
  box(
    { var: 'days', x: 12, y: 656, width: 696, height: 136 },
    ...Array.from({ length: 7 }, (_, index) =>
      box({ ...{ runtime: 'module/yunying/huodong/wish/ShenmoHaoliItem', x: 100 * index, width: 96, height: 136 } }),
    ),
  ),
  frame('tip', { x: 70, y: 806, width: 580, height: 270 }),
  arrow('btnLeft', 62, -1),
  arrow('btnRight', 658, 1),
  upTo(
    '活动第7天可购买',
    label('', { var: 'txtDay', y: 826, width: 720, align: 'center', color: pale.title, fontSize: 24 }),
  ),
  box({ x: 120, y: 866, width: 480, height: 110 }, slotRow('items', 4, { centerX: 0 })),
  ...inOnePlace(
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 285, y: 996 }),
    label('已购买', {
      var: 'imgGot',
      y: 1004,
      width: 720,
      align: 'center',
      font: brush,
      fontSize: 36,
      color: pale.faint,
    }),
  ),
);
