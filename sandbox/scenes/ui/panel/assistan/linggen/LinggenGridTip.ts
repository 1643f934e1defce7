import { brush, frame, html, image, label, pale, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { box, places, root } from '../../../../roots';

export const scene = view(
  box(
    'box',
    { width: 560, height: 560, centerX: 0, y: 380 },
    frame('tip', { var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    root('grid', { x: 34, y: 28 }),
    label('', { var: 'txtName', x: 176, y: 40, font: brush, fontSize: 34, color: pale.title }),
    label('', { var: 'txtLv', x: 176, y: 88, color: pale.text }),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 150, width: 512, height: 8 }),
    box('skill', { runtime: 'module/comp/skill/Skill', x: 50, y: 180, width: 80, height: 80 }),
    label('', {
      var: 'txtSkill',
      x: 20,
      y: 268,
      width: 146,
      height: 28,
      align: 'center',
      color: pale.title,
      fit: true,
    }),
    // The code puts one below the other.
    ...inOnePlace(
      html({ var: 'txtFirst', x: 200, y: 178, width: 300 }),
      places({ x: 200, y: 250 }),
      html({ var: 'txtAssist', x: 200, y: 360, width: 300 }),
    ),
  ),
);
