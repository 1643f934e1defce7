import { box, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  116,
  148,
  image('', { var: 'imgBg', width: 116, height: 116 }),
  image('', { var: 'imgIcon', x: 8, y: 8, width: 100, height: 100 }),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 8, y: 88, scaleX: 0.56, scaleY: 0.56 }),
  upTo('昆仑天剑', label('', { var: 'txtName', y: 120, width: 116, height: 28, align: 'center', fit: true })),
);
