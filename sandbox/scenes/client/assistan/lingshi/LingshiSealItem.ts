import { box, brush, button, frame, ink, label, row } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { sealSlots, spirit } from '../../../spirits';

const quick = { x: 542, y: 82, width: 138, height: 54 };

export const scene = row(
  692,
  165,
  spirit({ x: 8, y: 18, scaleX: 0.92, scaleY: 0.92 }),
  label('', {
    var: 'txtName',
    x: 146,
    y: 10,
    width: 180,
    height: 30,
    font: brush,
    fontSize: 28,
    color: ink.title,
    fit: true,
  }),
  ...inOnePlace(
    sealSlots(144, 50, 98, 4, { scaleX: 0.85, scaleY: 0.85 }),
    box(
      { var: 'boxLocked', x: 144, y: 66, width: 390, height: 60 },
      frame('strip', { width: 390, height: 60 }),
      label('激活所有圣品灵侍解锁', { y: 18, width: 390, align: 'center', fontSize: 24, color: '#e8d6a4' }),
    ),
  ),
  ...inOnePlace(
    button('btnPutOn', '快速穿戴', { ...quick, labelSize: 24 }, { small: true }),
    button('btnPutOff', '快速卸下', { ...quick, labelSize: 24 }, { small: true, color: 'green' }),
    label('自动同步最低品质灵印', {
      ...{ var: 'txtSaint', x: 546, y: 60, width: 134, height: 70, wordWrap: true },
      ...{ align: 'center', valign: 'middle', fontSize: 22 },
    }),
  ),
);
