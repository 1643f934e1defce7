import { box, button, frame, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { clanFlag } from '../../../../xumiHall';

const place = (number: number, x: number, y: number) =>
  box(
    { var: `boxPlace${number}`, x, y, width: 224, height: 620 },
    box({ name: 'figure', runtime: 'module/comp/role/FigureView', x: 112, y: 330, scaleX: 0.34, scaleY: 0.34 }),
    frame('strip', { x: 2, y: 344, width: 220, height: 64 }),
    upTo('掌门', label('', { name: 'txtPost', y: 350, width: 224, align: 'center', fontSize: 18, color: pale.faint })),
    label('', {
      name: 'txtMaster',
      y: 374,
      width: 224,
      height: 30,
      fit: true,
      align: 'center',
      fontSize: 24,
      color: pale.title,
    }),
    ...clanFlag(0, 424, 100, 224, { stroke: 3 }),
  );

export const scene = view(
  ...inOnePlace(place(1, 248, 110), place(2, 12, 210), place(3, 484, 210)),
  button('btnReward', '决战奖励', { centerX: 0, bottom: 160 }),
);
