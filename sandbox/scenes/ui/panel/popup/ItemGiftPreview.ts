import { closeHint, dialog, ink, label, view } from '../../../frames';
import { itemCells, itemHead } from '../../../items';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 770, title: '预览' },
    ...itemHead(),
    label('', { var: 'txtTip', y: 244, centerX: 0, color: ink.title }),
    itemCells('list', { top: 288, bottom: 66 }),
  ),
);
