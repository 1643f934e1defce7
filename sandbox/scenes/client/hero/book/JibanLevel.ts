import { brush, button, html, image, ink, label, row } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

export const scene = row(
  600,
  120,
  label('', { var: 'txtLv', x: 24, y: 22, font: brush, fontSize: 32, color: ink.title }),
  image('client/com/common/image_herostar1.png', { x: 22, y: 70, width: 28, height: 28 }),
  html({ var: 'txtStar', x: 56, y: 72, width: 110, fontSize: 24 }),
  upTo(
    '物理伤害加成+120\n攻击+120\n气血+1200',
    label('', { var: 'txtAttrs', x: 176, y: 8, width: 240, height: 104, valign: 'middle', leading: 8, fit: true }),
  ),
  ...inOnePlace(
    image('ui/cn/common/img_yijihuo.png', { var: 'imgActive', x: 440, y: 30, width: 130, height: 60 }),
    button('btnActive', '激活', { x: 430, y: 31, width: 150, height: 58 }, { small: true }),
  ),
);
