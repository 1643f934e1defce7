/*
 * Lists suit attributes in a small popup, centred with 80 free on both sides.
 */
import { popup } from '../../../../frames';
import { textList } from '../../../../souls';

export const scene = popup(
  { width: 500, height: 380, title: '套装属性' },
  textList('list', 340, { x: 80, y: 110, height: 210 }),
);
