/*
 * Lays out a tip for one pet: portrait, name and level above a line, its skill with a description
 * below.
 */
import { box, brush, frame, html, image, label, pale, view } from '../../../../frames';

/**
 * The portrait ends at 168, just where the line starts. The description is held to 300 by 120, so
 * the box can keep its height of 330.
 */
export const scene = view(
  box(
    { var: 'box', width: 560, height: 330, centerX: 0, y: 380 },
    frame('tip', { var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    box({ var: 'pet', runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, x: 26, y: 28 }),
    label('', { var: 'txtName', x: 176, y: 34, font: brush, fontSize: 34, color: pale.title }),
    label('', { var: 'txtLv', x: 176, y: 82, color: pale.text }),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 168, width: 512, height: 8 }),
    box({ var: 'skill', runtime: 'module/comp/skill/Skill', width: 80, height: 80, x: 50, y: 192 }),
    label('', {
      var: 'txtSkill',
      x: 22,
      y: 282,
      width: 140,
      height: 28,
      align: 'center',
      color: pale.title,
      fit: true,
    }),
    html({ var: 'txtDesc', x: 180, y: 190, width: 300, height: 120, fit: true }),
  ),
);
