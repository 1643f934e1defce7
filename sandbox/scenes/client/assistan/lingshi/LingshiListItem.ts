import { redDot } from '../../../assistants';
import { box, brush, frame, image, label, pale, part } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { saintMark, saintSkill, skill, stage } from '../../../spirits';

export const scene = part(
  373,
  180,
  image('', { var: 'imgBg', width: 373, height: 180 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 76, y: 172, scaleX: 0.62, scaleY: 0.62 }),
  saintMark({ x: 8, y: 6 }),
  stage('stage', { x: 8, y: 116, scaleX: 0.34, scaleY: 0.34 }),
  label('', {
    var: 'txtName',
    x: 152,
    y: 18,
    width: 122,
    height: 34,
    font: brush,
    fontSize: 30,
    color: pale.title,
    fit: true,
  }),
  skill('skill', { x: 284, y: 12 }),
  saintSkill({ x: 284, y: 94 }),
  ...inOnePlace(
    [
      label('', { var: 'txtLv', x: 152, y: 58, width: 122, fontSize: 26, color: '#f0b861' }),
      box({ var: 'stars', runtime: 'module/comp/star/Stars', x: 124, y: 92, width: 180, height: 36 }),
    ],
    box(
      { var: 'boxWake', x: 148, y: 76, width: 131, height: 50 },
      label('', { var: 'txtPieces', width: 131, align: 'center', fontSize: 22 }),
      image('client/com/common/cm_progressbg_shuzhi.png', { y: 32, width: 131, height: 16, sizeGrid: '0,7,0,7' }),
      image('client/com/common/cm_progress_shuzhi.png', {
        var: 'imgBar',
        y: 32,
        width: 131,
        height: 16,
        sizeGrid: '0,7,0,7',
      }),
    ),
  ),
  box(
    { var: 'boxBadge', x: 152, y: 136, width: 106, height: 34 },
    frame('field', { width: 106, height: 34 }),
    label('', { var: 'txtBadge', y: 5, width: 106, align: 'center', fontSize: 22, color: '#ffe488' }),
  ),
  redDot('imgRed', { x: 348, y: -4 }),
);
