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
      '5-8强',
      label('', {
        ...{ var: 'txtText', fit: true, x: 10, y: 28, width: 104, height: 48, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 38, color: '#827e72' },
      }),
    ),
    [
      image('', { var: 'imgSeal', x: 32, y: 4, width: 60, height: 60 }),
      upTo(
        '3-4强',
        label('', {
          ...{ var: 'txtSeal', fit: true, x: 10, y: 58, width: 104, height: 42, align: 'center', valign: 'middle' },
          ...{ font: brush, fontSize: 36, stroke: 4 },
        }),
      ),
    ],
  ),
  slotRow('grids', 6, { x: 126, y: 52, pivotY: 55, scaleX: 0.6, scaleY: 0.6 }),
);
