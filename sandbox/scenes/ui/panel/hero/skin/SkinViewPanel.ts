import { box, brush, closeHint, image, label, tappable, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { skill } from '../../../../spirits';

const written = {
  width: 520,
  align: 'center',
  font: brush,
  color: '#f7ecd0',
  stroke: 4,
  strokeColor: '#3a2417',
} as const;

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0, alpha: 0.6 }),
  box({ var: 'boxCurtain', x: 360, y: 1340 }),
  closeHint(),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 850 }),
  box(
    { var: 'boxNick', x: 360, y: 74, pivotX: 260, pivotY: 30, width: 520, height: 60 },
    upTo('青莲剑歌', label('', { var: 'txtNick', fontSize: 44, ...written, fit: true })),
  ),
  box(
    { var: 'boxName', x: 230, y: 930, pivotX: 200, pivotY: 36, width: 400, height: 72 },
    upTo('混元圣尊', label('', { var: 'txtName', fontSize: 56, ...written, width: 400, fit: true })),
  ),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 140, y: 976 }),
  box({ var: 'boxSkill', x: 130, y: 1044, width: 80, height: 80 }, skill('skill', {})),
  box({ var: 'model', runtime: 'module/comp/role/FigureView', x: 550, y: 1180, scaleX: 0.6, scaleY: 0.6 }),
  tappable({ var: 'btnView', skin: 'ui/com/common/icon_chakan.png', x: 262, y: 1052, width: 64, height: 64 }),
);
