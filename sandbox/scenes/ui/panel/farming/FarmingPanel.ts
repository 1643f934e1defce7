import { redDot } from '../../../assistants';
import { box, brush, button, frame, image, label, page, pale } from '../../../frames';
import { upTo } from '../../../hints';
import { sideButton } from '../../../rewards';

const plot = (_: unknown, index: number) =>
  box({
    ...{ var: `item${index + 1}`, runtime: 'module/farming/FarmingItem', width: 150, height: 150 },
    ...{ x: 130 + 154 * (index % 4), y: 330 + 190 * Math.floor(index / 4), anchorX: 0.5, anchorY: 0.5 },
  });

export const scene = page(
  { title: '灵圃', back: 'btnBack', ground: 'ui/com/farming/bg_lingpu.jpg' },
  // As large as the background.
  box({ var: 'boxField', width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true }),
  label('好土出好苗， 好苗结好果~', {
    y: 108,
    width: 720,
    align: 'center',
    color: pale.title,
    stroke: 3,
    strokeColor: '#231a12',
  }),
  sideButton('btnRule', '规则', 'ui/com/jiutian/btn_guize.png', { x: 632, y: 108 }),
  box(
    { var: 'boxPrivilege', x: 20, y: 104, width: 190, height: 84 },
    frame('tip', { width: 190, height: 84 }),
    label('辰龙特权', { y: 14, width: 190, align: 'center', font: brush, fontSize: 24, color: pale.title }),
    upTo(
      '剩余23天23时',
      label('', { var: 'txtPrivilege', y: 48, width: 190, align: 'center', fontSize: 20, color: '#9fd3a5' }),
    ),
  ),
  ...Array.from({ length: 12 }, plot),
  image('ui/com/farming/img_baoxiang.png', { x: 300, bottom: 210, width: 120, height: 100 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 230, bottom: 220, scaleX: 0.5, scaleY: 0.5 }),
  button('btnGet', '一键收获', { x: 257, bottom: 110 }),
  redDot('redGet', { x: 444, bottom: 160 }),
  sideButton('btnDraw', '三界碑', 'ui/com/jiutian/btn_jiangli.png', { x: 620, bottom: 60 }),
);
