import { box, list, popup } from '../../../../frames';

export const scene = popup(
  { width: 640, height: 860, title: '幻化神通' },
  list(
    { var: 'list', x: 50, y: 98, width: 540, height: 710, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/hero/skin/SkinSkillItem', width: 540, height: 140 }),
  ),
);
