/*
 * Popup for an equipment place with nothing to wear, offering a button to go and get some.
 */
import { button, image, ink, label, popup } from '../../../../frames';
import { slot } from '../../../../items';

/**
 * The background picture lies under the slot at the same place, centred by 185 + 110 + 185 = 480.
 */
export const scene = popup(
  { width: 480, height: 450, title: '头冠', titleName: 'txtTitle' },
  image('ui/com/stove/grid_bg.png', { x: 185, y: 112, width: 110, height: 110 }),
  slot({ var: 'grid', x: 185, y: 112 }),
  label('行囊中没有可穿戴的装备', { centerX: 0, y: 250, color: ink.faint }),
  button('btnGo', '前往获取', { centerX: 0, y: 316 }),
);
