import { box, frame, ink, label, list, pale, popup, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot, slotRow } from '../../../../items';
import { windowTabs } from '../../../../rewards';

const places = [236, 346, 456];
const level = (props: object) => label('', { fontSize: 30, color: ink.title, ...props });

const levels = box(
  { var: 'boxLevels', x: 40, y: 164, width: 560, height: 800 },
  frame('strip', { width: 560, height: 40 }),
  ...places.map((x, index) =>
    upTo(
      '12波',
      label('', { var: `txtWaves${index + 1}`, x, y: 8, width: 88, align: 'center', fontSize: 24, color: pale.title }),
    ),
  ),
  list(
    { var: 'levels', y: 50, width: 560, height: 750, spaceY: 8, repeatX: 1 },
    row(
      560,
      136,
      level({ name: 'txtLevel', x: 24, y: 54 }),
      box(
        { name: 'boxNote', x: 20, y: 92, width: 190, height: 30 },
        upTo('12关后可领取', label('', { name: 'txtNote', x: 4, y: 3, fontSize: 18, color: ink.faint })),
      ),
      ...places.map((x, index) => slot({ name: `item${index + 1}`, x, y: 24, scaleX: 0.8, scaleY: 0.8 })),
    ),
  ),
);

const daily = box(
  { var: 'boxDaily', x: 40, y: 164, width: 560, height: 800 },
  ...inOnePlace(
    box(
      { var: 'boxCurrent', width: 560, height: 140 },
      frame('quietRow', { width: 560, height: 140 }),
      label('今日奖励', { x: 24, y: 24, color: ink.faint }),
      upTo('第188关', level({ var: 'txtCurrent', x: 24, y: 66 })),
      slotRow('items', 4, { x: 180, y: 26, scaleX: 0.8, scaleY: 0.8 }),
    ),
    label('通关任意一关后，每日可得奖励', { var: 'txtEmpty', centerX: 0, y: 56, fontSize: 24, color: ink.faint }),
  ),
  list(
    { var: 'days', y: 156, width: 560, height: 644, spaceY: 8, repeatX: 1 },
    row(
      560,
      116,
      frame('quietRow', { name: 'imgCurrent', width: 560, height: 116 }),
      upTo('第188关', level({ name: 'txtLevel', x: 24, y: 26 })),
      upTo('当前已通关', label('', { name: 'txtState', x: 24, y: 70, fontSize: 20, color: '#508769' })),
      slotRow('items', 4, { name: 'items', x: 180, y: 16, scaleX: 0.76, scaleY: 0.76 }),
    ),
  ),
);

export const scene = popup(
  { width: 640, height: 1010, title: '闯关奖励' },
  windowTabs('tab', ['每日奖励', '关卡奖励'], { x: 140, y: 92 }),
  ...inOnePlace(daily, levels),
);
