import { box, frame, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  560,
  50,
  box(
    { var: 'boxHead', width: 560, height: 46 },
    frame('row', { width: 560, height: 46 }),
    upTo('三十三重天 29/30', label('', { var: 'txtName', x: 22, y: 10, fontSize: 24, color: ink.title })),
    image('ui/com/common/cm_btn_jiantou_you.png', {
      var: 'imgArrow',
      x: 524,
      y: 23,
      width: 30,
      height: 26,
      scaleX: -1,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  ),
);
