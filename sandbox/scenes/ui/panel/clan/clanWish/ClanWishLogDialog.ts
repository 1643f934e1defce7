import { box, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { title: '', titleName: 'txtTitle', width: 640, height: 820 },
  box({ var: 'boxLog', x: 48, y: 104, width: 544, height: 660 }),
  upTo('', label('', { var: 'txtDesc', x: 48, bottom: 46, width: 544, align: 'center', color: ink.faint })),
);
