import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, closeHint, frame, image, label, pale, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 520, height: 451, centerX: 0, centerY: 0 },
    frame('tip', { var: 'imgFrame', width: 520, height: 449 }),
    image('ui/com/common/cm_frame_touxiangkuangyuan.png', { x: 36, y: 34 }),
    image('', { var: 'imgIcon', x: 36, y: 34 }),
    ...inOnePlace(
      label('', { var: 'txtName', x: 156, y: 36, width: 270, font: brush, fontSize: 32, color: '#bd6464', fit: true }),
      label('', { var: 'txtLv', x: 300, y: 44, fontSize: 20, color: pale.title }),
    ),
    label('', { var: 'txtCd', x: 156, y: 78, fontSize: 20, color: pale.faint }),
    box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 156, y: 106 }),
    image('ui/com/common/cm_line_tips.png', { x: 40, y: 152, width: 440, sizeGrid: '0,10,0,10' }),
    element('Panel', { var: 'panelLv', x: 50, y: 166, width: 430, height: 250 }),
    box(
      { var: 'boxBuff', y: 451, width: 520, height: 264 },
      frame('tip', { width: 520, height: 264 }),
      element('Panel', { var: 'panelBuff', x: 30, y: 14, width: 460, height: 234 }),
    ),
  ),
);
