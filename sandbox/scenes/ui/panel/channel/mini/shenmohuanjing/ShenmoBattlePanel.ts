import { element } from '../../../../../../../src/engine/scene/builder';
import { page } from '../../../../../frames';

export const scene = page(
  { back: 'btnBack', ground: 'ui/com/copy/shenmo/bg_battle.jpg' },
  element('Box', { var: 'boxTowers', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
);
