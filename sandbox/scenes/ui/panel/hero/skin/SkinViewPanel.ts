import { element, script } from '../../../../../../src/engine/scene/builder';
import { brush, closeHint, image, label, view } from '../../../../frames';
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
  element('Box', { var: 'boxCurtain', x: 360, y: 1340 }),
  closeHint(),
  element('Box', { var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 850 }),
  element(
    'Box',
    { var: 'boxNick', x: 360, y: 74, pivotX: 260, pivotY: 30, width: 520, height: 60 },
    upTo('青莲剑歌', label('', { var: 'txtNick', fontSize: 44, ...written, fit: true })),
  ),
  element(
    'Box',
    { var: 'boxName', x: 230, y: 930, pivotX: 200, pivotY: 36, width: 400, height: 72 },
    upTo('混元圣尊', label('', { var: 'txtName', fontSize: 56, ...written, width: 400, fit: true })),
  ),
  element('Box', { var: 'stars', runtime: 'module/comp/star/HeroStars', x: 140, y: 976 }),
  element('Box', { var: 'boxSkill', x: 130, y: 1044, width: 80, height: 80 }, skill('skill', {})),
  element('Box', { var: 'model', runtime: 'module/comp/role/FigureView', x: 550, y: 1180, scaleX: 0.6, scaleY: 0.6 }),
  element(
    'Button',
    { var: 'btnView', skin: 'ui/com/common/icon_chakan.png', x: 262, y: 1052, width: 64, height: 64 },
    script('module/comp/base/ScaleButton'),
  ),
);
