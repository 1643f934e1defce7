import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, ink, label, list, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 660, height: 900, title: '加成一览' },
  element(
    'Panel',
    { var: 'panel', x: 40, y: 110, width: 230, height: 740 },
    image('ui/com/stove/progress_bg.png', { var: 'imgLine', x: 104, y: 40, width: 10, height: 700 }),
    image('ui/com/stove/progress.png', { var: 'imgDone', x: 104, y: 40, width: 10, height: 10 }),
  ),
  frame('row', { x: 280, y: 110, width: 340, height: 740 }),
  upTo(
    '云栈洞口(已满级)',
    label('', {
      var: 'txtTitle',
      x: 300,
      y: 134,
      width: 300,
      align: 'center',
      font: brush,
      fontSize: 32,
      color: ink.title,
      fit: true,
    }),
  ),
  list(
    { var: 'list', x: 296, y: 200, width: 308, height: 632, spaceY: 12 },
    box(
      { width: 308, height: 54 },
      frame('row', { width: 308, height: 54 }),
      upTo('法术防御', label('', { name: 'txtName', x: 14, y: 13, fontSize: 22 })),
      upTo('+12000', label('', { name: 'txtNow', x: 112, y: 13, fontSize: 22, color: ink.faint })),
      image('ui/com/common/cm_jiantou.png', { name: 'imgArrow', x: 194, y: 17, width: 26, height: 20 }),
      upTo('+12000', label('', { name: 'txtNext', x: 226, y: 13, fontSize: 22, color: '#48765f' })),
    ),
  ),
);
