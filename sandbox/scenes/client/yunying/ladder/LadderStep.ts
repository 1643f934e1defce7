import { box, frame, image, ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = part(
  640,
  178,
  box(
    { var: 'box', y: 18, width: 284, height: 148 },
    image('client/com/common/cm_progressbg.png', {
      var: 'imgArm',
      x: 284,
      y: 70,
      width: 36,
      height: 10,
      sizeGrid: '0,7,0,7',
    }),
    frame('row', { width: 284, height: 148 }),
    upTo(
      '第28天福利',
      label('', {
        var: 'txtTitle',
        y: 14,
        width: 284,
        align: 'center',
        fontSize: 24,
        color: ink.title,
        fit: true,
      }),
    ),
    slotRow('items', 5, { x: 20, y: 50, scaleX: 0.52, scaleY: 0.52 }),
  ),
);
