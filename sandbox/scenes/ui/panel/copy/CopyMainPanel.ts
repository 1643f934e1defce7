import { box, frame, image, label, list, page } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = page(
  { ground: 'ui/com/copy/bg_shanhe.jpg' },
  list(
    { var: 'list', x: 30, width: 660, top: 142, bottom: 146, spaceY: 18 },
    box(
      { width: 660, height: 178 },
      image('', { name: 'imgBg', width: 660, height: 178 }),
      image('', { name: 'imgTitle' }),
      frame('field', { x: 2, y: 128, width: 226, height: 36 }),
      image('ui/com/copy/icon_xingxing.png', { name: 'imgSign', y: 135, width: 20, height: 20, visible: false }),
      upTo(
        '赛季结束：12天23时',
        label('', { name: 'txtDesc', x: 12, y: 134, width: 206, fontSize: 20, color: '#9f9c91', fit: true }),
      ),
      box(
        { name: 'boxItems', x: 468, y: 110, width: 176, height: 56 },
        ...[0, 1, 2].map((index) => image('', { x: index * 60, width: 56, height: 56 })),
      ),
      image('ui/com/common/icon_lock.png', { name: 'imgLock', x: 590, y: 16, width: 52, height: 52, visible: false }),
      image('', { name: 'imgBadge', x: 630, y: -6, visible: false }),
    ),
  ),
);
