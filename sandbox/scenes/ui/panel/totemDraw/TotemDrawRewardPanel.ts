import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, ink, label, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 680, height: 620, title: '奖励预览' },
    element(
      'List',
      { var: 'list', x: 45, y: 110, width: 590, height: 390, repeatX: 5, spaceX: 10, spaceY: 20 },
      element('Box', { runtime: 'module/comp/grid/Grid', width: 110, height: 110 }),
    ),
    label('', { var: 'txtCnt', x: 40, y: 526, width: 600, align: 'center', fontSize: 24, color: ink.text }),
  ),
);
