import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';

const guest = (index: number, x: number, text: string) => [
  box({ var: `figure${index}`, runtime: 'module/comp/role/FigureView', x, y: 560, scaleX: 0.5, scaleY: 0.5 }),
  box(
    { var: `bubble${index}`, x: x - 130, y: 250, width: 260, height: 84 },
    frame('tip', { width: 260, height: 84 }),
    label(text, { x: 24, y: 16, width: 212, fontSize: 20, wordWrap: true, align: 'center', color: pale.title }),
  ),
];

export const scene = eventPage(
  '聚宝贝壳',
  'res/image/com/huodong/longgong/5.jpg',
  box({ var: 'water', x: 360, y: 620 }),
  timeLine(),
  button('btnPreview', '奖励预览', { x: 548, y: 150 }, { small: true, color: 'yellow' }),
  ...guest(1, 160, '让我看看龙王老儿又进了什么新货'),
  ...guest(2, 560, '抽条龙筋给爹爹补下身子'),
  image('ui/com/longgong/Llgtbd_icon_beike1.png', { x: 210, y: 620, width: 300, height: 300 }),
  box({ var: 'shell', x: 360, y: 800 }),
  ...inOnePlace(
    box(
      { var: 'btnAdd', x: 305, y: 700, width: 110, height: 110 },
      frame('field', { width: 110, height: 110 }),
      label('+', { y: 18, width: 110, align: 'center', font: brush, fontSize: 72, color: pale.title }),
      image('ui/com/common/cm_icon_hongdian.png', { x: 90, y: -8 }),
    ),
    slot({ var: 'reward', x: 360, y: 755, pivotX: 55, pivotY: 55 }),
  ),
  frame('strip', { x: 210, y: 924, width: 300, height: 48 }),
  upTo('今日已领取', label('', { var: 'txtState', y: 934, width: 720, align: 'center', fontSize: 26 })),
  frame('strip', { x: 60, y: 984, width: 600, height: 44 }),
  label('消耗道具放入贝壳，将会获得双倍数量的道具', { y: 994, width: 720, align: 'center', color: pale.text }),
);
