import { element } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, brush, frame, image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';

const sign = { x: 14, width: 56, align: 'center', font: brush, fontSize: 44, color: '#5a3f28' } as const;

export const scene = part(
  330,
  292,
  frame('row', { width: 330, height: 292 }),
  image('', { var: 'imgPicture', x: 78, y: 14, width: 238, height: 120 }),
  upTo('云', label('', { var: 'txtTitle1', y: 22, ...sign })),
  upTo('栈', label('', { var: 'txtTitle2', y: 72, ...sign })),
  frame('field', { x: 88, y: 24, width: 130, height: 38 }),
  label('', { var: 'txtDiff', x: 98, y: 30, width: 110, align: 'center', fontSize: 24, fit: true }),
  element('Button', { var: 'btnFirst', skin: 'client/com/fuben/btn_libao.png', x: 240, y: 24, width: 68, height: 68 }),
  slotRow('grids', 4, { x: 34, y: 142, scaleX: 0.52, scaleY: 0.52 }),
  ...inOnePlace(
    box(
      { var: 'boxBar', x: 24, y: 216, width: 282, height: 58 },
      image('ui/com/common/cm_btn_lv1.png', { width: 282, height: 58, sizeGrid: '20,59,20,59' }),
      label('', {
        var: 'txtBar',
        width: 282,
        height: 56,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 28,
        color: '#fff3d6',
      }),
    ),
    box(
      { var: 'boxEnter', x: 24, y: 216, width: 282, height: 58 },
      label('推荐战力', { x: 6, y: 6, fontSize: 18, color: '#8a8478' }),
      label('', { var: 'txtPower', x: 6, y: 28, width: 130, fontSize: 26, fit: true }),
      image('ui/com/common/cm_btn_cheng2.png', { x: 132, width: 150, height: 58, sizeGrid: '20,46,20,46' }),
      label('挑战', {
        x: 132,
        width: 150,
        height: 56,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 28,
        color: '#fff3d6',
      }),
    ),
  ),
  redDot('red', { x: 312, y: -6 }),
);
