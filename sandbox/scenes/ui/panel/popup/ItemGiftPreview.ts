import { closeHint, dialog, ink, label, view } from '../../../frames';
import { itemCells, itemHead } from '../../../items';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 734, title: '预览' },
    ...itemHead(),
    label('', { var: 'txtTip', y: 240, centerX: 0, color: ink.title }),
    itemCells('list', { top: 280, bottom: 50 }),
  ),
);
