import { redDot } from '../../../../assistants';
import { box, brush, image, ink, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = part(
  300,
  156,
  box(
    { var: 'box', width: 300, height: 156 },
    image('ui/com/common/cm_frame_rongqi3.png', { var: 'imgPlate', width: 300, height: 156, sizeGrid: '24,24,24,24' }),
    upTo(
      '累计充值648元',
      label('', { var: 'txtNeed', x: 16, y: 16, width: 190, fontSize: 20, color: ink.title, fit: true }),
    ),
    ...inOnePlace(
      upTo(
        '领取',
        label('', {
          var: 'txtAction',
          x: 210,
          y: 8,
          width: 78,
          height: 38,
          align: 'center',
          font: brush,
          fontSize: 28,
        }),
      ),
      image('ui/com/common/cm_ico_gou.png', { var: 'imgGot', x: 234, y: 8, width: 36, height: 36 }),
    ),
    slotRow('items', 4, { x: 16, y: 58, scaleX: 0.5, scaleY: 0.5 }),
    redDot('red', { x: 276, y: -6 }),
  ),
  ...inOnePlace(
    image('client/com/fuli/totalCharge/l_image_jiantou2.png', {
      ...{ var: 'imgArrow', x: 314, y: 78, width: 26, height: 26, anchorX: 0.5, anchorY: 0.5 },
    }),
  ),
);
