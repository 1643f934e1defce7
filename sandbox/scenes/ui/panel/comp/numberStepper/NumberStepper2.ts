import { element } from '../../../../../../src/engine/scene/builder';
import { box, frame, image, part } from '../../../../frames';

export const scene = part(
  315,
  44,
  image('ui/com/common/cm_progressbg_shuzhi.png', { y: 13, width: 315, height: 18, sizeGrid: '0,7,0,7' }),
  image('ui/com/common/cm_progress_shuzhi.png', { var: 'bar', y: 13, height: 18, sizeGrid: '0,7,0,7' }),
  box(
    { var: 'dragPoint', y: 22, width: 36, height: 44, anchorX: 0.5, anchorY: 0.5 },
    frame('row', { width: 36, height: 44, sizeGrid: '20,17,20,17' }),
  ),
  element('Label', { var: 'txtCnt', visible: false }),
);
