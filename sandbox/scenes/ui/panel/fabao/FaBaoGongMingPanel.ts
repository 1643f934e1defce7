import { box, list, popup } from '../../../frames';
import { colorTabs } from '../../../treasures';

export const scene = popup(
  { width: 700, height: 1040, title: '法宝共鸣' },
  colorTabs({ x: 30, y: 96, width: 640 }),
  list(
    { var: 'list', x: 42, y: 168, width: 616, height: 812, spaceY: 12, repeatX: 1 },
    box({ runtime: 'module/fabao/ResonanceRow', width: 616, height: 262 }),
  ),
);
