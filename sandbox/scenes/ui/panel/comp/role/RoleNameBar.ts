import { box, brush, image, label, pale, part } from '../../../../frames';
import { upTo } from '../../../../hints';

const upright = { wordWrap: true, align: 'center', font: brush } as const;

export const scene = part(
  110,
  400,
  image('ui/com/common/frame_mingzi_shu.png', { width: 110, height: 400 }),
  image('', { var: 'imgCamp', x: 24, y: 16 }),
  label('', { var: 'txtCamp', x: 0, y: 80, width: 110, align: 'center', fontSize: 20, color: pale.title }),
  // Longer names are written smaller.
  upTo(
    '九尾灵狐',
    label('', {
      var: 'txtName',
      x: 37,
      y: 112,
      width: 36,
      height: 172,
      fit: true,
      ...upright,
      fontSize: 36,
      color: '#f7ecd0',
      stroke: 2,
    }),
  ),
  image('', { var: 'imgColor', x: 37, y: 290, scaleX: 0.6, scaleY: 0.6 }),
  box(
    { x: 8, y: 340 },
    image('', { var: 'imgJob', width: 36, height: 36 }),
    label('', { var: 'txtJob', x: 42, y: 6, width: 54, fit: true, fontSize: 22, color: pale.text }),
  ),
);
