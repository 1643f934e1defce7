import { box, brush, button, frame, image, label, popup } from '../../../../frames';

const look = (name: string, text: string, x: number) => [
  image('ui/com/hero/yxpy_frame_jichuxinxi2.png', { x, y: 104, width: 270, height: 420, alpha: 0.5 }),
  box({ var: name, runtime: 'module/comp/role/FigureView', x: x + 135, y: 490, scaleX: 0.72, scaleY: 0.72 }),
  frame('strip', { x, y: 540, width: 270, height: 48 }),
  label(text, { x, y: 548, width: 270, align: 'center', font: brush, fontSize: 28, color: '#f4e9c7' }),
];

export const scene = popup(
  { width: 680, height: 740, title: '幻化预览' },
  ...look('figure', '普通效果', 60),
  ...look('figureMax', '满星效果', 350),
  button('btnFight', '战斗预览', { centerX: 0, y: 612 }),
);
