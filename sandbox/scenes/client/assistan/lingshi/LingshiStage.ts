import { brush, image, label, part } from '../../../frames';

export const scene = part(
  170,
  170,
  image('', { var: 'imgIcon', x: 5, width: 160, height: 160 }),
  label('', {
    var: 'txtStage',
    y: 124,
    width: 170,
    align: 'center',
    font: brush,
    fontSize: 38,
    stroke: 4,
    strokeColor: '#2a2420',
  }),
);
