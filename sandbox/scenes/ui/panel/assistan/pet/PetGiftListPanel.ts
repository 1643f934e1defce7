/*
 * Dresses the shared pack shop with the ground, title and figure for the scroll packs.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { packShopAt } from '../../../../draws';
import { brush, frame, image, label, pale } from '../../../../frames';

/**
 * The figure gets no position in this layout, so the code that fills it has to place it.
 */
export const scene = packShopAt(
  560,
  image('ui/com/assistan/pet/bg_libao.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  label('绘卷礼包', { x: 50, y: 150, font: brush, fontSize: 64, color: pale.title, stroke: 4, strokeColor: '#3a2418' }),
  frame('field', { x: 36, y: 498, width: 264, height: 40 }),
  element('Sprite', { var: 'figure', runtime: 'module/comp/role/FigureView' }),
);
