import { ink, label, popup } from '../../../frames';
import { itemCells, itemHead } from '../../../items';

export const scene = popup(
  { width: 640, height: 734, title: '预览' },
  ...itemHead(),
  label('', { var: 'txtTip', y: 240, centerX: 0, color: ink.title }),
  itemCells('list', { top: 280, bottom: 50 }),
);
