import { box, image, label, part } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';

const stars = { x: 3, y: 86, width: 180, height: 24, scaleX: 0.5, scaleY: 0.5 };

export const scene = part(
  96,
  130,
  image('', { var: 'imgFrame', width: 96, height: 96 }),
  image('', { var: 'imgIcon', x: 8, y: 8, width: 80, height: 80 }),
  image('ui/com/common/cm_select_yuan.png', { var: 'imgSelect', x: -8, y: -8, width: 112, height: 112 }),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgGot', x: 28, y: 28, width: 44, height: 44 }),
  ...inOnePlace(
    box({ var: 'heroStars', runtime: 'module/comp/star/HeroStars', ...stars }),
    box({ var: 'stars', runtime: 'module/comp/star/Stars', ...stars }),
    [
      image('', { var: 'imgBadge', x: 56, y: -4, width: 44, height: 44 }),
      upTo(
        '+15',
        label('', { var: 'txtBadge', x: 56, y: 6, width: 44, align: 'center', fontSize: 18, color: '#fff6dc' }),
      ),
    ],
  ),
  upTo('第七天', label('', { var: 'txtDay', y: 104, width: 96, align: 'center', fontSize: 24 })),
);
