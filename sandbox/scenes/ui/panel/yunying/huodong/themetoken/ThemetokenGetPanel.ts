import { box, brush, button, closeHint, frame, label, pale, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotList } from '../../../../../items';

const caption = { width: 720, align: 'center', font: brush, fontSize: 32, color: pale.title } as const;

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 720, height: 600, centerX: 0, y: 340 },
    box({ var: 'spFx', x: 360, y: 20 }),
    frame('tip', { x: -20, width: 760, height: 600 }),
    label('恭喜获得', { y: 30, ...caption, fontSize: 40 }),
    box(
      { x: 32, y: 100, width: 720, height: 150, scaleX: 0.91, scaleY: 0.91 },
      slotList('items', { width: 720, height: 150, repeatY: 1, direction: 'horizontal', spaceX: 10 }, { height: 140 }),
    ),
    upTo('解锁仙令后，累计积分共获得', label('', { var: 'txtMore', y: 276, ...caption })),
    slotList('more', { y: 330, width: 640, height: 110, repeatY: 1, direction: 'horizontal' }),
    button('btnBuy', '68元', { centerX: 0, y: 480 }),
  ),
);
