/*
 * Lays out a tip with a 灵侍, its name and level above a line, and its skills below. The ordinary
 * skill and the saint skill have a block each, built alike from an icon, a caption and a text
 * area.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, html, image, label, pale, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { saintSkill, skill, spirit } from '../../../../spirits';

/**
 * The text has a width but no height, so a long description can outgrow the 110 of the Panel
 * around it.
 */
const area = (name: string, text: string) =>
  element('Panel', { var: name, x: 200, width: 316, height: 110 }, html({ var: text, width: 300 }));
const caption = (name: string) =>
  label('', { var: name, x: 22, y: 86, width: 140, height: 28, align: 'center', color: pale.title, fit: true });

/**
 * The background is pinned to all four sides and follows the box when its height changes. The
 * second block starts at 312, 6 before the first one ends at 318.
 */
export const scene = view(
  box(
    { var: 'box', width: 560, height: 460, centerX: 0, y: 380 },
    frame('tip', { var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    spirit({ x: 26, y: 24 }),
    label('', { var: 'txtName', x: 176, y: 34, font: brush, fontSize: 34, color: pale.title }),
    label('', { var: 'txtLv', x: 176, y: 82, color: pale.text }),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 162, width: 512, height: 8 }),
    ...inOnePlace(
      box(
        { var: 'boxSkill', y: 198, width: 560, height: 120 },
        skill('skill', { x: 52 }),
        caption('txtSkill'),
        area('area', 'txtDesc'),
      ),
      box(
        { var: 'boxSaintSkill', y: 312, width: 560, height: 120 },
        saintSkill({ x: 52 }),
        caption('txtSaintSkill'),
        area('saintArea', 'txtSaintDesc'),
      ),
    ),
  ),
);
