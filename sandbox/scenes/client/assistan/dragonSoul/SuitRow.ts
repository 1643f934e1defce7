import { brush, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { soulCell } from '../../../souls';

const tier = (number: 1 | 2) =>
  upTo(
    '4件套效果：气血+1200 攻击+480 物防+220 ',
    label('', { var: `txtTier${number}`, x: 24, y: 144 + 32 * number, width: 552, height: 30, fit: true }),
  );

export const scene = row(
  600,
  248,
  upTo(
    '苍龙套装',
    label('', { var: 'txtName', x: 24, y: 14, width: 130, fit: true, font: brush, fontSize: 30, color: ink.title }),
  ),
  upTo('(4/4)', label('', { var: 'txtCnt', x: 158, y: 19, width: 100 })),
  ...[0, 1, 2, 3].map((index) => soulCell(`piece${index + 1}`, { x: 36 + 138 * index, y: 56 })),
  tier(1),
  tier(2),
);
