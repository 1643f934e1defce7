import { ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';

const line = { height: 50, valign: 'middle', fit: true } as const;

export const scene = part(
  430,
  50,
  upTo('【破军】', label('', { var: 'txtNickName', x: 10, width: 130, color: ink.title, ...line })),
  upTo('暴击伤害 +120%', label('', { var: 'txtAttr', x: 150, width: 270, ...line })),
);
