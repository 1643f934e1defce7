import { element } from '../../../../../../src/engine/scene/builder';
import { brush, frame, image, ink, label, popup } from '../../../../frames';
import { box, pageStrip, places } from '../../../../roots';

export const scene = popup(
  { width: 680, height: 960, title: '灵根技能' },
  pageStrip(['首发效果', '助阵效果'], 180, { x: 160, y: 90 }, false),
  frame('row', { x: 48, y: 154, width: 584, height: 150 }),
  box('skill', { runtime: 'module/comp/skill/Skill', x: 78, y: 182, width: 80, height: 80 }),
  label('', { var: 'txtName', x: 186, y: 208, width: 240, font: brush, fontSize: 34, color: ink.title, fit: true }),
  places({ x: 480, y: 180 }),
  label('首发效果对布阵中指定阵眼英雄均生效', { y: 318, width: 680, align: 'center', color: '#998b6b' }),
  image('ui/com/common/cm_line_tips.png', { x: 60, y: 352, width: 560, height: 8 }),
  element('Panel', { var: 'panel', x: 48, y: 370, width: 584, height: 534 }),
);
