/*
 * Shows a drawn dragon soul as an enlarged slot under a title, on a strip across the screen.
 */
import { box, brush, frame, label, pale, view } from '../../../../frames';
import { slot } from '../../../../items';

/**
 * Everything hangs in boxFrame, so moving or scaling that box carries the whole picture along.
 */
export const scene = view(
  box(
    { var: 'boxFrame', y: 125, width: 720, height: 900 },
    frame('strip', { y: 280, width: 720, height: 360 }),
    label('真龙现世', {
      ...{ y: 300, width: 720, align: 'center', font: brush, fontSize: 56 },
      ...{ color: pale.title, stroke: 4, strokeColor: '#3a2418' },
    }),
    slot({ var: 'grid', x: 296, y: 420, scaleX: 1.2, scaleY: 1.2 }),
  ),
);
