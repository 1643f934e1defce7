/*
 * One row of the skill list: title, description and a two-character badge in the corner.
 */
import { box, brush, html, image, ink, label, part } from '../../../../frames';

const sign = (text: string, x: number) =>
  label(text, { x, y: 8, font: brush, fontSize: 28, color: '#fff3d6', stroke: 3, strokeColor: '#5a2f14' });

/**
 * boxGreat has a var of its own, so both characters can be toggled together. The description ends
 * at 140, within the height of 150.
 */
export const scene = part(
  590,
  150,
  image('ui/com/hero/faxiang/bg1.png', { var: 'bg', width: 590, height: 150, sizeGrid: '24,24,24,24' }),
  label('', { var: 'txtTitle', x: 24, y: 14, fontSize: 26, color: ink.title }),
  box({ var: 'boxGreat', x: 486, y: 4, width: 84, height: 44 }, sign('命', 8), sign('技', 44)),
  html({ var: 'txtDesc', x: 28, y: 54, width: 536, height: 86, fontSize: 24, color: '#685031' }),
);
