/*
 * Holds an empty panel for star skills in a popup with a changeable title.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { popup } from '../../../../frames';

export const scene = popup(
  { width: 700, height: 900, title: '升星技能', titleName: 'txtTitle' },
  element('Panel', { var: 'panel', x: 46, y: 100, width: 608, height: 740 }),
);
