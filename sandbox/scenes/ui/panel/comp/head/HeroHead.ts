import { box, image, label, part } from '../../../../frames';

export const scene = part(
  130,
  140,
  image('', { var: 'imgBg', x: 7, y: 7 }),
  image('', { var: 'imgIcon', x: 10, y: 12, width: 110, height: 109 }),
  image('', { var: 'imgKuang', x: 7, bottom: 17 }),
  image('', { var: 'imgCamp', y: 3, scaleX: 1.1, scaleY: 1.1 }),
  image('', { var: 'imgColor', x: 3, y: 89, scaleX: 0.6, scaleY: 0.6 }),
  label('', {
    var: 'txtLv',
    x: 61,
    y: 10,
    width: 56,
    height: 24,
    fontSize: 26,
    stroke: 5,
    strokeColor: '#2a1a10',
    align: 'right',
  }),
  box({ var: '_stars', runtime: 'module/comp/star/HeroStars', x: 2, y: 101, scaleX: 0.7, scaleY: 0.7 }),
  image('ui/com/common/cm_select_wuping.png', {
    var: 'imgSelect',
    x: 7,
    y: 7,
    width: 116,
    height: 116,
    visible: false,
  }),
);
