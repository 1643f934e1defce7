import { element } from '../../../../../../src/engine/scene/builder';
import { brush, frame, image, label, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

export const scene = part(
  160,
  220,
  box(
    '',
    { x: -7, y: 72, width: 120, height: 60, scaleX: 1.45, scaleY: 1.45 },
    box('figure', { runtime: 'module/comp/role/FigureView' }),
  ),
  ...inOnePlace(
    element('Box', { var: 'stars', runtime: 'module/comp/star/Stars', x: -10, y: 142, width: 180, height: 36 }),
    box(
      'boxPieces',
      { x: 4, y: 46, width: 152, height: 132 },
      image('ui/com/clanHunt/cm_progressbg.png', { x: 130, width: 16, height: 92, sizeGrid: '7,0,7,0' }),
      box(
        '',
        { x: 132, y: 2, width: 12, height: 88 },
        image('ui/com/clanHunt/cm_progress.png', { var: 'imgBar', width: 12, height: 88, bottom: 0 }),
      ),
      frame('field', { x: 16, y: 100, width: 120, height: 32 }),
      upTo(
        '120/120',
        label('', { var: 'txtPieces', x: 16, y: 105, width: 120, align: 'center', fontSize: 20, color: pale.text }),
      ),
    ),
  ),
  box(
    'boxTag',
    { x: -14, y: -6, width: 92, height: 34 },
    frame('field', { width: 92, height: 34 }),
    upTo('可激活', label('', { var: 'txtTag', y: 5, width: 92, align: 'center', fontSize: 22, color: '#ffe488' })),
  ),
  frame('strip', { y: 180, width: 160, height: 38 }),
  upTo(
    '九窍莲根',
    label('', {
      var: 'txtName',
      y: 184,
      width: 160,
      align: 'center',
      font: brush,
      fontSize: 28,
      color: pale.title,
      fit: true,
    }),
  ),
);
