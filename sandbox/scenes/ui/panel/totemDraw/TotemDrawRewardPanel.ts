import { box, ink, label, list, popup } from '../../../frames';

export const scene = popup(
  { width: 680, height: 620, title: '奖励预览' },
  list(
    { var: 'list', x: 45, y: 110, width: 590, height: 390, repeatX: 5, spaceX: 10, spaceY: 20 },
    box({ runtime: 'module/comp/grid/Grid', width: 110, height: 110 }),
  ),
  label('', { var: 'txtCnt', x: 40, y: 526, width: 600, align: 'center', fontSize: 24, color: ink.text }),
);
