import { box, image, list, popup } from '../../../../frames';

export const scene = popup(
  { width: 690, height: 1060, title: '伤害排行' },
  list(
    { var: 'list', x: 45, y: 96, width: 600, height: 720, repeatX: 1, spaceY: 6 },
    box({ runtime: 'module/devil/DevilRankRow', width: 600, height: 172 }),
  ),
  image('ui/com/common/cm_line_tips.png', { x: 45, y: 824, width: 600, height: 8 }),
  box({ var: 'own', runtime: 'module/devil/DevilRankRow', x: 45, y: 840, width: 600, height: 172 }),
);
