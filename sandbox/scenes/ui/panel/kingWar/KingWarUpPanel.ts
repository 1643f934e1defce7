import { bar, box, brush, closeHint, image, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = view(
  closeHint(),
  box(
    { centerX: 0, centerY: 0, width: 720, height: 800 },
    image('', { var: 'imgTitle', centerX: 0, y: 0, width: 600, height: 160 }),
    upTo(
      '段位提升',
      label('', { var: 'txtTitle', y: 50, centerX: 0, fontSize: 56, color: '#fff3d6', stroke: 4, mouseEnabled: false }),
    ),
    image('', { var: 'imgLv', centerX: 0, y: 190, width: 180, height: 180 }),
    upTo('至尊王者', label('', { var: 'txtLv', y: 384, centerX: 0, fontSize: 40, color: pale.title, stroke: 3 })),
    image('', { var: 'imgDots', centerX: 0, y: 446, width: 300, height: 44 }),
    ...bar('imgBar', { x: 186, y: 512, width: 347, height: 24 }),
    upTo('9999/9999', label('', { var: 'txtScore', y: 544, centerX: -60, fontSize: 26, color: pale.text })),
    image('', { var: 'imgArrow', x: 440, y: 546, width: 26, height: 26 }),
    upTo('9999', label('', { var: 'txtChange', x: 472, y: 544, width: 80, fontSize: 26, color: pale.title })),
    box(
      { var: 'boxReward', y: 606, width: 720, height: 170 },
      label('获得奖励', { centerX: 0, fontSize: 26, font: brush, color: pale.title }),
      slotRow('grids', 5, { y: 46, centerX: 0 }),
    ),
  ),
);
