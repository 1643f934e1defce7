import { box, brush, image, ink, label, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

const text = (html: string, color: string) => label(html, { centerX: 0, y: 250, fontSize: 44, font: brush, color });

export const scene = popup(
  { title: '盂兰盆会', width: 560, height: 420 },
  ...inOnePlace(
    box(
      { var: 'boxWin', width: 560, height: 420 },
      image('ui/com/common/cm_ico_gou.png', { x: 215, y: 110, width: 130, height: 130 }),
      text('答题圆满', '#508769'),
      label('率先完成', { var: 'imgFirst', centerX: 0, y: 320, fontSize: 28, color: ink.title }),
    ),
    box(
      { var: 'boxFail', width: 560, height: 420 },
      image('ui/com/common/cm_ico_cha.png', { x: 215, y: 110, width: 130, height: 130 }),
      text('答题失败', '#9b4e41'),
    ),
  ),
);
