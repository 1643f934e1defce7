/*
 * Lists attribute ranges in a popup, centred with 70 free on both sides.
 */
import { popup } from '../../../../frames';
import { textList } from '../../../../souls';

export const scene = popup(
  { width: 560, height: 460, title: '属性范围' },
  textList('list', 420, { x: 70, y: 110, height: 290 }),
);
