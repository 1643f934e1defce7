import { brush, button, dialog, frame, image, ink, label, list, part, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

const middle = { x: 50, width: 500, align: 'center' } as const;

export const scene = view(
  dialog(
    { width: 600, height: 600 },
    label('点亮莲花灯', {
      var: 'txtTitle',
      y: 34,
      width: 600,
      align: 'center',
      font: brush,
      fontSize: 36,
      color: ink.title,
    }),
    label('莲花灯', { x: 232, y: 104, color: ink.faint }),
    upTo('6', label('', { var: 'txtCount', x: 316, y: 98, fontSize: 30, color: '#508769' })),
    frame('row', { x: 50, y: 142, width: 500, height: 196 }),
    ...inOnePlace(
      upTo('魔法防御+12345', label('', { var: 'txtAttr', y: 226, fontSize: 26, color: '#508769', ...middle })),
      list(
        { var: 'list', x: 74, y: 158, width: 452, height: 164, repeatX: 2, spaceX: 12 },
        part(
          220,
          40,
          upTo(
            '魔法防御+12345',
            label('', { name: 'txtAttr', width: 220, height: 40, valign: 'middle', align: 'center', color: '#508769' }),
          ),
        ),
      ),
    ),
    upTo(
      '将消耗120菩提灯油点亮清净莲灯',
      label('', { var: 'txtDesc', y: 356, height: 32, fit: true, fontSize: 24, ...middle }),
    ),
    image('', { var: 'imgCost', x: 240, y: 398, width: 56, height: 56 }),
    upTo('120', label('', { var: 'txtCost', x: 304, y: 412, fontSize: 26 })),
    button('btnNo', '取消', { x: 76, y: 470 }, { color: 'green' }),
    button('btnYes', '点亮', { x: 318, y: 470 }),
  ),
);
