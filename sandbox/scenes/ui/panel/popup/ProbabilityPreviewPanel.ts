import { box, label, list, popup } from '../../../frames';
import { slot } from '../../../items';

export const scene = popup(
  { width: 640, height: 720, title: '奖励预览', titleName: 'txtTitle' },
  list(
    { var: 'list', x: 62, y: 110, width: 516, height: 560, spaceX: 25 },
    box(
      { width: 110, height: 162 },
      slot({ var: 'reward', y: 4 }),
      label('', { var: 'txt', width: 110, y: 118, fontSize: 20, align: 'center' }),
    ),
  ),
);
