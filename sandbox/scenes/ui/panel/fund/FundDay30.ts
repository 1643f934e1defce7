import { redDot } from '../../../assistants';
import { box, button, frame, image, label, list, pale, view } from '../../../frames';
import { fundPage } from '../../../funds';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

const line = { x: 16, width: 260, color: pale.title } as const;

export const scene = view(
  ...fundPage(
    box(
      { var: 'boxStage', x: 30, y: 200, width: 292, height: 84 },
      frame('strip', { width: 292, height: 84 }),
      upTo('当前：第30天', label('', { var: 'txtStage', y: 12, ...line })),
      upTo('剩余时间：23天23时', label('', { var: 'txtTime', y: 44, ...line })),
    ),
    list(
      { var: 'list', x: 48, width: 624, top: 364, bottom: 144, spaceX: 16, spaceY: 12, repeatX: 4 },
      box(
        { width: 144, height: 168 },
        image('', { name: 'imgBg', width: 144, height: 168, sizeGrid: '24,24,24,24' }),
        slot({ name: 'grid', x: 17, y: 14 }),
        upTo('第30天', label('', { name: 'txtDay', y: 132, width: 144, align: 'center', fontSize: 20 })),
      ),
    ),
  ),
  button('btnWelfare', '全民福利', { x: 500, bottom: 20 }, { color: 'green' }),
  redDot('red', { x: 684, bottom: 76 }),
);
