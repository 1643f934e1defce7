import { redDot } from '../../../assistants';
import { brush, button, ink, label, row } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { endMark, root, signButton } from '../../../roots';

const act = (name: string, text: string) =>
  button(name, text, { x: 424, y: 114, width: 150, height: 58 }, { small: true });

export const scene = row(
  600,
  196,
  upTo(
    '根深蒂固',
    label('', { var: 'txtName', x: 24, y: 20, width: 150, font: brush, fontSize: 30, color: ink.title }),
  ),
  signButton('btnAttr', 'wenhao', { x: 176, y: 14, width: 44, height: 44 }),
  // It ends where the button ends, however long it is.
  upTo('魔法防御12345  物理防御12345', label('', { var: 'txtBonus', x: 230, y: 26, width: 350, fontSize: 20 })),
  ...[0, 1, 2, 3].map((index) => root(`member${index + 1}`, { x: 22 + 98 * index, y: 72, scaleX: 0.84, scaleY: 0.84 })),
  upTo(
    '灵根均升到10星',
    label('', { var: 'txtNeed', x: 418, y: 76, width: 162, align: 'center', fontSize: 20, fit: true }),
  ),
  ...inOnePlace(
    act('btnActive', '激活'),
    act('btnUp', '升级'),
    endMark('boxFull', '已满级', { x: 424, y: 108, width: 150, height: 60 }),
  ),
  redDot('imgRed', { x: 580, y: -6 }),
);
