import { box, closeHint, frame, image, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

export const scene = view(
  closeHint(),
  box(
    { var: 'box', centerX: 0, centerY: 0, width: 720, height: 520 },
    image('', { var: 'imgFrame', y: 90, width: 720, height: 340 }),
    image('', { var: 'imgTitle', centerX: 0, y: 112, width: 520, height: 80 }),
    image('', { var: 'imgWord', centerX: 0, y: 122, width: 240, height: 60 }),
    slot({ var: 'grid', x: 305, y: 212 }),
    frame('strip', { x: 0, y: 338, width: 720, height: 56 }),
    upTo(
      '很遗憾，您在决赛竞猜中押注失败，您本次失去竞猜币',
      label('', { var: 'txtText', x: 60, y: 354, width: 600, align: 'center', fontSize: 22, color: pale.title }),
    ),
  ),
);
