import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, label, view } from '../../../frames';
import { slot } from '../../../items';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 720, title: '奖励预览', titleName: 'txtTitle' },
    element(
      'List',
      { var: 'list', x: 62, y: 110, width: 516, height: 560, spaceX: 25 },
      element(
        'Box',
        { width: 110, height: 162 },
        slot({ var: 'reward', y: 4 }),
        label('', { var: 'txt', width: 110, y: 118, fontSize: 20, align: 'center' }),
      ),
    ),
  ),
);
