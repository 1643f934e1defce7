/*
 * Hands the shared pack shop a ground, a title and a field to stand behind its own content.
 */
import { packShop } from '../../../../draws';
import { brush, frame, image, label, pale } from '../../../../frames';

/**
 * The picture comes first, as anything listed before it would be covered.
 */
export const scene = packShop(
  image('ui/com/assistan/dragonSoul/bg_libao.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  label('唤龙礼包', { x: 60, y: 150, font: brush, fontSize: 72, color: pale.title, stroke: 4, strokeColor: '#3a2418' }),
  frame('field', { x: 36, y: 308, width: 360, height: 40 }),
);
