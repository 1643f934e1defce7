import { box, image } from '../../../../../frames';
import { advert } from '../../../../../wheels';

export const scene = advert(
  'res/image/com/huodong/guoQing/bg/1.png',
  ['前往', '今日登录不再提示'],
  box(
    { x: 320, y: 690, scaleX: 0.85, scaleY: 0.85, mouseEnabled: false },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView' }),
  ),
  image('res/image/cn/huodong/guoQing/font/1.png', { var: 'imgTitle', x: 80, y: 40, width: 480, height: 110 }),
);
