import { box, image, label, part } from '../../../frames';

const place = (number: number) =>
  box({
    var: `slot${number}`,
    runtime: 'module/jingji/zdd/ZddHufaItem',
    ...{ x: 2 + 77 * (number - 1), y: 244, width: 72, height: 96 },
  });

export const scene = part(
  230,
  344,
  image('client/com/zdd/frame_dizuo1.png', { x: 15, y: 176, width: 200, height: 76 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 115, y: 204, scaleX: 0.4, scaleY: 0.4 }),
  box({
    var: 'boxTitle',
    x: 115,
    y: -14,
    width: 100,
    height: 40,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.9,
    scaleY: 0.9,
    mouseEnabled: false,
  }),
  label('', {
    ...{ var: 'txtName', fit: true, x: 5, y: 212, width: 220, height: 28, align: 'center', fontSize: 22 },
    ...{ color: '#f5e6bd', stroke: 3, strokeColor: '#2b211a' },
  }),
  image('client/com/zdd/btn_tiaozhan.png', { var: 'imgFight', x: 172, y: 120, width: 54, height: 54, visible: false }),
  ...[1, 2, 3].map(place),
);
