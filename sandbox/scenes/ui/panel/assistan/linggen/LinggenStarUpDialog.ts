import { element } from '../../../../../../src/engine/scene/builder';
import { brush, frame, html, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

export const scene = view(
  box(
    'box',
    { width: 598, height: 900, centerX: 0, centerY: 0, mouseThrough: true },
    frame('tip', { y: 60, width: 598, height: 424 }),
    image('', { var: 'imgTitle', x: 119, y: 20, width: 360, height: 80 }),
    box('', { x: 299, y: 376, scaleX: 1.5, scaleY: 1.5 }, box('figure', { runtime: 'module/comp/role/FigureView' })),
    element('Box', { var: 'stars', runtime: 'module/comp/star/Stars', x: 209, y: 386, width: 180, height: 36 }),
    upTo(
      '九窍莲根',
      label('', { var: 'txtName', y: 428, width: 598, align: 'center', font: brush, fontSize: 44, color: pale.title }),
    ),
    box(
      'boxAttrs',
      { y: 490, width: 598, height: 190 },
      frame('tip', { width: 598, height: 190 }),
      element('Box', { var: 'attrs', runtime: 'module/comp/attrUp/AttrUp', x: 50, y: 34, width: 498, height: 120 }),
    ),
    box('boxSkills', { y: 690, width: 598, height: 210 }, frame('tip', { width: 598, height: 210 })),
    html({ var: 'txtDesc', x: 50, y: 722, width: 498, height: 146, align: 'center', fit: true }),
  ),
);
