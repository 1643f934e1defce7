import { element } from '../../../../../../src/engine/scene/builder';
import { ink, label, popup, row } from '../../../../frames';
import { upTo } from '../../../../hints';

const line = row(
  552,
  52,
  upTo('16星及以上', label('', { name: 'txtLv', x: 24, y: 15 })),
  upTo('额外基础属性加成', label('', { name: 'txtName', x: 190, y: 15, color: ink.faint })),
  upTo('112.25%', label('', { name: 'txtValue', right: 24, y: 15, color: '#508769' })),
);

const list = (name: string, y: number, height: number) =>
  element('List', { var: name, x: 64, y, width: 552, height, repeatX: 1, spaceY: 6 }, line);

export const scene = popup(
  { width: 680, height: 834, title: '助阵属性' },
  label('按星级', { x: 72, y: 100, color: ink.title }),
  list('listStar', 134, 284),
  label('圣尊英雄另按转数', { x: 72, y: 436, color: ink.title }),
  list('listExtra', 470, 284),
);
