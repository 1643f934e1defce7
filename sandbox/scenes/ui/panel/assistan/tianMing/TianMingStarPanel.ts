import { html, image, ink, label, list, part, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 690, height: 874, title: '命格组合' },
  list(
    { var: 'list', x: 41, y: 98, width: 608, height: 720, repeatX: 1, spaceY: 10 },
    part(
      608,
      136,
      image('', { name: 'imgBg', width: 608, height: 136, sizeGrid: '50,24,20,28' }),
      upTo('【4星激活】', label('', { name: 'txtStar', x: 12, y: 16, color: ink.title })),
      upTo(
        '命格灵值+12 物理防御+1234 攻击+1234 魔法防御+1234 气血+1234',
        html({ name: 'txtAttrs', x: 24, y: 58, width: 570, fontSize: 20, leading: 6 }),
      ),
    ),
  ),
);
