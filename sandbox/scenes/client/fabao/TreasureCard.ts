import { brush, image, label, pale, part } from '../../frames';
import { inOnePlace, upTo } from '../../hints';

export const scene = part(
  156,
  196,
  image('client/com/fabao/frame_dikuang5.png', { var: 'imgFrame', sizeGrid: '36,48,41,44', width: 156, height: 196 }),
  image('', { var: 'imgArt', x: 23, y: 24, width: 110, height: 110 }),
  image('', { var: 'imgJob', x: 12, y: 110, width: 28, height: 28 }),
  image('', { var: 'imgLimit', x: 92, y: 8, scaleX: 0.8, scaleY: 0.8 }),
  ...inOnePlace(
    label('', {
      ...{ var: 'txtName', x: 8, y: 138, width: 140, height: 44, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 24, color: pale.title, fit: true },
    }),
    image('', { var: 'imgBadge', x: 0, y: 0 }),
    upTo(
      '可激活',
      label('', {
        ...{ var: 'txtBadge', x: 31, y: 31, width: 80, height: 24, anchorX: 0.5, anchorY: 0.5, rotation: -45 },
        ...{ align: 'center', valign: 'middle', fontSize: 18, color: '#f0f6e0', stroke: 2, strokeColor: '#20382b' },
      }),
    ),
  ),
);
