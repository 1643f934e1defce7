import { box, brush, image, ink, label, list, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { weapons } from '../../../../roots';

export const scene = popup(
  { width: 716, height: 980, title: '组合详情' },
  ...weapons(50, 100, 128),
  image('', { var: 'imgSkill', x: 520, y: 92, width: 98, height: 98 }),
  upTo('10', label('', { var: 'txtLv', x: 520, y: 190, width: 98, align: 'center', fontSize: 24, color: '#508769' })),
  upTo(
    '开天辟地',
    label('', {
      var: 'txtName',
      x: 470,
      y: 218,
      width: 198,
      align: 'center',
      font: brush,
      fontSize: 30,
      color: ink.title,
      fit: true,
    }),
  ),
  upTo(
    '该技能对所有上阵英雄生效',
    label('', { var: 'txtCarriers', y: 266, width: 716, align: 'center', fontSize: 24, color: '#508769' }),
  ),
  label('组合内所有神兵达指定星级可提升技能等级', { y: 304, width: 716, align: 'center' }),
  list(
    { var: 'list', x: 34, y: 346, width: 648, height: 568, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/assistan/shenbing/ShenbingGoupItem', width: 648, height: 136 }),
  ),
);
