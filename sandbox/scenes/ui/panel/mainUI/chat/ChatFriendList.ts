/*
 * Lays out the narrow friend column of the chat as a list one cell wide. Each row shows either a
 * head or the add picture in the same place, with the name below and a count badge over the
 * corner. Six rows of 76 fill the 456 exactly.
 */
import { countBadge } from '../../../../chat';
import { box, frame, image, ink, label, list, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

export const scene = part(
  130,
  456,
  list(
    { var: 'list', width: 130, height: 456, repeatX: 1 },
    box(
      { width: 130, height: 76 },
      frame('row', { var: 'imgSelect', width: 126, height: 76, x: 2 }),
      ...inOnePlace(
        box({ var: 'head', runtime: 'module/comp/role/RoleHead', x: 38, scaleX: 0.34, scaleY: 0.34 }),
        image('ui/com/common/cm_icon_huobijia.png', { var: 'imgAdd', x: 40, y: 12, width: 50, height: 50 }),
      ),
      label('', { var: 'txtName', x: 6, y: 54, width: 118, fontSize: 16, align: 'center', color: ink.title }),
      countBadge('boxRed', 'txtRed', { x: 82, y: 2 }),
    ),
  ),
);
