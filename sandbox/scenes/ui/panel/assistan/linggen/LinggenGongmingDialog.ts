import { box, list, popup } from '../../../../frames';

export const scene = popup(
  { width: 700, height: 980, title: '灵根共鸣' },
  list(
    { var: 'list', x: 50, y: 96, width: 600, height: 830, spaceY: 10, repeatX: 1 },
    box({ runtime: 'module/assistan/linggen/LinggenGongmingItem', width: 600, height: 196 }),
  ),
);
