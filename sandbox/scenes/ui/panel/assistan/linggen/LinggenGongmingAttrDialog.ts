import { brush, dialog, ink, label, view } from '../../../../frames';
import { markedList } from '../../../../roots';

export const scene = view(
  dialog(
    { width: 580, height: 640 },
    label('', { var: 'txtTitle', y: 34, width: 580, align: 'center', font: brush, fontSize: 36, color: ink.title }),
    markedList(464, 56, { x: 58, y: 100, height: 480 }),
  ),
);
