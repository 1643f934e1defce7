import { brush, image, label, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

const skills = [0, 1, 2].map((index) =>
  box(`skill${index + 1}`, {
    runtime: 'module/comp/skill/Skill',
    ...{ width: 80, height: 80, scaleX: 0.7, scaleY: 0.7, x: 158 + 58 * index, y: 104 },
  }),
);

export const scene = row(
  342,
  196,
  image('ui/com/assistan/linggen/frame_dizuo1.png', { var: 'imgBg', x: 8, y: 76, width: 140, height: 110 }),
  box('figure', { runtime: 'module/comp/role/FigureView' }),
  ...inOnePlace(
    upTo('助', label('', { var: 'txtPlace', x: 258, y: 20, font: brush, fontSize: 40 })),
    upTo('2', label('', { var: 'txtAssist', x: 296, y: 20, font: brush, fontSize: 40, color: '#ae4a43' })),
  ),
  label('没有英雄上阵', { var: 'txtEmpty', x: 12, y: 60, width: 132, align: 'center', fontSize: 20, color: '#8a8478' }),
  ...skills,
);
