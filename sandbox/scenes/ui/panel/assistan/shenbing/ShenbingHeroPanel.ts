import { box, brush, button, frame, html, image, ink, label, list, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 700, height: 960 },
  label('选择携带英雄', {
    var: 'txtTitle',
    y: 34,
    width: 700,
    align: 'center',
    font: brush,
    fontSize: 36,
    color: ink.title,
  }),
  frame('row', { x: 46, y: 90, width: 608, height: 140 }),
  image('', { var: 'imgSkill', x: 62, y: 100, width: 90, height: 90 }),
  upTo('10', label('', { var: 'txtLv', x: 62, y: 194, width: 90, align: 'center', fontSize: 24, color: '#508769' })),
  html({ var: 'txtDesc', x: 162, y: 114, width: 480, height: 90, fit: true, fontSize: 24 }),
  list(
    { var: 'list', x: 50, y: 246, width: 600, height: 540, repeatX: 4, spaceX: 20, spaceY: 10 },
    box({ runtime: 'module/assistan/shenbing/ShenbingHeroItem', width: 135, height: 176 }),
  ),
  upTo('已选择：2/2', label('', { var: 'txtCount', y: 800, width: 700, align: 'center', fontSize: 24 })),
  button('btnYes', '确定', { x: 247, y: 836 }),
);
