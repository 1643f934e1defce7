/*
 * Draws one row of the skill list: name, picture and description.
 */
import { brush, html, image, ink, label, part } from '../../../../../frames';

/**
 * The sizeGrid keeps 24 pixels at each edge unstretched when the background is resized.
 */
export const scene = part(
  608,
  156,
  image('', { var: 'bg', width: 608, height: 156, sizeGrid: '24,24,24,24' }),
  label('', { var: 'txtName', x: 24, y: 18, font: brush, fontSize: 28, color: ink.title }),
  image('', { var: 'imgSkill', x: 520, y: 10, width: 70, height: 36 }),
  html({ var: 'txtHtml', x: 30, y: 58, width: 548, height: 84, fit: true, fontSize: 24 }),
);
