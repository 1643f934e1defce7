import { popup } from '../../../frames';
import { markedList } from '../../../roots';

export const scene = popup(
  { width: 640, height: 700, title: '共鸣属性' },
  markedList(540, 46, { x: 50, y: 108, height: 530 }),
);
