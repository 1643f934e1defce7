import { box, brush, frame, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { clan } from '../../../../xumi';

const place = (number: number) =>
  box(
    { var: `place${number}`, x: 40, y: 100 + (number - 1) * 140, width: 560, height: 130 },
    frame('row', { width: 560, height: 130 }),
    label(String(number), { x: 16, y: 40, width: 50, align: 'center', font: brush, fontSize: 48, color: ink.title }),
    ...clan({ x: 80, y: 24 }),
    upTo('最终得分：128888', label('', { name: 'txtScore', x: 350, y: 68, width: 196, align: 'right', fontSize: 20 })),
  );

export const scene = popup({ title: '', titleName: 'txtTitle', width: 640, height: 560 }, ...[1, 2, 3].map(place));
