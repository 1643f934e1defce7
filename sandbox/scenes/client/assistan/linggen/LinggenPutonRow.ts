import { button, ink, label, row } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { box, places, root } from '../../../roots';

const act = (name: string, text: string) =>
  button(name, text, { x: 440, y: 44, width: 146, height: 58 }, { small: true, color: 'green' });

export const scene = row(
  604,
  146,
  root('grid', { x: 18, y: 18 }),
  places({ x: 144, y: 24 }),
  box('skill', { runtime: 'module/comp/skill/Skill', x: 316, y: 14, width: 80, height: 80 }),
  label('', { var: 'txtSkill', x: 284, y: 104, width: 144, height: 28, align: 'center', color: ink.title, fit: true }),
  ...inOnePlace(act('btnOff', '卸下'), act('btnChange', '更换')),
);
