import { brush, button, frame, image, label, pale, view } from '../../../../frames';
import { box, pageStrip, rules } from '../../../../roots';

export const scene = view(
  image('ui/com/assistan/shenbing/bg_shenbing.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('神兵', { var: 'txtTitle', y: 32, centerX: 0, font: brush, fontSize: 40, color: pale.title }),
  box('boxList', { left: 0, right: 0, top: 104, bottom: 190 }),
  button(
    'btnAttr',
    '属性总览',
    { x: 30, bottom: 122, width: 150, height: 54, labelSize: 24 },
    { small: true, color: 'green' },
  ),
  pageStrip(['圣品神兵', '绝品神兵', '极品神兵'], 164, { x: 200, bottom: 124 }),
  rules,
);
