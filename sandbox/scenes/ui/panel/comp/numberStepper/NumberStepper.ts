import { element } from '../../../../../../src/engine/scene/builder';
import { box, frame, image, part } from '../../../../frames';
import { upTo } from '../../../../hints';

const arrow = { skin: 'ui/com/common/cm_btn_jiantou_you.png', y: 3, width: 60, height: 60 };

export const scene = part(
  460,
  66,
  box(
    { x: 75, width: 310, height: 66 },
    image('ui/com/common/cm_progressbg_shuzhi.png', { y: 24, width: 310, height: 18, sizeGrid: '0,7,0,7' }),
    image('ui/com/common/cm_progress_shuzhi.png', { var: 'bar', y: 24, height: 18, sizeGrid: '0,7,0,7' }),
    box(
      { var: 'dragPoint', x: 37, y: 33, width: 74, height: 64, anchorX: 0.5, anchorY: 0.5 },
      frame('row', { width: 74, height: 64 }),
      upTo(
        '1260000',
        element('Label', {
          ...{ var: 'txtCnt', fontSize: 30, color: '#8a6b38', fit: 'whole' },
          ...{ width: 64, align: 'center', centerX: 0, centerY: 0 },
        }),
      ),
    ),
  ),
  element('Button', { var: 'btnReduce', ...arrow, x: 60, scaleX: -1 }),
  element('Button', { var: 'btnAdd', ...arrow, x: 400 }),
);
