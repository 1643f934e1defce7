import { redDot } from '../../../../assistants';
import { box, brush, image, label, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

export const scene = part(
  335,
  160,
  image('', { var: 'imgBg', width: 335, height: 160 }),
  image('', { var: 'imgIcon', x: 12, y: 14, width: 132, height: 132 }),
  image('ui/cn/assistan/shenbing/image_xianding.png', { var: 'imgLimited', x: 8, y: 8, width: 70, height: 34 }),
  upTo(
    '昆仑天剑',
    label('', {
      var: 'txtName',
      x: 146,
      y: 16,
      width: 162,
      align: 'center',
      font: brush,
      fontSize: 30,
      color: pale.title,
      fit: true,
    }),
  ),
  box({
    ...{ var: 'stars', runtime: 'module/comp/star/Stars', width: 180, height: 36 },
    x: 146,
    y: 56,
    scaleX: 0.9,
    scaleY: 0.9,
  }),
  image('ui/com/common/cm_progressbg_shuzhi.png', { x: 172, y: 112, width: 111, height: 22, sizeGrid: '0,7,0,7' }),
  image('ui/com/common/cm_progress_shuzhi.png', {
    var: 'imgBar',
    x: 172,
    y: 112,
    width: 111,
    height: 22,
    sizeGrid: '0,7,0,7',
  }),
  upTo(
    '120/120',
    label('', {
      var: 'txtPieces',
      x: 172,
      y: 112,
      width: 111,
      align: 'center',
      fontSize: 19,
      color: '#ffffff',
      stroke: 3,
      strokeColor: '#3a2417',
    }),
  ),
  ...inOnePlace(image('', { var: 'imgTag', x: 36, y: 118, width: 84, height: 32 })),
  redDot('imgRed', { x: 312, y: -4 }),
);
