import { html, image, ink, label, list, part, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

const text = (name: string, x: number) => html({ name, x, y: 16, width: 290, height: 30, valign: 'middle', fit: true });

export const scene = popup(
  { width: 680, height: 860, title: '玉符天赋', titleName: 'txtTitle' },
  image('', { var: 'imgIcon', x: 60, y: 96, width: 96, height: 96 }),
  image('', { var: 'imgCamp', x: 176, y: 122, width: 44, height: 44 }),
  label('', { var: 'txtName', x: 236, y: 128, width: 230, height: 34, fit: true, fontSize: 28, color: ink.title }),
  upTo(
    '100级',
    label('', { var: 'txtLv', x: 500, y: 130, width: 120, align: 'right', fontSize: 26, color: ink.title }),
  ),
  list(
    { var: 'list', x: 40, y: 210, width: 600, height: 590, repeatX: 1, spaceY: 6 },
    part(
      600,
      60,
      image('', { name: 'imgBg', width: 600, height: 60, sizeGrid: '20,20,20,20' }),
      text('txtFirst', 18),
      text('txtSecond', 312),
    ),
  ),
);
