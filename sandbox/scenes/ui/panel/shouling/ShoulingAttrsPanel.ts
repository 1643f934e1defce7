import { ink, label } from '../../../frames';
import { upTo } from '../../../hints';
import { row, sidewaysList } from '../../../sideways';

export const scene = sidewaysList(
  '完美属性',
  row('ShoulingAttrsItem', 430, 50),
  2,
  upTo('绝品兽灵可洗练出的完美属性', label('', { var: 'txtDesc', y: 556, centerX: 0, color: ink.faint })),
);
