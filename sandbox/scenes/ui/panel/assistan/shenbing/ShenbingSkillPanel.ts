import { box, brush, frame, image, label, list, pale, view } from '../../../../frames';
import { pageStrip, rules } from '../../../../roots';

export const scene = view(
  image('ui/com/assistan/shenbing/bg_shenbing.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('技能', { var: 'txtTitle', y: 32, centerX: 0, font: brush, fontSize: 40, color: pale.title }),
  list(
    { var: 'list', centerX: 0, width: 690, top: 104, bottom: 190, spaceY: 10, repeatX: 1 },
    box({ runtime: 'module/assistan/shenbing/ShenbingSkillItem', width: 690, height: 176 }),
  ),
  pageStrip(['圣品技能', '绝品技能', '极品技能'], 180, { centerX: 0, bottom: 124 }),
  rules,
);
