import { html, image, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';

const desc = { x: 130, width: 284, height: 56, fontSize: 18, color: ink.text, fit: true } as const;

export const scene = row(
  430,
  200,
  image('', { var: 'imgIcon', x: 20, y: 50, width: 96, height: 96 }),
  upTo('玄天套装(4/4)', html({ var: 'txtName', x: 130, y: 18, width: 230, fontSize: 24, color: ink.title })),
  upTo('88', label('', { var: 'txtTotal', x: 370, y: 20, color: ink.faint })),
  upTo('两件：气血提升百分之十', html({ var: 'txtDesc2', y: 62, ...desc })),
  upTo('四件：攻击时有三成机会使敌方眩晕一回合', html({ var: 'txtDesc4', y: 124, ...desc })),
  image('ui/com/common/cm_select_kuang.png', {
    ...{ var: 'imgSelect', sizeGrid: '24,24,24,24', width: 430, height: 200, mouseEnabled: false },
  }),
);
