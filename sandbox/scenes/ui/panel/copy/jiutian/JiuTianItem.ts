import { box, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  170,
  190,
  image('ui/com/jiutian/img_guangyun.png', { var: 'imgGlow', x: 2, y: 2, width: 146, height: 146, visible: false }),
  image('ui/com/jiutian/jtxg_image_1xingzuo0.png', { var: 'imgSign', width: 150, height: 150 }),
  image('ui/com/jiutian/jtxg_frame_mingzi0.png', { var: 'imgPlate', x: 124, y: 26, width: 40, height: 124 }),
  upTo(
    '云栈洞天',
    label('', {
      var: 'txtName',
      x: 132,
      y: 34,
      width: 24,
      height: 104,
      fontSize: 22,
      align: 'center',
      wordWrap: true,
      fit: true,
    }),
  ),
  box(
    { var: 'boxStars', x: 24, y: 146, width: 102, height: 34 },
    ...[1, 2, 3].map((star) =>
      image('ui/com/jiutian/star0.png', { var: `imgStar${star}`, x: (star - 1) * 34, width: 32, height: 32 }),
    ),
  ),
  image('ui/com/common/icon_lock.png', { var: 'imgLock', x: 53, y: 53, width: 44, height: 44, visible: false }),
);
