import { encounter } from '../../../encounters';
import { box, brush, button, frame, image, ink, label } from '../../../frames';

const door = (name: string, title: string, percent: number, picture: string, x: number) =>
  box(
    { var: name, x, y: 270, width: 250, height: 320, anchorX: 0.5, anchorY: 0.5, scaleX: 0.9, scaleY: 0.9 },
    frame('row', { width: 250, height: 320 }),
    image(picture, { centerX: 0, y: 34, width: 120, height: 120 }),
    label(title, { centerX: 0, y: 168, font: brush, fontSize: 34, color: ink.title }),
    label(`奖励系数: ${percent}%`, { centerX: 0, y: 222 }),
    label(`难度系数: ${percent}%`, { centerX: 0, y: 256 }),
  );

export const scene = encounter(
  { width: 640, height: 620, title: 'ui/cn/maze/font_nanduxuanze.png' },
  door('boxNormal', '普通', 100, 'ui/com/maze/icon_putong.png', 180),
  door('boxHard', '困难', 150, 'ui/com/maze/icon_kunnan.png', 460),
  image('ui/com/common/cm_select_yingxiong.png', {
    ...{
      var: 'imgChosen',
      width: 266,
      height: 336,
      anchorX: 0.5,
      anchorY: 0.5,
      sizeGrid: '30,30,30,30',
      visible: false,
    },
  }),
  label('困难模式', { x: 74, y: 456, color: '#ae3539' }),
  label('奖励丰富但敌人也更加强大，请谨慎选择', { x: 168, y: 456 }),
  button('btnOK', '确定', { centerX: 0, y: 510 }),
);
