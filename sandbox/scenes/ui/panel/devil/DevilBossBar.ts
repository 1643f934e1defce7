import { frame, image, label, pale, part } from '../../../frames';

const bar = { x: 8, y: 31, width: 382, height: 20, sizeGrid: '0,15,0,15' };

export const scene = part(
  397,
  53,
  frame('strip', { width: 397, height: 30 }),
  label('饕餮（120级）', { var: 'txtName', y: 2, fontSize: 22, color: pale.title, centerX: 0 }),
  image('ui/com/common/sjtj_progressbg_shuju.png', bar),
  image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgHp', ...bar }),
  label('100%', {
    var: 'txtDesc',
    y: 32,
    fontSize: 16,
    color: '#ffffff',
    stroke: 2,
    strokeColor: '#232330',
    centerX: 0,
  }),
);
