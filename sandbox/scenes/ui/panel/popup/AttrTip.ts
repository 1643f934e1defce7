import { ink, label, list, part, popup } from '../../../frames';

const row = part(
  270,
  36,
  label('', { name: 'txtKey', x: 10, width: 168, height: 36, valign: 'middle', fit: true }),
  label('', { name: 'txtValue', right: 10, height: 36, valign: 'middle', color: ink.title }),
);

const twoColumns = { x: 58, width: 564, repeatX: 2, spaceX: 24 };

export const scene = popup(
  { width: 680, height: 880, title: '属性详情' },
  label('基础属性', { x: 60, y: 100, fontSize: 24, color: ink.title }),
  list({ var: 'list', y: 140, height: 108, ...twoColumns }, row),
  label('特殊属性', { x: 60, y: 276, fontSize: 24, color: ink.title }),
  list({ var: 'list2', y: 316, height: 504, ...twoColumns }, row),
);
