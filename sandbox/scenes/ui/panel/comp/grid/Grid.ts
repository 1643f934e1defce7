import { image, label, part } from '../../../../frames';

export const scene = part(
  110,
  110,
  image('', { var: 'gridBg', width: 110, height: 110 }),
  image('', { var: 'imgIcon' }),
  image('ui/com/common/frame_dengjidi.png', { var: 'imgCntDi', x: 44, y: 83, width: 66, height: 27, visible: false }),
  label('', {
    var: 'txtCnt',
    x: 6,
    y: 84,
    width: 101,
    height: 24,
    fontSize: 25,
    stroke: 3,
    align: 'right',
    valign: 'bottom',
  }),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 85, visible: false }),
);
