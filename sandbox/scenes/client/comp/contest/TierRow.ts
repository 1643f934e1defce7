import { box, brush, image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = part(
  560,
  104,
  image('ui/com/billboard/qy_frame_4.png', { var: 'imgGround', width: 560, height: 104, sizeGrid: '24,24,24,24' }),
  ...inOnePlace(
    box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 24, y: 16, width: 70, height: 71 }),
    upTo(
      '第1001-2000名',
      label('', { var: 'txtText', fit: true, x: 10, y: 38, width: 104, height: 28, align: 'center', fontSize: 22 }),
    ),
    [
      image('', { var: 'imgSeal', x: 30, y: 6, width: 64, height: 64 }),
      upTo(
        '3-4强',
        label('', {
          ...{ var: 'txtSeal', fit: true, x: 10, y: 66, width: 104, height: 32, align: 'center' },
          ...{ font: brush, fontSize: 26, stroke: 4 },
        }),
      ),
    ],
  ),
  slotRow('grids', 6, { x: 126, y: 52, pivotY: 55, scaleX: 0.6, scaleY: 0.6 }),
);
